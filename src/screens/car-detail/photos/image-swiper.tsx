/*
 * Lays a car's photos out as the pages of a horizontal scroller, while the pager passed in keeps
 * the scroll state, the loading state and the page width. Each name gets a page of full width, but
 * only those within the pager's reach hold a photo, so the scroll offsets stay right with few
 * images mounted. The first page alone carries the marks and a quick copy of its photo.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { useTranslate } from '@/config/translate';
import { isCarSold } from '@/helpers/market/listings';
import { withOwnCommas } from '@/helpers/text';
import { pagerProps, pageStyle } from '@/platform/views/paging';
import type { KnownCar } from '@/search/car/known-car';
import { CarPhoto } from './car-photo';
import { markLabels, PhotoMarks, type PhotoMarksProps } from './photo-marks';
import { getPhotoSource, getPhotoUrl, getQuickPhotoUrl, is3DTile } from './rules';
import { ThreeDCover } from './three-d-cover';
import type { PhotoPager } from './use-photo-pager';

type ImageSwiperProps = {
  pager: PhotoPager;
  car: KnownCar;
  cappasityLink: string | undefined;
  firstPhotoMarks: PhotoMarksProps;
  /**
   * Called for photos and for the 3D tile alike; the parent decides from the page which screen
   * opens.
   */
  onMainImageClick: (page: number) => void;
};

export function ImageSwiper(props: ImageSwiperProps) {
  const { pager } = props;
  // Without names there is one picture with no address, in place of a scroller without pages.
  if (pager.names.length === 0) return <CarPhoto url={undefined} />;

  return (
    <ScrollView
      {...pagerProps}
      ref={pager.scrollView}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) => pager.onScroll(nativeEvent)}
      onContentSizeChange={pager.onPagesResized}
    >
      {pager.names.map((name, page) => (
        <View key={page} style={[pageStyle, { width: pager.width }]}>
          {pager.isWithinReach(page) && <ImageSwiperImageItem {...props} name={name} page={page} />}
        </View>
      ))}
    </ScrollView>
  );
}

function ImageSwiperImageItem(props: ImageSwiperProps & { name: string; page: number }) {
  const { pager, car, cappasityLink, firstPhotoMarks, onMainImageClick, name, page } = props;
  const translate = useTranslate();
  // Pages count from 0 and the label from 1, so page 0 of 12 reads "1/12".
  const label = `${translate('photo')} ${page + 1}/${pager.names.length}`;
  const isFirst = page === 0;
  // The tile can be pressed while its photo is still loading, since the 3D view does not depend on
  // that photo.
  const isTile = is3DTile(page, cappasityLink);
  // When sold, no page can be pressed, not even the 3D tile.
  const isSold = isCarSold(car.is_sold);
  const marks = isFirst ? markLabels(firstPhotoMarks).map((key) => translate(key)) : [];

  return (
    <PressArea
      aria-label={isTile ? translate('3d_view') : withOwnCommas([label, ...marks].join(', '))}
      disabled={isSold || (!isTile && pager.isLoading(page))}
      onPress={() => onMainImageClick(page)}
      style={styles.page}
    >
      <CarPhoto
        isUrgent={isFirst}
        url={getPhotoUrl(name, getPhotoSource(), isFirst && isSold)}
        quickUrl={isFirst ? getQuickPhotoUrl(name, car) : undefined}
        label={label}
        onLoadEnd={() => pager.onLoadEnd(name)}
      />
      {isFirst && <PhotoMarks {...firstPhotoMarks} />}
      {isTile && <ThreeDCover />}
    </PressArea>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
