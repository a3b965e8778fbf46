/*
 * Preset props that make a floating input field take a mobile number.
 */
import type { FloatingInputFieldProps } from '@/components/inputs/floating-input-field';

export const MOBILE_NUMBER_FIELD = {
  phoneNumberInput: true,
  rightComponent: true,
  placeholder: '501234567',
  keyboardType: 'numeric',
} satisfies FloatingInputFieldProps;
