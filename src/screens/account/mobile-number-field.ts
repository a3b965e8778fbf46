import type { FloatingInputFieldProps } from '@/components/inputs/floating-input-field';

export const MOBILE_NUMBER_FIELD = {
  phoneNumberInput: true,
  rightComponent: true,
  placeholder: '501234567',
  mask: '5012345670',
  maxLength: 10,
  keyboardType: 'numeric',
} satisfies FloatingInputFieldProps;
