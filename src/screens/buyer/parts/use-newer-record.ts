import { useEffect, useState } from 'react';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import type { Id } from '@/network/wire';
import { onRecordLoaded } from '@/search/car/loaded-records';

/** What the car's page has loaded since this form was opened on it. */
export function useNewerRecord(carId: Id | undefined) {
  const [record, setRecord] = useState<CarDetailResponse>();
  useEffect(
    () => onRecordLoaded((loaded) => Number(loaded.car?.id) === Number(carId) && setRecord(loaded)),
    [carId],
  );
  return record;
}
