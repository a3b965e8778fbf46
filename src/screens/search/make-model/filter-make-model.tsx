/*
 * Lets the user type and pick one make or model, then hands it to the screen that opened this one.
 * Typing goes to the suggestion hook, whose hits become rows; a pressed row or a submitted number
 * closes the picker with a tag, and cancelling closes it without one.
 */
import { useRef, useState } from 'react';
import type { SearchInputHandle } from '@/components/inputs/search-input';
import { useTimeout } from '@/helpers/use-timeout';
import type { ScreenProps } from '@/navigation/route-params';
import { AlgoliaManager } from '@/search/algolia-manager';
import { algoliaRequestOriginMapper } from '@/search/request-labels';
import { makeListings, SHORTEST_FREE_TEXT, type SuggestionRow, toFreeText } from './rules';
import { SuggestionScreen } from './suggestion-screen';
import { useSuggestions } from './use-suggestions';

const FOCUS_DELAY_MS = 200;

/** Picks a make or model for the filter form. The search itself changes only when the form is applied. */
export function FilterMakeModel({ navigation, route }: ScreenProps<'filter_make_modal'>) {
  const [searchValue, setSearchValue] = useState('');
  const { hits, notice, suggestFor, clear } = useSuggestions(algoliaRequestOriginMapper.LISTING);
  const field = useRef<SearchInputHandle>(null);

  useTimeout(() => field.current?.requestFocus(), FOCUS_DELAY_MS);

  function onChangeText(text: string) {
    setSearchValue(text);
    // Must come before `suggestFor`, as it cancels the pending request and timer and would
    // otherwise stop the new one too.
    clear();
    if (text) suggestFor(text);
  }

  function closePicker(tag?: string) {
    // A second press while the screen is leaving is ignored, which keeps `addToTags` to one call
    // and `goBack` from running twice.
    if (!navigation.isFocused()) return;
    if (tag) route.params?.addToTags?.(tag);
    navigation.goBack();
  }

  function onItemSelection({ englishText }: SuggestionRow) {
    AlgoliaManager.sharedInstance.saveSelectedSearchSuggestion(englishText);
    // The tag is the English name in lower case, even when the row is shown in Arabic.
    closePicker(englishText.toLowerCase());
  }

  return (
    <SuggestionScreen
      ref={field}
      autoFocus={false}
      searchValue={searchValue}
      rows={makeListings(hits)}
      notice={notice}
      onChangeText={onChangeText}
      onItemSelection={onItemSelection}
      onSearchBarSubmitted={() =>
        searchValue.length >= SHORTEST_FREE_TEXT && closePicker(toFreeText(searchValue))
      }
      onSearchBarCanceled={() => closePicker()}
    />
  );
}
