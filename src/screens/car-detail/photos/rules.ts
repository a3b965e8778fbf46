import { FirebaseManager } from '@/config/firebase-manager';
import { IMAGE_TYPE } from '@/constants/image-types';
import { PhotoImageURL } from '@/helpers/market/photo-image-url';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import type { KnownCar } from '@/search/car/known-car';
import { getListingPhotoUrl } from '@/search/listing-photo-url';
import type { ImageListParams } from './params';

type PhotoSource = Pick<ImageListParams, 'cdn' | 'dimensions'>;

const config = () => FirebaseManager.sharedInstance.remoteConfig;

/** The list's photo keeps the first place, so that nothing changes under the finger when the record arrives. */
export function getPhotoNames(car: KnownCar, record: CarDetailResponse | undefined, isDeepLinked: boolean) {
  const gallery = record?.car?.info?.gallery ?? car.photos ?? [];
  return car.photo && !isDeepLinked ? [car.photo, ...gallery.slice(1)] : gallery;
}

export const getImagesServerName = () =>
  PhotoImageURL.photoInstance.getImageServer(config().main_image_server);

/** Where the pager's photos come from, and in which size. The pages behind it ask for the same files. */
export function getPhotoSource() {
  return { cdn: config().main_image_server, dimensions: config().detail_screen_outer_images_dimensions };
}

export function getPhotoUrl(
  name: string,
  { cdn, dimensions }: PhotoSource = getPhotoSource(),
  isSold = false,
) {
  return PhotoImageURL.photoInstance.getImageURL({
    type: IMAGE_TYPE.IMAGE,
    name,
    prefix: cdn,
    dimensions,
    isSold,
  });
}

/** Large enough to zoom into. */
export function getFullPhotoUrl(name: string, cdn: string | undefined) {
  return getPhotoUrl(name, { cdn, dimensions: config().detail_screen_images_dimensions });
}

/** In the pager and in the image list, the second photo leads to the 3D view. */
export function is3DTile(position: number, cappasityLink: string | undefined) {
  return position === 1 && Boolean(cappasityLink);
}

/** What fills the band until the first photo has loaded: the list's, which is in the cache, or a small copy. */
export function getQuickPhotoUrl(name: string, car: KnownCar) {
  if (name === car.photo) return getListingPhotoUrl(car);
  return PhotoImageURL.photoInstance.getImageURL({
    type: IMAGE_TYPE.IMAGE_THUMBNIL,
    name,
    server: config().main_image_server,
    dimensions: config().detail_screen_outer_images_dimensions,
  });
}

export function getSoldPhotoUrl(name: string) {
  return PhotoImageURL.photoInstance.getImageURL({
    type: IMAGE_TYPE.SOLID_IMAGE,
    name,
    server: config().main_image_server,
    isSold: true,
  });
}

export function getThumbnailUrl(name: string, isSold: boolean) {
  return PhotoImageURL.photoInstance.getImageURL({ type: IMAGE_TYPE.IMAGE_THUMBNIL, name, isSold });
}
