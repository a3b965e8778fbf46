import type { CarouselItem } from '@/network/operations/start-up';

let data: CarouselItem[] | null = [];

/** The home banners: the splash fetches them, so that Home has them when it opens. */
export const HomeCarouselData = {
  getData: () => data,
  setData(list: CarouselItem[] | null) {
    data = list;
  },
};
