/*
 * Lets sellers add photos, proofs, loan details and the warranty transfer to their own ads. Photos
 * take two requests: an upload stores a JPEG in `world.uploads` under its car and section and
 * returns an id, and a later link checks such ids against that store before writing them to the
 * car. Until it is linked, an upload leaves the ad unchanged. Changes to the ad itself go through
 * `market.update`.
 */
import sharp from 'sharp';
import { z } from 'zod';
import { Endpoints } from '../../../src/network/endpoints.ts';
import type { UploadReply } from '../../../src/network/operations/pre-publishing.ts';
import type { Car } from '../../market/car.ts';
import { picturePaths } from '../../picture-paths.ts';
import { MEGABYTE } from '../../pictures/cache.ts';
import type { LinkedPhoto, ProofName } from '../../selling/ad.ts';
import { wording } from '../../wording.ts';
import { inField } from '../operation.ts';
import { onOwnCar, refused, saved } from '../seller-operation.ts';

const LARGEST_UPLOAD = 10 * MEGABYTE;
const MOST_PHOTOS = 15;
const MOST_PROOFS = 4;

/**
 * Maps the section names used in requests to the keys of `car.proofs`. 'carPics' has no entry
 * because those photos go to `ownPhotos`; a new kind of proof needs a place both here and in
 * `section`.
 */
const proofNames = { 'history-': 'history', 'contract-': 'contract', 'warranty-': 'warranty' } as const;
const section = z.enum(['carPics', 'history-', 'contract-', 'warranty-']);

const words = {
  tooLarge: wording('A photo may be 10 MB at most.', 'يجب ألا يتجاوز حجم الصورة 10 ميغابايت.'),
  noImage: wording('This file is not a photo.', 'هذا الملف ليس صورة.'),
  unknownPhoto: wording(
    'One of the photos was not uploaded for this ad.',
    'إحدى الصور لم تُرفع لهذا الإعلان.',
  ),
  tooMany: wording('These are more photos than an ad can have.', 'عدد الصور أكبر من المسموح به في الإعلان.'),
  noSettlement: wording('Tell us who will settle the loan.', 'حدّد من سيسدّد القرض.'),
};

/** Encoded anew, so that nothing but a picture is ever served, and without the place where it was taken. */
async function asJpeg(file: File) {
  // Gives undefined both for bytes that cannot be decoded and for a format outside the list, such
  // as SVG.
  try {
    const picture = sharp(await file.bytes());
    const { format } = await picture.metadata();
    // The format comes from the bytes, not from the type the sender declared. `rotate()` turns the
    // picture as its EXIF data says, which the new file no longer carries. `return await` keeps a
    // failure during encoding inside this `try`.
    if (['jpeg', 'png', 'gif'].includes(format)) return await picture.rotate().jpeg().toBuffer();
  } catch {
    // Not a picture.
  }
}

/**
 * Approved photos always stay; the others stay only with `keepsAll`. With A approved, B not, and
 * ids C, C, A, the result is A, C, or A, B, C with `keepsAll`. Repeated ids count once, and new
 * ones start unapproved.
 */
function relinked(earlier: LinkedPhoto[], ids: string[], keepsAll: boolean) {
  const kept = earlier.filter((photo) => keepsAll || photo.isApproved);
  const added = [...new Set(ids)].filter((each) => !kept.some((photo) => photo.id === each));
  return [...kept, ...added.map((each) => ({ id: each, isApproved: false }))];
}

/** The proofs of a published ad are added to; those of an ad under creation are replaced. */
function withProof(car: Car, name: ProofName, ids: string[]) {
  const proof = car.proofs[name];
  const photos = relinked(proof.photos, ids, car.status !== 'draft');
  // The spreads carry over the other proofs and the remaining fields of this one.
  return { proofs: { ...car.proofs, [name]: { ...proof, photos } } };
}

export const adStepOperations = [
  onOwnCar.post(
    'seller-api/upload',
    { input: { image: z.file(), imageSection: section.default('carPics') } },
    async ({ input, car, world, origin, language }): Promise<UploadReply> => {
      // The size is checked before decoding, so a file that is too large costs no work on its
      // picture.
      if (input.image.size > LARGEST_UPLOAD) return [{ status: 'error', message: words.tooLarge[language] }];
      const jpeg = await asJpeg(input.image);
      if (!jpeg) return [{ status: 'error', message: words.noImage[language] }];

      const uploadId = world.uploads.add({ carId: car.id, section: input.imageSection, jpeg });
      return [{ status: 'success', id: uploadId, name: origin + picturePaths.upload(uploadId) }];
    },
  ),

  onOwnCar.post(
    Endpoints.LINKS_CARS_PHOTOS,
    { credential: inField('token'), input: { images: z.array(z.string()), type: section } },
    ({ input: { images, type }, car, world: { uploads, market }, language }) => {
      // An unknown id fails too, since its missing car never equals `car.id`.
      const belongs = (each: string) =>
        uploads.byId(each)?.carId === car.id && uploads.byId(each)?.section === type;
      // An empty list passes; for 'carPics' it removes every photo that is not approved.
      if (!images.every(belongs)) return refused(words.unknownPhoto[language]);
      if (images.length > (type === 'carPics' ? MOST_PHOTOS : MOST_PROOFS))
        return refused(words.tooMany[language]);

      market.update(
        car.id,
        type === 'carPics'
          ? { ownPhotos: relinked(car.ownPhotos, images, false) }
          : withProof(car, proofNames[type], images),
      );
      return saved;
    },
  ),

  onOwnCar.post(
    Endpoints.UPDATE_CAR_LOAN_AND_INSURACE,
    {
      input: {
        isOutstandingLoan: z.boolean(),
        remainingLoanAmount: z.string().regex(/^\d{0,12}$/),
        loanSettledBy: z.enum(['', 'canSettle', 'needsToTransfer']),
      },
    },
    ({ input, car, world, language }) => {
      const {
        isOutstandingLoan: isOutstanding,
        remainingLoanAmount: amount,
        loanSettledBy: settledBy,
      } = input;
      // The empty choice is accepted only when there is no outstanding loan.
      if (isOutstanding && !settledBy) return refused(words.noSettlement[language]);
      world.market.update(car.id, { loan: { isOutstanding, amount, settledBy } });
      return saved;
    },
  ),

  onOwnCar.post(
    Endpoints.UPDATE_CAR_DATA,
    { input: { key: z.literal('warrantyTransfer'), value: z.enum(['yes', 'no']) } },
    ({ input, car, world }) => {
      world.market.update(car.id, { warrantyTransfer: input.value });
      return saved;
    },
  ),
];
