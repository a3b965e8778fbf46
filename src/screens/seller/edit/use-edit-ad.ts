import { useState } from 'react';
import { translate } from '@/config/translate';
import type { CityInfo } from '@/constants/cities';
import { type CityArea, findCityByName } from '@/helpers/market/cities';
import { isRefusal } from '@/helpers/request-checks';
import { ApiService } from '@/network/api-service';
import { Refusal, reasonIn } from '@/network/request-failure';
import { useOpenedAd } from '@/store/use-opened-ad';
import { usePublishedAd } from '@/store/use-published-ad';
import { findArea, shownNameOf } from '../areas/rules';
import { useCityAreas } from '../areas/use-city-areas';
import { useBusy } from '../parts/use-busy';
import { useSavedExit } from '../parts/use-saved-exit';

const MILEAGE_STEP = 1000;

export function useEditAd() {
  const { ad, authToken, reload } = usePublishedAd();
  useOpenedAd();
  const [originalMileage, setOriginalMileage] = useState(Number(ad.mileage) || 0);
  const [mileage, setMileage] = useState(originalMileage);
  const [city, setCity] = useState(() => findCityByName(ad.locationId));
  const [areaName, setAreaName] = useState(ad.area ?? '');
  const [error, setError] = useState<'mileage' | 'address'>();
  const { areas, isLoading, hasFailed, retry } = useCityAreas(city?.id);
  const area = findArea(areas, areaName);
  const exit = useSavedExit();
  const { isBusy, whileBusy } = useBusy('details', { onDone: exit.begin });

  function stepMileage(step: number) {
    const isTooLow = mileage + step < originalMileage;
    setError(isTooLow ? 'mileage' : undefined);
    if (!isTooLow) setMileage(mileage + step);
  }

  function onCitySelection(chosen: CityInfo) {
    if (chosen.id !== city?.id) {
      setCity(chosen);
      setAreaName('');
    } else if (hasFailed) retry();
  }

  async function save() {
    const reply = await ApiService.sharedInstance.updateCarInfo(
      ad.carId ?? '',
      String(mileage),
      city?.id ?? '0',
      authToken,
      area.area,
    );
    if (isRefusal(reply)) throw new Refusal(reasonIn(reply) || translate('generic_error_message1'));
    setOriginalMileage(mileage);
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
    retryAreas: hasFailed ? retry : undefined,
    isLoading: isLoading || isBusy,
    clearErrors: () => setError(undefined),
    mileageIncrementPressed: () => stepMileage(MILEAGE_STEP),
    mileageDecrementPressed: () => stepMileage(-MILEAGE_STEP),
    onCitySelection,
    onAreaSelection: (chosen: CityArea) => setAreaName(chosen.area),
    onSaveChangesPressed: () => (areaName ? whileBusy(save) : setError('address')),
  };
}
