import { getPostFixWRTLanguage } from '@/config/language';
import { toEnDigits } from '@/helpers/numbers';
import type { MakeModelHit } from '@/search/listing-hit';

export type SuggestionRow = {
  objectID: string;
  text: string;
  /** What is searched for, whatever the language of `text`. */
  englishText: string;
  /** A model's row, under its make's. */
  isSpaced: boolean;
  /** The row that searches all makes and models. */
  noFilter?: boolean;
};

/** A row for each run of one make, followed by a row for each of its models. Only tags are hyphenated. */
export function makeListings(hits: readonly MakeModelHit[], { isHyphenated = false } = {}): SuggestionRow[] {
  const makeOf = (hit?: MakeModelHit) => hit && (hit[getPostFixWRTLanguage('make')] || hit.make);

  return hits.flatMap((hit, position) => {
    const make = makeOf(hit) ?? '';
    const modelRow = {
      objectID: hit.objectID,
      text: `${make} ${hit[getPostFixWRTLanguage('motherModel')] || hit.motherModel}`,
      englishText: `${hit.make} ${isHyphenated ? hit.motherModel.replace(' ', '-') : hit.motherModel}`,
      isSpaced: true,
    };
    if (make === makeOf(hits[position - 1])) return modelRow;
    return [
      { objectID: `${hit.objectID}-make`, text: make, englishText: hit.make, isSpaced: false },
      modelRow,
    ];
  });
}

/** As the index has it: a car's number is shown as "#50031", and may be typed in Arabic digits. */
export const toFreeText = (text: string) => toEnDigits(text.trim()).replace(/^#(?=\d)/, '');

/** The keyboard's search key takes only numbers, such as a car's or a year. A blank text counts as one. */
export const isSubmittable = (text: string) => !Number.isNaN(Number(toFreeText(text)));

export const SHORTEST_FREE_TEXT = 2;
