import { useTranslate } from '@/config/translate';

/** The words that a `Text` would show, for labels and placeholders that are not drawn by one. */
export function useTranslation(text: string | undefined, isDynamic = true): string {
  const translate = useTranslate();
  if (!text) return '';
  return isDynamic ? translate(text) : text;
}
