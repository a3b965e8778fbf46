/*
 * Builds a seller's preview from the same parts as the real card, but feeds them with the texts of
 * the ad instead of a search hit. The props hold the badge choices and the fields for the facts
 * together, so the whole object is passed to both sets of rules. The sold look does not arise, as
 * isSold is left out throughout.
 */
import { View } from 'react-native';
import { useLateTexts } from '@/config/translate';
import { isAutarkoAd } from '@/helpers/market/seller';
import type { AdDetails } from '@/network/operations/seller-portal-data';
import type { Numeric } from '@/network/wire';
import { ListingBadges } from '../listing-cell/listing-badges';
import { CardPhoto, usePhotoHeight } from '../listing-cell/listing-photo';
import { PlainPrice } from '../listing-cell/listing-price';
import { CardSummary } from '../listing-cell/listing-summary';
import { TierStrip } from '../listing-cell/listing-tier-strip';
import { getTierFacts, type TierFactFields } from '../listing-cell/rules';
import { cellStyles } from '../listing-cell/styles';
import { getPreviewBadges, type PreviewBadges } from './rules';

export type ListingPreviewCellProps = PreviewBadges &
  TierFactFields & {
    adDetailsData?: AdDetails;
    bannerImage?: string;
    /** The price being edited. It comes before `price`, and that before the ad's own. */
    adverPrice?: Numeric;
    price?: Numeric;
  };

/** A published car as buyers would find it in their list, with a badge. Nothing in it can be tapped. */
export function ListingPreviewCell(props: ListingPreviewCellProps) {
  const { adDetailsData: details, bannerImage, adverPrice, price } = props;
  useLateTexts();
  // The first amount that is neither 0 nor NaN wins. With adverPrice empty and price 85000 the
  // card shows 85000, and with none of the three it shows 0.
  const amount = Number(adverPrice) || Number(price) || Number(details?.advertisingPrice?.text) || 0;
  // The strip and its logo share this one tier, and a dealer's tier does not occur here.
  const tier = isAutarkoAd(props) ? 'sellerManaged' : 'inspected';

  return (
    <View role="article" style={cellStyles.card}>
      <CardPhoto uri={bannerImage} height={usePhotoHeight()} />
      <CardSummary
        title={`${details?.makeModel?.text ?? ''}  ${details?.trim?.text ?? ''}`}
        price={<PlainPrice amount={amount} />}
        year={details?.year?.text ?? ''}
        mileage={details?.mileage?.text ?? ''}
      />
      <ListingBadges isPreview badges={getPreviewBadges(props)} />
      <TierStrip tier={tier} logoTier={tier} facts={getTierFacts(props, 'fully_loaded')} />
    </View>
  );
}
