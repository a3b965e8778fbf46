import { isRTL } from '@/config/language';
import { translate } from '@/config/translate';
import { fillTokens } from '@/helpers/text';

/** "Add “Negotiable” badge" */
export const getEarnBadgeTitle = (labelKey: string) =>
  fillTokens(translate('earn_badge'), { badge_name: `“${translate(labelKey)}”` });

/** A text marks its two quotes with "<*>". Right to left they change places. */
export function withQuotes(text: string) {
  const [opening, closing] = isRTL() ? ['”', '“'] : ['“', '”'];
  return text.replace('<*>', opening).replace('<*>', closing);
}
