/*
 * Draws the search field, the suggestion rows and, below them, a notice for when there are none.
 * The parent owns the text and the rows; typing and presses go up through callbacks and come back
 * as props. The screen itself adds the behaviour around them: scrolling back to the top, closing
 * the keyboard, and deciding when the search key works and when to say that nothing matches.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { SearchHeader } from '@/components/headers/search-header';
import type { SearchInputProps } from '@/components/inputs/search-input';
import { AboveKeyboard } from '@/components/layout/above-keyboard';
import { VerticalDivider } from '@/components/layout/dividers';
import { LoadFailure } from '@/components/layout/load-failure';
import { NoMatch } from '@/components/layout/no-match';
import { RecyclingList } from '@/components/layout/recycling-list';
import { useInsets } from '@/components/layout/use-insets';
import { Icon } from '@/components/pictures/icon';
import { Spinner } from '@/components/progress/spinners';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { useTimeout } from '@/helpers/use-timeout';
import { isSubmittable, type SuggestionRow } from './rules';
import type { SuggestionNoticeProps } from './use-suggestions';

type SuggestionScreenProps = Pick<SearchInputProps, 'ref' | 'autoFocus'> & {
  searchValue: string;
  rows: readonly SuggestionRow[];
  /**
   * Undefined while there are hits, so the footer is then empty.
   */
  notice: SuggestionNoticeProps | undefined;
  /**
   * Off by default: a model's row then differs from its make's by weight alone.
   */
  indentsModels?: boolean;
  hasClearButton?: boolean;
  onChangeText: (text: string) => void;
  /**
   * Gets the whole row, so that the parent can search by `englishText` whatever language is shown.
   */
  onItemSelection: (row: SuggestionRow) => void;
  onSearchBarSubmitted: () => void;
  onSearchBarCanceled: () => void;
};

/** A search field over its suggestions: the layout of the search screen and of the filter form's picker. */
export function SuggestionScreen({
  ref,
  autoFocus = true,
  searchValue,
  rows,
  notice,
  indentsModels = false,
  hasClearButton = false,
  onChangeText,
  onItemSelection,
  onSearchBarSubmitted,
  onSearchBarCanceled,
}: SuggestionScreenProps) {
  const translate = useTranslate();
  const insets = useInsets();
  const list = useRef<FlashListRef<SuggestionRow>>(null);
  // A number names no make or model, and may find cars all the same.
  const hasNoMatch = notice?.status === 'ready' && !isSubmittable(searchValue);
  // `Keyboard.dismiss` is returned, not called: it runs as the effect's cleanup and closes the
  // keyboard when the screen goes.
  useEffect(() => Keyboard.dismiss, []);

  function changeText(text: string) {
    // New text brings other rows, so the list starts again from its top and not from where the old
    // rows were scrolled to.
    list.current?.scrollToTop();
    onChangeText(text);
  }

  // Without a numeric or blank text the search key has no handler: "2020" submits, "3 series" does
  // not. Taps are "handled" so that a row can be pressed while the keyboard is open, without a
  // first tap to close it. Holding the visible position is disabled, as the rows are replaced by
  // each answer and the list should not shift to follow an old one.
  return (
    <AboveKeyboard>
      <SearchHeader
        ref={ref}
        autoFocus={autoFocus}
        hasClearButton={hasClearButton}
        value={searchValue}
        placeholder={translate('make_model_search_place_label')}
        onChangeText={changeText}
        onSubmitEditing={isSubmittable(searchValue) ? onSearchBarSubmitted : undefined}
        onBackPress={onSearchBarCanceled}
      />
      <RecyclingList
        ref={list}
        data={rows}
        keyExtractor={(row) => row.objectID}
        renderItem={({ item }) => (
          <Suggestion row={item} isIndented={indentsModels && item.isSpaced} onPress={onItemSelection} />
        )}
        ItemSeparatorComponent={VerticalDivider}
        ListFooterComponent={notice && <SuggestionNotice {...notice} hasNoMatch={hasNoMatch} />}
        keyboardShouldPersistTaps="handled"
        onScrollBeginDrag={Keyboard.dismiss}
        maintainVisibleContentPosition={{ disabled: true }}
        contentContainerStyle={{ paddingBottom: insets.bottom }}
      />
    </AboveKeyboard>
  );
}

const SPINNER_DELAY_MS = 500;

/** Most answers come between two keystrokes, where a spinner would only flicker. */
function LateSpinner() {
  // The clock starts when the notice mounts. An answer within 500 ms replaces this component
  // before anything is drawn.
  const [isDue, setDue] = useState(false);
  useTimeout(() => setDue(true), SPINNER_DELAY_MS);
  return isDue && <Spinner style={styles.spinner} />;
}

/**
 * Shown only without hits. A failure offers a retry; 'ready' says that nothing matches, unless the
 * text is a number or blank; 'cleared' shows nothing, because `hasNoMatch` needs 'ready'.
 */
function SuggestionNotice({ status, onRetry, hasNoMatch }: SuggestionNoticeProps & { hasNoMatch: boolean }) {
  if (status === 'loading') return <LateSpinner />;
  if (status === 'failed') return <LoadFailure onRetry={onRetry} />;
  return hasNoMatch && <NoMatch />;
}

type SuggestionProps = { row: SuggestionRow; isIndented: boolean; onPress: (row: SuggestionRow) => void };

/**
 * A make's heading is bold and can be pressed like its models, which searches for the make alone.
 */
function Suggestion({ row, isIndented, onPress }: SuggestionProps) {
  return (
    <PressArea onPress={() => onPress(row)} style={styles.row}>
      <Icon avoidTransform source={AppIcons.SEARCH_ICON} size={16} />
      <Text
        numberOfLines={1}
        style={[styles.text, !row.isSpaced && faces.bold, isIndented && styles.indented]}
      >
        {row.text}
      </Text>
    </PressArea>
  );
}

const { typography } = AppTheme;

/**
 * `marginStart` follows the reading direction, so the indent is on the right side in Arabic.
 */
const styles = StyleSheet.create({
  row: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 20 },
  text: { flex: 1, fontSize: typography.md },
  spinner: { height: 200 },
  indented: { marginStart: 8 },
});
