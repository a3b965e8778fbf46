/*
 * Works out the title and the photo address of a strip's card from its search hit, with the
 * language and the remote config as the other inputs.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { isRTL } from '@/config/language';
import { IMAGE_TYPE } from '@/constants/image-types';
import { PhotoImageURL } from '@/helpers/market/photo-image-url';
import { hasSoldStatus, type ListingHit } from '@/search/listing-hit';

export function getCardTitle(car: ListingHit): string {
  const names = isRTL() ? [car.make_ar, car.model_ar] : [car.make, car.model];
  // Missing parts are dropped before joining, so a car without a trim gets no trailing space. The
  // trim is the same field in both languages.
  return [...names, car.displayTrim].filter(Boolean).join(' ');
}

/** A sold car's photo is grey, and comes from the build's own image server. */
export function getCardPhotoUrl(car: ListingHit): string {
  const { other_image_server, main_image_server } = FirebaseManager.sharedInstance.remoteConfig;
  const urls = PhotoImageURL.photoInstance;
  const isSold = hasSoldStatus(car);
  return urls.getImageURL({
    type: IMAGE_TYPE.IMAGE_THUMBNIL,
    name: car.photo,
    server: isSold ? undefined : urls.checkCNDserver(car, other_image_server, main_image_server),
    isSold,
  });
}
