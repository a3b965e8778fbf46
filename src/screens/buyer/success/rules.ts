import { appScreens } from '@/constants/app-screens';
import { isKSA } from '@/constants/edition';
import type { EligibilityInfo } from '@/store/slices/explore';

export type CallBackPoint = { text: string; link?: string };

export type Card = 'sell' | 'finance' | 'preApproval';

/** The words between "[[" and "]]" lead the line. Without these marks the whole text is the link. */
export function splitPoint({ text = '', link }: Partial<CallBackPoint>) {
  if (!link) return { linkWords: '', rest: text };
  const marked = /\[\[(.*?)\]\]/s.exec(text);
  return marked
    ? { linkWords: marked[1] ?? '', rest: text.replace(marked[0], '') }
    : { linkWords: text, rest: '' };
}

export function cardsFor(
  paymentMode: string | undefined,
  { maxEMI, eligibleForFinance }: EligibilityInfo,
): Card[] {
  if (paymentMode !== 'finance') return ['sell'];
  if (!maxEMI && eligibleForFinance) return ['sell', 'finance'];
  return isKSA() ? [] : ['preApproval'];
}

/** Of so many screens, those that can be left without leaving the car's page. */
export function screensToLeave(stack: readonly { name: string }[], wanted: number) {
  const carPage = stack.findLastIndex(({ name }) => name === appScreens.car_detail);
  return Math.min(wanted, stack.length - 1 - Math.max(carPage, 0));
}
