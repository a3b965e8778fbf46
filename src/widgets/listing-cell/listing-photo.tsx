/*
 * Draws the photo of a listing card and the marks that lie over it. The photo and the marks are
 * separate components that take the same height, so the parent has to give one value to both for
 * the marks to end at the photo's foot. ListingPhoto reduces a search hit to a url and a sold flag
 * for CardPhoto, which knows nothing of listings and can therefore serve the preview cell too.
 * Whether a car was seen is read from the store, not from the hit.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { createFBAppEventsParametersForListing } from '@/analytics/event-parameters';
import { CustomImage } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { AdViewed } from '@/components/tags/ad-viewed';
import { Tag3D } from '@/components/tags/tag-3d';
import { useTranslation } from '@/components/texts/use-translation';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { isCarSold } from '@/helpers/market/listings';
import type { ListingHit } from '@/search/listing-hit';
import { getListingPhotoUrl } from '@/search/listing-photo-url';
import { useAppSelector } from '@/store/hooks';
import { FavoriteHeart } from '@/widgets/favorite-heart/favorite-heart';
import { cellStyles, INNER_RADIUS } from './styles';

type ListingPhotoProps = { car: ListingHit; height: number };

/**
 * Comes to 0.551 of the window's width: a window 400 wide gives 220.4, which is rounded to 220
 * below.
 */
const PHOTO_HEIGHT_PER_SCREEN_WIDTH = 0.58 * 0.95;

/**
 * This is a hook, so it has to be called during render; the height then follows a rotation or a
 * resize.
 */
export const usePhotoHeight = () => Math.round(useWindowDimensions().width * PHOTO_HEIGHT_PER_SCREEN_WIDTH);

export function ListingPhoto({ car, height }: ListingPhotoProps) {
  return <CardPhoto uri={getListingPhotoUrl(car)} height={height} isSold={isCarSold(car.is_sold)} />;
}

/** The placeholder lies beneath, so it shows while the photo loads and when it fails. */
export function CardPhoto({ uri, height, isSold }: { uri?: string; height: number; isSold?: boolean }) {
  // Both images fill the frame, so their order alone puts the photo above the placeholder. The
  // recyclingKey changes together with the uri, so that a cell reused for another car does not
  // pass for the same picture.
  return (
    <View style={[styles.frame, { height }]}>
      <CustomImage avoidTransform source={AppImages.PLACE_HOLDER_IMAGE} style={StyleSheet.absoluteFill} />
      <CustomImage
        avoidTransform
        loading="eager"
        source={{ uri }}
        recyclingKey={uri}
        style={StyleSheet.absoluteFill}
      />
      {isSold && <SoldStamp />}
    </View>
  );
}

export function SoldStamp() {
  const label = useTranslation('sold_label');
  return <Icon avoidTransform source={AppImages.SOLD_ON_IMAGE_TAG} size={90} height={60} alt={label} />;
}

type ListingPhotoMarksProps = ListingPhotoProps & { onFavoriteIconClick?: (isFavorite: boolean) => void };

/** The 3D tag, the "Seen" tag and the heart, along the foot of the photo. */
export function ListingPhotoMarks({ car, height, onFavoriteIconClick }: ListingPhotoMarksProps) {
  // The layer has pointerEvents 'box-none' and the tags have 'none', so a tap on them falls
  // through to what lies beneath, and the heart still takes its own. eventParameters is a
  // function, so the parameters are not built by this render.
  return (
    <View style={[cellStyles.photoMarks, { height, padding: 16 }]}>
      <PhotoTags car={car} />
      <FavoriteHeart
        carId={car.carID}
        listing={car}
        eventParameters={() => createFBAppEventsParametersForListing(car)}
        onChange={onFavoriteIconClick}
      />
    </View>
  );
}

type PhotoTagsProps = { car: ListingHit; hide3D?: boolean; hideSeen?: boolean };

export function PhotoTags({ car, hide3D, hideSeen }: PhotoTagsProps) {
  // The selector gives a boolean, so a longer seen list renders this again only if the answer for
  // this car changes. The id is made a string because includes compares strictly, and the number 5
  // would not match '5'.
  const isSeen = useAppSelector((state) => state.buyerProps.seenCarsIdlist.includes(String(car.carID)));

  // The outer View stays even when it holds no tag: photoMarks spreads its children apart, and
  // with the heart as the only child it would move to the start. The double negation keeps an
  // empty link from becoming a child of the View.
  return (
    <View style={styles.tags}>
      {!!car.cappasity_link && !hide3D && <Tag3D containerStyles={styles.tag3D} />}
      {isSeen && !hideSeen && <AdViewed containerStyles={styles.seen} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderTopStartRadius: INNER_RADIUS,
    borderTopEndRadius: INNER_RADIUS,
    backgroundColor: AppTheme.colors.gray_100,
  },
  tags: { height: 32, flexDirection: 'row', alignItems: 'center', gap: 6, pointerEvents: 'none' },
  tag3D: { position: 'relative', paddingHorizontal: 0 },
  seen: { position: 'relative', start: 0, bottom: 0, height: 24, margin: 0, justifyContent: 'center' },
});
