/*
 * Loads all that the car page shows and holds it in one state object. The record comes first; once
 * it is in, the similar cars and, for a car on sale, the inspection and highlights are requested
 * side by side, so a slow or failed one holds up none of the others. Replies are written through
 * an `Apply`, which drops them when a newer load has begun, so an answer for one car can't land on
 * the next. The commands only change state: effects keyed on `visitCount` and `loadCount` then
 * record the visit and start the requests.
 */
import { startTransition, useEffect, useEffectEvent, useRef, useState } from 'react';
import { CarInfoManager } from '@/analytics/car-info-manager';
import { animateNextLayout } from '@/components/motion';
import { showLoadFailureToast } from '@/components/toasts/failure-toast';
import { TranslationManager } from '@/config/translation-manager';
import { AppConstants } from '@/constants/app-constants';
import { createLatest } from '@/helpers/latest';
import { checkSoldCar } from '@/helpers/market/listings';
import { isIOS } from '@/helpers/system';
import { ApiService } from '@/network/api-service';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import { EmptyReply, loadUntilThere } from '@/platform/device/next-return';
import { storage } from '@/platform/device/storage';
import { incrementAdDetailView } from '@/prompts/rating/rating-counters';
import { asListing, type KnownCar, knownFromRecord } from '@/search/car/known-car';
import { tellRecordLoaded } from '@/search/car/loaded-records';
import {
  addToRecentCars,
  addToSeenCars,
  fetchRecentTransactions,
  reloadBuyersLists,
  saveSimilarDataForRecommended,
  setLoadingRecommended,
} from '@/store/action-creators';
import { showOutsideHome } from '@/store/actions/home-at-rest';
import { useAppDispatch } from '@/store/hooks';
import { logEvents, logRecordShown } from '../events';
import { beginLoad, beginRefresh, type CarLoad, type Visit } from './car-load';
import { GONE, loadRecord } from './load-record';

/** Writes a reply into the page, unless a newer load has begun. Says whether it did. */
type Apply = (changes: Partial<CarLoad>) => boolean;

const api = () => ApiService.sharedInstance;

/**
 * Turns a reply that is no object, such as null or a string, into a thrown `EmptyReply`, so
 * callers can read its fields and handle it like a failed request. An array passes, as its type is
 * 'object' too.
 */
async function objectIn<Reply>(request: Promise<Reply>) {
  const reply = await request;
  if (reply && typeof reply === 'object') return reply;
  throw new EmptyReply();
}

