/*
 * Offers two single-choice lists, cities in a bottom sheet and the areas of a city in a full-page
 * overlay, both built from the same `Place` row. Neither remembers a choice: the parent passes in
 * the current one, each row compares itself with it, and a tap reports the new one through
 * `onSelect` and closes the list.
 */
import type { RefObject } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { RadioMark } from '@/components/buttons/radio-mark';
import { Overlay } from '@/components/dialogs/overlay';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { LoadFailure } from '@/components/layout/load-failure';
import { useInsets } from '@/components/layout/use-insets';
import { Spinner } from '@/components/progress/spinners';
import type { BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { BottomSheetHeader } from '@/components/sheets/bottom-sheet-header';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import type { CityInfo } from '@/constants/cities';
import { type CityArea, getAllowedCities } from '@/helpers/market/cities';
import { shownNameOf } from '../areas/rules';
import { SellerSheet } from '../parts/seller-sheet';

const { colors, styleConstants, typography } = AppTheme;

type CitySheetProps = {
  /**
   * Owned by the parent, which opens the sheet with it; the sheet uses the same ref to close
   * itself.
   */
  ref: RefObject<BottomSheetHandle | null>;
  /**
   * While it is undefined, no row is marked.
   */
  cityId?: number;
  onSelect: (city: CityInfo) => void;
};

export function CitySheet({ ref, cityId, onSelect }: CitySheetProps) {
  const translate = useTranslate();

  // Tapping the city that is already chosen is reported too. The edit form relies on this to try
  // again when that city's areas could not be loaded.
  function select(city: CityInfo) {
    ref.current?.closeBottomSheet();
    onSelect(city);
  }

  return (
    <SellerSheet ref={ref} enableHeader height={250} headerText="select_city">
      <ScrollView style={styles.cities}>
        {getAllowedCities().map((city) => (
          <Place
            key={city.id}
            name={translate(city.trans)}
            isChosen={city.id === cityId}
            onPress={() => select(city)}
          />
        ))}
      </ScrollView>
    </SellerSheet>
  );
}

type AreaListProps = {
  /**
   * The list does not hide itself: the parent has to set this to false when `onClose` is called.
   */
  isShown: boolean;
  areas: CityArea[];
  isLoading: boolean;
  /** Given when the areas could not be loaded. */
  onRetry?: () => void;
  /** The chosen area, by its shown name. */
  address: string;
  onSelect: (area: CityArea) => void;
  onClose: () => void;
};

/**
 * Loading comes before failure, so the spinner is shown even if `onRetry` is given at the same
 * time. With neither, the areas are listed, and an empty array gives an empty page under the
 * header.
 */
export function AreaList({ isShown, areas, isLoading, onRetry, address, onSelect, onClose }: AreaListProps) {
  const translate = useTranslate();
  // The top inset pads the whole page, the bottom one only the scrolled content, so the rows run
  // to the screen's edge and the last can still be scrolled clear of it.
  const { top, bottom } = useInsets();

  function select(area: CityArea) {
    onSelect(area);
    onClose();
  }

  return (
    <Overlay
      visible={isShown}
      transparent={false}
      animationType="slide"
      label={translate('select_your_location')}
      onRequestClose={onClose}
    >
      {isShown && <FocusAwareStatusBar barStyle="dark-content" />}
      <View style={[styles.page, { paddingTop: top }]}>
        <BottomSheetHeader text="select_your_location" onPressClose={onClose} />
        {isLoading ? (
          <Spinner />
        ) : onRetry ? (
          <LoadFailure onRetry={onRetry} />
        ) : (
          <ScrollView contentContainerStyle={[styles.areas, { paddingBottom: bottom }]}>
            {areas.map((area) => {
              // The mark compares shown names, so `address` has to come from `shownNameOf` as
              // well. Where the shown name differs from `area.area`, passing the latter would
              // leave every row unmarked.
              const name = shownNameOf(area);
              return (
                <Place key={area.area} name={name} isChosen={name === address} onPress={() => select(area)} />
              );
            })}
          </ScrollView>
        )}
      </View>
    </Overlay>
  );
}

/**
 * The row itself carries the radio role and the checked state, so a screen reader finds them on
 * the element that takes the press.
 */
function Place({ name, isChosen, onPress }: { name: string; isChosen: boolean; onPress: () => void }) {
  return (
    <PressArea role="radio" aria-checked={isChosen} onPress={onPress} style={styles.place}>
      <RadioMark isChosen={isChosen} />
      <Text style={[styles.name, isChosen && [styles.chosenName, faces.bold]]}>{name}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  cities: { maxHeight: 330, marginTop: -10 },
  page: { flex: 1, backgroundColor: colors.white },
  areas: { paddingHorizontal: styleConstants.universal_margin },
  place: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, fontSize: typography.md },
  chosenName: { color: colors.primary_500 },
});
