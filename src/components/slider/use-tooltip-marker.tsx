import { useState } from 'react';
import { CustomSliderMarkerWithTooltip } from './custom-slider-marker-with-tooltip';

type TooltipOptions = { isToolTipVisible?: boolean; range: readonly number[]; min: number; max: number };

/** The thumb that says "drag to change" until the first move; `marker` is undefined from then on. */
export function useTooltipMarker(
  { isToolTipVisible = false, range, min, max }: TooltipOptions,
  nearBy: number,
) {
  const [isShown, setShown] = useState(isToolTipVisible);
  const [value = min] = range;
  const marker = isShown ? (
    <CustomSliderMarkerWithTooltip
      toolTipVisible
      isTooltipCloseToStart={value <= min + nearBy}
      isTooltipCloseToEnd={value >= max - nearBy}
    />
  ) : undefined;
  return { marker, hideTooltip: () => setShown(false) };
}
