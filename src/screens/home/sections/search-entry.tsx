/*
 * Draws a search field that cannot be typed in: the whole pill is one button that runs
 * `openMakeSearch`. The translated placeholder is used twice, whole as the accessible label and
 * fitted to the window for display.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { fitPlaceholder } from '@/helpers/layout';
import { openMakeSearch } from '../open-search';

/** Looks like the field that it leads to. */
export function SearchEntry() {
  // Translated here rather than by `Text`, because both the label and `fitPlaceholder` need the
  // finished string and not its key.
  const placeholder = useTranslation('make_model_search_place_label');
  // The hook renders again when the window changes size, so the placeholder is fitted anew after a
  // rotation.
  const { width } = useWindowDimensions();

  return (
    <PressArea aria-label={placeholder} style={styles.pill} onPress={openMakeSearch}>
      <Icon avoidTransform source={AppIcons.SEARCH_TAB_ICON} size={20} tintColor={colors.white} />
      <Text numberOfLines={1} style={styles.placeholder}>
        {fitPlaceholder(placeholder, width)}
      </Text>
    </PressArea>
  );
}

const { colors, styleConstants, typography } = AppTheme;

const styles = StyleSheet.create({
  pill: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: styleConstants.universal_margin,
    paddingHorizontal: styleConstants.universal_padding,
    borderRadius: 24,
    backgroundColor: colors.white_200,
  },
  placeholder: { flex: 1, color: colors.white_70, fontSize: typography.md },
});
