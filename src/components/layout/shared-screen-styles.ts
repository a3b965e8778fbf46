import { ScreenDimensions } from '@/constants/dimensions';
import { UIConstants } from '@/constants/ui-constants';

const height = ScreenDimensions.getHeaderHeight();

/** The back button of a header that a screen draws itself. */
export const SharedScreenStyles = {
  headerLeftContainerStyle: { height, flexDirection: 'row', alignItems: 'center' },
  backButtonStyle: { width: 40, height, alignItems: 'center', justifyContent: 'center' },
  backIconStyle: { alignSelf: 'center', tintColor: UIConstants.kBackgroundWhiteColor },
} as const;
