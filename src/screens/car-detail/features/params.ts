/*
 * Merges the `CarHighlights` entry into RouteParams; its params may be undefined.
 */
import type { CarFeatureHighlights } from '@/network/operations/car-extras';

declare module '@/navigation/route-params' {
  interface RouteParams {
    CarHighlights: { data?: CarFeatureHighlights } | undefined;
  }
}
