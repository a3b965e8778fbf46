/*
 * Keeps the mileage and price of one car, asks for a fair-price estimate at each new mileage, and
 * checks both values before handing over. The pricing rules decide how an estimate and the
 * seller's choice combine; this hook supplies the state, the request and the writing back to the
 * shared car. That car is changed in place, so its values survive when the step is left.
 */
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
  beforeNextEstimate,
  mileageErrorOf,
  openingPricing,
  priceErrorOf,
  steppedPrice,
  typicalMileageOf,
  withEstimate,
  withPrice,
} from './rules';

/** `onComplete` is called once the car holds a valid mileage and price. */
export function usePriceForm(car: SellCarObject, onComplete: () => void) {
  const [mileage, setMileage] = useState(() => car.mileage ?? typicalMileageOf(car));
  const [pricing, setPricing] = useState(() => openingPricing(car));
  // Starts true and is not set again, so a later change of mileage updates the scale without
  // bringing the spinner back.
  const [isFairPriceLoading, setFairPriceLoading] = useState(true);
  const [priceError, setPriceError] = useState<string>();

  // A new mileage or unmounting cancels the request, and the flag also stops an answer that
  // arrives regardless. The car must stay the same object between renders, or each render would
  // ask again.
  useEffect(() => {
    let isCurrent = true;
    const request = ApiService.sharedInstance.getFairValue(car, mileage, (estimate) => {
      if (!isCurrent) return;
      setPricing((before) => withEstimate(before, estimate));
      setFairPriceLoading(false);
    });
    return () => {
      isCurrent = false;
      request.cancel();
    };
  }, [car, mileage]);

  // The step may be left and opened again.
  useEffect(() => {
    car.mileage = mileage;
    // Compared by identity: until something replaces the opening object, its price of 1000 is a
    // placeholder. Written to the car, it would count as the seller's own choice on return, and
    // the estimate would no longer replace it.
    if (pricing !== BEFORE_ESTIMATE) car.price = pricing.price;
  }, [car, mileage, pricing]);

  const clearError = () => setPriceError(undefined);
  const setPrice = (price: string) => setPricing((before) => withPrice(before, price));

  function changeMileage(next: string) {
    // Without this check an unchanged mileage would clear the mark on a chosen price although no
    // new estimate is on its way.
    if (next === mileage) return;
    setMileage(next);
    setPricing(beforeNextEstimate);
  }

  // The result does not go below zero: 500 stepped by -1000 gives 0.
  function stepPrice(by: number) {
    clearError();
    setPrice(steppedPrice(pricing.price, by));
  }

  function submit() {
    Keyboard.dismiss();
    const error = priceErrorOf(pricing.price);
    setPriceError(error);
    if (error || mileageErrorOf(mileage)) return;

    // From here on an estimate that is still under way leaves the price alone.
    setPrice(pricing.price);
    // Written here directly, because the effect above runs after the next render, while onComplete
    // may copy the car straight away.
    car.price = pricing.price;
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
    setMileage: changeMileage,
    setPrice,
    stepPrice,
    clearError,
    submit,
  };
}
