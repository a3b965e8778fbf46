/*
 * Shows the password form in two guises: a page for changing the password, with its own save
 * button, and the last step of an ad's set-up, with a step bar at the bottom. `usePasswordSetup`
 * owns the form, decides which guise applies and submits; this code only draws. Each `Field` joins
 * the form through the shared `control`, so values and errors pass between the fields and the hook
 * without going through the screen.
 */
import { type Control, useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { QZButton } from '@/components/buttons/qz-button';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { InputFieldStyles } from '@/components/inputs/input-field-styles';
import { InputFieldWithLabel } from '@/components/inputs/input-field-with-label';
import { Icon } from '@/components/pictures/icon';
import { BottomStepIndicator } from '@/components/progress/bottom-step-indicator';
import { AbsoluteSpinner } from '@/components/progress/spinners';
import { Text } from '@/components/texts/text';
import type { TranslationKey } from '@/config/texts/translation-key';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import { useHeaderTitle } from '@/navigation/use-header-title';
import type { PasswordValues } from './rules';
import { usePasswordSetup } from './use-password-setup';

/**
 * `name` is limited to the form's own keys, so a field cannot be bound to a value that the form
 * does not have.
 */
type FieldProps = Record<'label' | 'placeholder', TranslationKey> & {
  control: Control<PasswordValues>;
  name: keyof PasswordValues;
};

const { colors, styleConstants } = AppTheme;

export function PasswordSetup(props: ScreenProps<'password_setup'>) {
  const translate = useTranslate();
  // What remains in `setup` includes `asksOldPassword`, which adds the old-password field, and
  // `hasText`, which only colours the save button.
  const { control, isSetUpStep, isPasswordChangeLoading, onSubmit, ...setup } = usePasswordSetup(props);
  useHeaderTitle(translate(isSetUpStep ? 'complete_setup' : 'change_password'));

  // With `keyboardShouldPersistTaps="handled"`, a tap on a button works while the keyboard is
  // open; otherwise the first tap would just close the keyboard. While the form is empty the save
  // button looks idle but still takes a press. The step bar is given no loading state, so the
  // set-up step shows its progress with the covering spinner instead.
  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <KeyboardAwareScrollView
        bottomOffset={60}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.form}
      >
        {isSetUpStep && (
          <Text role="heading" style={[InputFieldStyles.sectionHeading, styles.heading]}>
            Set account password (optional)
          </Text>
        )}
        {setup.asksOldPassword && (
          <Field control={control} name="oldPassword" label="c_password" placeholder="enter_password" />
        )}
        <Field control={control} name="newPassword" label="n_password" placeholder="enter_n_password" />
        <Field control={control} name="confirmPassword" label="r_password" placeholder="enter_r_password" />
        {!isSetUpStep && (
          <QZButton
            isDynamic
            title="save_changes"
            loading={isPasswordChangeLoading}
            onPress={onSubmit}
            containerStyle={styles.save}
            buttonStyles={!setup.hasText && styles.idle}
            titleStyles={!setup.hasText && styles.idleTitle}
          />
        )}
      </KeyboardAwareScrollView>
      {isSetUpStep && (
        <BottomStepIndicator
          isChanged
          isAboveTabs
          label={translate('finish_button')}
          handleSubmit={onSubmit}
        />
      )}
      <AbsoluteSpinner isVisible={isSetUpStep && isPasswordChangeLoading} />
    </View>
  );
}

/**
 * Binds one password input to the form and shows its error once the seller has had a chance to
 * fill it in. The error's message is itself a translation key and is translated here.
 */
function Field({ control, name, label, placeholder }: FieldProps) {
  const translate = useTranslate();
  // A changed new password may make the retyped one right, or wrong.
  const rules = name === 'newPassword' ? { deps: 'confirmPassword' as const } : undefined;
  // `deps` has the retyped password validated again whenever the new one is. Suppose both read
  // "abc1" and the new one becomes "abc2": the retyped field is then judged afresh, though nobody
  // touched it.
  const { field, fieldState, formState } = useController({ control, name, rules });
  // A field counts as touched once it has lost focus. Without this check, typing the new password
  // first would show an error under the still empty retyped field. After a submit attempt, errors
  // may show on untouched fields too.
  const mayComplain = fieldState.isTouched || formState.isSubmitted;

  return (
    <InputFieldWithLabel
      secureTextEntry
      autoCapitalize="none"
      autoCorrect={false}
      fieldLabel={translate(label)}
      placeholder={translate(placeholder)}
      value={field.value}
      onChangeText={field.onChange}
      onBlur={field.onBlur}
      leftIcon={<Icon avoidTransform source={AppIcons.IC_PROFILE_PASSWORD} size={20} />}
      errorMessage={mayComplain ? translate(fieldState.error?.message) : undefined}
    />
  );
}

/**
 * `idle` and `idleTitle` are laid over the save button until the form has text; they change its
 * colours only.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  // The end stays clear of the step bar.
  form: { gap: 15, paddingHorizontal: styleConstants.universal_padding, paddingTop: 24, paddingBottom: 110 },
  heading: { marginTop: 0, marginBottom: 5 },
  idle: { backgroundColor: colors.gray_300 },
  idleTitle: { color: colors.gray_600 },
  save: { marginTop: 10 },
});
