/*
 * Flattens the scratches report into one row per area, plus a strip of the first photos across all
 * areas.
 */
import type { TitleImageRowProps } from '@/components/cards/title-image-row';
import type { CarInspectionReport } from '@/network/operations/car-extras';

export type ScratchRow = TitleImageRowProps['data'];

const STRIP_PHOTOS = 6;

export function createScratchesData(scratches: CarInspectionReport['scratches']) {
  const rows = Object.values(scratches ?? {}).map(({ heading, items }): ScratchRow => {
    const photos = items?.flatMap(({ images }) => images ?? []) ?? [];
    return { title: heading, photos, displayPhoto: photos[0] ?? '', photosLength: photos.length - 1 };
  });
  const photos = rows.flatMap((row) => row.photos);
  // Of 9 photos the strip takes 6 and 3 are beyond it; with 4, Math.max gives 0 and not -2.
  return {
    rows,
    strip: photos.slice(0, STRIP_PHOTOS),
    beyondStrip: Math.max(photos.length - STRIP_PHOTOS, 0),
  };
}

export type ScratchesData = ReturnType<typeof createScratchesData>;
