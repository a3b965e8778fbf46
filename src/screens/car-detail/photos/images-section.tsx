import { StyleSheet, View } from 'react-native';
import {
  createFBAppEventsParameters,
  createFBAppEventsParametersForListing,
} from '@/analytics/event-parameters';
import { FavoriteHeart } from '@/components/favorite-heart';
import { AppTheme } from '@/constants/app-theme';
import { isCarSold } from '@/helpers/listings';
import { toBoolien } from '@/helpers/numbers';
import type { CarDetailResponse } from '@/network/car-detail';
import type { ListingHit } from '@/search/listing-hit';
import { getListingPhotoUrl } from '@/search/listing-photo-url';
import type { KnownCar } from '../rules';
import { CarPhoto } from './car-photo';
import { ImageSwiper } from './image-swiper';
import { PhotoCount } from './photo-count';
import { PhotoMarks } from './photo-marks';
import { getPhotoNames, getSoldPhotoUrl } from './rules';

type ImagesSectionProps = {
  car: KnownCar;
  /** The whole listing, where the page was opened with one. */
  listing: ListingHit | undefined;
  record: CarDetailResponse | undefined;
  isLoading: boolean;
  isSold: boolean;
  isDeepLinked: boolean;
  onFavoriteChange: () => void;
};

export function ImagesSection(props: ImagesSectionProps) {
  const { car, listing, record, isLoading, isSold, isDeepLinked, onFavoriteChange } = props;
  if (isSold) return <SoldCarImage car={car} name={record?.car?.info?.profilePic} />;

  const names = getPhotoNames(car, record, isDeepLinked);
  const describeCar = () =>
    record
      ? createFBAppEventsParameters(record, false, car.inspectionID)
      : createFBAppEventsParametersForListing(car);

  return (
    <View style={styles.band}>
      <ImageSwiper
        car={car}
        names={names}
        firstPhotoMarks={
          <PhotoMarks
            isSold={isCarSold(car.is_sold)}
            isReserved={toBoolien(record?.car?.is_reserved)}
            isFeatured={toBoolien(record?.car?.featured_ad)}
          />
        }
      />
      {!isLoading && (
        <View style={styles.bar}>
          {names.length > 1 && <PhotoCount count={names.length} />}
          <FavoriteHeart
            carId={record?.car?.id ?? car.carID}
            listing={listing}
            eventParameters={describeCar}
            onChange={onFavoriteChange}
            style={styles.heart}
          />
        </View>
      )}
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
