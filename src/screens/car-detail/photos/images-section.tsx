import { StyleSheet, View } from 'react-native';
import {
  createFBAppEventsParameters,
  createFBAppEventsParametersForListing,
} from '@/analytics/event-parameters';
import { AppTheme } from '@/constants/app-theme';
import { isCarSold } from '@/helpers/listings';
import { toBoolien } from '@/helpers/numbers';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import type { KnownCar } from '@/search/car/known-car';
import type { ListingHit } from '@/search/listing-hit';
import { getListingPhotoUrl } from '@/search/listing-photo-url';
import { FavoriteHeart } from '@/widgets/favorite-heart/favorite-heart';
import { CarPhoto } from './car-photo';
import { ImageSwiper } from './image-swiper';
import { PhotoCount } from './photo-count';
import { PhotoMarks } from './photo-marks';
import { getPhotoNames, getSoldPhotoUrl } from './rules';

type ImagesSectionProps = {
  carData: KnownCar;
  /** The whole listing, where the page was opened with one. */
  listing: ListingHit | undefined;
  carDetailData: CarDetailResponse | undefined;
  isLoading: boolean;
  isCarSold: boolean;
  isDeepLinked: boolean;
  /** Called when the car joins or leaves the favourites. */
  refreshListing: () => void;
};

export function ImagesSection(props: ImagesSectionProps) {
  const { carData, carDetailData, isLoading, isDeepLinked } = props;
  const detailCar = carDetailData?.car;
  if (props.isCarSold) return <SoldCarImage car={carData} name={detailCar?.info?.profilePic} />;

  const photosData = getPhotoNames(carData, carDetailData, isDeepLinked);

  return (
    <View style={styles.band}>
      <ImageSwiper
        car={carData}
        names={photosData}
        firstPhotoMarks={
          <PhotoMarks
            isSold={isCarSold(carData.is_sold)}
            isReserved={toBoolien(detailCar?.is_reserved)}
            isFeatured={toBoolien(detailCar?.featured_ad)}
          />
        }
      />
      {!isLoading && <ThumbnailList {...props} photoCount={photosData.length} />}
    </View>
  );
}

/** The bar along the foot of the photos. */
function ThumbnailList(props: ImagesSectionProps & { photoCount: number }) {
  const { carData, listing, carDetailData, photoCount, refreshListing } = props;
  const describeCar = () =>
    carDetailData
      ? createFBAppEventsParameters(carDetailData, false, carData.inspectionID)
      : createFBAppEventsParametersForListing(carData);

  return (
    <View style={styles.bar}>
      {photoCount > 1 && <PhotoCount count={photoCount} />}
      <FavoriteHeart
        carId={carDetailData?.car?.id ?? carData.carID}
        listing={listing}
        eventParameters={describeCar}
        onChange={refreshListing}
        style={styles.heart}
      />
    </View>
  );
}

function SoldCarImage({ car, name }: { car: KnownCar; name: string | undefined }) {
  return (
    <View style={styles.band}>
      <CarPhoto
        isUrgent
        url={name && getSoldPhotoUrl(name)}
        quickUrl={car.photo && getListingPhotoUrl(car)}
      />
      <PhotoMarks isSold />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { height: 280, backgroundColor: AppTheme.colors.gray_100 },
  bar: {
    position: 'absolute',
    start: 16,
    end: 16,
    bottom: 16,
    flexDirection: 'row',
    pointerEvents: 'box-none',
  },
  heart: { marginStart: 'auto' },
});
