import type { Stop } from './stop.ts';
import { accountStops } from './stops/account.ts';
import { actionStops } from './stops/actions.ts';
import { carPageStops } from './stops/car-page.ts';
import { filterStops } from './stops/filter.ts';
import { shellStops } from './stops/shell.ts';

/** Every screen, and every sheet or dialog that a person would call one. */
export const stops: Stop[] = [shellStops, accountStops, actionStops, filterStops, carPageStops].flat();
