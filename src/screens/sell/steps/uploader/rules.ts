import type { UploadedImage } from '@/helpers/market/seller';
import type { UploadReply } from '@/network/operations/pre-publishing';
import type { AdPhoto } from '@/network/operations/seller-portal-data';

export const UPLOAD_FAILED = { uploaded: false, error: 'Something went wrong' };

export const isUploading = ({ uploaded, error }: UploadedImage) => !uploaded && !error;

/** A photo is on the backend only when the reply brings its id. */
export function outcomeOf(reply: UploadReply | undefined): Partial<UploadedImage> {
  const [stored] = Array.isArray(reply) ? reply : [];
  if (!stored?.id) return UPLOAD_FAILED;
  return { uploaded: true, error: '', imageId: stored.id, ...(stored.name && { path: stored.name }) };
}

export const idsOf = (images: UploadedImage[]) => images.flatMap(({ imageId }) => imageId || []);

/** An empty list is sent only to take off what the ad had. */
export const needsLinking = (images: UploadedImage[], linked: readonly AdPhoto[]) =>
  images.length > 0 || linked.length > 0;

export const columnsFor = (screenWidth: number) => (screenWidth >= 360 ? 4 : 3);
