import { useEffect, useEffectEvent, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { useTranslate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { checkSoldCar } from '@/helpers/listings';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/route-params';
import { storage } from '@/platform/storage';
import { incrementAdDetailView } from '@/prompts/rating/rating-counters';
import { addToRecentCars, addToSeenCars } from '@/store/action-creators';
import { useAppDispatch } from '@/store/hooks';
import { createCarInfoObject, createCarInfoObjectForAlgolia } from './car-info-object';
import { logCarOpened } from './events';
import { getKnownCar, showsTitleBar } from './rules';
import { detailScreenTextGenerator } from './text-generator';
import { useCarRecord } from './use-car-record';

const { deepLink, sellerPortal } = AnalyticsEventNames.DETAIL_SOURCE_HASH;

export function useCarDetail({ navigation, route: { params = {} } }: ScreenProps<'car_detail'>) {
  const dispatch = useAppDispatch();
  const car = getKnownCar(params);
  const source = params.source ?? deepLink;
  const { record, isLoading, isRefreshing, reload } = useCarRecord(car, source);
  const [hasTitleBar, setHasTitleBar] = useState(false);

  // The summaries are worded here; this words them again when the record brings texts of its own.
  useTranslate();
  const summary = record ? createCarInfoObject(record) : createCarInfoObjectForAlgolia(car);

  const rememberVisit = useEffectEvent(() => {
    void incrementAdDetailView();
    logCarOpened(car, source);
    if (!car.carID) return;
    const isFromLink = !params.data;
    void dispatch(addToRecentCars(car.carID, params.data, isFromLink));
    void dispatch(addToSeenCars(car.carID));
  });
  useEffect(() => rememberVisit(), []);

  return {
    car,
    record,
    texts: detailScreenTextGenerator(summary),
    isSold: checkSoldCar(record),
    isLoading,
    isRefreshing,
    hasTitleBar,
    onReload: reload,

    onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
      setHasTitleBar(showsTitleBar(event.nativeEvent.contentOffset.y));
    },

    onFavoriteChange() {
      params.refresh?.();
      void storage.set(AppConstants.isFavouriteRefresh, '1');
    },

    onBrowseMoreCars() {
      if (source === sellerPortal) return navigation.goBack();
      navigation.popToTop();
      NavigationService.navigate(appScreens.filter_label_4);
    },
  };
}
