/*
 * Adds the edit screen and its optional portal callbacks to `RouteParams`.
 */
import type { PortalCallbacks } from '@/navigation/seller-params';

declare module '@/navigation/route-params' {
  interface RouteParams {
    EditCarComponentScreen: PortalCallbacks | undefined;
  }
}
