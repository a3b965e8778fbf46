/*
 * Lays out the ways to leave: removing a live car ad, if there is one, and deleting the account.
 * State and actions come from useDeleteAccount, and this screen maps them to buttons, the
 * confirmation dialog and the spinner. The delete button merely opens the dialog; the deletion
 * starts from the dialog's own button, and the spinner covers the screen until it has finished.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { VerticalDivider } from '@/components/layout/dividers';
import { ScreenWrapper } from '@/components/layout/screen-wrapper';
import { AbsoluteSpinner } from '@/components/progress/spinners';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import type { TranslationKey } from '@/config/texts/translation-key';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import { DeleteAccountConfirmation } from './delete-account-confirmation';
import { useDeleteAccount } from './use-delete-account';

/**
 * The three texts are typed as translation keys, so a misspelt key fails to compile instead of
 * showing up on screen.
 */
type ChoiceProps = Record<'heading' | 'description' | 'action', TranslationKey> & {
  color: string;
  onPress(): void;
};

const { colors, styleConstants, typography } = AppTheme;

export function DeleteAccountScreen({ route }: ScreenProps<'delete_account_screen'>) {
  // The route parameters are passed on whole; the hook fills in defaults for those that are
  // absent.
  const deletion = useDeleteAccount(route.params);

  // While the ads are loading, and also when loading fails, hasLiveAd is false, so the screen
  // starts with the delete choice alone and the ad choice appears above it later. The dialog and
  // the spinner stand outside the ScrollView, so they do not scroll with the choices.
  return (
    <ScreenWrapper edges={['bottom']} style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <ScrollView contentContainerStyle={styles.content}>
        {deletion.hasLiveAd && (
          <>
            <Choice
              heading="remove_car_heading"
              description="remove_car_description"
              action="remove_car_cta"
              color={colors.primary_500}
              onPress={deletion.removeCarAdPressed}
            />
            <VerticalDivider />
          </>
        )}
        <Choice
          heading="delete_account_heading"
          description="delete_account_description"
          action="delete_account_cta"
          color={colors.accent}
          onPress={() => deletion.setModalShown(true)}
        />
      </ScrollView>
      <DeleteAccountConfirmation
        modalShown={deletion.modalShown}
        onCancelPress={() => deletion.setModalShown(false)}
        onDeletePress={deletion.deleteAccountPressed}
      />
      <AbsoluteSpinner isVisible={deletion.isDeleting} />
    </ScreenWrapper>
  );
}

/**
 * One colour marks the whole action: it paints both the outline and the title of the button, which
 * keeps removing an ad visibly apart from deleting the account.
 */
function Choice({ heading, description, action, color, onPress }: ChoiceProps) {
  return (
    <View style={styles.choice}>
      <Text isDynamic role="heading" style={[styles.heading, faces.bold]}>
        {heading}
      </Text>
      <Text isDynamic style={styles.description}>
        {description}
      </Text>
      <QZButton
        isDynamic
        type="outline"
        title={action}
        onPress={onPress}
        containerStyle={styles.button}
        buttonStyles={{ borderColor: color }}
        titleStyles={{ color }}
      />
    </View>
  );
}

/**
 * Each choice brings its own 28 above and below, so the divider between two of them gets equal
 * space on both sides, and a lone choice needs no special case.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { paddingHorizontal: styleConstants.universal_padding },
  choice: { paddingVertical: 28 },
  heading: { fontSize: typography.xlg },
  description: { marginTop: 8, color: colors.gray_700, fontSize: typography.md, lineHeight: 22 },
  button: { marginTop: 20 },
});
