import { useEffect, useEffectEvent, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { useTranslate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { checkSoldCar } from '@/helpers/listings';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/route-params';
import { storage } from '@/platform/device/storage';
import { incrementAdDetailView } from '@/prompts/rating/rating-counters';
import { createCarInfoObject, createCarInfoObjectForAlgolia } from '@/search/car/car-info-object';
import { asListing } from '@/search/car/known-car';
import { detailScreenTextGenerator } from '@/search/car/text-generators';
import { addToRecentCars, addToSeenCars } from '@/store/action-creators';
import { useAppDispatch } from '@/store/hooks';
import { logEvents } from './events';
import { initializeData, showsTitleBar } from './rules';
import { useCarRecord } from './use-car-record';

const { deepLink, sellerPortal } = AnalyticsEventNames.DETAIL_SOURCE_HASH;

export function useCarDetail({ navigation, route: { params = {} } }: ScreenProps<'car_detail'>) {
  const dispatch = useAppDispatch();
  const algoliaData = initializeData(params);
  const source = params.source ?? deepLink;
  const { carDetailData, isLoading, refreshing, reloadCount, onReload } = useCarRecord(algoliaData, source);
  const [secondaryHeader, setSecondaryHeader] = useState(false);

  // The summaries are worded here; this words them again when the record brings texts of its own.
  useTranslate();
  const summary = carDetailData
    ? createCarInfoObject(carDetailData)
    : createCarInfoObjectForAlgolia(algoliaData);

  const initialActions = useEffectEvent(() => {
    void incrementAdDetailView();
    logEvents(algoliaData, source);
    if (!algoliaData.carID) return;
    const listing = asListing(algoliaData);
    void dispatch(addToRecentCars(algoliaData.carID, listing, !listing));
    void dispatch(addToSeenCars(algoliaData.carID));
  });
  useEffect(() => initialActions(), []);

  return {
    algoliaData,
    carDetailData,
    textGenerator: detailScreenTextGenerator(summary),
    isCarSold: checkSoldCar(carDetailData),
    isLoading,
    refreshing,
    reloadCount,
    secondaryHeader,
    onReload,

    toggleHeader(event: NativeSyntheticEvent<NativeScrollEvent>) {
      setSecondaryHeader(showsTitleBar(event.nativeEvent.contentOffset.y));
    },

    refreshListing() {
      params.refresh?.();
      void storage.set(AppConstants.isFavouriteRefresh, '1');
    },

    onBrowseMoreCarsPressed() {
      if (source === sellerPortal) return navigation.goBack();
      navigation.popToTop();
      NavigationService.navigate(appScreens.filter_label_4);
    },
  };
}
