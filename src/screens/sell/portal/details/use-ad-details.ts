import { useState } from 'react';
import { showSuccessToast } from '@/components/toasts/toasts';
import { AppConstants } from '@/constants/app-constants';
import { priceFloorOf } from '@/helpers/market/fees';
import { ApiService } from '@/network/api-service';
import { showFailureAlert } from '@/network/failure-alert';
import { isRefusedRise } from '@/network/operations/pre-publishing';
import { Refusal } from '@/network/request-failure';
import { rememberPerson } from '@/store/user/same-person';
import { changeOf } from '@/widgets/change/changes';
import { useChange } from '@/widgets/change/use-change';
import { useLargeCutConfirmation } from '@/widgets/price-change-confirmation/large-cut';
import { pricingOf } from '../../price/rules';
import { useEditedPrice } from '../../price/use-edited-price';
import { throwUnlessSaved } from '../../throw-unless-saved';
import type { Draft } from '../../use-draft';

export type Specification = '1' | '0' | '';

type Choices = { specification: Specification; bodyType: string };

const TOAST_MS = 3000;
const FAILURE = 'generic_error_message1';

/** The three things that the seller may still change, each saved by itself with the same request. */
export function useAdDetails({ ad, carId, authToken, reload }: Draft) {
  const details = ad.adDetailsData ?? {};
  const recordedPrice = details.advertisingPrice?.text ?? '';
  const isInspectionDone = Boolean(ad.inspectionCompleted);

  const [choices, setChoices] = useState<Choices>({
    specification: (details.specifications?.text ?? '') as Specification,
    bodyType: details.bodyType?.text ?? '',
  });
  // Between a save and the reload the record still holds the price before it.
  const [lastSave, setLastSave] = useState<{ over: string; price: string }>();
  if (lastSave && lastSave.over !== recordedPrice) setLastSave(undefined);
  const savedPrice = lastSave?.price ?? recordedPrice;
  const [isPriceChanged, setPriceChanged] = useState(false);
  const { isBusy: isSavingPrice, run } = useChange(changeOf('draft price', carId), { failureText: FAILURE });
  const largeCut = useLargeCutConfirmation();

  const edited = useEditedPrice({
    savedPrice: recordedPrice,
    market: ad.pricing,
    minimumPrice: priceFloorOf(pricingOf(ad, recordedPrice)),
    onEdit(digits) {
      const change = Number(digits) - Number(savedPrice);
      setPriceChanged(ad.show_price_error ? change <= 0 : change !== 0);
    },
  });

  async function save({ specification, bodyType }: Choices, newPrice?: string) {
    const reply = await ApiService.sharedInstance.updatePrePublishCarDetails(
      authToken,
      carId,
      bodyType,
      newPrice ?? savedPrice,
      specification,
      newPrice === undefined ? 0 : 1,
      details.city?.text ?? '',
    );
    if (isRefusedRise(reply)) {
      const reason = reply.response || AppConstants.PRICE_INCREASE_ERROR;
      edited.showError(reason);
      throw new Refusal(reason);
    }
    throwUnlessSaved(reply, FAILURE);
    reload();
  }

  async function choose<Name extends keyof Choices>(name: Name, value: Choices[Name], toast: string) {
    // It would go out with the old price, and undo the one that is on its way.
    if (isSavingPrice) return;
    setChoices((now) => ({ ...now, [name]: value }));
    const isSamePerson = rememberPerson();
    try {
      await save({ ...choices, [name]: value });
      if (isSamePerson()) showSuccessToast({ message: toast, visibleMs: TOAST_MS });
    } catch (error) {
      setChoices((now) => ({ ...now, [name]: '' }));
      if (isSamePerson()) showFailureAlert(error, FAILURE);
    }
  }

  const savePrice = (price: string) =>
    run(async () => {
      await save(choices, price);
      setLastSave({ over: recordedPrice, price });
      if (isInspectionDone) setPriceChanged(false);
      return 'Advertising price changed successfully!';
    });

  function updatePrice() {
    const source = 'advertising_price_pre_publishing';
    edited.submit((price) =>
      largeCut.guard({ price, referencePrice: recordedPrice, source }, () => savePrice(price)),
    );
  }

  return {
    ...choices,
    isInspectionDone,
    edited,
    isSavingPrice,
    isRefusedRise: Number(edited.price) > Number(savedPrice) && !isPriceChanged,
    canUpdatePrice: isPriceChanged && !isSavingPrice && !edited.isTooLow,
    confirmation: largeCut.modal,
    updatePrice,
    chooseSpecification: (value: Specification) =>
      choose('specification', value, 'Specification updated successfully!'),
    chooseBodyType: (key: string) => choose('bodyType', key, 'Body type changed succesfully!'),
  };
}
