/*
 * Stacks two full-width buttons for a choice, the first filled and the second outlined. The owner
 * supplies titles, presses and loading states; the look is settled here.
 */
import { StyleSheet, View } from 'react-native';
import { QZButton, type QZButtonProps } from '@/components/buttons/qz-button';
import { AppTheme } from '@/constants/app-theme';

type Choice = Pick<QZButtonProps, 'title' | 'onPress' | 'loading' | 'loadingProps' | 'disabled'>;

type ChoiceButtonsProps = { first: Choice; second: Choice; isSecondMuted?: boolean };

const { colors } = AppTheme;
/**
 * Greys the second button's border and title. When `isSecondMuted` is unset, the spread below adds
 * nothing.
 */
const MUTED = { buttonStyles: { borderColor: colors.gray_500 }, titleStyles: { color: colors.gray_700 } };

/** A filled button over an outlined one. Their titles are shown as given. */
export function ChoiceButtons({ first, second, isSecondMuted }: ChoiceButtonsProps) {
  return (
    <View style={styles.buttons}>
      <QZButton {...first} containerStyle={styles.button} />
      <QZButton {...second} {...(isSecondMuted && MUTED)} type="outline" containerStyle={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 10 }, button: { alignSelf: 'stretch' } });
