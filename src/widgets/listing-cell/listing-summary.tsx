/*
 * Lays out the text under a card's photo. ListingSummary turns a search hit into plain strings and
 * ready price elements, and CardSummary places them without knowing their source, which lets the
 * preview cell feed it the texts of an ad. The sold flag goes down from there to the title and the
 * specs, while the price elements work it out from the car themselves.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { financeSlug, RegionBasedAccess } from '@/components/layout/region-based-access';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { ImageAsset } from '@/constants/image-asset';
import { formatDistance } from '@/helpers/amounts';
import { isCarSold } from '@/helpers/market/listings';
import { getMilesShortForm } from '@/helpers/units';
import type { ListingHit } from '@/search/listing-hit';
import { ListingPrice, ListingSecondaryPrice } from './listing-price';
import { getListingItemTitle } from './rules';
import { cellStyles, SOLD_COLOR } from './styles';

type ListingSummaryProps = { car: ListingHit; isFinanceMode?: boolean };

export function ListingSummary({ car, isFinanceMode }: ListingSummaryProps) {
  // A missing year becomes an empty text instead of the word "undefined". The unit of the mileage
  // is looked up by the car's own GCCspecs. Only the secondary price stands inside
  // RegionBasedAccess, so that check cannot take away the price beside the title.
  return (
    <CardSummary
      title={getListingItemTitle(car)}
      price={<ListingPrice car={car} isFinanceMode={isFinanceMode} />}
      year={String(car.year ?? '')}
      mileage={formatDistance(car.mileage, getMilesShortForm(car.GCCspecs))}
      isSold={isCarSold(car.is_sold)}
    >
      <RegionBasedAccess slug={financeSlug()}>
        <ListingSecondaryPrice car={car} isFinanceMode={isFinanceMode} />
      </RegionBasedAccess>
    </CardSummary>
  );
}

type CardSummaryProps = {
  title: string;
  /**
   * An element, not a number: it brings its own styling for a sold car, because isSold is not
   * handed on to it.
   */
  price: ReactNode;
  year: string;
  mileage: string;
  isSold?: boolean;
  /**
   * Placed after the mileage in the same row, and moved to a new line when the row is full.
   */
  children?: ReactNode;
};

/** The two rows under the photo: title and price, then year, mileage and the children. */
export function CardSummary({ title, price, year, mileage, isSold = false, children }: CardSummaryProps) {
  // The title has flex 1, so it takes the width that the price leaves and wraps there, to two
  // lines at most.
  return (
    <View style={styles.summary}>
      <View style={styles.titleRow}>
        <Text numberOfLines={2} style={[styles.title, faces.medium, isSold && cellStyles.soldText]}>
          {title}
        </Text>
        {price}
      </View>
      <View style={styles.specsRow}>
        <Spec icon={AppIcons.IC_CALENDER_OUTLINE} text={year} isSold={isSold} />
        <Spec icon={AppIcons.IC_MILAGE_OUTLINE} text={mileage} isSold={isSold} />
        {children}
      </View>
    </View>
  );
}

function Spec({ icon, text, isSold }: { icon: ImageAsset; text: string; isSold: boolean }) {
  // The icon has to be tinted apart from the text, since a text style does not reach an image.
  // Without a sale the tint is undefined and no colour is asked for.
  return (
    <View style={styles.spec}>
      <Icon avoidTransform source={icon} size={16} tintColor={isSold ? SOLD_COLOR : undefined} />
      <Text style={[styles.specText, faces.medium, isSold && cellStyles.soldText]}>{text}</Text>
    </View>
  );
}

const { typography } = AppTheme;

/**
 * The specs row has no spacer: the secondary price moves to the far end through its own
 * marginStart of 'auto'.
 */
const styles = StyleSheet.create({
  summary: { padding: 16, gap: 14 },
  titleRow: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  title: { flex: 1, fontSize: typography.lg, lineHeight: 22 },
  // A price is never cut short: on a narrow phone it takes a line of its own.
  specsRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10, rowGap: 4 },
  spec: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  specText: { fontSize: typography.sm, lineHeight: 20 },
});
