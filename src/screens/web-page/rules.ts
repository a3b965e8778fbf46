/** A reservation that was opened from one of these lands on the car when it closes. */
const TYPES_OVER_THE_CAR = ['cargpt_reserve_car', 'offer_reserve_car'];

/** What an address says about a checkout. The site leaves one through an address that holds "null". */
export function checkoutStateOf(url: string) {
  if (url.includes('checkout-success')) return 'paid';
  if (!url.includes('null')) return 'open';
  return url.includes('checkout=success') ? 'paid-and-left' : 'left';
}

export const screensToLeave = (type = '') => (TYPES_OVER_THE_CAR.includes(type) ? 2 : 1);
