import { logData } from '@/helpers/debug-helpers';
import type { UploadedImage } from '@/helpers/market/seller';
import { ApiService } from '@/network/api-service';
import type { DocumentSection } from '@/network/operations/pre-publishing';
import type { AdPhoto } from '@/network/operations/seller-portal-data';
import type { Id } from '@/network/wire';
import { alert } from '@/platform/device/alert';
import { type PhotoSource, pickPhotos } from '@/platform/device/photo-picker';
import { useUnsent } from '@/store/unsent';
import { explainRefusal } from './permission-alert';
import { NO_PICKS, outcomeOf, UPLOAD_FAILED, withoutPick, withPicks } from './rules';

export type Uploads = ReturnType<typeof useUploads>;

type UploadOptions = {
  /** What the ad has already. */
  linked: readonly AdPhoto[];
  /** Only those that are added are shown. */
  hidesLinked?: boolean;
  carId: Id;
  maxImages: number;
  min?: number;
  imageSection?: DocumentSection;
};

const PICKER = { maxFiles: 15, quality: 0.8, maxWidth: 830, maxHeight: 632 };

/**
 * The photos of one step. Each goes to the backend as soon as it is picked; linking them is the step's job. Until
 * then the seller may leave the step and return.
 */
export function useUploads({ linked, hidesLinked, carId, maxImages, min = 0, imageSection }: UploadOptions) {
  const [picks, setPicks] = useUnsent(`photos ${carId} ${imageSection}`, NO_PICKS);
  const images = withPicks(linked, picks, hidesLinked);

  // A photo can be under way twice; the first success counts.
  function change({ randId }: UploadedImage, changes: Partial<UploadedImage>) {
    const isWaiting = (image: UploadedImage) => image.randId === randId && !image.uploaded;
    setPicks(({ added, removed }) => ({
      added: added.map((image) => (isWaiting(image) ? { ...image, ...changes } : image)),
      removed,
    }));
  }

  async function upload(image: UploadedImage) {
    try {
      change(image, outcomeOf(await ApiService.sharedInstance.uploadImage(image, carId, imageSection)));
    } catch (error) {
      logData('Could not upload a photo', error);
      change(image, UPLOAD_FAILED);
    }
  }

  function retry(image: UploadedImage) {
    if (image.uploaded) return;
    change(image, { error: '' });
    void upload(image);
  }

  async function add(source: PhotoSource) {
    try {
      const maxFiles = Math.min(PICKER.maxFiles, maxImages - images.length);
      const picked = await pickPhotos(source, { ...PICKER, maxFiles });
      const added = picked
        .slice(0, maxFiles)
        .map((photo) => ({ ...photo, randId: Math.random(), uploaded: false, error: '' }));
      setPicks((now) => ({ ...now, added: [...now.added, ...added] }));
      for (const image of added) void upload(image);
    } catch (error) {
      explainRefusal(error, source);
    }
  }

  /** Links the photos when all are there; else it says what is missing, or sends the others again. */
  function validate(linkImages: () => void) {
    if (images.length < min) alert.show({ title: 'Error', message: `Please add at least ${min} photos` });
    else if (images.every(({ uploaded }) => uploaded)) linkImages();
    else images.forEach(retry);
  }

  return {
    images,
    maxImages,
    add,
    retry,
    validate,
    removeImage: (image: UploadedImage) => setPicks((now) => withoutPick(now, image)),
  };
}
