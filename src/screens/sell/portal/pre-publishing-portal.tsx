/*
 * Puts the seller portal together: the header on top, then a spinner, a failure text or the page
 * itself, and the welcome sheet over them. useDraftPortal supplies the loading state and the
 * draft, and Body spreads the draft's record over the sections. Most sections depend on their own
 * part of the record and are left out when it is missing. Body also links two of them, as the edit
 * button in CarInfo scrolls down to the CarDetails form.
 */
import { type ComponentRef, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { VerticalDivider } from '@/components/layout/dividers';
import { useInsets } from '@/components/layout/use-insets';
import { Spinner } from '@/components/progress/spinners';
import { Text } from '@/components/texts/text';
import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import { CovidAlertBox } from '@/widgets/city-alert/covid-alert-box';
import { CarInfo } from '@/widgets/seller-ad-card/car-info';
import { FIELD_CLEARANCE } from '../price/price-editor';
import { CarDetails } from './details/car-details';
import { FaqSection } from './faq-section';
import { FirstLoginSheet } from './first-login-sheet';
import { PortalHeader } from './portal-header';
import { PrePublishingAdProgress } from './progress/ad-progress';
import { performAction } from './progress/perform-action';
import { PrePublishingAnalytics } from './statistics/pre-publishing-analytics';
import { useDraftPortal } from './use-draft-portal';

const { colors, styleConstants, typography } = AppTheme;

export function PrePublishingPortal(props: ScreenProps<'base_pre_publish_portal_screen'>) {
  const portal = useDraftPortal(props);

  // Loading is checked before failure, so the spinner wins if both are set. The header and the
  // sheet sit outside this choice and stay in place while it changes, so the seller can go back
  // even after a failure.
  function content() {
    if (portal.isLoading) return <Spinner />;
    if (portal.isApiError) return <Text style={styles.failure}>Something went wrong</Text>;
    return <Body {...portal} />;
  }

  return (
    <View style={styles.screen}>
      <PortalHeader onBack={props.navigation.goBack} />
      {content()}
      <FirstLoginSheet open={props.route.params?.isPortalAccessedFirstTime} />
    </View>
  );
}

/**
 * Mounted only once loading has ended without an error, so it can read draft.ad without a check of
 * its own. The scroll position and the measured height start anew whenever it is mounted again.
 */
function Body({ draft, isFocused }: ReturnType<typeof useDraftPortal>) {
  const { ad } = draft;
  const page = useRef<ComponentRef<typeof KeyboardAwareScrollView>>(null);
  // Kept in a ref because only the edit button's handler reads it, so a new measurement needs no
  // render.
  const heightAboveForm = useRef(0);
  const { bottom } = useInsets();

  // The tap setting lets a button take a press while the keyboard is up, where the default would
  // spend that first tap on closing the keyboard. The bottom padding adds the device's inset to
  // 24, so an inset of 34 gives 58.
  return (
    <KeyboardAwareScrollView
      ref={page}
      bottomOffset={FIELD_CLEARANCE}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.page, { paddingBottom: 24 + bottom }]}
    >
      <View
        style={styles.top}
        onLayout={({ nativeEvent }) => {
          // The height serves as a scroll offset because this block is the first child and the
          // page has no top padding: at a height of 640, scrolling to y 640 brings the form to the
          // top edge. Padding the page or placing something above this block would break that. It
          // is measured anew whenever the layout changes, such as when a step unfolds.
          heightAboveForm.current = nativeEvent.layout.height;
        }}
      >
        <CovidAlertBox
          city={AppConstants.CITY_LABEL_TO_SLUG_HASH[ad.adDetailsData?.city?.text ?? '']}
          description={FirebaseManager.sharedInstance.remoteConfig.pre_publishing_alert_text}
        />
        {ad.adDetailsData && (
          <CarInfo
            data={ad.adDetailsData}
            bannerImage={ad.bannerImage}
            onEditAdPressed={() =>
              page.current?.scrollTo({ x: 0, y: heightAboveForm.current, animated: true })
            }
          />
        )}
        {ad.workflow && (
          <PrePublishingAdProgress
            workflow={ad.workflow}
            successSteps={ad.successSteps}
            workflowLastText={ad.workflowLastText}
            adminFee={ad.admin_fee}
            performAction={(action) => performAction(action, draft)}
          />
        )}
        <VerticalDivider />
      </View>
      {ad.adDetailsData && <CarDetails draft={draft} />}
      {ad.analyticsData && <PrePublishingAnalytics data={ad.analyticsData} isScreenBlured={!isFocused} />}
      <VerticalDivider />
      {ad.faq && <FaqSection data={ad.faq} />}
      <VerticalDivider />
    </KeyboardAwareScrollView>
  );
}

/**
 * The automatic vertical margins centre the failure text in the space that the header leaves.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  failure: { marginVertical: 'auto', fontSize: typography.lg, textAlign: 'center' },
  page: { paddingHorizontal: styleConstants.universal_margin },
  top: { gap: 20, paddingTop: 20 },
});
