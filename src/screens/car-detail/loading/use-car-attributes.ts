import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { CarInfoManager } from '@/analytics/car-info-manager';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import { useAppSelector } from '@/store/hooks';
import { StateStore } from '@/store/state-store';
import { logEngagementView, type OtherCars } from '../events';
import type { CarPage } from './car-load';

/** Tells the engagement platform of each record once, when its similar and recommended cars are known. */
export function useCarAttributes({ carDetailData, similarCars }: CarPage) {
  const reported = useRef<{ record: CarDetailResponse; otherCars: OtherCars }>(undefined);
  const isComplete = useAppSelector(
    ({ buyerProps }) => similarCars.length > 0 && !buyerProps.loadingRecommended,
  );

  // The attributes are held for one car only, and another page may have been on top.
  useFocusEffect(
    useCallback(() => {
      if (!carDetailData) return;
      CarInfoManager.sharedInstance.setCarInfo({ carDetailData });
      if (reported.current?.record === carDetailData) {
        CarInfoManager.sharedInstance.setAdditionalCarInfo(reported.current.otherCars);
      }
    }, [carDetailData]),
  );

  useEffect(() => {
    if (!isComplete || !carDetailData || reported.current?.record === carDetailData) return;
    const otherCars = { recommendedCars: StateStore.getState().buyerProps.listRecommended, similarCars };
    reported.current = { record: carDetailData, otherCars };
    logEngagementView(otherCars);
  }, [isComplete, carDetailData, similarCars]);
}
