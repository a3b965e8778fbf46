/*
 * Builds two rows of toggle chips, for price ratings and for badges. Both work out their chips
 * from the draft on each render and answer a press with a partial edit, keeping no state of their
 * own. The badge row also uses the shared search object, where it parks the down payment while the
 * zero-down badge is on.
 */
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AppConstants } from '@/constants/app-constants';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { getKsaNationalDay } from '@/constants/edition';
import { StaticTexts } from '@/constants/static-texts';
import { toggled } from '@/helpers/collections';
import { checkBadgeIsActiveOnAppSide } from '@/helpers/market/badges';
import { AlgoliaManager } from '@/search/algolia-manager';
import { logSearchEvent } from '../../events';
import { BadgesIcon, PriceGuidanceBadgeIcon } from '../chips/chip-icons';
import { type SectionProps, toggleBadge } from '../rules';
import { ChipSection } from './section';

const { colors } = AppTheme;

/**
 * One arrow picture serves all three ratings: the angle tells them apart, and the tint shows only
 * on a selected chip.
 */
const PRICE_RATINGS = [
  {
    level: AppConstants.GREAT_PRICE_BADGE,
    title: StaticTexts.GREAT_PRICE_LABEL,
    tint: colors.great_badge,
    angle: 0,
  },
  {
    level: AppConstants.GOOD_PRICE_BADGE,
    title: StaticTexts.GOOD_PRICE_LABEL,
    tint: colors.good_badge,
    angle: 45,
  },
  {
    level: AppConstants.FAIR_DEAL_BADGE,
    title: StaticTexts.FAIR_DEAL_LABEL,
    tint: colors.fair_badge,
    angle: 90,
  },
];

export function PriceRatingRow({ draft: { priceGuidanceBadge }, onChange }: SectionProps) {
  const chips = PRICE_RATINGS.map(({ level, title, tint, angle }) => {
    const selected = priceGuidanceBadge.includes(level);
    return {
      title,
      selected,
      LeftIcon: (
        <PriceGuidanceBadgeIcon
          source={AppIcons.IC_UP_ARROW_GREY}
          rotate={angle}
          tintColor={selected ? tint : colors.gray}
        />
      ),
      // Several ratings can be on at once; a press adds this level or takes it out and leaves the
      // others.
      onPress: () => onChange({ priceGuidanceBadge: toggled(priceGuidanceBadge, level) }),
    };
  });
  return <ChipSection title="filter_label_10" icon={AppIcons.PRICE_GUIDE_ICON} chips={chips} />;
}

/**
 * Looked up by a badge's `key`, which is not the `badge` value held in the draft. The national-day
 * check runs once, when the module loads, so the chosen icon stays the same until the app starts
 * again.
 */
const BADGE_ICONS = {
  price_dropped: {
    off: AppIcons.IC_PRICE_DROP_UNCHECK,
    on: getKsaNationalDay() ? AppIcons.IC_PRICE_DROP_CAMPAIGN_ACTIVE : AppIcons.IC_HOT_DEALS_TAG,
  },
  zero_downpayment: { off: AppIcons.IC_ZERO_DOWN_PAYMENT_GREY, on: AppIcons.IC_ZERO_DOWN_PAYMENT },
  negotiable: { off: AppIcons.IC_NEGOTIABLE_UNCHECK, on: AppIcons.IC_NEGOTIATION_TAG },
  top_condition: { off: AppIcons.IC_TOP_CONDTION_UNCHECK, on: AppIcons.IC_TOP_CONDITION_TAG },
};

export function BadgeRow({ draft, onChange }: SectionProps) {
  function handleBadgesToggle(badge: string) {
    const search = AlgoliaManager.sharedInstance;
    // Reads the backup before the next line can overwrite it.
    const edit = toggleBadge(draft, badge, search.backupDownPayment);
    // Switching zero-down on at 25 stores 25 here, and switching it off brings 25 back. Other
    // badges leave `downPayment` undefined, so they never touch the backup.
    if (edit.downPayment === 0) search.backupDownPayment = draft.downPayment;
    // The wider type lets any badge string index the table and makes a missing name show up as
    // undefined, hence the fallback below.
    const eventNames: Partial<Record<string, string>> = AnalyticsEventNames.BADGES_FILTERS_SCREEN_HASH;
    logSearchEvent(eventNames[badge] ?? '');
    onChange(edit);
  }

  // Filtering comes before the icon lookup, so a badge that is not active gets no chip, but one
  // already in the draft stays there.
  const offered = AppConstants.ACTIVE_BADGES.filter(({ key }) => checkBadgeIsActiveOnAppSide(key));
  const chips = offered.map(({ badge, key, label }) => {
    const selected = draft.badges.includes(badge);
    return {
      title: label,
      selected,
      LeftIcon: <BadgesIcon source={BADGE_ICONS[key][selected ? 'on' : 'off']} />,
      onPress: () => handleBadgesToggle(badge),
    };
  });
  return <ChipSection title="filter_label_13" icon={AppIcons.BADGE_ICON} chips={chips} />;
}
