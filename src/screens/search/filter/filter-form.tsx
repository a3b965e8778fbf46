/*
 * Stacks the sections of the filter form in one scrolling column. Apart from sorting, the sections
 * share one draft and one `onChange`, through which they hand back partial edits for the owner to
 * merge. The sort order travels beside them in its own pair of props.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { RegionBasedAccess } from '@/components/layout/region-based-access';
import { isKSA } from '@/constants/edition';
import type { SortOption } from '@/constants/sorting';
import type { GroupTag } from '@/search/search-filters';
import type { SectionProps } from './rules';
import { BadgeRow, PriceRatingRow } from './sections/badge-rows';
import { BodyStyleSelection } from './sections/body-style-selection';
import { MakeModelSelector } from './sections/make-model-selector';
import {
  FeatureSelector,
  FuelTypeRow,
  LocationRow,
  MultiColorSelector,
  MyListsSelector,
  SellerTypeSelector,
  TransmissionSelector,
  TrimSelector,
} from './sections/option-selectors';
import { MileageSection, PriceSection, YearSection } from './sections/range-sections';
import { SortingSelector } from './sections/sorting-selector';

/**
 * `myLists` goes to a single section, so it is kept out of the shared `SectionProps`.
 */
type FilterFormProps = SectionProps & {
  sort: SortOption;
  setSort: (sort: SortOption) => void;
  myLists: readonly GroupTag[];
};

/**
 * Once the three named props are taken out, `section` holds just `draft` and `onChange`, which is
 * why it can be spread into the sections.
 */
export function FilterForm({ sort, setSort, myLists, ...section }: FilterFormProps) {
  // `LocationRow` stands here twice under opposite conditions, so exactly one is drawn: after make
  // and model in KSA, after the body styles elsewhere. A change to its props has to be made in
  // both places.
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.form}>
      <SortingSelector sort={sort} onChange={setSort} />
      <MakeModelSelector {...section} />
      {isKSA() && <LocationRow {...section} />}
      <PriceSection {...section} />
      <YearSection {...section} />
      <MileageSection {...section} />
      <TrimSelector {...section} />
      <BodyStyleSelection {...section} />
      {!isKSA() && <LocationRow {...section} />}
      <FeatureSelector {...section} />
      <MyListsSelector {...section} myLists={myLists} />
      <TransmissionSelector {...section} />
      <RegionBasedAccess slug="enable_fuel_type">
        <FuelTypeRow {...section} />
      </RegionBasedAccess>
      <RegionBasedAccess slug="enable_sell_car">
        <SellerTypeSelector {...section} />
      </RegionBasedAccess>
      <PriceRatingRow {...section} />
      <BadgeRow {...section} />
      <MultiColorSelector {...section} />
    </ScrollView>
  );
}

/**
 * Applied to the content container, so this gap scrolls away with the sections.
 */
const styles = StyleSheet.create({
  form: { paddingTop: 20 },
});
