import type { CarInspectionReport, InspectionCategory } from '@/network/operations/car-extras';

/** In the order shown, each with its key in `INSPECTION_DICT`. */
const ICON_LABELS = [
  ['carBody', 'exterior'],
  ['engineAndTransmission', 'engine'],
  ['electronicDiagnostic', 'underBody'],
  ['roadTest', 'roadTest'],
  ['tiresAndBrakes', 'tiresBrakes'],
] as const;

/** Always all five, ready to be spread over a `DetailInspectionCategoryItem`. */
export const categoriesOf = (inspection: CarInspectionReport['inspection']) =>
  ICON_LABELS.map(([name, iconLabel]) => ({ ...inspection?.[name], iconLabel }));

export function countsOf({ stats }: Pick<InspectionCategory, 'stats'>) {
  return { passed: Math.trunc(Number(stats?.yes)) || 0, failed: Math.trunc(Number(stats?.wrong)) || 0 };
}

export const hasFindings = (category: InspectionCategory) => Object.values(countsOf(category)).some(Boolean);

export function popoverHeight(info: string) {
  if (info.length > 220) return 170;
  return info.length > 130 ? 130 : 90;
}
