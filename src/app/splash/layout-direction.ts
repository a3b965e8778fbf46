import type { Language } from '@/config/language';
import { AppConstants } from '@/constants/app-constants';
import { layoutDirection } from '@/platform/device/layout-direction';
import { restartApp } from '@/platform/device/restart';
import { storage } from '@/platform/device/storage';

const { RESTARTED_FOR_DIRECTION } = AppConstants;

/** Restarts the app when it runs against its language's direction: true when it does. Never twice in a row. */
export async function restartInDirectionOf(language: Language) {
  const isRTL = language === 'ar';
  try {
    if (layoutDirection.isRTL === isRTL) {
      await storage.remove(RESTARTED_FOR_DIRECTION);
      return false;
    }
    layoutDirection.forceRTL(isRTL);
    if ((await storage.get(RESTARTED_FOR_DIRECTION)) === language) return false;
    await storage.set(RESTARTED_FOR_DIRECTION, language);
  } catch {
    return false;
  }
  restartApp();
  return true;
}
