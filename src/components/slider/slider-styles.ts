/*
 * Shared layout objects for sliders; `Slider` lists `sliderStyle` first, so later container styles
 * win over it.
 */
import { UIConstants } from '@/constants/ui-constants';

export const SliderStyles = {
  sliderStyle: { alignItems: 'flex-end' },
  containerStyle: { flexGrow: 1, height: '100%', backgroundColor: UIConstants.kBackgroundGrayColor },
  switchStyle: { flexDirection: 'row' },
  dummyViewStyle: { width: '100%', height: 90 },
} as const;
