/** Who stands behind a listing. */
export type Tier = 'dealer' | 'inspected' | 'sellerManaged';

export function getTier(isDealerCar: boolean, isInspected: boolean): Tier {
  if (isDealerCar) return 'dealer';
  return isInspected ? 'inspected' : 'sellerManaged';
}
