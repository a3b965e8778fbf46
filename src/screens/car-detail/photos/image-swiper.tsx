import { type ReactNode, useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/components/texts/use-translation';
import { isCarSold } from '@/helpers/listings';
import { getPageInView, pagerProps, pageStyle } from '@/platform/views/paging';
import type { KnownCar } from '@/search/car/known-car';
import { CarPhoto } from './car-photo';
import { getPhotoUrl, getQuickPhotoUrl } from './rules';

type ImageSwiperProps = { car: KnownCar; names: readonly string[]; firstPhotoMarks: ReactNode };

/** On either side of the page in view. */
const PAGES_KEPT_READY = 3;

export function ImageSwiper({ car, names, firstPhotoMarks }: ImageSwiperProps) {
  const { width } = useWindowDimensions();
  const photoWord = useTranslation('photo');
  const [pageInView, setPageInView] = useState(0);
  const [hasFirstPhoto, setHasFirstPhoto] = useState(false);
  // The first photo has the connection to itself, unless the user swipes on without it.
  const reach = hasFirstPhoto || pageInView > 0 ? PAGES_KEPT_READY : 0;

  function drawPhoto(name: string, page: number) {
    const label = `${photoWord} ${page + 1}/${names.length}`;
    if (page > 0) return <CarPhoto url={getPhotoUrl(name)} label={label} />;
    return (
      <>
        <CarPhoto
          isUrgent
          url={getPhotoUrl(name, isCarSold(car.is_sold))}
          quickUrl={getQuickPhotoUrl(name, car)}
          label={label}
          onLoadEnd={() => setHasFirstPhoto(true)}
        />
        {firstPhotoMarks}
      </>
    );
  }

  if (names.length === 0) return <CarPhoto url={undefined} />;

  return (
    <ScrollView
      {...pagerProps}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) => setPageInView(getPageInView(nativeEvent))}
    >
      {names.map((name, page) => (
        <View key={page} style={[pageStyle, { width }]}>
          {Math.abs(page - pageInView) <= reach && drawPhoto(name, page)}
        </View>
      ))}
    </ScrollView>
  );
}
