import { makeUploadedImagesArray, type UploadedImage } from '@/helpers/market/seller';
import { isRefusal } from '@/helpers/request-checks';
import type { UploadReply } from '@/network/operations/pre-publishing';
import type { AdPhoto } from '@/network/operations/seller-portal-data';
import type { Id } from '@/network/wire';

/** What the seller has changed about the ad's photos and not linked yet. */
export type Picks = { added: readonly UploadedImage[]; removed: readonly Id[] };

export const NO_PICKS: Picks = { added: [], removed: [] };

/** A pick that the ad has by now is shown as the ad's. */
export function withPicks(linked: readonly AdPhoto[], { added, removed }: Picks, hidesLinked = false) {
  const isLinked = ({ imageId }: UploadedImage) => linked.some(({ id }) => id === imageId);
  const kept = hidesLinked ? [] : linked.filter(({ id }) => !removed.includes(id));
  return [...makeUploadedImagesArray(kept), ...added.filter((image) => !isLinked(image))];
}

export function withoutPick({ added, removed }: Picks, { randId, imageId }: UploadedImage): Picks {
  if (imageId === undefined) return { added: added.filter((pick) => pick.randId !== randId), removed };
  return { added: added.filter((pick) => pick.imageId !== imageId), removed: [...removed, imageId] };
}

export const UPLOAD_FAILED = { uploaded: false, error: 'Something went wrong' };

export const isUploading = ({ uploaded, error }: UploadedImage) => !uploaded && !error;

/** The backend has the photo when it says anything but no. */
export function outcomeOf(reply: UploadReply | undefined): Partial<UploadedImage> {
  const [stored] = Array.isArray(reply) ? reply : [];
  if (stored?.status === undefined || isRefusal(stored)) return UPLOAD_FAILED;
  // It may bring no id, also in the form of 0.
  const imageId = Number(stored.id) === 0 ? undefined : stored.id;
  return { uploaded: true, error: '', imageId, ...(stored.name && { path: stored.name }) };
}

export const idsOf = (images: UploadedImage[]) => images.flatMap(({ imageId }) => imageId || []);

/** As the ad's record has them once they are linked. */
export const linkedAs = (images: UploadedImage[]): AdPhoto[] =>
  images.flatMap(({ imageId, path, approved }) =>
    imageId ? { id: imageId, url: path, approved: approved ?? false } : [],
  );

/** An empty list is sent only to take off what the ad had. A photo without an id belongs to the ad already. */
export const needsLinking = (images: UploadedImage[], linked: readonly AdPhoto[]) =>
  images.length > 0 ? idsOf(images).length > 0 : linked.length > 0;

export const columnsFor = (screenWidth: number) => (screenWidth >= 360 ? 4 : 3);
