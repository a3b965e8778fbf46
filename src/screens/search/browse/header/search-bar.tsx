/*
 * Draws the band with the search field and the round sort and filter buttons. Everything shown
 * comes from the shared search through useSearch, so two bars on screen at once agree without
 * passing anything between them. The field is a button made to look like an input: a tap calls
 * onSearchBarFocus, while the two round buttons navigate by themselves.
 */
import { type ReactNode, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { ImageBackground } from '@/components/pictures/image-background';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { FirebaseManager } from '@/config/firebase-manager';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { appScreens } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';
import type { ImageAsset } from '@/constants/image-asset';
import { fitPlaceholder } from '@/helpers/layout';
import { NavigationService } from '@/navigation/navigation-service';
import { useSearch } from '@/search/use-search';
import { isSortChosen } from './rules';

export type SearchBarProps = { onSearchBarFocus: () => void };

/** The dark band at the top: what is searched for, and the ways to the search, sort and filter screens. */
export function SearchBar({ onSearchBarFocus }: SearchBarProps) {
  const translate = useTranslate();
  // The width decides how the placeholder is fitted, and the size as a whole decides the top
  // padding.
  const window = useWindowDimensions();
  const searchText = useSearchText();
  const isSorted = useSearch(isSortChosen);
  const isFiltered = useSearch((search) => search.isFiltersSelected());
  // Kept as a number and compared with 0 before the counter is drawn. `filtersCount && …` would
  // leave a bare 0 outside a Text, which React Native does not accept.
  const filtersCount = useSearch((search) => search.getFiltersCount());
  // Screen readers get this label in full, while the visible text goes through fitPlaceholder. The
  // chosen make or model is announced separately, as the value.
  const placeholder = translate('make_model_search_place_label');

  return (
    <ImageBackground
      source={AppImages.HEADER_BG}
      resizeMode="stretch"
      style={[styles.band, ScreenDimensions.isIPhone14ProMaxSize(window) && styles.belowTallNotch]}
    >
      <View style={styles.pill}>
        <PressArea
          aria-label={placeholder}
          accessibilityValue={{ text: searchText }}
          style={styles.field}
          onPress={onSearchBarFocus}
        >
          <Icon avoidTransform source={AppIcons.SEARCH_TAB_ICON} size={20} tintColor={colors.white} />
          <Text numberOfLines={1} style={[styles.text, searchText ? styles.value : styles.placeholder]}>
            {searchText || fitPlaceholder(placeholder, window.width)}
          </Text>
        </PressArea>
        <RoundButton
          name={translate('sort_label')}
          icon={AppIcons.IC_SORT_BUTTON}
          isOn={isSorted}
          onPress={() => NavigationService.navigate(appScreens.sort)}
        >
          {isSorted && <View style={styles.dot} />}
        </RoundButton>
        <RoundButton
          name={translate('filter_label_1')}
          icon={AppIcons.IC_FILTER_BUTTON}
          isOn={isFiltered}
          onPress={() => NavigationService.navigate(appScreens.filter)}
        >
          {filtersCount > 0 && (
            <View style={styles.counter}>
              <Text style={[styles.count, faces.bold]}>{filtersCount}</Text>
            </View>
          )}
        </RoundButton>
      </View>
    </ImageBackground>
  );
}

/** The one make or model that is searched for. Finding its name takes a while, so it is done once for each. */
function useSearchText() {
  // With no tag, or with two or more, this is undefined. The text is then empty and the bar falls
  // back to its placeholder.
  const tag = useSearch(({ makeModelTags }) => (makeModelTags.length === 1 ? makeModelTags[0] : undefined));
  // Renders caused by a new sort or filter count reuse the name, since only another tag runs the
  // lookup again.
  return useMemo(() => (tag ? FirebaseManager.sharedInstance.getMakeModelLabel(tag) : ''), [tag]);
}

type RoundButtonProps = {
  /**
   * Spoken by screen readers, as the button shows just an icon.
   */
  name: string;
  icon: ImageAsset;
  /**
   * Sets the accessibility state as well as the brighter border, so being on is not told by colour
   * alone.
   */
  isOn: boolean;
  onPress: () => void;
  /**
   * Drawn after the icon, and may be false when there is no mark to show. The marks are positioned
   * absolutely, so they leave the icon centred.
   */
  children: ReactNode;
};

/**
 * The circle is 32 wide and hitSlop adds 5 on each side, which makes 42 to touch. Neighbours stand
 * 10 apart, so their touch areas meet without overlapping; a larger hitSlop needs a larger gap in
 * the pill.
 */
function RoundButton({ name, icon, isOn, onPress, children }: RoundButtonProps) {
  return (
    <PressArea
      aria-label={name}
      accessibilityState={{ selected: isOn }}
      hitSlop={5}
      style={[styles.circle, isOn && styles.circleOn]}
      onPress={onPress}
    >
      <Icon avoidTransform source={icon} size={16} />
      {children}
    </PressArea>
  );
}

const { colors, styleConstants, typography } = AppTheme;

/**
 * The band's 112 are 48 of padding, 48 of pill and 16 left below. With belowTallNotch the padding
 * is 55, so the pill moves down by 7 and 9 remain. The pill's end padding of 8 equals the space
 * above and below a circle, (48 - 32) / 2. The counter is 16 by 16 with a radius of 8, hence round
 * for one digit, and it widens for more.
 */
const styles = StyleSheet.create({
  band: {
    height: 112,
    paddingTop: 48,
    paddingHorizontal: styleConstants.universal_padding,
    backgroundColor: colors.primary,
  },
  belowTallNotch: { paddingTop: 55 },
  pill: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingEnd: 8,
    borderRadius: 44,
    backgroundColor: colors.white_200,
  },
  field: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingStart: 15,
  },
  text: { flex: 1, fontSize: typography.md, lineHeight: 22 },
  value: { color: colors.white, textTransform: 'capitalize' },
  placeholder: { color: colors.white_70 },
  circle: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    borderWidth: styleConstants.border_width,
    borderColor: colors.white_100,
  },
  circleOn: { borderColor: colors.white },
  dot: {
    position: 'absolute',
    top: -2,
    end: -2,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: colors.accent,
  },
  counter: {
    position: 'absolute',
    top: -5,
    end: -5,
    minWidth: 16,
    paddingHorizontal: 3,
    borderRadius: 8,
    backgroundColor: colors.accent,
  },
  count: { color: colors.white, fontSize: typography.xs, lineHeight: 16, textAlign: 'center' },
});
