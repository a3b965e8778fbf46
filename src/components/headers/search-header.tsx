/*
 * Puts a search field on the header's background image, with a back arrow as the field's left icon
 * and an optional cross as its clear icon. The field's own props pass through untouched, so the
 * text and its handling stay with the owner and `SearchInput`. The status bar is set to light
 * content while the screen has the focus.
 */
import { StyleSheet } from 'react-native';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { PressArea } from '../buttons/press-area';
import { SearchInput, type SearchInputProps } from '../inputs/search-input';
import { useInsets } from '../layout/use-insets';
import { Icon } from '../pictures/icon';
import { ImageBackground } from '../pictures/image-background';
import { FocusAwareStatusBar } from './focus-aware-status-bar';

type SearchHeaderProps = SearchInputProps & { hasClearButton?: boolean; onBackPress: () => void };

/** The header of a screen that is a search field over a list. */
export function SearchHeader({ hasClearButton, onBackPress, ...field }: SearchHeaderProps) {
  const translate = useTranslate();
  const { top } = useInsets();

  const backArrow = (
    <PressArea aria-label={translate('go_back')} hitSlop={15} onPress={onBackPress}>
      <Icon source={AppIcons.WHITE_ARROW_LEFT_ICON} size={24} />
    </PressArea>
  );
  const cross = hasClearButton && <Icon avoidTransform source={AppIcons.IC_WHITE_CROSS} size={18} />;

  // The top padding is at least 48: an inset of 20 gives 48, one of 59 gives 59. Since `field` is
  // spread last, a `leftIcon` or `clearIcon` from the caller replaces the one built here.
  return (
    <ImageBackground
      source={AppImages.HEADER_BG}
      resizeMode="stretch"
      style={[styles.header, { paddingTop: Math.max(top, 48) }]}
    >
      <FocusAwareStatusBar barStyle="light-content" />
      <SearchInput leftIcon={backArrow} clearIcon={cross} {...field} />
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  header: {
    paddingHorizontal: AppTheme.styleConstants.universal_padding,
    paddingBottom: 16,
    backgroundColor: AppTheme.colors.primary,
  },
});
