import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { useLateTexts } from '@/config/translate';
import { appScreens } from '@/constants/app-screens';
import { isCarSold } from '@/helpers/market/listings';
import { toBoolien } from '@/helpers/numbers';
import { NavigationService } from '@/navigation/navigation-service';
import { AlgoliaManager } from '@/search/algolia-manager';
import { DealTypeHelper } from '@/search/deal-type-helper';
import type { ListingHit } from '@/search/listing-hit';
import { ListingBadges } from './listing-badges';
import { ListingPhoto, ListingPhotoMarks, usePhotoHeight } from './listing-photo';
import { ListingSummary } from './listing-summary';
import { ListingTierStrip, type TierSheetOpeners } from './listing-tier-strip';
import { getDetailSource, getShownBadges } from './rules';
import { cellStyles } from './styles';

export type ListingCellProps = TierSheetOpeners & {
  data: ListingHit;
  /** Shows the badges. */
  shouldFetchTag?: boolean;
  /** Puts the monthly instalment in the place of the price. */
  isFinanceModeSelected?: boolean;
  onFavoriteIconClick?: (isFavorite: boolean) => void;
};

/** One car in a list. The list reuses a cell for another car, so it keeps nothing of its car in state. */
export const ListingCell = memo(function ListingCell({
  data: car,
  shouldFetchTag,
  isFinanceModeSelected,
  onFavoriteIconClick,
  ...tierSheetOpeners
}: ListingCellProps) {
  // The rules word some of the texts.
  useLateTexts();
  const photoHeight = usePhotoHeight();
  const badges = shouldFetchTag ? getShownBadges(car) : [];
  const isFeatured = toBoolien(car.featured_ad);
  const standsOut =
    badges.length > 0 || isFeatured || DealTypeHelper.getDealTypeInfo(car).label !== undefined;

  function onItemSelection() {
    const source = getDetailSource(AlgoliaManager.sharedInstance.groupTags);
    NavigationService.navigate(appScreens.car_detail, { data: car, source });
  }

  // What has an action of its own lies over the button, not inside it.
  return (
    <View role="article" style={[cellStyles.card, standsOut && styles.spacedOut]}>
      <PressArea onPress={onItemSelection}>
        <ListingPhoto car={car} height={photoHeight} />
        <ListingSummary car={car} isFinanceMode={isFinanceModeSelected} />
      </PressArea>
      <ListingBadges badges={badges} isFeatured={isFeatured} />
      {!isCarSold(car.is_sold) && (
        <ListingPhotoMarks car={car} height={photoHeight} onFavoriteIconClick={onFavoriteIconClick} />
      )}
      <ListingTierStrip car={car} {...tierSheetOpeners} />
    </View>
  );
});

const styles = StyleSheet.create({ spacedOut: { marginTop: 11 } });
