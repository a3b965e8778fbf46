import { AppConstants } from '@/constants/app-constants';

const enabledBadges = () => AppConstants.ACTIVE_BADGES.filter(({ enable }) => enable);

export function checkBadgeIsActiveOnAppSide(key: string) {
  return enabledBadges().find((badge) => badge.key === key);
}

/** Sorts in place; a type without a place in the order comes first. */
export function sortBadgesArray<Badge extends { type: string }>(badges: Badge[]) {
  const place = ({ type }: Badge) => AppConstants.badgeOrderArray.indexOf(type);
  return badges.sort((a, b) => place(a) - place(b));
}

/** Where the n-th enabled badge stands among all badges. */
export function getBadgeIndex(n: number) {
  return enabledBadges()[n]?.iconIndex;
}
