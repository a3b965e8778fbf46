/*
 * Holds the state and actions of the make and model search. Typing updates the text and asks for
 * suggestions, while the shared search changes only on a chosen row or a submitted text. Both end
 * in one function that replaces the tag, tells the opener of the screen and then goes back.
 */
import { useState } from 'react';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { useTranslation } from '@/components/texts/use-translation';
import { FirebaseManager } from '@/config/firebase-manager';
import { useTimer } from '@/helpers/use-timeout';
import type { ScreenProps } from '@/navigation/route-params';
import { AlgoliaManager } from '@/search/algolia-manager';
import { algoliaRequestOriginMapper } from '@/search/request-labels';
import { logSearchEvent } from '../events';
import { makeListings, SHORTEST_FREE_TEXT, type SuggestionRow, toFreeText } from '../make-model/rules';
import { useSuggestions } from '../make-model/use-suggestions';

/** The rows of a longer text stay until the new ones come. */
const LONGEST_TEXT_THAT_CLEARS = 2;

export function useSearchAd({ navigation, route }: ScreenProps<'search'>) {
  const search = AlgoliaManager.sharedInstance;
  // Computed once, when the screen opens, from the current search; later changes come from typing.
  const [searchValue, setSearchValue] = useState(() =>
    FirebaseManager.sharedInstance.getMakeModelLabel(search.getSearchText()),
  );
  const { hits, notice, suggestFor, clear } = useSuggestions(algoliaRequestOriginMapper.FILTERS, searchValue);
  const closing = useTimer();

  const text = useTranslation('search_all_makes_and_models');
  // Its noFilter flag makes a choice of this row search with an empty tag, though its label is
  // still saved as the selected suggestion.
  const searchAll = { objectID: 'all', text, englishText: text, isSpaced: false, noFilter: true };

  function onChangeText(next: string) {
    setSearchValue(next);
    // With a limit of 2, going from three letters to two empties the rows at once, while going
    // from three to four leaves them standing.
    if (next.length <= LONGEST_TEXT_THAT_CLEARS) clear();
    suggestFor(next);
  }

  /** An empty tag searches all makes. */
  function searchFor(tag: string, eventName?: string) {
    // A press that arrives when the screen has lost focus must neither change the search nor go
    // back a second time.
    if (!navigation.isFocused()) return;
    // The old tags go first, so that the new one replaces them and is not added to them.
    search.clearTagFilters();
    search.addToTagFilters(tag);
    search.addFilters();
    if (eventName) logSearchEvent(eventName);
    route.params?.onSearchTextSelected?.(tag !== '');
    // Once the list underneath has begun anew: both at once would hold up the next touch.
    closing.start(navigation.goBack, 0);
  }

  function onItemSelection({ englishText, noFilter }: SuggestionRow) {
    search.saveSelectedSearchSuggestion(englishText);
    searchFor(noFilter ? '' : englishText, AnalyticsEventNames.SEARCH_SUGGESTED_EVENT_TRIGGERED);
  }

  function onSearchBarSubmitted() {
    const tag = toFreeText(searchValue);
    // An empty text searches all makes and logs no event. One that is not empty but shorter than
    // the minimum does nothing, and the screen stays open.
    if (tag === '') searchFor('');
    if (tag.length >= SHORTEST_FREE_TEXT)
      searchFor(tag, AnalyticsEventNames.SEARCH_FREE_TEXT_EVENT_TRIGGERED);
  }

  return {
    searchValue,
    notice,
    rows: [searchAll, ...makeListings(hits, { isHyphenated: true })],
    onChangeText,
    onItemSelection,
    onSearchBarSubmitted,
    onSearchBarCanceled: navigation.goBack,
  };
}
