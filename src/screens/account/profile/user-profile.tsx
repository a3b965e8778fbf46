/*
 * Shows the account form: the name and phone number at the top, the editable fields, two cards for
 * deleting the account and logging out, and a save button that travels with the keyboard. The
 * state lives in useUserProfile: its form comes down as values and error flags, and changes go
 * back through edit as tagged actions, so nothing is stored here. The name and e-mail fields are
 * passed as children to the WhatsApp input, which places them between its checkbox and its number
 * field.
 */
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView, KeyboardStickyView } from 'react-native-keyboard-controller';
import { QZButton } from '@/components/buttons/qz-button';
import { NavCard } from '@/components/cards/nav-card';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { FloatingInputField } from '@/components/inputs/floating-input-field';
import { VerticalDivider } from '@/components/layout/dividers';
import { ScreenWrapper } from '@/components/layout/screen-wrapper';
import { useInsets } from '@/components/layout/use-insets';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { getReadablePhone } from '@/helpers/phone';
import { useUserProfile } from './use-user-profile';
import { UserWhatsappNumberInput } from './user-whatsapp-number-input';

const { colors, styleConstants, typography } = AppTheme;
const MARGIN = styleConstants.universal_margin;
/**
 * The footer pads its button by MARGIN above and below, hence the two margins. With a button of 48
 * and a margin of 16 this gives 80, and the scroll view then keeps 80 + 16 = 96 free under the
 * focused field, which the sticky button would otherwise cover.
 */
const FOOTER_HEIGHT = styleConstants.button_height + 2 * MARGIN;

export function UserProfile() {
  const { form, edit, ...profile } = useUserProfile();
  // The wrapper already keeps the footer above the bottom inset, so the sticky view gives that
  // inset back while the keyboard is open. With a keyboard of 300 and an inset of 34 the footer
  // rises by 266; without the offset a gap of 34 would show.
  const { bottom } = useInsets();
  // The done key calls the save function directly and does not pass through the button's disabled
  // and loading states, so a condition for saving has to be checked in updateUserProfile too.
  const savesOnEnter = { returnKeyType: 'done', onSubmitEditing: profile.updateUserProfile } as const;

  // An empty e-mail field is not marked, even when the form flags it as an error. Leaving the
  // number field is sent as an action of its own, apart from the keystrokes.
  return (
    <ScreenWrapper edges={['bottom']} style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <KeyboardAwareScrollView
        bottomOffset={FOOTER_HEIGHT + MARGIN}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <Text style={[styles.name, faces.bold]}>{profile.name}</Text>
        <View style={styles.number}>
          <Text style={styles.phone}>{getReadablePhone(profile.phone)}</Text>
          <View style={styles.chip}>
            <Text isDynamic style={[styles.chipText, faces.bold]}>
              verified
            </Text>
          </View>
        </View>
        <UserWhatsappNumberInput
          {...savesOnEnter}
          toggleWhatsappOption={form.toggleWhatsappOption}
          setWhatsAppToggle={(isTicked) => edit({ type: 'option', isTicked })}
          value={form.whatsappNumber}
          error={form.numberError}
          onChange={(text) => edit({ type: 'number', text })}
          onEndEditing={() => edit({ type: 'numberLeft' })}
        >
          <FloatingInputField
            {...savesOnEnter}
            isDynamic
            label="name_key"
            errorText="invalid_name"
            value={form.name}
            error={form.nameError}
            onChange={(text) => edit({ type: 'name', text })}
          />
          <FloatingInputField
            {...savesOnEnter}
            isDynamic
            label="personal_email"
            errorText="invalid_email"
            keyboardType="email-address"
            autoCapitalize="none"
            autoCorrect={false}
            value={form.email}
            error={form.emailError && form.email !== ''}
            onChange={(text) => edit({ type: 'email', text })}
          />
        </UserWhatsappNumberInput>
        <NavCard
          {...MENU_ROW}
          icon={AppIcons.NEW_DELETE_ICON}
          heading="deleteAccount"
          onPress={profile.deleteAccountPressed}
        />
        <VerticalDivider />
        <NavCard
          {...MENU_ROW}
          icon={AppIcons.LOGOUT_ICON_1}
          heading="logout_header"
          onPress={profile.onLogoutPress}
        />
      </KeyboardAwareScrollView>
      <KeyboardStickyView offset={{ opened: bottom }}>
        <QZButton
          isDynamic
          title="save_changes"
          disabled={!profile.canSave}
          loading={profile.isBusy}
          onPress={profile.updateUserProfile}
          containerStyle={styles.footer}
        />
      </KeyboardStickyView>
    </ScreenWrapper>
  );
}

/**
 * Declared below the component that spreads it, which works because it is read at render time,
 * after the module has been evaluated.
 */
const MENU_ROW = { isDynamic: true, source: 'DetailScreen', enableTintColor: false };

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { paddingHorizontal: MARGIN, paddingTop: 28 },
  name: { fontSize: typography.xlg20, textAlign: 'center' },
  number: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginTop: 8,
    marginBottom: 20,
  },
  phone: { color: colors.gray_700, fontSize: typography.md },
  chip: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 12, backgroundColor: colors.great_badge },
  chipText: { color: colors.white, lineHeight: 16 },
  footer: { padding: MARGIN, backgroundColor: colors.white },
});
