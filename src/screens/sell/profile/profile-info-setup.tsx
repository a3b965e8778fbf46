/*
 * Shows the seller's contact details as a form that serves two purposes: a step of the account
 * set-up, or a plain edit of saved details. useProfileSetup decides which, and owns the form, its
 * submission and the loading flag; the screen lays out the fields and picks the matching title and
 * button. Each field connects itself to the form by name, so typed text goes straight into the
 * form state and errors come back the same way.
 */
import { type Control, useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { QZButton } from '@/components/buttons/qz-button';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { InputFieldStyles } from '@/components/inputs/input-field-styles';
import {
  InputFieldWithLabel,
  type InputFieldWithLabelProps,
} from '@/components/inputs/input-field-with-label';
import { Icon } from '@/components/pictures/icon';
import { BottomStepIndicator, STEP_BAR_HEIGHT } from '@/components/progress/bottom-step-indicator';
import { AbsoluteSpinner } from '@/components/progress/spinners';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import type { TranslationKey } from '@/config/texts/translation-key';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { getReadablePhone, messagingDigitsOf } from '@/helpers/phone';
import type { ScreenProps } from '@/navigation/route-params';
import { useHeaderTitle } from '@/navigation/use-header-title';
import type { ContactDetails } from './params';
import { useProfileSetup } from './use-profile-setup';

/**
 * Serves both as the padding under the content and as the gap kept above the keyboard, so that the
 * last field is not hidden behind the step bar.
 */
const STEP_BAR_ROOM = STEP_BAR_HEIGHT + 20;

export function ProfileInfoSetup(props: ScreenProps<'profile_info_setup'>) {
  // Both modes share one submit: the set-up calls it from the step bar and shows an overlay
  // spinner, while editing uses the save button with a spinner of its own.
  const { control, isSetUp, isButtonEnabled, isEditProfileLoading, submit } = useProfileSetup(props);
  // Translated in both modes, though just the step bar shows it, because a hook may not be called
  // conditionally.
  const nextLabel = useTranslation('account_password');
  useHeaderTitle(useTranslation(isSetUp ? 'complete_setup' : 'edit_contact'));

  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <KeyboardAwareScrollView
        bottomOffset={STEP_BAR_ROOM}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {isSetUp && (
          <Text role="heading" style={InputFieldStyles.sectionHeading}>
            Contact details
          </Text>
        )}
        <Field
          control={control}
          name="name"
          label="name_key"
          hint="enter_name"
          keyboardType="name-phone-pad"
          leftIcon={<Icon source={AppIcons.IC_PROFILE_NAME} size={20} />}
        />
        <Field
          control={control}
          name="email"
          label="personal_email"
          hint="enter_email"
          keyboardType="email-address"
          autoCapitalize="none"
          leftIcon={<Icon source={AppIcons.IC_MAIL_BOX} size={20} />}
        />
        <Field
          {...PHONE}
          control={control}
          name="whatsappPhone"
          label="alternate_whatsapp"
          read={messagingDigitsOf}
        />
        <Field {...PHONE} control={control} name="phone" label="sell_flow_48" editable={false} />
        {!isSetUp && (
          <QZButton
            isDynamic
            title="save_changes"
            disabled={!isButtonEnabled}
            loading={isEditProfileLoading}
            onPress={submit}
            containerStyle={styles.save}
          />
        )}
      </KeyboardAwareScrollView>
      {isSetUp && <BottomStepIndicator isChanged isAboveTabs label={nextLabel} handleSubmit={submit} />}
      <AbsoluteSpinner isVisible={isSetUp && isEditProfileLoading} />
    </View>
  );
}

type FieldProps = InputFieldWithLabelProps & {
  control: Control<ContactDetails>;
  /**
   * Tied to the keys of ContactDetails, so a misspelt field name fails to compile instead of
   * creating a stray form value.
   */
  name: keyof ContactDetails;
  label: TranslationKey;
  /**
   * Shown as the placeholder while the field is empty.
   */
  hint: TranslationKey;
  /** What the field makes of a typed or pasted text. */
  read?: (text: string) => string;
};

/**
 * Without a read function the text is stored as typed. The WhatsApp field passes one, so the form
 * holds its result and the input shows that instead of the raw text. The remaining props are
 * spread last, and so win over the defaults set here.
 */
function Field({ control, name, label, hint, read = (text) => text, ...input }: FieldProps) {
  // The error message in the form is a translation key, not a finished text, which is why it goes
  // through useTranslation before it is shown.
  const { field, fieldState } = useController({ control, name });
  return (
    <InputFieldWithLabel
      fieldLabel={useTranslation(label)}
      placeholder={useTranslation(hint)}
      errorMessage={useTranslation(fieldState.error?.message)}
      value={field.value}
      onChangeText={(text) => field.onChange(read(text))}
      onBlur={field.onBlur}
      containerStyle={styles.field}
      {...input}
    />
  );
}

/**
 * What the two phone fields have in common. The const assertion keeps the literal types, without
 * which the hint and keyboard type would widen to string and no longer fit the field's props.
 */
const PHONE = {
  hint: 'enter_number',
  keyboardType: 'phone-pad',
  // Has to remain a function: styles is declared further down, and an element built here while the
  // module loads would read it before it is initialised.
  leftIcon: () => (
    <View style={styles.prefix}>
      <Icon source={AppIcons.IC_PHONE_RECIEVER} size={20} />
      <Text style={styles.prefixText}>{getReadablePhone('')}</Text>
    </View>
  ),
} as const;

/**
 * The content's larger bottom padding overrides the general 15, so the end of the form can be
 * scrolled clear of the step bar.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppTheme.colors.white },
  content: { padding: 15, paddingBottom: STEP_BAR_ROOM },
  field: { marginBottom: 20 },
  prefix: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  prefixText: { fontSize: AppTheme.typography.md },
  save: { marginTop: 10 },
});
