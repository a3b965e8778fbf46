/*
 * Turns the photos of one proof section into the requests a step has to send and the fields its
 * record takes on afterwards. The step passes both to its `save`, which runs the requests.
 */
import { ApiService } from '@/network/api-service';
import type { DocumentSection } from '@/network/operations/pre-publishing';
import type { Step } from '../use-step';
import { idsOf, linkedAs, needsLinking } from './rules';
import { useUploads } from './use-uploads';

const MOST_PHOTOS = 4;

const LISTS = {
  'history-': 'serviceHistoryImages',
  'contract-': 'contractImages',
  'warranty-': 'warrantyImages',
} as const;

/** The photos that prove something about the car. The edit of a published ad only adds to them. */
export function useProof({ isEdit, details, carId, authToken }: Step, imageSection: DocumentSection) {
  const list = LISTS[imageSection];
  const linked = details[list] ?? [];
  const uploads = useUploads({ linked, hidesLinked: isEdit, carId, imageSection, maxImages: MOST_PHOTOS });
  const link = () =>
    ApiService.sharedInstance.linkPhotos(authToken, idsOf(uploads.images), imageSection, carId);

  // In an edit the images are just the added ones, not the ad's whole list, so `saved` stays
  // empty. An empty list then asks for no request.
  return {
    uploads,
    requests: needsLinking(uploads.images, isEdit ? [] : linked) ? [link] : [],
    saved: isEdit ? {} : { [list]: linkedAs(uploads.images) },
  };
}
