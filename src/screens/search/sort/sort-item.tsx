/*
 * Draws one attribute's pair of sort buttons and marks the one that the search has set. It keeps
 * no selection of its own, so a press shows only once the search has changed.
 */
import { QZButtonGroup } from '@/components/buttons/qz-button-group';
import { AppConstants } from '@/constants/app-constants';
import { useSearch } from '@/search/use-search';

export type SortRow = { sortType: string; label?: string; buttons: readonly [string, string] };

type SortItemProps = SortRow & {
  /** `order` is 0 for ascending. Not called for the order that is set already. */
  onSelected: (sortType: string, order: number) => void;
};

export function SortItem({ sortType, label, buttons, onSelected }: SortItemProps) {
  // A descending price gives 1 in the price row and -1, no selection, in the others.
  const selectedIndex = useSearch((search) =>
    search.sortType === sortType ? ['asc', 'desc'].indexOf(search.sortOrder) : -1,
  );
  const isUnsorted = useSearch((search) => search.sortType === '');
  // With no order set, the first button of this row is marked, yet selectedIndex stays -1, so
  // pressing it still reports order 0.
  const isDefault = isUnsorted && sortType === AppConstants.TRENDING_LATEST_SORT_TYPE;

  return (
    <QZButtonGroup
      isDynamic
      label={label}
      buttons={buttons}
      selectedIndex={isDefault ? 0 : selectedIndex}
      onPress={(order) => order !== selectedIndex && onSelected(sortType, order)}
    />
  );
}
