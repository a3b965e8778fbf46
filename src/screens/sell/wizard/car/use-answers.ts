/*
 * Collects the seller's answers about a car and moves the wizard from step to step. Each step
 * calls useAnswers with its route params and gets one function per question, which changes the
 * shared car object and then navigates with that same object. The body types and trims travel in
 * the params from the model to the specifications, where they decide whether the trim step is
 * opened.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { appScreens } from '@/constants/app-screens';
import { NavigationService } from '@/navigation/navigation-service';
import type { SellCarObject } from '@/network/operations/sell';
import { logSellEvent } from '../events';
import type { CarStep, CarStepParams } from '../params';
import { answerFor } from './rules';

/**
 * The order of the steps comes from the calls to goOn below, not from the numbers in these names.
 */
const ROUTES = {
  models: appScreens.sell_flow11,
  year: appScreens.sell_flow13,
  specifications: appScreens.sell_flow15,
  trim: appScreens.sell_flow12,
  city: appScreens.sell_flow14,
};

/** Each answer is written into the wizard's one record of the car, and opens the step that follows it. */
export function useAnswers(params: CarStepParams) {
  const { screen, n = 1, successMessage = [], fromScreen = '' } = params;
  const { bodyTypeList = [], bodyTypeTrimList = {} } = params;
  // The first step starts an empty record even if it is handed one; later steps take over the
  // object from the params. It is changed in place, so an answer does not by itself render the
  // step again.
  const [car] = useState<SellCarObject>(() => (screen === 'makes' ? {} : (params.sellCarObj ?? {})));
  const handed = { sellCarObj: car, n: n + 1, successMessage, fromScreen };

  // The extras are spread after the common params and the screen comes last, so neither can be
  // overridden by what was handed on.
  function goOn(answer: SellCarObject, next: Exclude<CarStep, 'makes'>, more?: CarStepParams) {
    answerFor(car, answer);
    Keyboard.dismiss();
    NavigationService.navigate(ROUTES[next], { ...handed, ...more, screen: next });
  }

  return {
    car,

    make(make: string) {
      logSellEvent(Events.SELL_CAR_MAKE_SUBMITTED_EVENT);
      goOn({ make }, 'models');
    },

    model(model: string, kinds: Pick<CarStepParams, 'bodyTypeList' | 'bodyTypeTrimList'>) {
      logSellEvent(Events.SELL_CAR_MODEL_SUBMITTED_EVENT);
      goOn({ model }, 'year', kinds);
    },

    year(year: number, isOlder: boolean) {
      logSellEvent(Events.SELL_CAR_YEAR_SUBMITTED_EVENT);
      goOn({ year, isOlder }, 'specifications', { bodyTypeList, bodyTypeTrimList });
    },

    /** The trim is asked for only where there is a choice. */
    specification(gccSpecs: number, bodyType: string) {
      // The key must be built exactly as the catalogue builds it. Two trims open the trim step; a
      // single one is stored as the answer and the city step opens at once, as it does when the
      // key is not found.
      const trimList = bodyTypeTrimList[`${car.make}-${car.model}-${bodyType}`] ?? [];
      if (trimList.length > 1) goOn({ gccSpecs, bodyType }, 'trim', { trimList });
      else goOn({ gccSpecs, bodyType, trim: trimList[0] ?? '' }, 'city');
    },

    trim(trim: string) {
      logSellEvent(Events.SELL_CAR_TRIM_SUBMITTED_EVENT);
      goOn({ trim }, 'city');
    },

    city(city: string) {
      logSellEvent(Events.SELL_CAR_CITY_SUBMITTED_EVENT);
      // The last answer leaves the car steps, so it is set directly and opens the mileage and
      // price form.
      car.city = city;
      NavigationService.navigate(appScreens.sell_flow2, { ...handed, screen: 'sellLead2' });
    },
  };
}

export type Answers = ReturnType<typeof useAnswers>;
