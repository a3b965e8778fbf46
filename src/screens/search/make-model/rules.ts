import { getPostFixWRTLanguage } from '@/config/language';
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

/** A row for each run of one make, followed by a row for each of its models. */
export function makeListings(hits: readonly MakeModelHit[], { isHyphenated = false } = {}): SuggestionRow[] {
  const makeOf = (hit?: MakeModelHit) => hit && (hit[getPostFixWRTLanguage('make')] || hit.make);
  const phrase = (make = '', model = '') => `${make} ${isHyphenated ? model.replace(' ', '-') : model}`;

  return hits.flatMap((hit, position) => {
    const make = makeOf(hit) ?? '';
    const modelRow = {
      objectID: hit.objectID,
      text: phrase(make, hit[getPostFixWRTLanguage('motherModel')] || hit.motherModel),
      englishText: phrase(hit.make, hit.motherModel),
      isSpaced: true,
    };
    if (make === makeOf(hits[position - 1])) return modelRow;
    return [
      { objectID: `${hit.objectID}-make`, text: make, englishText: hit.make, isSpaced: false },
      modelRow,
    ];
  });
}

/** The keyboard's search key takes only numbers, such as a year. A blank text counts as one. */
export const isSubmittable = (text: string) => !Number.isNaN(Number(text));

export const SHORTEST_FREE_TEXT = 2;
