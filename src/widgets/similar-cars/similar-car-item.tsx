import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { createFBAppEventsParametersForSimilarCars } from '@/analytics/event-parameters';
import { PressArea } from '@/components/buttons/press-area';
import { GlobalStyles } from '@/components/layout/global-styles';
import { DotSeprator } from '@/components/layout/separators';
import { CustomImage } from '@/components/pictures/custom-image';
import { AdViewed } from '@/components/tags/ad-viewed';
import { CurrencyText } from '@/components/texts/currency-text';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppConstants } from '@/constants/app-constants';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { IMAGE_TYPE } from '@/constants/image-types';
import { isCarSold } from '@/helpers/market/listings';
import { PhotoImageURL } from '@/helpers/market/photo-image-url';
import { formatNumber, formatString } from '@/helpers/numbers';
import { isAndroid } from '@/helpers/system';
import { getMilesShortForm } from '@/helpers/units';
import type { SimilarCarEntry } from '@/network/operations/car-extras';
import { useAppSelector } from '@/store/hooks';
import { FavoriteHeart } from '@/widgets/favorite-heart/favorite-heart';
import { cardName } from './rules';

type SimilarCarItemProps = { data: SimilarCarEntry; onSelect: (car: SimilarCarEntry) => void };

const { colors, styleConstants, tempConstant, typography } = AppTheme;
const PHOTO_HEIGHT = 100;
export const CARD_WIDTH = 160;
const RADIUS = 8;

export const SimilarCarItem = memo(function SimilarCarItem({ data: car, onSelect }: SimilarCarItemProps) {
  const isSold = isCarSold(car.is_sold);
  const color = isSold ? tempConstant.kNewSilverColor : colors.black;
  const mileage = `${formatNumber(formatString(car.mileage))} ${getMilesShortForm(car.GCCspecs)}`;

  return (
    <View style={[GlobalStyles.newCardShadow, styles.card]}>
      <PressArea onPress={() => onSelect(car)}>
        <Photo name={car.photo} isSold={isSold} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={{ color }}>
            {cardName(car)}
          </Text>
          <CurrencyText
            amountToShow={car.price ?? ''}
            style={[faces.bold, { color }]}
            containerStyle={!isAndroid() && styles.price}
          />
          <View style={styles.facts}>
            <Text style={[styles.fact, { color }]}>{car.year}</Text>
            <DotSeprator containerStyle={[styles.dot, { backgroundColor: color }]} />
            <Text style={[styles.fact, { color }]}>{mileage}</Text>
          </View>
        </View>
      </PressArea>
      {!isSold && <PhotoMarks car={car} />}
    </View>
  );
});

/** The placeholder lies beneath, so it shows while the photo loads and when it fails. */
function Photo({ name, isSold }: { name: string | undefined; isSold: boolean }) {
  const soldLabel = useTranslation('sold_label');
  const uri = PhotoImageURL.photoInstance.getImageURL({
    type: IMAGE_TYPE.IMAGE_THUMBNIL,
    name,
    server: AppConstants.ServerNameForImages,
  });

  return (
    <View style={styles.photo}>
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

function PhotoMarks({ car }: { car: SimilarCarEntry }) {
  const isSeen = useAppSelector((state) => state.buyerProps.seenCarsIdlist.includes(String(car.id)));

  return (
    <View style={styles.marks}>
      {isSeen && <AdViewed containerStyles={styles.seen} />}
      <FavoriteHeart
        size={24}
        iconSize={16}
        carId={car.id}
        eventParameters={() => createFBAppEventsParametersForSimilarCars(car)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    borderRadius: RADIUS,
    borderWidth: styleConstants.border_width,
    borderColor: colors.gray_300,
  },
  photo: {
    height: PHOTO_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderTopStartRadius: RADIUS - styleConstants.border_width,
    borderTopEndRadius: RADIUS - styleConstants.border_width,
  },
  soldTag: { width: '60%', height: 60 },
  marks: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    height: PHOTO_HEIGHT,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    padding: 6,
    pointerEvents: 'box-none',
  },
  seen: { start: 2, bottom: 2, pointerEvents: 'none' },
  texts: { paddingHorizontal: 8, paddingTop: 5, paddingBottom: 10 },
  price: { marginTop: 4 },
  facts: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  fact: { fontSize: typography.xs },
  dot: { marginTop: 0 },
});
