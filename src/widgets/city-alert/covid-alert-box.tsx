/*
 * Shows a red-headed notice if the given city is on the remote config's list, and nothing
 * otherwise. The heading comes from that config too, while the description is the owner's.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GlobalStyles } from '@/components/layout/global-styles';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { FirebaseManager } from '@/config/firebase-manager';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';

type Props = {
  /** The city's slug, from `CITY_LABEL_TO_SLUG_HASH`. */
  city?: string;
  description?: string;
  /**
   * Applied last, so it overrides the card's own look.
   */
  style?: StyleProp<ViewStyle>;
};

const { colors, tempConstant, typography } = AppTheme;

/** A notice to the sellers of a city where our service is restricted. Elsewhere it draws nothing. */
export function CovidAlertBox({ city, description, style }: Props) {
  // Read afresh at each render. The component does not subscribe to the config, so a change to it
  // shows only when something else renders the box again.
  const { disalowed_cities, alert_box_heading } = FirebaseManager.sharedInstance.remoteConfig;
  // A missing city or a missing list both mean no notice. The slug has to match an entry exactly,
  // upper and lower case included.
  if (!city || !disalowed_cities?.includes(city)) return null;

  return (
    <View style={[GlobalStyles.card, styles.box, style]}>
      <View style={styles.headingRow}>
        <Icon avoidTransform source={AppIcons.IC_RED_ALERT} size={20} height={19} />
        <Text role="heading" style={[styles.heading, faces.bold]}>
          {alert_box_heading}
        </Text>
      </View>
      <Text style={styles.description}>{description}</Text>
    </View>
  );
}

/**
 * The heading may shrink, so that a long one wraps beside the icon and does not push it out of the
 * row.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 8, padding: 16, borderRadius: 12 },
  headingRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  heading: { flexShrink: 1, color: tempConstant.red, fontSize: 15 },
  description: { color: colors.black, fontSize: typography.md, lineHeight: 21, textAlign: 'center' },
});
