/*
 * Lays popular makes out as a horizontally scrolling strip of tiles, led by one extra tile that
 * stands for no single make. The makes come from remote config and, in the filter form, lose those
 * that the caller passes in. A tap hands the whole tile object to `applyMakesFilter`, so the
 * caller can tell the first tile from a make by its `anyMake` or `moreMake` flag. The strip keeps
 * no state: it follows its props and the config as read at each render.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { FirebaseManager } from '@/config/firebase-manager';
import { normalizeName } from '@/config/make-model-names';
import type { PopularMake } from '@/config/remote-config';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';
import { PhotoImageURL } from '@/helpers/market/photo-image-url';

/** A popular make, or the first tile, which has one of the two flags. */
export type MakeTile = Partial<PopularMake> & { en_name: string; anyMake?: boolean; moreMake?: boolean };

type MakesFilterProps = {
  /** On the home screen: the first tile stands for any make, and no tile has a border. */
  anyMake?: boolean;
  /** In the filter form: the makes of `filterScreenData` are left out. */
  filterScreen?: boolean;
  filterScreenData?: readonly string[];
  applyMakesFilter: (tile: MakeTile) => void;
};

export function MakesFilter({
  anyMake = false,
  filterScreen = false,
  filterScreenData = [],
  applyMakesFilter,
}: MakesFilterProps) {
  // Translated here because the first tile uses this text as its React key, its caption and its
  // spoken label.
  const en_name = useTranslation(anyMake ? 'any_make' : 'View_all_deals');
  const first: MakeTile = anyMake ? { en_name, anyMake } : { en_name, moreMake: true };
  // Both sides of the comparison are normalized, so spellings that normalize alike count as one
  // make. Outside the filter form this stays empty, and no make is dropped even if
  // `filterScreenData` is given.
  const chosen = filterScreen ? filterScreenData.map(normalizeName) : [];
  // Without a configured list the strip still shows its first tile.
  const popular = FirebaseManager.sharedInstance.remoteConfig.popular_make_logos_to_app_home_screen ?? [];
  const makes = popular.filter((make) => !chosen.includes(normalizeName(make.en_name)));
  // On a screen 400 wide the start padding is 400 * 0.1 + 12 = 52.
  const besideHeadings = { paddingStart: ScreenDimensions.getScreenWidth() * 0.1 + 12, paddingEnd: 5 };

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={[styles.row, filterScreen ? besideHeadings : styles.withinMargins]}
    >
      {[first, ...makes].map((item) => (
        <MakeFilterItem key={item.en_name} item={item} anyMake={anyMake} applyMakeFilter={applyMakesFilter} />
      ))}
    </ScrollView>
  );
}

type MakeFilterItemProps = { item: MakeTile; anyMake: boolean; applyMakeFilter: (tile: MakeTile) => void };

/**
 * Replaces a missing or zero width or height, each on its own.
 */
const LOGO_SIZE = 25;

function MakeFilterItem({ item, anyMake, applyMakeFilter }: MakeFilterItemProps) {
  const isMake = !item.anyMake && !item.moreMake;
  // Looked up for the first tile too, but used only for a make: its tile shows a logo without
  // text, so the spoken label has to carry the name.
  const name = FirebaseManager.sharedInstance.getCompleteMakeModelTranslationUsingIterations(item.en_name);

  return (
    <PressArea
      aria-label={isMake ? name : item.en_name}
      onPress={() => applyMakeFilter(item)}
      style={[styles.tile, !anyMake && styles.bordered]}
    >
      {isMake ? (
        <Icon
          avoidTransform
          source={PhotoImageURL.photoInstance.baseUrlPrefix(item.logo)}
          size={item.width || LOGO_SIZE}
          height={item.height || LOGO_SIZE}
        />
      ) : (
        <>
          <Icon avoidTransform source={AppIcons.SEARCH_TAB_ICON} size={24} tintColor={colors.primary} />
          <Text style={[styles.caption, faces.bold]}>{item.en_name}</Text>
        </>
      )}
    </PressArea>
  );
}

/**
 * The tiles read `colors` only when they render, after the module has loaded, so it may stand
 * below them. `styles` needs it at once and has to follow.
 */
const { colors, styleConstants, typography } = AppTheme;

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { gap: 6, paddingVertical: 2 },
  withinMargins: { paddingHorizontal: styleConstants.universal_padding },
  tile: {
    width: 77,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  bordered: {
    borderWidth: styleConstants.border_width,
    borderColor: colors.primary_100,
    boxShadow: '0 1px 2px rgba(20, 22, 82, 0.08)',
  },
  caption: { width: '70%', color: colors.primary, fontSize: typography.xxs, textAlign: 'center' },
});
