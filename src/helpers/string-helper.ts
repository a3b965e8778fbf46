import { AppConstants } from '@/constants/app-constants';
import { isNumeric } from './numbers';
import { makeTitleCase } from './text';

// Every repeated group starts with a separator, so no text can make it backtrack.
const EMAIL = /^\w+(?:[.+-]\w+)*@\w+(?:[.-]\w+)*\.\w{2,}$/;

export const StringHelper = {
  capitalizeFirstLetter: makeTitleCase,
  validateNumber: (text: string) => isNumeric(text),
  isPhoneNumberValid: (text: string) => isNumeric(text) && AppConstants.PHONE_NUMBER_REGEX.test(text),
  validateEmail: (text: string) => EMAIL.test(text),
};
