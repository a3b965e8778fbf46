import { settings } from '@/platform/settings';

export const isKSA = () => settings.region === 'ksa';

export const isDev = () => settings.MODE === 'staging';

const SEPTEMBER = 8;
const OCTOBER = 9;

/** The KSA edition celebrates from 17 September to 3 October, by the device's clock. */
export function getKsaNationalDay(): boolean {
  if (!isKSA()) return false;
  const now = new Date();
  const year = now.getFullYear();
  return now >= new Date(year, SEPTEMBER, 17) && now < new Date(year, OCTOBER, 4);
}
