import type { TestDriveParams } from '@/search/car/buyer-action-params';
import { getTestDriveData } from '@/search/car/test-drive-data';
import { useNewerRecord } from '../parts/use-newer-record';

/** The parameters with the car as its page knows it by now. */
export function useNewerCar<Params extends TestDriveParams>(params: Params): Params {
  const record = useNewerRecord(params.data.carID);
  if (!record) return params;
  return { ...params, data: { ...params.data, ...record, ...getTestDriveData(params.algoliaData, record) } };
}
