/*
 * Builds the press handlers of the information block: each opens one screen and hands it data
 * worked out at the moment of the press. createOpeners closes over the page, its actions and the
 * record, so handlers made from an earlier record go on navigating with that record until it is
 * called again. Callbacks from the page's actions travel along as route parameters, which lets the
 * opened screen call back into this page.
 */
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { appScreens } from '@/constants/app-screens';
import { NavigationService } from '@/navigation/navigation-service';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import { createCarInfoObject } from '@/search/car/car-info-object';
import { getFirebaseEventsParams } from '../events';
import type { PageProps } from '../use-car-detail';
import { getCalculatorData, getCarDetails } from './rules';

/** The screens that the information block leads to, each with what it is told of the car. */
export function createOpeners({ page, actions }: PageProps, record: CarDetailResponse) {
  const { algoliaData } = page;

  return {
    trackPricePressed() {
      NavigationService.navigate(appScreens.price_drop_screen, {
        data: createCarInfoObject(record),
        algoliaData,
        onRefused: actions.onRefused,
      });
    },

    onEMICalculatorPressed() {
      NavigationService.navigate(appScreens.loan_and_emi_calculator_screen, {
        data: getCalculatorData(algoliaData, record),
        performTestDriveBtnPressedWithDelay: actions.performTestDriveBtnPressedWithDelay,
        logCallEvent: actions.logCallEvent,
      });
    },

    buyCarOnFinancePressed() {
      NavigationService.navigate(appScreens.finance_pre_approval_new_screen, {
        onBuyFinancePress: actions.onClickBuyCarOnFinance,
        bannerImage: algoliaData.photo ?? '',
      });
    },

    handleMarketPriceNavigation() {
      // The same parameters are logged with the click and passed to the market page, so both carry
      // the same values.
      const firebaseEventParams = getFirebaseEventsParams(algoliaData, 'car detail');
      AnalyticsManager.sharedInstance.logFirebaseEvent(
        AnalyticsEventNames.PRICE_SUMMARY_CLICKED,
        firebaseEventParams,
      );
      // A record without a car or a price summary leaves prices undefined, and the page is opened
      // all the same.
      NavigationService.navigate(appScreens.market_price_details, {
        carDetail: getCarDetails(algoliaData, record, page.textGenerator),
        prices: record.car?.priceSummary?.range,
        detailScreen: true,
        firebaseEventParams,
      });
    },
  };
}
