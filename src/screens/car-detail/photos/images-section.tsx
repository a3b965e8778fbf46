/*
 * Fills the photo band of a car's page, with one stamped picture for a sold car, and otherwise
 * with the swiper and its controls. The two are separate components, so the pager's hook runs only
 * where there is a swiper. Until the detail record arrives, the data the page was opened with
 * stands in for it. The photos object hands the next screen the names, the image source and the
 * pager's scroll function, which lets a move made there turn the page here.
 */
import { StyleSheet, View } from 'react-native';
import {
  createFBAppEventsParameters,
  createFBAppEventsParametersForListing,
} from '@/analytics/event-parameters';
import { appScreens } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import { isCarSold } from '@/helpers/market/listings';
import { toBoolien } from '@/helpers/numbers';
import { NavigationService } from '@/navigation/navigation-service';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import type { KnownCar } from '@/search/car/known-car';
import type { ListingHit } from '@/search/listing-hit';
import { getListingPhotoUrl } from '@/search/listing-photo-url';
import { FavoriteHeart } from '@/widgets/favorite-heart/favorite-heart';
import { CarPhoto } from './car-photo';
import { ImageSwiper } from './image-swiper';
import type { ImageListParams } from './params';
import { PhotoMarks } from './photo-marks';
import { getPhotoNames, getPhotoSource, getPhotoUrl, getSoldPhotoUrl, is3DTile } from './rules';
import { shareCar } from './share-car';
import { ThumbnailList } from './thumbnail-list';
import { usePhotoPager } from './use-photo-pager';

type ImagesSectionProps = {
  carData: KnownCar;
  /** The whole listing, where the page was opened with one. */
  listing: ListingHit | undefined;
  /**
   * Undefined until the record has arrived; the 3D link and the reserved and featured marks are
   * absent until then.
   */
  carDetailData: CarDetailResponse | undefined;
  /**
   * Holds back the controls only; the swiper is drawn meanwhile.
   */
  isLoading: boolean;
  /**
   * Chooses between the two components below. Within this file the name also belongs to an
   * imported helper, which reads the flag in carData.
   */
  isCarSold: boolean;
  isDeepLinked: boolean;
  /** Called when the car joins or leaves the favourites. */
  refreshListing: () => void;
};

export function ImagesSection(props: ImagesSectionProps) {
  if (!props.isCarSold) return <ImageSwiperSection {...props} />;
  return <SoldCarImage car={props.carData} name={props.carDetailData?.car?.info?.profilePic} />;
}

function ImageSwiperSection(props: ImagesSectionProps) {
  const { carData, listing, carDetailData, isLoading, isDeepLinked, refreshListing } = props;
  const detailCar = carDetailData?.car;
  const cappasityLink = detailCar?.cappasity_link;
  // With || an empty address in the record also gives way to the listing's; if both are missing,
  // there is no share button.
  const shareUrl = detailCar?.info?.url || carData.car_url;
  const pager = usePhotoPager(getPhotoNames(carData, carDetailData, isDeepLinked));

  // The names are the pager's own, so that an index means the same photo in the image list as in
  // the swiper.
  const photos = {
    ...getPhotoSource(),
    data: pager.names,
    inspectionID: carData.inspectionID,
    cappasityLink,
    onSwiperImageChange: pager.scrollSwiperTo,
  };
  // The record's parameters are preferred once it is there. As a function, this builds them only
  // when the heart asks for them.
  const describeCar = () =>
    carDetailData
      ? createFBAppEventsParameters(carDetailData, false, carData.inspectionID)
      : createFBAppEventsParametersForListing(carData);

  return (
    <View style={styles.band}>
      <ImageSwiper
        pager={pager}
        car={carData}
        cappasityLink={cappasityLink}
        onMainImageClick={(index) =>
          (is3DTile(index, cappasityLink) ? open3DView : openImageList)({ ...photos, index })
        }
        firstPhotoMarks={{
          isSold: isCarSold(carData.is_sold),
          isReserved: toBoolien(detailCar?.is_reserved),
          isFeatured: toBoolien(detailCar?.featured_ad),
        }}
      />
      {!isLoading && (
        <ThumbnailList
          photoCount={pager.names.length}
          isPhotoLoading={pager.isLoading(pager.pageInView)}
          onOpenPhotos={() => openImageList({ ...photos, index: 0 })}
          open3DView={
            cappasityLink
              ? () => open3DView({ ...photos, index: 0, onSwiperImageChange: undefined })
              : undefined
          }
          onShareBtnTapped={shareUrl ? () => shareCar(shareUrl, carData, carDetailData) : undefined}
          heart={
            <FavoriteHeart
              carId={detailCar?.id ?? carData.carID}
              listing={listing}
              eventParameters={describeCar}
              onChange={refreshListing}
            />
          }
        />
      )}
    </View>
  );
}

function openImageList(photos: ImageListParams) {
  NavigationService.navigate(appScreens.image_list_modal, photos);
}

/**
 * Repeated names are passed on once: a, b, a becomes a, b. The source "detail" tells the 3D view
 * that no image list lies below it. When the button opens it, the callback is undefined, so a list
 * reached from there leaves the pager where it is; when the tile opens it, the pager follows.
 */
function open3DView(photos: ImageListParams) {
  NavigationService.navigate(appScreens.three_d_view_screen, {
    ...photos,
    data: [...new Set(photos.data)],
    source: 'detail',
    urlToOpen: photos.cappasityLink,
    photoUrl: photos.data?.[0] && getPhotoUrl(photos.data[0]),
  });
}

/**
 * The name comes from the record, so before that arrives only the listing's photo can show. It
 * then fills the band while the sold picture loads.
 */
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
});
