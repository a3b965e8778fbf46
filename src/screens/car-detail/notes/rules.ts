import type { DetailCarInfo } from '@/network/operations/car-detail';

export const PREVIEW_WORDS = 16;
const MOST_PREVIEW_TAGS = 3;
const LONGEST_PREVIEW = 150;

/** The first words of a text that has more, without its empty lines. Only blanks part words. */
export function firstWords(text: string, count: number) {
  const words = text.split(' ');
  if (words.length <= count) return undefined;
  return words
    .slice(0, count)
    .join(' ')
    .replace(/\s*\n\s*/g, '\n');
}

/** The seller's own text, then the conditions that the seller declared. */
export function createFinalContent({ seller_notes, seller_car_conditions }: DetailCarInfo) {
  const description = seller_notes?.sellers_notes_description ?? '';
  const { title = '', data } = seller_car_conditions ?? {};
  if (!data?.length) return description;

  const conditions = data.map((condition) => `${condition.title}: ${condition.value}\n`).join('');
  return `${description && `${description}\n\n`}${title}:\n\n${conditions}`;
}

export const shouldShowSellerNotesDetails = (finalContent: string, tagCount: number) =>
  tagCount > MOST_PREVIEW_TAGS ||
  finalContent.length > LONGEST_PREVIEW ||
  firstWords(finalContent, PREVIEW_WORDS) !== undefined;
