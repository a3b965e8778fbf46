/*
 * Builds the filter form's chip sections, from location to the buyer's own lists. Each selector
 * turns its options into chips with a title, a selected flag and a press handler, and ChipSection
 * draws them. The selected flag is worked out from the draft on each render, so no selector keeps
 * state, and a press sends an edit holding just the changed fields to onChange. Fields that share
 * a selection rule take it from anyOf or oneOf; features, colours and lists bring their own.
 */
import { AppConstants } from '@/constants/app-constants';
import { AppIcons } from '@/constants/app-icons';
import { toggled } from '@/helpers/collections';
import { getAllowedCities } from '@/helpers/market/cities';
import type { GroupTag } from '@/search/search-filters';
import { BodyColorIcon } from '../chips/chip-icons';
import { type SectionProps, toggleColor, toggleFeature } from '../rules';
import { ChipSection } from './section';

/** The chip of a value in a list of any number of them. */
function anyOf(
  field: 'currentCityId' | 'carOptions' | 'fuelType',
  value: string,
  { draft, onChange }: SectionProps,
) {
  // With 'a' and 'b' in the field, the chip of 'a' is selected, and pressing it passes the list
  // and 'a' to toggled. The result replaces the whole field.
  return {
    selected: draft[field].includes(value),
    onPress: () => onChange({ [field]: toggled(draft[field], value) }),
  };
}

/** The chip of a value of which there is one or none. */
function oneOf(field: 'transmissionType' | 'sellerType', value: string, { draft, onChange }: SectionProps) {
  // A press on an unselected chip overwrites the former value, so two can't be selected together.
  // A press on the selected chip writes the empty string, which stands for no choice.
  const selected = draft[field] === value;
  return { selected, onPress: () => onChange({ [field]: selected ? '' : value }) };
}

export function LocationRow(props: SectionProps) {
  // The draft holds city ids as strings and includes compares strictly, so an id left as a number
  // would never match.
  const chips = getAllowedCities().map(({ id, trans }) => ({
    title: trans,
    ...anyOf('currentCityId', String(id), props),
  }));
  return <ChipSection title="filter_label_2" icon={AppIcons.LOCATION_ICON} chips={chips} />;
}

export function TrimSelector(props: SectionProps) {
  const chips = AppConstants.carOptions.map(({ label, tagKey }) => ({
    title: label,
    ...anyOf('carOptions', tagKey, props),
  }));
  return <ChipSection title="filter_trim_label" icon={AppIcons.TRIM_ICON} chips={chips} perLine={2} />;
}

export function FuelTypeRow(props: SectionProps) {
  const chips = AppConstants.kFuelTypeOptions.map(({ id, value }) => ({
    title: id,
    ...anyOf('fuelType', value, props),
  }));
  return <ChipSection title="fuel_type" icon={AppIcons.FUEL_ICON} chips={chips} />;
}

export function TransmissionSelector(props: SectionProps) {
  // The same key is both the title and the stored value here, unlike the seller types, which store
  // an id and show a label.
  const chips = AppConstants.kFiltersTransmissionNamesArray.map((key) => ({
    title: key,
    ...oneOf('transmissionType', key, props),
  }));
  return <ChipSection title="filter_label_11" icon={AppIcons.TRANSMISSION_ICON} chips={chips} perLine={2} />;
}

export function SellerTypeSelector(props: SectionProps) {
  const chips = AppConstants.kFiltersSellerType.map(({ id, label }) => ({
    title: label,
    ...oneOf('sellerType', id, props),
  }));
  return <ChipSection title="filter_label_12" icon={AppIcons.USER_ICON} chips={chips} perLine={2} />;
}

export function FeatureSelector({ draft: { features }, onChange }: SectionProps) {
  const chips = AppConstants.kFiltersFeaturesNamesArray.map((title) => {
    const feature = AppConstants.kFiltersFeaturesNamesAlgoliaDictionary[title] ?? '';
    const onPress = () => onChange({ features: toggleFeature(features, feature) });
    return { title, selected: features.includes(feature), onPress };
  });
  return <ChipSection title="filter_label_3" icon={AppIcons.FEATURE_ICON} chips={chips} perLine={1} />;
}

export function MultiColorSelector({ draft, onChange }: SectionProps) {
  const chips = AppConstants.kFilterScreenColorsArray.map(({ id, color, label }) => ({
    title: label,
    selected: draft.colors.includes(color),
    LeftIcon: <BodyColorIcon color={AppConstants.colorsHash[color]} />,
    // toggleColor takes the whole draft and returns a finished edit, so its result goes to
    // onChange without a field name.
    onPress: () => onChange(toggleColor(draft, id, color)),
  }));
  return <ChipSection title="filter_label_14" icon={AppIcons.COLOR_ICON} chips={chips} />;
}

export function MyListsSelector({
  draft,
  onChange,
  myLists,
}: SectionProps & { myLists: readonly GroupTag[] }) {
  // Without lists the section goes altogether, heading and dividing line included.
  if (myLists.length === 0) return null;

  const chips = myLists.map((list) => {
    // Only the first group tag counts, and a press replaces the array with one list or none. Lists
    // are matched by tagKey because a reloaded list can be a different object.
    const selected = draft.groupTags[0]?.tagKey === list.tagKey;
    return { title: list.label, selected, onPress: () => onChange({ groupTags: selected ? [] : [list] }) };
  });
  return (
    <ChipSection title="filter_my_list_label" icon={AppIcons.MY_LIST_TICK_ICON} chips={chips} perLine={2} />
  );
}
