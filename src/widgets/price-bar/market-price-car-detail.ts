import type { Id, Numeric } from '@/network/wire';

/** The car whose price bar leads to the market-price page, in the words of the screen that shows the bar. */
export type MarketPriceCarDetail = {
  /** With it the page shows only this car's recent sales, and asks for them when the store holds another's. */
  carId?: Id;
  title: string;
  imageUrl?: string;
  year?: string;
  /** With its currency. */
  price?: string;
  /** With its unit. */
  mileage?: string;
  mileageUnit?: string;
  /** The price that the pin marks. */
  value?: Numeric;
  explanation?: string;
  /** For the seller: the pin reads "Your car" and shows no photo. */
  hideImage?: boolean;
};
