import { FlashList, type FlashListProps, type FlashListRef, type ListRenderItem } from '@shopify/flash-list';
import { type Ref, useCallback } from 'react';
import { Content } from '../buttons/double-tap';

type Props<Item> = FlashListProps<Item> & {
  ref?: Ref<FlashListRef<Item>>;
  keyExtractor: (item: Item, index: number) => string;
  renderItem: ListRenderItem<Item>;
};

/** For a long list. It draws a row that has left the screen again for another item, as a new one to the finger. */
export function RecyclingList<Item>({ keyExtractor, renderItem, ...rest }: Props<Item>) {
  const renderRow = useCallback<ListRenderItem<Item>>(
    (row) => <Content value={keyExtractor(row.item, row.index)}>{renderItem(row)}</Content>,
    [keyExtractor, renderItem],
  );
  return <FlashList keyExtractor={keyExtractor} renderItem={renderRow} {...rest} />;
}
