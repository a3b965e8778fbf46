/*
 * Holds the advertising price while it is edited, as a string of digits in a one-field form.
 * Sliding and typing both end in edit, which clears the old error, stores the digits and tells the
 * caller.
 */
import { useState } from 'react';
import { useController, useForm } from 'react-hook-form';
import { typedAmount } from '@/helpers/numbers';
import type { FairValuePricing } from '@/network/operations/pre-publishing-data';
import { isAtEndOf, priceScaleOf } from '@/widgets/price-slider/rules';
import { PLAIN_SLIDER_MAX } from './rules';

type Options = {
  savedPrice: string;
  minimumPrice: number;
  market: FairValuePricing | undefined;
  onEdit?: (digits: string) => void;
};

export type EditedPrice = ReturnType<typeof useEditedPrice>;

const RULES = {
  required: 'Please enter a value for advertising price.',
  pattern: { value: /^\d+$/, message: 'Advertising price value must only contain numbers.' },
};

/** The advertising price while it is slid or typed. It starts anew from each price that is saved. */
export function useEditedPrice({ savedPrice, minimumPrice, market, onEdit }: Options) {
  // Passing the saved price as values resets the form whenever it changes; errors are checked
  // again on submit, not on each key.
  const form = useForm({ values: { price: savedPrice }, reValidateMode: 'onSubmit' });
  const { field, fieldState } = useController({ control: form.control, name: 'price', rules: RULES });
  // Computed once, so the slider's ends stay put if the market data changes later.
  const [scale] = useState(() => priceScaleOf(market, PLAIN_SLIDER_MAX));
  const [isFieldShown, setFieldShown] = useState(() => isAtEndOf(scale, savedPrice));
  const [isTooLow, setTooLow] = useState(false);
  const clearError = () => form.clearErrors('price');

  function edit(digits: string) {
    clearError();
    field.onChange(digits);
    // The field is only ever switched on here, so it does not vanish while a price is being typed.
    if (isAtEndOf(scale, digits)) setFieldShown(true);
    onEdit?.(digits);
  }

  return {
    price: field.value,
    error: fieldState.error?.message,
    scale,
    minimumPrice,
    isFieldShown,
    isTooLow,
    clearError,
    showError: (message: string) => form.setError('price', { message }),
    // Calls save only if the price passes RULES; otherwise the message appears in error.
    submit: (save: (price: string) => void) => void form.handleSubmit(({ price }) => save(price))(),

    slide(digits: string) {
      // Sliding can lift the warning but not raise it.
      if (Number(digits) > minimumPrice) setTooLow(false);
      edit(digits);
    },

    type(text: string) {
      const digits = typedAmount(text);
      // Text that yields no amount is ignored and the price stays.
      if (digits === undefined) return;
      // The minimum itself is too low: with 1575, 1576 is the first price accepted.
      setTooLow(Number(digits) <= minimumPrice);
      edit(digits);
    },
  };
}
