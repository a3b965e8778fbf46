/*
 * Lays the seller's own choices over the published record and saves the result. The choices start
 * out unset and the shown values are derived at each render, so an untouched field takes on
 * whatever a refresh brings. Saving sends the values, patches the stored record with them, reloads
 * it in the background and then begins the exit.
 */
import { useState } from 'react';
import { isRTL } from '@/config/language';
import { translate } from '@/config/translate';
import type { CityInfo } from '@/constants/cities';
import { formatDistance } from '@/helpers/amounts';
import { type CityArea, findCityByName } from '@/helpers/market/cities';
import { isRefusal } from '@/helpers/request-checks';
import { useInFront } from '@/navigation/use-in-front';
import { ApiService } from '@/network/api-service';
import { refusalOf } from '@/network/request-failure';
import { keepInPublishedAd, refreshPublishedAd } from '@/store/actions/seller/published-car';
import { useAppDispatch } from '@/store/hooks';
import { useOpenedAd } from '@/store/use-opened-ad';
import { usePublishedAd } from '@/store/use-published-ad';
import { findArea, shownNameOf } from '../areas/rules';
import { useCityAreas } from '../areas/use-city-areas';
import { useBusy } from '../parts/use-busy';
import { useSavedExit } from '../parts/use-saved-exit';

const MILEAGE_STEP = 1000;

/** What the seller has not changed follows the record: it may have been changed on another device. */
export function useEditAd() {
  const { ad, authToken, reload } = usePublishedAd();
  const dispatch = useAppDispatch();
  useOpenedAd();
  useInFront(() => void dispatch(refreshPublishedAd()));

  // A missing or unreadable mileage counts as 0, which then is the lower limit.
  const originalMileage = Number(ad.mileage) || 0;
  const [chosenMileage, setMileage] = useState(0);
  // The record's mileage is the floor. From 84,300 a step up gives 85,300; if a refresh then
  // brings 90,000, that is shown, as the larger of the two.
  const mileage = Math.max(chosenMileage, originalMileage);
  // City and area are kept as one value because an area has meaning only within its city. Until a
  // pick is made, both come from the record.
  const [chosenPlace, setPlace] = useState<{ city?: CityInfo; areaName: string }>();
  const { city, areaName } = chosenPlace ?? {
    city: findCityByName(ad.locationId),
    areaName: ad.area ?? '',
  };
  const [error, setError] = useState<'mileage' | 'address'>();
  const { areas, isLoading, hasFailed, retry } = useCityAreas(city?.id);
  const area = findArea(areas, areaName);
  // `hasBegun` feeds `isLoading` below, so the form stays busy between the finished save and the
  // end of the exit.
  const exit = useSavedExit();
  const { isBusy, whileBusy } = useBusy('details', { onDone: exit.begin });

  function stepMileage(step: number) {
    // With a record of 84,300, a step down from 85,300 lands on 84,300 and passes. The next would
    // give 83,300, so it sets the error and leaves the mileage alone.
    const isTooLow = mileage + step < originalMileage;
    setError(isTooLow ? 'mileage' : undefined);
    if (!isTooLow) setMileage(mileage + step);
  }

  // Another city drops the area, which blocks saving until a new one is picked. The same city
  // keeps it and only repeats a failed load of the areas.
  function onCitySelection(chosen: CityInfo) {
    if (chosen.id !== city?.id) setPlace({ city: chosen, areaName: '' });
    else if (hasFailed) retry();
  }

  async function save() {
    // The request gets the area's `area`, while the stored record below gets its shown name.
    const reply = await ApiService.sharedInstance.updateCarInfo(
      ad.carId ?? '',
      String(mileage),
      city?.id ?? '0',
      authToken,
      area.area,
    );
    // A refusal arrives as an ordinary reply. Throwing it keeps the record from being patched with
    // values that were not accepted.
    if (isRefusal(reply)) throw refusalOf(reply, 'generic_error_message1');
    const isMoved = city && city.id !== findCityByName(ad.locationId)?.id;
    dispatch(
      keepInPublishedAd(ad.carId ?? 0, {
        mileage,
        locationId: city && translate(city.trans),
        area: shownNameOf(area),
        adDetailsData: {
          // In kilometres, as in the form. The new record has the car's own unit.
          mileage:
            mileage === originalMileage
              ? undefined
              : { text: formatDistance(mileage, translate('km_tag').toLowerCase()) },
          city: city && { text: city.name },
          // A home in the old city is no place for test drives any more.
          address: isMoved ? '' : undefined,
        },
      }),
    );
    // Not awaited, since the patch above already shows the saved values.
    void reload();
    return translate('edit_ad_success');
  }

  return {
    mileage: String(mileage),
    cityId: city?.id,
    location: city ? translate(city.trans) : (ad.locationId ?? ''),
    address: shownNameOf(area),
    areas,
    error,
    hasFailed,
    retry,
    /** An Arabic record lacks the English name of its area, which the backend wants. */
    isAreaUnknown: hasFailed && isRTL() && areaName !== '',
    isLoading: isLoading || isBusy || exit.hasBegun,
    clearErrors: () => setError(undefined),
    mileageIncrementPressed: () => stepMileage(MILEAGE_STEP),
    mileageDecrementPressed: () => stepMileage(-MILEAGE_STEP),
    onCitySelection,
    // Picking an area fixes the city along with it, so from then on neither follows the record.
    onAreaSelection: (chosen: CityArea) => setPlace({ city, areaName: chosen.area }),
    // Without an area name nothing is sent, and the error appears under the place fields.
    onSaveChangesPressed: () => (areaName ? whileBusy(save) : setError('address')),
  };
}
