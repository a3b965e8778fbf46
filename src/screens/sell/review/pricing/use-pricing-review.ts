/*
 * Holds the editing and saving of the two prices on the review page. In both forms an update hands
 * its save to the guard, which decides whether it runs; the save then sends the request, and a
 * refused reply throws before the draft is touched. An accepted price is put into the draft with
 * `keep`, and the forms read their saved prices from there. The two saves have names of their own
 * but declare the same `pricesOf` value as what they set.
 */
import { useState } from 'react';
import type { TranslationKey } from '@/config/texts/translation-key';
import { translate } from '@/config/translate';
import { priceFloorOf } from '@/helpers/market/fees';
import { ApiService } from '@/network/api-service';
import { isRefusedRise } from '@/network/operations/pre-publishing';
import { Refusal } from '@/network/request-failure';
import { changeOf } from '@/widgets/change/changes';
import { pricesOf } from '@/widgets/change/in-turn';
import { useChange } from '@/widgets/change/use-change';
import type { useLargeCutConfirmation } from '@/widgets/price-change-confirmation/large-cut';
import { pricingOf } from '../../price/rules';
import { useEditedPrice } from '../../price/use-edited-price';
import { throwUnlessSaved } from '../../throw-unless-saved';
import { advertisingPriceOf, type Draft } from '../../use-draft';
import { getBodyTypeAndSpecifications } from './rules';

type Guard = ReturnType<typeof useLargeCutConfirmation>['guard'];

const source = 'priceReview';

/** The new price in the form says enough. A seller who has left the form is told in these words. */
function useSaving(
  name: string,
  sets: string,
  confirmation: TranslationKey,
  request: (price: string) => Promise<void>,
) {
  const { isBusy, isInFront, run } = useChange(name, { failureText: 'generic_error_message1', sets });

  const save = (price: string) =>
    run(async () => {
      // A throw in here skips the line below, so the confirmation is never given for a price that
      // was refused.
      await request(price);
      return isInFront() ? undefined : translate(confirmation);
    });
  return { isSaving: isBusy, save };
}

/** Here the price can only be lowered. */
export function useAdvertisingPriceForm({ ad, carId, authToken, current, keep }: Draft, guard: Guard) {
  const savedPrice = String(ad.reviewAndPublishSection?.pricing?.advertisingPrice ?? '');
  const minimumPrice = priceFloorOf(pricingOf(ad, savedPrice));
  const edited = useEditedPrice({ savedPrice, minimumPrice, market: ad.pricing });

  async function request(price: string) {
    // The body type, specifications and city travel with the price. They are read from `current()`
    // when the save runs, not from the `ad` of the render that started it.
    const { adDetailsData, reviewAndPublishSection } = await current();
    const { bodyType, gcc } = getBodyTypeAndSpecifications(reviewAndPublishSection?.carDetails);
    const city = adDetailsData?.city?.text ?? '';
    const api = ApiService.sharedInstance;
    const reply = await api.updatePrePublishCarDetails(authToken, carId, bodyType, price, gcc, true, city);
    // Has to come before the general check, or a refused rise could end in that check's failure
    // and lose its own message.
    if (isRefusedRise(reply)) throw new Refusal(translate('pricing_review_validation_error'));
    throwUnlessSaved(reply);
    // The draft holds this price in two places, as a detail of the ad and in the review section.
    // Both are set in one step, or the two would disagree.
    keep({
      adDetailsData: { advertisingPrice: { text: price } },
      reviewAndPublishSection: { pricing: { advertisingPrice: price } },
    });
  }
  const { isSaving, save } = useSaving(
    advertisingPriceOf(carId),
    pricesOf(carId),
    'advertising_price_update_success',
    request,
  );

  // With 50,000 saved, 45,000 can be updated if it is not below the floor, 50,000 itself cannot,
  // and 55,000 sets `isRefusedRise`. Prices are compared as numbers because as strings 9000 would
  // count as more than 50000.
  return {
    edited,
    savedPrice,
    isSaving,
    isRefusedRise: Number(edited.price) > Number(savedPrice),
    canUpdate: Number(edited.price) < Number(savedPrice) && !isSaving && !edited.isTooLow,
    update: () =>
      edited.submit((price) => guard({ price, referencePrice: savedPrice, source }, () => save(price))),
  };
}

export function useLastPriceForm({ ad, carId, authToken, keep }: Draft, guard: Guard) {
  const { advertisingPrice, lastPrice: savedLastPrice = '' } = ad.reviewAndPublishSection?.pricing ?? {};
  const savedPrice = String(savedLastPrice);
  // The saved one may change with the advertising price. One that was chosen stays, as long as it is not above that.
  const [chosen, choose] = useState<string>();
  const [error, setError] = useState<string>();
  // With nothing chosen the left side is NaN, the comparison fails and the saved price is used. At
  // an advertising price of 40,000 a chosen 35,000 stays, whereas a chosen 45,000 gives way to the
  // saved one.
  const price = Number(chosen) <= Number(advertisingPrice) ? String(chosen) : savedPrice;
  const isChanged = Number(price) !== Number(savedPrice);

  async function request(lastPrice: string) {
    const reply = await ApiService.sharedInstance.updateLastPrice(authToken, carId, lastPrice, undefined);
    throwUnlessSaved(reply);
    // Must match to the full stop. Any other answer is a refusal: one over the limit gets a fixed
    // sentence, the rest appear under the slider as they came, and the throw keeps the draft as it
    // was.
    if (reply.response !== 'Success.') {
      const isTooHigh = reply.response === 'price greater than listing price.';
      setError(isTooHigh ? 'Last price cannot be higher than advertising price.' : reply.response);
      throw new Refusal(translate('generic_error_message1'));
    }
    keep({ reviewAndPublishSection: { pricing: { lastPrice } } });
    // Without a choice the form follows the saved price again, so it no longer counts as changed.
    choose(undefined);
  }
  const { isSaving, save } = useSaving(
    changeOf('reviewed last price', carId),
    pricesOf(carId),
    'last_price_update_success',
    request,
  );

  return {
    price,
    error,
    isSaving,
    isChanged,
    update() {
      if (isChanged)
        guard({ price, referencePrice: savedPrice, isLastPrice: true, source }, () => save(price));
    },
    // The old message was about the previous choice, so it goes as soon as another is made.
    slide(digits: string) {
      setError(undefined);
      choose(digits);
    },
  };
}
