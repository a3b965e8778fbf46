/*
 * Renders two answers to one question as stacked buttons, and passes each one's props straight to
 * its `QZButton`.
 */
import { View } from 'react-native';
import { QZButton, type QZButtonProps } from '@/components/buttons/qz-button';
import { AppTheme } from '@/constants/app-theme';
import { badgeStyles } from './styles';

type Choice = Pick<QZButtonProps, 'title' | 'onPress' | 'loading' | 'loadingProps' | 'disabled'>;

type ChoiceButtonsProps = { first: Choice; second: Choice; isSecondMuted?: boolean };

const { colors } = AppTheme;
const MUTED = { buttonStyles: { borderColor: colors.gray_500 }, titleStyles: { color: colors.gray_700 } };

/** A filled button over an outlined one. Their titles are shown as given. */
export function ChoiceButtons({ first, second, isSecondMuted }: ChoiceButtonsProps) {
  // `type` and `containerStyle` follow the spreads so that no given prop replaces them, and a
  // falsy `isSecondMuted` spreads nothing.
  return (
    <View style={badgeStyles.buttons}>
      <QZButton {...first} containerStyle={badgeStyles.button} />
      <QZButton
        {...second}
        {...(isSecondMuted && MUTED)}
        type="outline"
        containerStyle={badgeStyles.button}
      />
    </View>
  );
}
