/*
 * Turns a car's summary into the item that the small ad card draws, with one photo address, one
 * name and a numeric price.
 */
import { IMAGE_TYPE } from '@/constants/image-types';
import { PhotoImageURL } from '@/helpers/market/photo-image-url';
import { formatString } from '@/helpers/numbers';
import type { Id, Numeric } from '@/network/wire';
import type { CarInfoObject } from '@/search/car/car-info-object';
import type { TestDriveData } from '@/search/car/test-drive-data';

export type TopBannerDetails = {
  /**
   * Empty when the car has no photo, which the card answers with its placeholder.
   */
  bannerImage: string;
  name: string;
  /**
   * 0 means no price, and the card then leaves it out.
   */
  listingPrice: number;
  /**
   * The card shows its warning sign for any value but 0.
   */
  price_higher_than_recommended: number;
  year?: Numeric;
  /**
   * Not filled by `getTopBannerDetails`, whose `name` already ends with the trim.
   */
  displayTrim?: string;
  carId?: Id;
  adType?: string;
};

type Car = Pick<CarInfoObject, 'make' | 'model' | 'trim' | 'year' | 'price' | 'photoUrl'> &
  Partial<Pick<TestDriveData, 'displayMake' | 'displayModel' | 'displayTrim' | 'salePrice' | 'photo'>> & {
    imagesServerName?: string;
  };

/** For either of the two summaries that a car's page hands out. */
export function getTopBannerDetails(car: Car): TopBannerDetails {
  // With `||` an empty `photo` gives way to `photoUrl`. The names below use `??`, so an empty
  // `displayTrim` is kept, then filtered out, and `trim` is not used in its place.
  const photo = car.photo || car.photoUrl;
  const thumbnail = { type: IMAGE_TYPE.IMAGE_THUMBNIL, name: photo, server: car.imagesServerName };
  const names = [car.displayMake ?? car.make, car.displayModel ?? car.model, car.displayTrim ?? car.trim];

  return {
    bannerImage: photo ? PhotoImageURL.photoInstance.getImageURL(thumbnail) : '',
    name: names.filter(Boolean).join(' '),
    listingPrice: formatString(car.salePrice ?? car.price) || 0,
    price_higher_than_recommended: 0,
    year: car.year,
  };
}
