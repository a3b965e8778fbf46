/*
 * Gives the portal's cards their common shadow, rounded corners and grey border.
 */
import { GlobalStyles } from '@/components/layout/global-styles';
import { AppTheme } from '@/constants/app-theme';

export const portalCard = {
  ...GlobalStyles.newCardShadow,
  borderRadius: 15,
  borderWidth: AppTheme.styleConstants.border_width,
  borderColor: AppTheme.colors.gray_200,
};
