/*
 * Fetches the buyer's own deals on the page's car and reads them back from the store, where they
 * are held by inspection id. The hook ties them to the page's life: asked for on focus when none
 * are held, checked again when the page comes to the front, dropped when it closes or shows
 * another car.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { userFeedbackDataParse } from '@/helpers/market/buyer-records';
import { isCarSold } from '@/helpers/market/listings';
import { useInFront } from '@/navigation/use-in-front';
import type { OwnOffer } from '@/search/car/buyer-action-params';
import {
  checkOwnDeals,
  fetchCarDetailAppointmentAndOffer,
  forgetOwnDeals,
  selectOwnDeals,
} from '@/store/action-creators';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { StateStore } from '@/store/state-store';
import { logEvents } from '../events';
import type { CarPage } from './car-load';

export async function fetchOwnDeals({ algoliaData, source }: CarPage) {
  const { inspectionID = 0, is_sold } = algoliaData;
  // The event is logged only when the action reports that it really asked.
  const wasAsked = await StateStore.dispatch(
    fetchCarDetailAppointmentAndOffer(inspectionID, isCarSold(is_sold)),
  );
  if (wasAsked) logEvents(algoliaData, source);
}

/**
 * Reads the store at the moment of the call and does not subscribe, so it suits handlers rather
 * than drawing.
 */
export function getOwnOffer({ algoliaData }: CarPage): OwnOffer | undefined {
  const deals = selectOwnDeals(StateStore.getState(), algoliaData.inspectionID);
  return userFeedbackDataParse(deals?.data).find((entry) => entry.itemType === 'offer');
}

/**
 * Keeps the buyer's appointment and offer in the store while the page is on top, and looks for a newer answer of
 * the seller's whenever it comes to the front. Says whether the answer is in.
 */
export function useOwnDeals(page: CarPage) {
  const dispatch = useAppDispatch();
  const inspectionId = page.algoliaData.inspectionID ?? 0;
  const isHeld = useAppSelector((state) => selectOwnDeals(state, inspectionId) !== undefined);

  // The cleanup keeps the id it was made with, so a change of car forgets the deals of the
  // previous one.
  useEffect(() => () => dispatch(forgetOwnDeals(inspectionId)), [dispatch, inspectionId]);

  const ask = useEffectEvent(() => void fetchOwnDeals(page));
  // `isHeld` is a dependency so that deals dropped from the store while the page has focus are
  // asked for again.
  useFocusEffect(useCallback(() => (isHeld ? undefined : ask()), [isHeld, inspectionId]));
  useInFront(() => {
    if (!page.isCarSold && !isCarSold(page.algoliaData.is_sold)) void dispatch(checkOwnDeals(inspectionId));
  });

  return useAppSelector((state) => selectOwnDeals(state, inspectionId)?.isAnswered === true);
}
