/*
 * Lays out an icon, a heading and a text in one centred column, without state or actions; a button
 * to go with it is the caller's to add.
 */
import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';

type Props = { icon: ImageSource; heading: string; text: string };

const { colors, typography } = AppTheme;

/** Bad news, in the middle of the room that is left. */
export function Verdict({ icon, heading, text }: Props) {
  return (
    <View style={styles.verdict}>
      <Icon avoidTransform source={icon} size={96} />
      <Text role="heading" style={[styles.heading, faces.bold]}>
        {heading}
      </Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

/**
 * `flex: 1` takes the height that the siblings leave. The bottom padding is 56 against 28 at the
 * top, which lifts the content 14 above the true middle.
 */
const styles = StyleSheet.create({
  verdict: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 28, paddingBottom: 56 },
  heading: { marginTop: 24, fontSize: typography.xlg20, lineHeight: 28, textAlign: 'center' },
  text: {
    marginTop: 12,
    color: colors.gray_700,
    fontSize: typography.md,
    lineHeight: 22,
    textAlign: 'center',
  },
});
