/*
 * Draws the loan calculator for one car and owns the loan that its parts share. The loan is worked
 * out once, when the screen opens, and then changes through `LoanInputs`, whose partial changes
 * are merged into it; `Instalment` reads the same object, so its figures follow each drag. The
 * buttons below the scroll pass the buyer's choice, or the call, back through callbacks from the
 * route.
 */
import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { useInsets } from '@/components/layout/use-insets';
import { FirebaseManager } from '@/config/firebase-manager';
import { useTranslate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { isKSA } from '@/constants/edition';
import { openCallDialog } from '@/helpers/device-actions';
import type { ScreenProps } from '@/navigation/route-params';
import { AlgoliaManager } from '@/search/algolia-manager';
import { isCarInFinancingRange } from '@/search/car/car-detail-helper';
import { GetFinancePreApprovalCard } from '@/widgets/finance-pre-approval-card/get-finance-pre-approval-card';
import { SmallAdCard } from '@/widgets/small-ad-card/small-ad-card';
import { getTopBannerDetails } from '@/widgets/small-ad-card/top-banner-details';
import { Instalment, LoanInputs } from './loan-views';
import { getFirstLoan, type Loan } from './rules';

const { colors, styleConstants } = AppTheme;
const MARGIN = styleConstants.universal_margin;

export function LoanEmiCalculator({ navigation, route }: ScreenProps<'loan_and_emi_calculator_screen'>) {
  const { data, performTestDriveBtnPressedWithDelay, logCallEvent } = route.params ?? {};
  // A missing price or year becomes 0, so that the sums below get numbers. This object is new at
  // every draw, which is why the card's memo depends on `data` instead.
  const car = { ...data, salePrice: data?.salePrice ?? 0, year: data?.year ?? 0 };
  const translate = useTranslate();
  const { bottom } = useInsets();
  // The function form runs at the first draw only; computing the loan at each draw would be wasted
  // work, and the buyer's changes live here afterwards.
  const [loan, setLoan] = useState(() => {
    // In KSA a car counts as out of range without asking, so the loan starts from the usual down
    // payment and the longest period, not from the search.
    const isCarInRange = !isKSA() && isCarInFinancingRange(car.salePrice, car.year);
    return getFirstLoan(car, AlgoliaManager.sharedInstance, isCarInRange);
  });
  // A drag draws the screen at every step; the photo's card has no part in that.
  const card = useMemo(() => <SmallAdCard item={getTopBannerDetails(data ?? {})} />, [data]);

  // `||` lets an empty remote text, as well as a missing one, fall back to the translation.
  const testDriveTitle = isKSA()
    ? translate('book_test_drive')
    : FirebaseManager.sharedInstance.remoteConfig.book_test_drive_button_text ||
      translate('request_call_back');

  function onCallMePressed() {
    openCallDialog();
    logCallEvent?.();
  }

  function onTestDriveBtnPressed() {
    // The down payment goes out in thousands: 20 stands for 20,000. Without the callback the
    // button just closes the screen.
    performTestDriveBtnPressedWithDelay?.({ selectedDownPayment: loan.downPayment });
    navigation.goBack();
  }

  // Flags that are left out count as false, so a car with none of them gets both buttons.
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <FocusAwareStatusBar barStyle="light-content" />
      <ScrollView showsVerticalScrollIndicator={false}>
        <View style={styles.content}>
          {card}
          <Instalment salePrice={car.salePrice} loan={loan} />
          {!isKSA() && <GetFinancePreApprovalCard />}
          <LoanInputs
            car={car}
            loan={loan}
            onChange={(change: Partial<Loan>) => setLoan((current) => ({ ...current, ...change }))}
          />
        </View>
      </ScrollView>
      {!car.isCarSold && !car.isSellerManaged && (
        <View style={styles.bar}>
          {!car.isSingleBtnShown && (
            <QZButton isDynamic type="outline" title="call_now" onPress={onCallMePressed} />
          )}
          <QZButton title={testDriveTitle} onPress={onTestDriveBtnPressed} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: 20, padding: MARGIN, paddingBottom: 24 },
  bar: {
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: MARGIN,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderColor: colors.gray_200,
  },
});
