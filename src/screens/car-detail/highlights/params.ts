/*
 * Adds AboutCarScreen to the app's route parameters by declaration merging; its parameters may be
 * left out.
 */
import type { AboutCarSection } from '@/network/operations/car-extras';

declare module '@/navigation/route-params' {
  interface RouteParams {
    AboutCarScreen: { data?: AboutCarSection[] } | undefined;
  }
}
