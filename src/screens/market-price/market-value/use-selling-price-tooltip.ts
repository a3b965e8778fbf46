import { useEffect, useState } from 'react';
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { NONE, storage } from '@/platform/device/storage';

const KEY = AppConstants.SELLING_PRICE_TOOLTIP;

/** The hint that a sale can be opened. Once closed, it never returns on this device. */
export function useSellingPriceTooltip() {
  const [isDue, setIsDue] = useState(false);
  const [isClosed, setIsClosed] = useState(false);

  useEffect(() => {
    void storage.get(KEY).then((stored) => setIsDue(stored === NONE));
  }, []);

  return {
    tooltipVisible: isDue && !isClosed,
    closeTooltip() {
      setIsClosed(true);
      storage.set(KEY, '1').catch((error) => logData(KEY, error));
    },
  };
}
