import { useController, useForm } from 'react-hook-form';
import type { TranslationKey } from '@/config/texts/translation-key';
import { translate } from '@/config/translate';
import { priceFloorOf } from '@/helpers/market/fees';
import { ApiService } from '@/network/api-service';
import { isRefusedRise } from '@/network/operations/pre-publishing';
import { Refusal } from '@/network/request-failure';
import { changeOf } from '@/widgets/change/changes';
import { useChange } from '@/widgets/change/use-change';
import type { useLargeCutConfirmation } from '@/widgets/price-change-confirmation/large-cut';
import { pricingOf } from '../../price/rules';
import { useEditedPrice } from '../../price/use-edited-price';
import { throwUnlessSaved } from '../../throw-unless-saved';
import type { Draft } from '../../use-draft';
import { getBodyTypeAndSpecifications } from './rules';

type Guard = ReturnType<typeof useLargeCutConfirmation>['guard'];

const source = 'priceReview';

/** The new price in the form says enough. A seller who has left the form is told in these words. */
function useSaving(name: string, confirmation: TranslationKey, request: (price: string) => Promise<void>) {
  const { isBusy, isInFront, run } = useChange(name, { failureText: 'generic_error_message1' });

  const save = (price: string) =>
    run(async () => {
      await request(price);
      return isInFront() ? undefined : translate(confirmation);
    });
  return { isSaving: isBusy, save };
}

/** Here the price can only be lowered. */
export function useAdvertisingPriceForm({ ad, carId, authToken, reload }: Draft, guard: Guard) {
  const { pricing, carDetails } = ad.reviewAndPublishSection ?? {};
  const savedPrice = String(pricing?.advertisingPrice ?? '');
  const minimumPrice = priceFloorOf(pricingOf(ad, savedPrice));
  const edited = useEditedPrice({ savedPrice, minimumPrice, market: ad.pricing });

  const name = changeOf('reviewed price', carId);
  const { isSaving, save } = useSaving(name, 'advertising_price_update_success', async (price) => {
    const { bodyType, gcc } = getBodyTypeAndSpecifications(carDetails);
    const city = ad.adDetailsData?.city?.text ?? '';
    const api = ApiService.sharedInstance;
    const reply = await api.updatePrePublishCarDetails(authToken, carId, bodyType, price, gcc, true, city);
    if (isRefusedRise(reply)) throw new Refusal(translate('pricing_review_validation_error'));
    throwUnlessSaved(reply);
    reload();
  });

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

export function useLastPriceForm({ ad, carId, authToken, reload }: Draft, guard: Guard) {
  const savedPrice = String(ad.reviewAndPublishSection?.pricing?.lastPrice ?? '');
  const form = useForm({ values: { lastPrice: savedPrice } });
  const { field, fieldState } = useController({
    control: form.control,
    name: 'lastPrice',
    rules: { required: 'Last price cannot be empty' },
  });
  const showError = (message?: string) => form.setError('lastPrice', { message });

  const name = changeOf('reviewed last price', carId);
  const { isSaving, save } = useSaving(name, 'last_price_update_success', async (price) => {
    const reply = await ApiService.sharedInstance.updateLastPrice(authToken, carId, price, undefined);
    throwUnlessSaved(reply);
    if (reply.response === 'Success.') return reload();
    const isTooHigh = reply.response === 'price greater than listing price.';
    showError(isTooHigh ? 'Last price cannot be higher than advertising price.' : reply.response);
    throw new Refusal(translate('generic_error_message1'));
  });

  const submit = form.handleSubmit(({ lastPrice: price }) => {
    if (Number(price) === Number(savedPrice)) return;
    guard({ price, referencePrice: savedPrice, isLastPrice: true, source }, () => save(price));
  });

  return {
    price: field.value,
    error: fieldState.error?.message,
    isSaving,
    isChanged: Number(field.value) !== Number(savedPrice),
    update: () => void submit(),
    slide(digits: string) {
      form.clearErrors();
      field.onChange(digits);
    },
  };
}
