/*
 * Gathers a car's city, visiting hours, photos, proofs and loan into the flat shape that the
 * seller's pages read. Photos come from two sources, the inspection and the seller's uploads, and
 * are brought to the same form of id, full address and approval. Missing areas and warranty
 * transfer become empty texts, while the loan fields are left out altogether when there is no
 * loan.
 */
import type { AdOtherDetails, AdPhoto } from '../../src/network/operations/seller-portal-data.ts';
import type { Car } from '../market/car.ts';
import { picturePaths } from '../picture-paths.ts';
import type { LinkedPhoto } from '../selling/ad.ts';
import { flag } from '../wording.ts';
import type { Reader } from './reader.ts';

/** What the seller has said of the ad, the same before and after it is published. */
export function otherDetailsOf(car: Car, { language, origin }: Reader): AdOtherDetails {
  const { availability, proofs, loan } = car;
  // An upload's address is made from its id alone, while its approval is kept on the car.
  const shown = ({ id, isApproved }: LinkedPhoto): AdPhoto => ({
    id,
    url: origin + picturePaths.upload(id),
    approved: isApproved,
  });
  // These have no upload behind them, so the angle serves as id. They count as approved and come
  // before the seller's own.
  const ourPhotos = car.photoAngles.map((angle) => ({
    id: angle,
    url: origin + picturePaths.photo(car.id, angle),
    approved: true,
  }));

  return {
    city: car.city.id,
    weekAvailability: JSON.stringify(availability.weekdays),
    weekEndAvailability: JSON.stringify(availability.weekend),
    address: availability.homeArea?.[language] ?? '',
    weekEndAddress: availability.officeArea?.[language] ?? '',

    overAllImages: [...ourPhotos, ...car.ownPhotos.map(shown)],
    serviceHistoryImages: proofs.history.photos.map(shown),
    contractImages: proofs.contract.photos.map(shown),
    warrantyImages: proofs.warranty.photos.map(shown),
    serviceHistoryVerified: proofs.history.isVerified,
    serviceContractVerified: proofs.contract.isVerified,
    warrantyVerified: proofs.warranty.isVerified,
    warrantyTransfer: car.warrantyTransfer ?? '',
    ...(loan && {
      isFinanced: flag(loan.isOutstanding),
      outstandingLoan: loan.amount,
      loanSettlement: loan.settledBy,
    }),
  };
}
