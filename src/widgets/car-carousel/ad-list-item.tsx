/*
 * Draws the cards of a strip: one for a car, with photo, summary and marks, and one that holds
 * only a label and leads further. Both take width and frame from `variantFor(source)`, so cards
 * given the same source match in size. A tap on a car hands the whole listing to `onSelect`, while
 * its tags and heart lie in a layer of their own, beside the button in the tree and drawn after
 * it.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { createFBAppEventsParametersForListing } from '@/analytics/event-parameters';
import { PressArea } from '@/components/buttons/press-area';
import { CustomImage } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { toBoolien } from '@/helpers/numbers';
import { hasSoldStatus, type ListingHit } from '@/search/listing-hit';
import { FavoriteHeart } from '@/widgets/favorite-heart/favorite-heart';
import { PhotoTags, SoldStamp } from '@/widgets/listing-cell/listing-photo';
import { cellStyles } from '@/widgets/listing-cell/styles';
import { CardSummary } from './card-summary';
import { getCardPhotoUrl, getCardTitle } from './rules';
import { type CarouselSource, variantFor } from './variants';

export type CardOptions = {
  /**
   * Chooses the variant, which sets the width, the frame, the photo's size and the heart's
   * properties. The summary receives it too.
   */
  source?: CarouselSource;
  /** The urgent-sale and price-dropped discs, in place of the "Seen" tag. */
  showBadges?: boolean;
  /**
   * Counts as true when left out. `showBadges` hides the tag even then, because either condition
   * is enough for `hideSeen`.
   */
  showAdSeen?: boolean;
  /**
   * Matters only for a car that is not sold, as a sold one has no photo tags at all.
   */
  hideThreeSixtyBadge?: boolean;
};

/**
 * `memo` compares these props by identity, so an `onSelect` created anew on each render of the
 * parent makes every card draw again.
 */
type AdListItemProps = CardOptions & { data: ListingHit; onSelect: (car: ListingHit) => void };

/** One car of a strip. */
export const AdListItem = memo(function AdListItem({
  data: car,
  source,
  showBadges,
  showAdSeen = true,
  hideThreeSixtyBadge,
  onSelect,
}: AdListItemProps) {
  // The height in `photo` is used twice, for the picture box and for the layer of marks, so that
  // both cover the same area.
  const { width, frame, photo, heart } = variantFor(source);
  // Decides three things together: a sold car gets the stamp, its summary is told, and the layer
  // with tags and heart is left out.
  const isSold = hasSoldStatus(car);

  // The heart lies over the button, not inside it.
  return (
    <View role="listitem" style={[styles.card, frame, { width }]}>
      <PressArea onPress={() => onSelect(car)}>
        <View style={[styles.photo, photo]}>
          <CustomImage avoidTransform source={AppImages.PLACE_HOLDER_IMAGE} style={StyleSheet.absoluteFill} />
          <CustomImage
            avoidTransform
            source={{ uri: getCardPhotoUrl(car) }}
            style={StyleSheet.absoluteFill}
          />
          {isSold && <SoldStamp />}
          {showBadges && <Badges car={car} />}
        </View>
        <CardSummary
          title={getCardTitle(car)}
          price={car.salePrice}
          year={car.year}
          mileage={car.mileage}
          GCCspecs={car.GCCspecs}
          isSold={isSold}
          source={source}
        />
      </PressArea>
      {!isSold && (
        <View style={[cellStyles.photoMarks, { height: photo.height, padding: 7 }]}>
          <PhotoTags car={car} hide3D={hideThreeSixtyBadge} hideSeen={!showAdSeen || showBadges} />
          <FavoriteHeart
            {...heart}
            carId={car.carID}
            listing={car}
            eventParameters={() => createFBAppEventsParametersForListing(car)}
          />
        </View>
      )}
    </View>
  );
});

/**
 * The discs are independent of each other. With both, the second starts 37 from the first, its
 * size of 33 plus the gap of 4; with one alone, that one takes the first place.
 */
function Badges({ car }: { car: ListingHit }) {
  const translate = useTranslate();
  // The flags are converted before `&&`, since a bare 0 would itself be rendered, and React Native
  // allows no text outside a Text.
  return (
    <View style={styles.badges}>
      {toBoolien(car.urgent_sales) && (
        <Icon source={AppIcons.IC_URGENT_SALES_ROUND} size={33} alt={translate('car_badges_1')} />
      )}
      {toBoolien(car.price_dropped) && (
        <Icon
          avoidTransform
          source={AppIcons.IC_PRICE_DROPPED_ROUND}
          size={33}
          alt={translate('car_badges_2')}
        />
      )}
    </View>
  );
}

type ViewAllCardProps = { label: string; source?: CarouselSource; onPress: () => void };

export function ViewAllCard({ label, source, onPress }: ViewAllCardProps) {
  const { width, frame } = variantFor(source);
  return (
    <View role="listitem" style={[styles.card, frame, { width }]}>
      <PressArea style={styles.viewAll} onPress={onPress}>
        <Text isDynamic style={[styles.viewAllLabel, faces.bold]}>
          {label}
        </Text>
      </PressArea>
    </View>
  );
}

const { colors, typography } = AppTheme;

/**
 * `start` instead of `left` lets the discs change sides in a right-to-left layout, and `flex: 1`
 * lets the whole "view all" card take the tap.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: colors.white },
  photo: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colors.gray_100,
  },
  badges: { position: 'absolute', top: 7, start: 7, flexDirection: 'row', gap: 4 },
  viewAll: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  viewAllLabel: { width: '90%', fontSize: typography.md, lineHeight: 22, textAlign: 'center' },
});
