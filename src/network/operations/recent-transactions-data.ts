export type SoldCar = {
  carId: number | string;
  title: string;
  year: number | string;
  mileage: number | string;
  mileage_unit: string;
  specs: string;
  image_url: string;
  selling_price: number | string;
};

/** Recently sold cars like a given one, with the texts of the block that shows them. */
export type RecentTransactionsData = {
  icon: string;
  title: string;
  new_tag: string | boolean;
  short_description: string;
  car_title: string;
  car_price_title: string;
  see_more_shows_cars: number;
  cars?: SoldCar[];
};

export type SoldCarAttribute = {
  title: string;
  value: string;
  /** The explanation behind the row's info icon; empty for a row without one. */
  infoText?: string;
};

export type SoldCarInfo = { car_title?: string; attributes?: SoldCarAttribute[] };
