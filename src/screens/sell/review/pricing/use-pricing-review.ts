import { useState } from 'react';
import { useController, useForm } from 'react-hook-form';
import { logData } from '@/helpers/debug-helpers';
import { showErrorAlert } from '@/helpers/error-alert';
import { priceFloorOf } from '@/helpers/market/fees';
import { ApiService } from '@/network/api-service';
import { showFailureAlert } from '@/network/failure-alert';
import { isRefusedRise } from '@/network/operations/pre-publishing';
import type { useLargeCutConfirmation } from '@/widgets/price-change-confirmation/large-cut';
import { isSaved } from '../../is-saved';
import { pricingOf } from '../../price/rules';
import { useEditedPrice } from '../../price/use-edited-price';
import type { Draft } from '../../use-draft';
import { getBodyTypeAndSpecifications } from './rules';

type Guard = ReturnType<typeof useLargeCutConfirmation>['guard'];

const source = 'priceReview';

/** Runs a request, and tells while it runs. */
function useSaving(request: (price: string) => Promise<void>) {
  const [isSaving, setSaving] = useState(false);

  async function save(price: string) {
    setSaving(true);
    await request(price).catch((error) => {
      logData('Could not save the price', error);
      showFailureAlert(error, 'generic_error_message1');
    });
    setSaving(false);
  }
  return { isSaving, save };
}

/** Here the price can only be lowered. */
export function useAdvertisingPriceForm({ ad, carId, authToken, reload }: Draft, guard: Guard) {
  const { pricing, carDetails } = ad.reviewAndPublishSection ?? {};
  const savedPrice = String(pricing?.advertisingPrice ?? '');
  const minimumPrice = priceFloorOf(pricingOf(ad, savedPrice));
  const edited = useEditedPrice({ savedPrice, minimumPrice, market: ad.pricing });

  const { isSaving, save } = useSaving(async (price) => {
    const { bodyType, gcc } = getBodyTypeAndSpecifications(carDetails);
    const city = ad.adDetailsData?.city?.text ?? '';
    const api = ApiService.sharedInstance;
    const reply = await api.updatePrePublishCarDetails(authToken, carId, bodyType, price, gcc, true, city);
    if (isRefusedRise(reply)) showErrorAlert('pricing_review_validation_error');
    else if (isSaved(reply)) reload();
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

  const { isSaving, save } = useSaving(async (price) => {
    const reply = await ApiService.sharedInstance.updateLastPrice(authToken, carId, price, undefined);
    if (!isSaved(reply)) return;
    if (reply.response === 'Success.') return reload();
    if (reply.response !== 'price greater than listing price.') return showError(reply.response);
    showError('Last price cannot be higher than advertising price.');
    showErrorAlert('generic_error_message1');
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
