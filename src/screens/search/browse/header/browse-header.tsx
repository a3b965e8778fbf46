/*
 * Stacks the search bar, the badge chips and whatever children it is given, and passes its props
 * on without holding state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BadgeChips, type BadgeChipsProps } from './badge-chips';
import { SearchBar, type SearchBarProps } from './search-bar';

/**
 * Joined from both parts' props. A new prop on either part must also be handed on by name below.
 */
type BrowseHeaderProps = SearchBarProps & BadgeChipsProps & { children?: ReactNode };

/** Scrolls away with the list. Its children stand under the chips. */
export function BrowseHeader({ onSearchBarFocus, chips, handleBadgesToggle, children }: BrowseHeaderProps) {
  return (
    <View>
      <View style={styles.bar}>
        <SearchBar onSearchBarFocus={onSearchBarFocus} />
      </View>
      <BadgeChips chips={chips} handleBadgesToggle={handleBadgesToggle} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ bar: { marginBottom: 12 } });
