import { FirebaseManager } from '@/config/firebase-manager';
import { IMAGE_TYPE } from '@/constants/image-types';
import { isCarSold } from '@/helpers/market/listings';
import { PhotoImageURL } from '@/helpers/market/photo-image-url';
import type { ListingHit } from './listing-hit';

/** The photo as a list shows it. A sold car's is grey, and comes from the build's own image server. */
export function getListingPhotoUrl(car: Partial<Pick<ListingHit, 'photo' | 'is_sold'>>): string {
  const config = FirebaseManager.sharedInstance.remoteConfig;
  const isSold = isCarSold(car.is_sold);
  return PhotoImageURL.photoInstance.getImageURL({
    type: IMAGE_TYPE.IMAGE,
    name: car.photo,
    prefix: isSold ? undefined : config.main_image_server,
    dimensions: config.listing_screen_images_dimensions || config.detail_screen_images_dimensions,
    isSold,
  });
}
