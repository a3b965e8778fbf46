import { faces } from '@/components/texts/faces';
import { AppTheme } from '@/constants/app-theme';

/** For the text in a `Choice`. */
export const chosenText = (isChosen: boolean) =>
  isChosen && [faces.bold, { color: AppTheme.colors.primary_400 }];
