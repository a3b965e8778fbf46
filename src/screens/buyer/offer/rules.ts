import type { TranslationKey } from '@/config/texts/translation-key';
import { floorValueTo500 } from '@/helpers/numbers';
import type { PriceOffer } from '@/network/operations/buyer-actions';
import { shareInSteps } from '../parts/price-step';

export type OfferBounds = { minPrice: number; maxPrice: number; price: number };

/** What stands at the bottom. A submit button without a title names the amount. */
export type BottomButton =
  | { kind: 'submit'; title?: TranslationKey; isDisabled: boolean }
  | { kind: 'testDrive' }
  | { kind: 'testDriveAndReserve' };

/** There is always room to move down. */
function floorOf(amount: number, lowestShare: number) {
  const floor = shareInSteps(amount, lowestShare);
  return floor >= amount ? Math.max(floorValueTo500(amount) - 1000, 0) : floor;
}

function sellersPrice(earlier: PriceOffer | undefined) {
  if (earlier?.status === 'counter') return Number(earlier.counter_list);
  return earlier?.status === 'last_price_sent' ? Number(earlier.last_price) : 0;
}

/** The slider ends at the listing price, or at the price that the seller has named since. */
export function offerBounds(listingPrice: number, lowestShare: number, earlier?: PriceOffer): OfferBounds {
  const maxPrice = sellersPrice(earlier) || listingPrice;
  const price = Math.min(maxPrice, listingPrice);
  const minPrice = Math.min(floorOf(listingPrice, lowestShare), floorOf(maxPrice, lowestShare));
  return { minPrice, maxPrice, price };
}

type Choice = Pick<OfferBounds, 'price' | 'maxPrice'>;

/** `standing` is the buyer's offer as the backend last reported it: the same amount is not sent again. */
export function bottomButton(
  { price, maxPrice }: Choice,
  earlier?: PriceOffer,
  standing?: PriceOffer,
): BottomButton {
  const isAtTop = price >= maxPrice;
  const isDisabled = isAtTop || Number(standing?.price) === price;
  if (!earlier) return { kind: 'submit', title: isAtTop ? 'cta_2' : undefined, isDisabled };

  switch (earlier.status) {
    case 'accepted':
      return { kind: 'testDriveAndReserve' };
    case 'rejected':
      return { kind: 'submit', title: 'improve_offer', isDisabled };
    case 'counter':
    case 'invited':
    case 'last_price_sent':
      return isAtTop ? { kind: 'testDrive' } : { kind: 'submit', title: 'update_offer', isDisabled };
    default:
      return { kind: 'submit', title: 'update_offer', isDisabled };
  }
}

/** What the slider says in place of its amount, until a buyer with an earlier offer moves it. */
export function sliderLabel({ price, maxPrice }: Choice, earlier?: PriceOffer): TranslationKey | undefined {
  if (!earlier || price < maxPrice) return undefined;

  switch (earlier.status) {
    case 'not_accepted':
    case 'last_price_sent':
    case 'invited':
      return 'edit_offer';
    case 'rejected':
      return 'improve_offer';
    default:
      return 'update_offer';
  }
}
