import { useEffect, useEffectEvent, useState } from 'react';
import { TranslationManager } from '@/config/translation-manager';
import { AppConstants } from '@/constants/app-constants';
import { useLatest } from '@/helpers/use-latest';
import { ApiService } from '@/network/api-service';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import { storage } from '@/platform/device/storage';
import type { KnownCar } from '@/search/car/known-car';
import { logRecordShown } from './events';
import { isRecord } from './rules';

type Load =
  | { status: 'opening' | 'refreshing' | 'failed'; record?: undefined }
  | { status: 'shown'; record: CarDetailResponse };

/** Loads the car's record when the page opens, and anew at each `onReload`. */
export function useCarRecord(car: KnownCar, source: string) {
  const [{ status, record }, setLoad] = useState<Load>({ status: 'opening' });
  const [reloadCount, setReloadCount] = useState(0);
  const latest = useLatest();

  async function fetchCarData(isCurrent: () => boolean, phone?: string) {
    // The request layer has reported a failure; the page goes on with what the list knew.
    const reply = await ApiService.sharedInstance
      .getCarDetailOverview(car.inspectionID ?? 0, phone)
      .catch(() => undefined);
    if (!isCurrent()) return;
    if (!isRecord(reply)) return setLoad({ status: 'failed' });

    TranslationManager.sharedInstance.updateObject(reply.translations);
    setLoad({ status: 'shown', record: reply });
    logRecordShown(car, source, reply);
  }

  // The first request does not wait for the device's storage, so it goes without the buyer's phone.
  const open = useEffectEvent(() => fetchCarData(latest.begin()));
  useEffect(() => void open(), []);

  async function onReload() {
    setLoad({ status: 'refreshing' });
    setReloadCount((count) => count + 1);
    await fetchCarData(latest.begin(), await storage.get(AppConstants.kUserDefaultsPhoneNumberKey));
  }

  return {
    carDetailData: record,
    isLoading: status === 'opening' || status === 'refreshing',
    refreshing: status === 'refreshing',
    reloadCount,
    onReload,
  };
}
