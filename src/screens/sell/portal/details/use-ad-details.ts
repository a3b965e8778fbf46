import { useState } from 'react';
import { showSuccessToast } from '@/components/toasts/toasts';
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { priceFloorOf } from '@/helpers/market/fees';
import { ApiService } from '@/network/api-service';
import { showFailureAlert } from '@/network/failure-alert';
import { isRefusedRise } from '@/network/operations/pre-publishing';
import { alert } from '@/platform/device/alert';
import { useLargeCutConfirmation } from '@/widgets/price-change-confirmation/large-cut';
import { isSaved } from '../../is-saved';
import { pricingOf } from '../../price/rules';
import { useEditedPrice } from '../../price/use-edited-price';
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
  const [isSavingPrice, setSavingPrice] = useState(false);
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

  /** Tells whether it was saved; if not, the seller has been told why. */
  async function save({ specification, bodyType }: Choices, newPrice: string | undefined, toast: string) {
    try {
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
        alert.show({ title: reason });
      } else if (isSaved(reply, FAILURE)) {
        showSuccessToast({ message: toast, visibleMs: TOAST_MS });
        reload();
        return true;
      }
    } catch (error) {
      logData('Ad details', error);
      showFailureAlert(error, FAILURE);
    }
    return false;
  }

  async function choose<Name extends keyof Choices>(name: Name, value: Choices[Name], toast: string) {
    // It would go out with the old price, and undo the one that is on its way.
    if (isSavingPrice) return;
    setChoices((now) => ({ ...now, [name]: value }));
    const wasTaken = await save({ ...choices, [name]: value }, undefined, toast);
    if (!wasTaken) setChoices((now) => ({ ...now, [name]: '' }));
  }

  async function savePrice(price: string) {
    setSavingPrice(true);
    if (await save(choices, price, 'Advertising price changed successfully!')) {
      setLastSave({ over: recordedPrice, price });
      if (isInspectionDone) setPriceChanged(false);
    }
    setSavingPrice(false);
  }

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
