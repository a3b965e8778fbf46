import type { CityArea } from '@/helpers/market/cities';
import type { Id } from '@/network/wire';

export type AreaSelectionParams = {
  cityId?: Id;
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
