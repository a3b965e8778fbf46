import { defaultSettings } from '../src/platform/default-settings.ts';

/** The secrets, keys and index name that a default build sends. Both editions have the same. */
export const expected = defaultSettings('uae', '');

export const helplines = {
  uae: {
    generic: expected.UAE_GENERIC_NUMBER,
    buyer: expected.UAE_BUYER_NUMBER,
    seller: expected.UAE_SELLER_NUMBER,
  },
  ksa: {
    generic: expected.KSA_GENERIC_NUMBER,
    buyer: expected.KSA_BUYER_NUMBER,
    seller: expected.KSA_GENERIC_NUMBER,
  },
};
