/*
 * Shows a card with an animated bell, a title with an explanation, and a switch for the alert of a
 * search. The card does not remember the switch's position: a press reports the opposite of
 * `isSaved`, and the icon changes only when the owner passes the new value back. A change that
 * fails therefore needs no undoing here, as long as the owner leaves `isSaved` alone.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/buttons/pressable';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppAnimations } from '@/constants/app-animations';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { StaticTexts } from '@/constants/static-texts';
import { AnimationPlayer } from '@/platform/views/animation-player';

type AlertListingCardProps = {
  /** The switch is on. */
  isSaved: boolean;
  /**
   * Gets the wanted position, not the present one.
   */
  onValueChange: (isOn: boolean) => void;
  /** Comes closer to the screen's edges. */
  noMargin?: boolean;
};

export function AlertListingCard({ isSaved, onValueChange, noMargin }: AlertListingCardProps) {
  // Used twice, as the visible title and as the switch's spoken label, because the switch itself
  // is only an icon.
  const title = useTranslation('save_search_label_alert');

  // The `hitSlop` of 14 on each side widens the 46 by 28 icon to a touch area of about 74 by 56.
  return (
    <View style={[styles.card, noMargin && styles.closeToEdges]}>
      <AnimationPlayer source={AppAnimations.ALERT_Animation_JSON} style={styles.bell} />
      <View style={styles.texts}>
        <Text style={[styles.title, faces.bold]}>{title}</Text>
        <Text isDynamic style={styles.explanation}>
          {StaticTexts.TOGGLE_ALERT_TEXT}
        </Text>
      </View>
      <Pressable
        role="switch"
        aria-label={title}
        aria-checked={isSaved}
        hitSlop={14}
        onPress={() => onValueChange(!isSaved)}
      >
        <Icon
          source={isSaved ? AppIcons.IC_TOGGLE_ON_ICON : AppIcons.IC_TOGGLE_OFF_ICON}
          size={46}
          height={28}
        />
      </Pressable>
    </View>
  );
}

const { colors, styleConstants, tempConstant, typography } = AppTheme;

/**
 * `closeToEdges` comes after `card` in the style list, so its margin of 10 replaces the universal
 * one.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: styleConstants.universal_margin,
    marginBottom: 12,
    padding: 12,
    borderRadius: 12,
    borderWidth: styleConstants.border_width,
    borderColor: colors.gray_300,
    backgroundColor: colors.white,
    boxShadow: `0 2px 8px ${tempConstant.blackWithFiveOpacity}`,
  },
  closeToEdges: { marginHorizontal: 10 },
  bell: { width: 40, height: 40 },
  texts: { flex: 1 },
  title: { fontSize: typography.md, lineHeight: 21 },
  explanation: { color: colors.gray, fontSize: typography.sm, lineHeight: 18 },
});
