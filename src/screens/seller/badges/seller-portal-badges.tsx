/*
 * Looks up the section and title for the badge type in the route's params and shows them inside
 * the published ad's screen. A type that has no entry ends at the captioned preview of the ad,
 * without a form.
 */
import type { ComponentType } from 'react';
import { useTranslate } from '@/config/translate';
import { StaticTexts } from '@/constants/static-texts';
import { BadgeType } from '@/helpers/market/seller-badges';
import type { ScreenProps } from '@/navigation/route-params';
import { FormColumn, PublishedAdScreen } from '../price-forms/published-ad-screen';
import { AdPreview } from './ad-preview';
import { DealSection } from './sections/deal-section';
import { NegotiableSection } from './sections/negotiable-section';
import type { SectionProps } from './sections/price-card';
import { PriceDroppedSection } from './sections/price-dropped-section';
import { UrgentSaleSection } from './sections/urgent-sale-section';
import { getEarnBadgeTitle } from './titles';

/**
 * The deal entry has no label because its title is a text of its own, not the "earn badge"
 * sentence with a name filled in.
 */
const BADGES: Record<number, { label?: string; Section: ComponentType<SectionProps> }> = {
  [BadgeType.urgentSale]: { label: StaticTexts.URGENT_SALE_LABEL, Section: UrgentSaleSection },
  [BadgeType.negotiable]: { label: StaticTexts.NEGOTIABLE_LABEL, Section: NegotiableSection },
  [BadgeType.priceDropped]: { label: StaticTexts.PRICE_DROPPED_LABEL, Section: PriceDroppedSection },
  [BadgeType.deal]: { Section: DealSection },
};

/** Where the owner of a published car earns one badge. */
export function SellerPortalBadges({ route: { params } }: ScreenProps<'seller_portal_badges_screen'>) {
  const translate = useTranslate();
  // The record's type promises an entry for every number, but an unlisted type gives undefined,
  // hence the checks of `badge` below.
  const badge = BADGES[params?.badgeType ?? 0];
  // An entry with a label names the badge in the title, one without takes `get_price_badge`, and a
  // missing entry passes undefined to `translate`.
  const title = badge?.label ? getEarnBadgeTitle(badge.label) : translate(badge && 'get_price_badge');

  return (
    <PublishedAdScreen title={title}>
      {badge ? (
        <badge.Section hasFeeLine={!params?.isAutarko} />
      ) : (
        <FormColumn>
          <AdPreview hasCaption />
        </FormColumn>
      )}
    </PublishedAdScreen>
  );
}
