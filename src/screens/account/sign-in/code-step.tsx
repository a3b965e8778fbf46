/*
 * Shows the second step of the sign-in: the number the code went to with a link to change it, the
 * code field, and below it either a countdown or a link to ask for another code. It keeps no
 * state; the code, the flags and the seconds come in as props, and typing, submitting, editing and
 * resending go back out through callbacks. The button that submits the code is drawn by the
 * parent, which hands the same handler to this step's done key.
 */
import { StyleSheet, View } from 'react-native';
import { FieldError } from '@/components/inputs/field-error';
import { FloatingInputField } from '@/components/inputs/floating-input-field';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { getReadablePhone } from '@/helpers/phone';
import { capitalizeFirstLetter } from '@/helpers/text';
import { TextLink } from './text-link';

type CodeStepProps = {
  phone: string;
  code: string;
  /**
   * Marks the field and also fills the error line under it.
   */
  hasCodeError: boolean;
  /**
   * True while a code is being requested or checked, and blocks the resend link, so that two
   * requests do not overlap.
   */
  isLoading: boolean;
  /**
   * Blocks the edit link during a check. It is narrower than isLoading on purpose of use: the
   * number can still be changed while a code is merely being requested.
   */
  isVerifying: boolean;
  /**
   * Whole seconds left. At 12 the countdown shows; at 0 the resend link takes its place.
   */
  seconds: number;
  isRequestCaptured: boolean;
  onChangeCode(text: string): void;
  onSubmit(): void;
  onEditOtpPress(): void;
  resendOTP(): void;
};

const { colors, styleConstants, typography } = AppTheme;

export function CodeStep(props: CodeStepProps) {
  const translate = useTranslate();
  const { hasCodeError, seconds } = props;

  // The done key leaves the field focused, since blurOnSubmit is off, so a refused code can be
  // corrected without another tap. The mask allows six digits, the length that the submit button
  // waits for.
  return (
    <>
      <Text isDynamic style={[styles.lead, faces.bold]}>
        enter_otp_text_line
      </Text>
      <View style={styles.recipient}>
        <Text style={styles.phone}>{getReadablePhone(props.phone)}</Text>
        <TextLink disabled={props.isVerifying} onPress={props.onEditOtpPress}>
          {capitalizeFirstLetter(translate('edit_upper_case'))}
        </TextLink>
      </View>
      <FloatingInputField
        focused
        isDynamic
        label="enter_otp"
        errorText="invalid_otp_message"
        mask="000000"
        keyboardType="number-pad"
        autoCapitalize="none"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        returnKeyType="done"
        blurOnSubmit={false}
        value={props.code}
        error={hasCodeError}
        onChange={props.onChangeCode}
        onSubmitEditing={props.onSubmit}
        parentContainerStyles={styles.field}
        inputStyles={styles.digits}
      />
      <FieldError style={[styles.line, styles.error]}>{hasCodeError && translate('invalid_otp')}</FieldError>
      <View style={styles.resend}>
        {seconds > 0 ? (
          <Text
            style={styles.line}
          >{` ${translate('resend_otp_in')} ${seconds} ${translate('seconds')}`}</Text>
        ) : (
          <>
            <Text isDynamic style={styles.line}>
              dont_get_otp
            </Text>
            <TextLink disabled={props.isLoading} onPress={props.resendOTP}>
              {translate('resend_otp')}
            </TextLink>
          </>
        )}
      </View>
      {props.isRequestCaptured && renderCaptureRequest()}
    </>
  );
}

/**
 * Called as a plain function rather than mounted as a component. It reads the styles declared
 * below it, which exist by the time of the first render.
 */
const renderCaptureRequest = () => (
  <View style={styles.notice}>
    <Icon avoidTransform source={AppIcons.IC_INFO_CIRCLE} size={20} />
    <Text isDynamic style={styles.noticeText}>
      otp_disclaimer_text
    </Text>
  </View>
);

const styles = StyleSheet.create({
  lead: { fontSize: typography.lg, textAlign: 'center' },
  recipient: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: 4 },
  phone: { fontSize: typography.md },
  field: { marginTop: 24, marginBottom: 0 },
  digits: { fontSize: typography.xlg, letterSpacing: 6, textAlign: 'center' },
  line: { color: colors.gray_700, fontSize: typography.md, textAlign: 'center' },
  error: { marginTop: 8, color: colors.red },
  // As high with the link as with the countdown, so that the button stays under the thumb.
  resend: { minHeight: 60, justifyContent: 'center', marginTop: 12 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 8,
    padding: 12,
    borderRadius: 12,
    borderWidth: styleConstants.border_width,
    borderColor: colors.primary_200,
    backgroundColor: colors.primary_100,
  },
  noticeText: { flex: 1, fontSize: typography.sm, lineHeight: 18 },
});
