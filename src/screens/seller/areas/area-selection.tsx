/*
 * Lets the user pick one area of a city from a list that can be searched. The areas come from
 * `useCityAreas`, and `searchAreas` narrows them at each change of the query. A choice is not kept
 * here: it goes to the `onSelection` callback from the route's params, and the screen closes
 * itself. Tapping the area that is already chosen takes the choice back.
 */
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { SearchHeader } from '@/components/headers/search-header';
import { AboveKeyboard } from '@/components/layout/above-keyboard';
import { VerticalDivider } from '@/components/layout/dividers';
import { LoadFailure } from '@/components/layout/load-failure';
import { NoMatch } from '@/components/layout/no-match';
import { RecyclingList } from '@/components/layout/recycling-list';
import { useInsets } from '@/components/layout/use-insets';
import { Icon } from '@/components/pictures/icon';
import { Spinner } from '@/components/progress/spinners';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { CityArea } from '@/helpers/market/cities';
import type { ScreenProps } from '@/navigation/route-params';
import { searchAreas, shownNameOf } from './rules';
import { useCityAreas } from './use-city-areas';

const { colors, typography } = AppTheme;
/**
 * Stands for "no area" when a choice is taken back, so the callback receives an object of the same
 * shape in both cases.
 */
const NO_AREA: CityArea = { area: '', translation: '' };

export function AreaSelection({ navigation, route }: ScreenProps<'area_selection_screen'>) {
  const { cityId = '', onSelection, selectedArea } = route.params ?? {};
  const { areas, isLoading, hasFailed, retry } = useCityAreas(cityId);
  const [query, setQuery] = useState('');
  const { bottom } = useInsets();
  // The effect itself does nothing; it returns `Keyboard.dismiss` as its cleanup, which puts the
  // keyboard away when the screen is unmounted.
  useEffect(() => Keyboard.dismiss, []);

  // The selected area may be stored under either of its two names, so both are compared. The check
  // for an empty name matters after a choice was taken back: the selection is then '', and an area
  // without a translation would otherwise count as chosen.
  const isChosen = ({ area, translation }: CityArea) =>
    [area, translation].some((name) => name && name === selectedArea?.area);

  function onItemSelection(area: CityArea) {
    // Once the screen is closing it has lost the focus. Without this check a quick second tap
    // would report another choice and go back one screen too far.
    if (!navigation.isFocused()) return;
    // The callback runs before the screen closes, and gets the city along with the area. Taking a
    // choice back gives an empty `area` and `translation`, but still the city.
    onSelection?.({ ...(isChosen(area) ? NO_AREA : area), city: cityId ?? '' });
    navigation.goBack();
  }

  // The search field stays in place while the list below it is loading or has failed, so a query
  // typed early is kept. With `handled`, a tap on a row counts at once even while the keyboard is
  // open, and does not just close it.
  return (
    <AboveKeyboard>
      <SearchHeader
        hasClearButton
        autoFocus={false}
        value={query}
        placeholder={useTranslation('search_area_placeholder')}
        onChangeText={setQuery}
        onSubmitEditing={Keyboard.dismiss}
        onBackPress={navigation.goBack}
      />
      {isLoading ? (
        <Spinner style={styles.spinner} />
      ) : hasFailed ? (
        <LoadFailure onRetry={retry} />
      ) : (
        <RecyclingList
          data={searchAreas(areas, query)}
          keyExtractor={({ area }) => area}
          renderItem={({ item }) => (
            <AreaRow
              name={shownNameOf(item)}
              isChosen={isChosen(item)}
              onPress={() => onItemSelection(item)}
            />
          )}
          ItemSeparatorComponent={VerticalDivider}
          ListEmptyComponent={NoMatch}
          keyboardShouldPersistTaps="handled"
          onScrollBeginDrag={Keyboard.dismiss}
          maintainVisibleContentPosition={{ disabled: true }}
          contentContainerStyle={{ paddingBottom: bottom }}
        />
      )}
    </AboveKeyboard>
  );
}

/**
 * The tick shows the choice to the eye; the role and `aria-checked` tell it to a screen reader.
 */
function AreaRow({ name, isChosen, onPress }: { name: string; isChosen: boolean; onPress: () => void }) {
  return (
    <PressArea role="radio" aria-checked={isChosen} onPress={onPress} style={styles.row}>
      <Icon avoidTransform source={AppIcons.SEARCH_TAB_ICON} size={18} tintColor={colors.gray_500} />
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {isChosen && <Icon avoidTransform source={AppIcons.OK_TICK_NEW} size={20} />}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  spinner: { paddingBottom: 120 },
  row: { height: 52, flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 20 },
  name: { flex: 1, fontSize: typography.md },
});
