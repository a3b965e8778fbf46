/*
 * Shows the badges derived from a car record as a row of pills, or nothing when there are none.
 * Only the deal type badge reacts to a press, by opening the screen that explains the rating.
 */
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { NavigationService } from '@/navigation/navigation-service';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import { Pill, PillRow } from './pill-row';
import { createBadgesArray } from './rules';

const explainRating = () => NavigationService.navigate(appScreens.deal_type_detail);

export function BadgesList({ carDetailData }: { carDetailData: CarDetailResponse }) {
  // The type of a badge becomes its React key, so a type should occur only once in this list.
  const badges = createBadgesArray(carDetailData);
  // Leaving early keeps an empty PillRow from being drawn.
  if (badges.length === 0) return null;

  return (
    <PillRow>
      {badges.map(({ type, label, imageInfo }) => (
        <Pill
          key={type}
          label={label}
          imageInfo={imageInfo}
          onPress={type === AppConstants.DEAL_TYPE_BADGE ? explainRating : undefined}
        />
      ))}
    </PillRow>
  );
}
