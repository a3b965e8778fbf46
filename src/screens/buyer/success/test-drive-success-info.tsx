/*
 * Draws one pressable suggestion card: a round icon badge beside a column with a filled tag, a
 * line of text and a link row with an arrow. It keeps no state and picks no wording; the caller
 * passes the strings, colours, icons and press handler. The whole card is the touch target, so the
 * link row has no handler of its own.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { GlobalStyles } from '@/components/layout/global-styles';
import type { ImageSource } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';

type Props = {
  /** The tag's text. */
  title: string;
  /** Of the tag, the link text and its arrow. */
  color: string;
  subText: string;
  navText: string;
  leftIcon: ImageSource;
  leftIconBG: string;
  /**
   * Drawn with color as its tint, so the colours of the image itself do not show.
   */
  arrowForward: ImageSource;
  onPress: () => void;
};

const { colors, styleConstants, typography } = AppTheme;

/** A further step that the success screen suggests. */
export function TestDriveSuccessInfo({ title, color, subText, navText, onPress, ...icons }: Props) {
  return (
    <PressArea aria-label={`${navText}: ${subText}`} onPress={onPress} style={styles.card}>
      <View style={[styles.badge, { backgroundColor: icons.leftIconBG }]}>
        <Icon avoidTransform source={icons.leftIcon} size={28} />
      </View>
      <View style={styles.words}>
        <View style={[styles.tag, { backgroundColor: color }]}>
          <Text style={[styles.tagText, faces.bold]}>{title}</Text>
        </View>
        <Text style={styles.text}>{subText}</Text>
        <View style={styles.link}>
          <Text style={[styles.text, faces.bold, { color }]}>{navText}</Text>
          <Icon source={icons.arrowForward} size={16} tintColor={color} />
        </View>
      </View>
    </PressArea>
  );
}

/**
 * words takes the width that the 48-point badge leaves, and its flex-start keeps the tag as narrow
 * as its title. maxWidth on link and flexShrink on text make long link words wrap instead of
 * pushing the arrow out.
 */
const styles = StyleSheet.create({
  card: {
    ...GlobalStyles.outlinedCard,
    flexDirection: 'row',
    gap: 14,
    padding: styleConstants.universal_padding,
  },
  badge: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 24 },
  words: { flex: 1, alignItems: 'flex-start', gap: 8 },
  tag: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 4 },
  tagText: { color: colors.white, fontSize: typography.xs, lineHeight: 16 },
  text: { flexShrink: 1, fontSize: typography.md, lineHeight: 20 },
  link: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
});
