/*
 * Lets the seller change the price, the specification and the body type of a car before it is
 * published, and reports how each save went. The two choices go through choose; the price goes
 * through updatePrice, the check for large cuts and savePrice. Both paths end in save, which sends
 * the one change along with the record's other values and hands the result to keep. Until a choice
 * is settled, chosen covers the recorded value.
 */
import { useState } from 'react';
import { showSuccessToast } from '@/components/toasts/toasts';
import { AppConstants } from '@/constants/app-constants';
import { priceFloorOf } from '@/helpers/market/fees';
import { ApiService } from '@/network/api-service';
import { showFailureAlert } from '@/network/failure-alert';
import { isRefusedRise } from '@/network/operations/pre-publishing';
import { Refusal } from '@/network/request-failure';
import { rememberPerson } from '@/store/user/same-person';
import { inTurn, pricesOf } from '@/widgets/change/in-turn';
import { useChange } from '@/widgets/change/use-change';
import { useLargeCutConfirmation } from '@/widgets/price-change-confirmation/large-cut';
import { pricingOf } from '../../price/rules';
import { useEditedPrice } from '../../price/use-edited-price';
import { throwUnlessSaved } from '../../throw-unless-saved';
import { advertisingPriceOf, type Draft } from '../../use-draft';

export type Specification = '1' | '0' | '';

type Choices = { specification: Specification; bodyType: string };

const TOAST_MS = 3000;
const FAILURE = 'generic_error_message1';

/** The three things that the seller may still change, each saved by itself with the same request. */
export function useAdDetails({ ad, carId, authToken, current, keep }: Draft) {
  const details = ad.adDetailsData ?? {};
  const savedPrice = details.advertisingPrice?.text ?? '';
  const isInspectionDone = Boolean(ad.inspectionCompleted);

  // A choice shows at once, and from the record once it is saved.
  const [chosen, setChosen] = useState<Partial<Choices>>({});
  const [isPriceChanged, setPriceChanged] = useState(false);
  // Named with the same pricesOf(carId) that choose gives to inTurn, because both kinds of save
  // write the same record.
  const { isBusy: isSavingPrice, run } = useChange(advertisingPriceOf(carId), {
    failureText: FAILURE,
    sets: pricesOf(carId),
  });
  const largeCut = useLargeCutConfirmation();

  const edited = useEditedPrice({
    savedPrice,
    market: ad.pricing,
    minimumPrice: priceFloorOf(pricingOf(ad, savedPrice)),
    onEdit(digits) {
      // With 50000 saved and 52000 typed, change is 2000. If show_price_error is set, that rise
      // leaves isPriceChanged false, so isRefusedRise turns true and canUpdatePrice stays false;
      // without it, the same edit counts as a change.
      const change = Number(digits) - Number(savedPrice);
      setPriceChanged(ad.show_price_error ? change <= 0 : change !== 0);
    },
  });

  /** Goes out in its turn, with the record's other values of that time. */
  async function save(change: Partial<Choices>, newPrice?: string) {
    // Read when the save runs and not when the seller tapped: an earlier save may have changed the
    // other values meanwhile, and sending old ones would undo it.
    const { adDetailsData: now = {} } = await current();
    // A default fills in only for a key that is undefined, so { bodyType: 'suv' } keeps the
    // recorded specification and replaces the body type alone.
    const { specification = now.specifications?.text ?? '', bodyType = now.bodyType?.text ?? '' } = change;
    // Without newPrice the recorded price goes along unchanged and the request carries 0 after the
    // specification; with one it carries 1.
    const price = newPrice ?? now.advertisingPrice?.text ?? '';
    const reply = await ApiService.sharedInstance.updatePrePublishCarDetails(
      authToken,
      carId,
      bodyType,
      price,
      specification as Specification,
      newPrice === undefined ? 0 : 1,
      now.city?.text ?? '',
    );
    // Comes before the general check so that a refused rise also shows its reason through edited.
    // Both checks throw ahead of keep, so a failed save leaves the kept record as it was.
    if (isRefusedRise(reply)) {
      const reason = reply.response || AppConstants.PRICE_INCREASE_ERROR;
      edited.showError(reason);
      throw new Refusal(reason);
    }
    throwUnlessSaved(reply, FAILURE);
    keep({
      adDetailsData: {
        specifications: { text: specification },
        bodyType: { text: bodyType },
        advertisingPrice: { text: price },
      },
      reviewAndPublishSection: { pricing: { advertisingPrice: price } },
    });
  }

  async function choose<Name extends keyof Choices>(name: Name, value: Choices[Name], toast: string) {
    setChosen((now) => ({ ...now, [name]: value }));
    // Taken before the wait, so that the toast or the alert is skipped if a different person is
    // there when the reply comes.
    const isSamePerson = rememberPerson();
    try {
      await inTurn(pricesOf(carId), () => save({ [name]: value }));
      if (isSamePerson()) showSuccessToast({ message: toast, visibleMs: TOAST_MS });
    } catch (error) {
      if (isSamePerson()) showFailureAlert(error, FAILURE);
    } finally {
      // Runs after keep, so the saved value is already handed over when the cover is lifted; after
      // a failure the old value shows again. If the seller has since picked another value, that
      // one stays.
      setChosen((now) => (now[name] === value ? { ...now, [name]: undefined } : now));
    }
  }

  const savePrice = (price: string) =>
    run(async () => {
      await save({}, price);
      // Turns canUpdatePrice off again until the next edit.
      if (isInspectionDone) setPriceChanged(false);
      return 'Advertising price changed successfully!';
    });

  function updatePrice() {
    const source = 'advertising_price_pre_publishing';
    // The price is saved only from inside the guard's callback, so a cut measured against
    // savedPrice can be held for confirmation first.
    edited.submit((price) =>
      largeCut.guard({ price, referencePrice: savedPrice, source }, () => savePrice(price)),
    );
  }

  // The fallbacks use ?? because it passes over null and undefined alone: a chosen '0' stands and
  // is not replaced by the recorded value.
  return {
    specification: chosen.specification ?? (details.specifications?.text as Specification) ?? '',
    bodyType: chosen.bodyType ?? details.bodyType?.text ?? '',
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
