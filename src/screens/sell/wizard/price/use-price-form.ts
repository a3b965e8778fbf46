import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { ApiService } from '@/network/api-service';
import type { SellCarObject } from '@/network/operations/sell';
import { isInMiles } from '../distances';
import { logSellEvent } from '../events';
import {
  BEFORE_ESTIMATE,
  mileageErrorOf,
  priceErrorOf,
  steppedPrice,
  typicalMileageOf,
  withEstimate,
  withPrice,
} from './rules';

/** `onComplete` is called once the car holds a valid mileage and price. */
export function usePriceForm(car: SellCarObject, onComplete: () => void) {
  const [mileage, setMileage] = useState(() => typicalMileageOf(car));
  const [pricing, setPricing] = useState(BEFORE_ESTIMATE);
  const [isFairPriceLoading, setFairPriceLoading] = useState(true);
  const [priceError, setPriceError] = useState<string>();

  useEffect(() => {
    let isCurrent = true;
    const request = ApiService.sharedInstance.getFairValue(car, mileage, (estimate) => {
      if (!isCurrent) return;
      if (estimate) setPricing((before) => withEstimate(before, estimate));
      setFairPriceLoading(false);
    });
    return () => {
      isCurrent = false;
      request.cancel();
    };
  }, [car, mileage]);

  const clearError = () => setPriceError(undefined);
  const setPrice = (price: string) => setPricing((before) => withPrice(before, price));

  function stepPrice(by: number) {
    clearError();
    setPrice(steppedPrice(pricing.price, by));
  }

  function submit() {
    Keyboard.dismiss();
    const error = priceErrorOf(pricing.price);
    setPriceError(error);
    if (error || mileageErrorOf(mileage)) return;

    car.price = pricing.price;
    car.mileage = mileage;
    car.mileage_metric = isInMiles(car) ? 'miles' : 'km';
    logSellEvent(AnalyticsEventNames.SELL_CAR_PRICE_SUBMITTED_EVENT);
    AnalyticsManager.sharedInstance.logFBEvent('fb_mobile_initiated_checkout');
    onComplete();
  }

  return {
    ...pricing,
    mileage,
    isFairPriceLoading,
    priceError,
    setMileage,
    setPrice,
    stepPrice,
    clearError,
    submit,
  };
}
