/*
 * Gives the rating dialogs a common look: an icon in a ring, a heading, a subtitle and a column of
 * actions supplied by the caller. Titles are passed as translation keys, which the isDynamic texts
 * and buttons take as they are. RatingButton belongs in the card's children, where it fills the
 * width of the actions column.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { QZButton, type QZButtonProps } from '@/components/buttons/qz-button';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';

type Props = { title: string; subtitle: string; children: ReactNode };

const { colors, typography } = AppTheme;

/** What the three rating dialogs have in common. */
export function RatingCard({ title, subtitle, children }: Props) {
  // A fragment adds no box of its own, so these parts are laid out directly by the modal around
  // them. That is why the actions stretch themselves instead of relying on a wrapper here.
  return (
    <>
      <View style={styles.ring}>
        <Icon source={AppIcons.POSITIVE_VOTE_ICON} size={24} />
      </View>
      <Text isDynamic role="heading" style={[styles.title, faces.bold]}>
        {title}
      </Text>
      <Text isDynamic style={styles.subtitle}>
        {subtitle}
      </Text>
      <View style={styles.actions}>{children}</View>
    </>
  );
}

/**
 * The props are narrowed to three, because they are spread last and would otherwise let a caller
 * replace the shared styles.
 */
export function RatingButton(props: Pick<QZButtonProps, 'title' | 'type' | 'onPress'>) {
  return <QZButton isDynamic containerStyle={styles.buttonArea} buttonStyles={styles.button} {...props} />;
}

/**
 * The ring is a circle because its radius of 20 is half of its 40 by 40 size; change them
 * together.
 */
const styles = StyleSheet.create({
  ring: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.gray_300,
  },
  title: { marginTop: 16, fontSize: typography.lg, textAlign: 'center' },
  subtitle: { marginTop: 8, textAlign: 'center' },
  actions: { alignSelf: 'stretch', gap: 8, marginTop: 20 },
  buttonArea: { alignSelf: 'stretch' },
  button: { height: 40 },
});