/** Loads a car's record, and then its inspection, highlights and similar cars, each on its own. */
export function useCarLoad(firstVisit: Visit) {
  const dispatch = useAppDispatch();
  // A page that has closed draws nothing more, but its car still counts as looked at.
  const [latest] = useState(createLatest);
  // A ref, so that a request still under way sees whether the page is open now, not whether it was
  // when the request started.
  const isOpen = useRef(true);
  const [load, setLoad] = useState(() => beginLoad(firstVisit));

  async function fetchCarData({ hit: asked, source, loadCount, beforeRefresh, isPulled }: CarLoad) {
    const isCurrent = latest.begin();
    // The changes are merged into the state held when the update runs, so sections that arrive
    // together don't overwrite one another. The returned answer lets a caller skip follow-up work
    // for an outdated load.
    const apply: Apply = (changes) => {
      // A reply brings many sections at once. Drawn in slices, they leave the page free to scroll.
      if (isCurrent()) startTransition(() => setLoad((held) => ({ ...held, ...changes })));
      return isCurrent();
    };
    if (asked.carID) void dispatch(fetchRecentTransactions({ screen: 'detail', car_id: asked.carID }));
    dispatch(setLoadingRecommended(true));

    // The first request does not wait for the device's storage, so it goes without the buyer's phone.
    const phone = loadCount > 0 ? await storage.get(AppConstants.kUserDefaultsPhoneNumberKey) : undefined;
    const record = await loadRecord(asked, phone);
    // The record may have taken long enough for a newer load to begin. Past this point the store,
    // the analytics and the translations are touched as well, which `apply` does not guard.
    if (!isCurrent()) return;
    // A failed refresh puts the earlier page back, and only a pulled one shows a toast.
    // `loadCount` is written after the spread so that this load's count wins: with 1 put back over
    // 2, the effect keyed on it would run and fetch again. `GONE` is a non-empty string, so a
    // removed ad goes on to the next branch.
    if (!record && beforeRefresh) {
      apply({ ...beforeRefresh, loadCount, beforeRefresh: undefined });
      endLoadingRecommended();
      return isPulled && isOpen.current && showLoadFailureToast();
    }
    if (!record || record === GONE) {
      apply({ status: record ? 'gone' : 'failed', carFeatureHighlightsData: { loading: false } });
      if (record) showOutsideHome(() => dispatch(reloadBuyersLists()));
      return endLoadingRecommended();
    }

    // A link may lack the inspection id that the requests below need, so the record fills the
    // gaps. Fields already in `asked` win, as they are spread last.
    const hit = asked.inspectionID ? asked : { ...knownFromRecord(record), ...asked };
    const isOnSale = !checkSoldCar(record);
    TranslationManager.sharedInstance.updateObject(record.translations);
    // Neither counter is among these changes, so completing `hit` starts no second load and
    // records no second visit.
    apply({
      status: 'shown',
      hit,
      carDetailData: record,
      carFeatureHighlightsData: { loading: isOnSale },
      beforeRefresh: undefined,
    });
    tellRecordLoaded(record);
    if (isOpen.current) CarInfoManager.sharedInstance.setCarInfo({ carDetailData: record });
    // A sold car gets neither section, and its highlights were marked as not loading just above.
    // The similar cars are fetched even for a closed page, because they also feed the store.
    if (isOnSale && isOpen.current) {
      void fetchInspectionData(hit, apply, () => isOpen.current && isCurrent());
      void fetchHighlights(hit.carID || record.car?.id, apply);
    }
    void fetchSimilarCarsData(hit, apply, isCurrent);
    logRecordShown(hit, source, record);
  }

  // The next two sections are hidden when they fail, and come once their buyer returns.
  async function fetchInspectionData({ inspectionID = 0 }: KnownCar, apply: Apply, isWanted: () => boolean) {
    // The value that comes back is the failure, if there was one. `isWanted` is asked inside the
    // callback, so a repeated attempt sends no request once the page has closed or moved to
    // another car.
    const failure = await loadUntilThere(async () => {
      if (!isWanted()) return;
      const inspectionReply = await objectIn(api().getCarDetailInspection(inspectionID));
      apply({ inspectionReply, isInspectionError: false });
    });
    if (failure) apply({ isInspectionError: true });
  }

  // The loading flag raised in `fetchCarData` is lowered here when there is nothing to save. With
  // a car id and at least one similar car, the save is dispatched instead. An outdated load leaves
  // the flag alone, since the newer one has raised it for itself.
  async function fetchSimilarCarsData(hit: KnownCar, apply: Apply, isWanted: () => boolean) {
    const { inspectionID = 0, carID } = hit;
    const failure = await loadUntilThere(async () => {
      if (!isWanted()) return;
      const reply = await objectIn(api().getCarDetailSimilarCars(inspectionID));
      const similarCars = Array.isArray(reply.similarCars) ? reply.similarCars : [];
      if (!apply({ similarCars })) return;
      if (carID && similarCars.length > 0) void dispatch(saveSimilarDataForRecommended(carID, similarCars));
      else endLoadingRecommended();
    });
    if (failure && apply({ similarCars: [] })) endLoadingRecommended();
  }

  /** Another page may have begun it anew. */
  function endLoadingRecommended() {
    if (isOpen.current) dispatch(setLoadingRecommended(false));
  }

  // The visit is logged in any case, but the recent and seen lists take a car id, so a hit that
  // has only an inspection id stops after the log.
  function recordVisit({ hit, source }: Visit) {
    logEvents(hit, source);
    if (!hit.carID) return;
    const listing = asListing(hit);
    void dispatch(addToRecentCars(hit.carID, listing, !listing));
    void dispatch(addToSeenCars(hit.carID));
  }

  // After the drawing, so that a tap shows its car before any request is put together.
  const visit = useEffectEvent(() => recordVisit(load));
  useEffect(() => visit(), [load.visitCount]);
  const fetchAll = useEffectEvent(() => fetchCarData(load));
  // The counter is the sole dependency. The effect event reads the latest `load` by itself, so a
  // reply that changes other fields doesn't set off another fetch.
  useEffect(() => void fetchAll(), [load.loadCount]);

  useEffect(() => {
    incrementAdDetailView();
    // Set again here because React's Strict Mode runs the cleanup and the effect once more in
    // development, which would otherwise leave an open page marked as closed.
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      dispatch(setLoadingRecommended(false));
    };
  }, [dispatch]);

  // Made once, so the commands keep their identity between renders. They must not read `load`,
  // which would stay that of the first render, and take the held state from the updater instead.
  const [commands] = useState(() => {
    function begin(next: (held: CarLoad) => CarLoad) {
      // Cancelled before the state changes: the next load begins only in an effect, and a reply
      // arriving in between would still count as current and be merged into the new car.
      latest.cancel();
      setLoad(next);
    }
    return {
      onReload: (isPulled = false) => begin((held) => beginRefresh(held, isPulled)),
      showCar: (hit: KnownCar, source: string) =>
        begin((held) => beginLoad({ hit, source, visitCount: held.visitCount + 1 }, held.loadCount + 1)),
      markReserved: () => setLoad((held) => ({ ...held, isReserved: true })),
      // A renewed record that arrives after the page has moved to another car has a different id,
      // so the held state is returned as it is.
      renewRecord: (record: CarDetailResponse) =>
        setLoad((held) =>
          held.carDetailData?.car?.id === record.car?.id ? { ...held, carDetailData: record } : held,
        ),
    };
  });

  return [load, commands] as const;
}

/**
 * A failed or empty reply becomes undefined and is shown as a section with a `retry`. That retry
 * first writes the loading state and fetches only if the write was accepted, so one left over from
 * an earlier load does nothing.
 */
async function fetchHighlights(carId: number | string | undefined, apply: Apply) {
  const data = await objectIn(api().getCarDetailHighlights(carId)).catch(() => undefined);
  const retry = () => {
    if (apply({ carFeatureHighlightsData: { loading: true } })) void fetchHighlights(carId, apply);
  };
  const isShown = apply({
    carFeatureHighlightsData: data ? { loading: false, data } : { loading: false, retry },
  });
  // An outdated reply changes nothing on the page, so it must not animate whatever layout change
  // comes next.
  if (isShown && isIOS()) animateNextLayout();
}
