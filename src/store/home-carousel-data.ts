import { useSyncExternalStore } from 'react';
import type { CarouselItem } from '@/network/operations/start-up';

let data: CarouselItem[] | null = [];
const listeners = new Set<() => void>();

/** The home banners: the splash fetches them, so that Home has them when it opens. */
export const HomeCarouselData = {
  getData: () => data,
  setData(list: CarouselItem[] | null) {
    data = list;
    for (const listener of listeners) listener();
  },
};

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Also the ones that come after Home has opened. */
export const useHomeCarousel = () => useSyncExternalStore(subscribe, HomeCarouselData.getData);
