/*
 * Draws one similar car as a card: the photo, a summary below it and, unless the car is sold, a
 * heart and a seen mark over the photo. The measures come from the carousel's 'detail' variant,
 * and width, gap and inset are exported so that the list around the cards reckons with the same
 * numbers. A press on photo or summary hands the whole entry to `onSelect`.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { createFBAppEventsParametersForSimilarCars } from '@/analytics/event-parameters';
import { PressArea } from '@/components/buttons/press-area';
import { CustomImage } from '@/components/pictures/custom-image';
import { AdViewed } from '@/components/tags/ad-viewed';
import { useTranslation } from '@/components/texts/use-translation';
import { AppConstants } from '@/constants/app-constants';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { IMAGE_TYPE } from '@/constants/image-types';
import { isCarSold } from '@/helpers/market/listings';
import { PhotoImageURL } from '@/helpers/market/photo-image-url';
import type { SimilarCarEntry } from '@/network/operations/car-extras';
import { useAppSelector } from '@/store/hooks';
import { FavoriteHeart } from '@/widgets/favorite-heart/favorite-heart';
import { CardSummary } from '../car-carousel/card-summary';
import { variantFor } from '../car-carousel/variants';
import { cardName } from './rules';

type SimilarCarItemProps = { data: SimilarCarEntry; onSelect: (car: SimilarCarEntry) => void };

/** The look of the recommended cars' cards, which stand in a strip above these. */
export const { width: CARD_WIDTH, gap: CARD_GAP, inset: STRIP_INSET, ...look } = variantFor('detail');

/**
 * `memo` compares both props by reference, so a car changed in place would not be drawn again;
 * pass a new object instead.
 */
export const SimilarCarItem = memo(function SimilarCarItem({ data: car, onSelect }: SimilarCarItemProps) {
  // One answer drives three things: the tag on the photo, the look of the summary and the absence
  // of the marks.
  const isSold = isCarSold(car.is_sold);

  // The marks are a sibling of the press area, not a child, so a press on the heart is not also a
  // press on the card. They come after it and therefore lie on top.
  return (
    <View style={[styles.card, look.frame]}>
      <PressArea onPress={() => onSelect(car)}>
        <Photo name={car.photo} isSold={isSold} />
        <CardSummary
          source="detail"
          title={cardName(car)}
          price={car.price}
          year={car.year}
          mileage={car.mileage}
          GCCspecs={car.GCCspecs}
          isSold={isSold}
        />
      </PressArea>
      {!isSold && <PhotoMarks car={car} />}
    </View>
  );
});

/** The placeholder lies beneath, so it shows while the photo loads and when it fails. */
function Photo({ name, isSold }: { name: string | undefined; isSold: boolean }) {
  // The sold tag is a picture, so this text is what a screen reader can say for it.
  const soldLabel = useTranslation('sold_label');
  // Built even when the name is missing; the check on `name` below keeps such an address from
  // being loaded.
  const uri = PhotoImageURL.photoInstance.getImageURL({
    type: IMAGE_TYPE.IMAGE_THUMBNIL,
    name,
    server: AppConstants.ServerNameForImages,
  });

  // Later children cover earlier ones: placeholder, photo, sold tag. The first two fill the box
  // outside the layout flow, which leaves the tag as the one child that the box centres.
  return (
    <View style={[styles.photo, look.photo]}>
      <CustomImage avoidTransform source={AppImages.PLACE_HOLDER_IMAGE} style={StyleSheet.absoluteFill} />
      {!!name && <CustomImage avoidTransform source={{ uri }} style={StyleSheet.absoluteFill} />}
      {isSold && (
        <CustomImage
          avoidTransform
          source={AppImages.SOLD_ON_DETAIL_IMAGE_TAG}
          resizeMode="contain"
          alt={soldLabel}
          style={styles.soldTag}
        />
      )}
    </View>
  );
}

/**
 * Kept apart from the card so that sold cars, which have no marks, do not read the store, and a
 * car becoming seen redraws its marks without the photo and summary.
 */
function PhotoMarks({ car }: { car: SimilarCarEntry }) {
  // `includes` compares strictly, so the id is made a string first: 7 would not match '7'. The
  // selector returns a boolean, so a longer list redraws just the cards whose answer flips.
  const isSeen = useAppSelector((state) => state.buyerProps.seenCarsIdlist.includes(String(car.id)));

  return (
    <View style={styles.marks}>
      {isSeen && <AdViewed containerStyles={styles.seen} />}
      <FavoriteHeart
        {...look.heart}
        carId={car.id}
        eventParameters={() => createFBAppEventsParametersForSimilarCars(car)}
      />
    </View>
  );
}

/**
 * The box of the marks is as high as the photo and starts at its top, which puts the heart in the
 * photo's lower end corner. With 'box-none' the box itself takes no touches, so the photo below
 * can still be pressed around the heart.
 */
const styles = StyleSheet.create({
  card: { width: CARD_WIDTH, backgroundColor: AppTheme.colors.white },
  photo: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  soldTag: { width: '60%', height: 60 },
  marks: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    height: look.photo.height,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    padding: 7,
    pointerEvents: 'box-none',
  },
  seen: { start: 2, bottom: 2, pointerEvents: 'none' },
});
