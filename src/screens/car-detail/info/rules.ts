/*
 * Turns a listing's hit and its detail record into what the information block shows and passes on:
 * badges, car data for the market page and the loan calculator, and the size of a dealer's logo.
 * Badges are gathered from the deal type and the seller's flags, then sorted together. Nothing is
 * stored here, but texts follow the current language, so they must be worked out anew when it
 * changes.
 */
import { getBadgeIcon, getDiscountText, getDiscountWord } from '@/components/tags/badge-looks';
import type { TagImage } from '@/components/tags/tag-item';
import { getLanguageModePostFix } from '@/config/language';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import type { Size } from '@/constants/dimensions';
import { formatPrice } from '@/helpers/amounts';
import { checkBadgeIsActiveOnAppSide, sortBadgesArray } from '@/helpers/market/badges';
import { calculatePercentage, formatString, toBoolien } from '@/helpers/numbers';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import type { KnownCar } from '@/search/car/known-car';
import { isDealerListing, isKnownAsInspected } from '@/search/car/record-rules';
import { getTestDriveData } from '@/search/car/test-drive-data';
import type { DetailTexts } from '@/search/car/text-generators';
import { DealTypeHelper } from '@/search/deal-type-helper';
import type { MarketPriceCarDetail } from '@/widgets/price-bar/market-price-car-detail';
import { isSellerManaged } from '../actions/rules';
import { getThumbnailUrl } from '../photos/rules';

export type DetailBadge = { type: string; label: string; imageInfo: TagImage };

/** "Top condition" is for lists only: here the inspection report speaks for itself. */
const SELLER_BADGES = ['price_dropped', 'negotiable', 'zero_downpayment'] as const;

export function createBadgesArray(record: CarDetailResponse): DetailBadge[] {
  return sortBadgesArray([...getDealBadge(record), ...getSellerBadges(record)]);
}

function getDealBadge(record: CarDetailResponse): DetailBadge[] {
  // The record itself is consulted only when badges_info is null or undefined; an empty object
  // counts as present.
  const deal = DealTypeHelper.getDealTypeInfo(record.car?.badges_info ?? record);
  if (deal.label === undefined) return [];

  const imageStyle = {
    width: 14,
    height: 14,
    tintColor: deal.bg,
    transform: [{ rotate: `${deal.rotation}deg` }],
  };
  return [
    {
      type: AppConstants.DEAL_TYPE_BADGE,
      label: translate(deal.label),
      imageInfo: { source: deal.icon, imageStyle },
    },
  ];
}

function getSellerBadges({ car, salePrice }: CarDetailResponse): DetailBadge[] {
  // Without a discount text the bare word stands in: 50,000 against 45,000 reads '10% off', a
  // missing old price just 'off'.
  const discount = getDiscountText(formatString(car?.old_price), salePrice) ?? getDiscountWord();

  return SELLER_BADGES.flatMap((key) => {
    // A badge needs both its flag, as '1' or 1, and a definition that the app has active. flatMap
    // drops a key that returns an empty array.
    const definition = toBoolien(car?.badges_info?.[key]) && checkBadgeIsActiveOnAppSide(key);
    if (!definition) return [];
    const label = key === 'price_dropped' ? discount : translate(definition.label);
    return { type: definition.badge, label, imageInfo: getBadgeIcon(key) };
  });
}

/** The car for its price bar and the market-price page. The price is the record's: the list's may be older. */
export function getCarDetails(
  hit: KnownCar,
  { car }: CarDetailResponse,
  texts: DetailTexts,
): MarketPriceCarDetail {
  const photo = hit.photo ?? car?.info?.profilePic;

  // The || passes over an id of 0 or an empty one too. Both price and value come from
  // texts.price(), one as text and one as a number, so they agree.
  return {
    carId: hit.carID || car?.id,
    title: [car?.info?.make, car?.info?.model, car?.priceSummary?.inspection_summary].join(' '),
    imageUrl: getThumbnailUrl(photo ?? '', false),
    year: texts.year(),
    mileage: texts.mileage(),
    mileageUnit: hit.mileageUnit,
    price: formatPrice(texts.price()),
    value: formatString(texts.price()),
    explanation: car?.priceSummary?.explanation?.[getLanguageModePostFix()],
  };
}

export function getCalculatorData(hit: KnownCar, record: CarDetailResponse) {
  // The two call-back fields are named only to keep them out of the rest.
  const { callBackPoints: _points, callBackSuccessMsg: _message, ...car } = getTestDriveData(hit, record);
  // The fields after the spread win over those of the same name in the car data.
  return {
    ...car,
    isCarSold: false,
    isSellerManaged: isSellerManaged({
      isInspected: isKnownAsInspected(hit),
      isDealer: isDealerListing(record),
    }),
    isSingleBtnShown: true,
    zeroDown: true,
  };
}

const LOW_LOGO = 50;

/** A square logo is drawn narrow and a low one wide, so that all weigh about the same. */
export function calculateHeightWidth(pixels: Size, screenWidth: number): Size {
  // The limit is exclusive: a logo 49 pixels high gets 40% of the screen, one of 50 gets 20%. A
  // square gets 15% whatever its height.
  const oblongShare = pixels.height < LOW_LOGO ? 40 : 20;
  const width = calculatePercentage(screenWidth, pixels.width === pixels.height ? 15 : oblongShare);
  // Dividing by the aspect ratio keeps the proportions: 300 × 100 drawn 60 wide is 60 / 3 = 20
  // high. A measured width of zero would give no finite height.
  return { width, height: width / (pixels.width / pixels.height) };
}
