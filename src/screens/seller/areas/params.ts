import type { CityArea } from '@/helpers/market/cities';
import type { Id } from '@/network/wire';

export type AreaSelectionParams = {
  /** Null for a city that nobody knows, which has no areas. */
  cityId?: Id | null;
  /** A tap on the area that is chosen already gives empty names. */
  onSelection?: (area: CityArea & { city: Id }) => void;
  /** `area` is the name as it is shown in the app's language. */
  selectedArea?: { area?: string };
};

declare module '@/navigation/route-params' {
  interface RouteParams {
    AreaSelectionScreen: AreaSelectionParams | undefined;
  }
}
