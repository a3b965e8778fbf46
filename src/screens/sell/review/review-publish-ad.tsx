/*
 * Puts together the page on which a seller looks over an ad and publishes it. One draft is read
 * here and handed down, so the overviews, the pricing card and the publishing hook work from the
 * same data. The step at the bottom starts the publishing, and the hook behind it also owns the
 * refs and callbacks of both sheets. A yes in the confirmation and the closing of either sheet are
 * reported back to that hook, so the page keeps no publishing state itself.
 */
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { PressArea } from '@/components/buttons/press-area';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { useInsets } from '@/components/layout/use-insets';
import { Icon } from '@/components/pictures/icon';
import { BottomStepIndicator } from '@/components/progress/bottom-step-indicator';
import { AbsoluteSpinner } from '@/components/progress/spinners';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { onCallBtnTapped } from '@/helpers/device-actions';
import { useHeaderTitle } from '@/navigation/use-header-title';
import { useOpenedAd } from '@/store/use-opened-ad';
import { FIELD_CLEARANCE } from '../price/price-editor';
import { useDraft } from '../use-draft';
import { CarDetailsOverview, InspectionOverview } from './overviews';
import { PricingReview } from './pricing/pricing-review';
import { ConfirmationSheet, PublishSuccessSheet } from './publish-sheets';
import { usePublishing } from './use-publishing';

const { colors, styleConstants, typography } = AppTheme;

export function ReviewPublishAd() {
  useHeaderTitle('Review & Publish Ad');
  // The pricing card puts saved prices into this draft through `keep`, and the publishing hook is
  // given the same one. A second `useDraft` further down would make that harder to rely on.
  const draft = useDraft();
  useOpenedAd(true);
  const publishing = usePublishing(draft);
  // An ad without a review section still renders: both values are then undefined, which the cards'
  // optional props allow for.
  const { carDetails, inspection } = draft.ad.reviewAndPublishSection ?? {};
  // Added to the fixed 100 at the end of the page, so an inset of 34 gives a padding of 134 and
  // the helpline can be scrolled clear of the screen's lower edge.
  const { bottom } = useInsets();

  // With `handled`, a price button takes the first tap while the keyboard is up; by default that
  // tap would only dismiss the keyboard. `bottomOffset` keeps room between the focused field and
  // the keyboard, for what belongs under the field. The step indicator, the spinner and the sheets
  // are siblings of the scroll view and not its children, so they do not scroll away with the
  // page.
  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <KeyboardAwareScrollView
        bottomOffset={FIELD_CLEARANCE}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingBottom: 100 + bottom }]}
      >
        <Text style={styles.intro}>
          Please review your ad details. Once satisfied, hit the Publish button at the bottom.
        </Text>
        <CarDetailsOverview carDetails={carDetails} />
        <InspectionOverview inspection={inspection} />
        <PricingReview draft={draft} />
        <PressArea onPress={onCallBtnTapped} style={styles.help}>
          <Text style={styles.helpQuestion}>Notice something wrong?</Text>
          <View style={styles.helpline}>
            <Icon avoidTransform source={AppIcons.IC_BLUE_PHONE} size={16} />
            <Text style={[styles.helplineText, faces.bold]}>Call our helpline</Text>
          </View>
        </PressArea>
      </KeyboardAwareScrollView>
      <BottomStepIndicator isChanged label="Publish ad on Rovendix" handleSubmit={publishing.handleSubmit} />
      <AbsoluteSpinner isVisible={publishing.isUpdating} />
      <ConfirmationSheet
        sheet={publishing.confirmation}
        onYes={publishing.onYesPressed}
        onClose={publishing.onConfirmationClosed}
      />
      <PublishSuccessSheet sheet={publishing.success} onClose={publishing.onSuccessClosed} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  page: { gap: 16, paddingHorizontal: styleConstants.universal_margin, paddingTop: 20 },
  intro: { marginBottom: 4, fontSize: typography.md, lineHeight: 21 },
  help: { alignSelf: 'center', alignItems: 'center', gap: 6, marginTop: 16 },
  helpQuestion: { color: colors.gray_700, fontSize: typography.md },
  helpline: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  helplineText: { color: colors.primary_500, fontSize: typography.md },
});
