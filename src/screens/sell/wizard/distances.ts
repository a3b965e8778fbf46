/*
 * Tells whether a car's distances are in miles, and shortens a distance to what stands before the
 * first comma, which cuts rather than rounds: "190,500" becomes "190k".
 */
import { formatNumber } from '@/helpers/numbers';
import type { SellCarObject } from '@/network/operations/sell';

const AMERICAN_SPECS = 0;

/**
 * A car whose specs are not answered yet counts in kilometres.
 */
export const isInMiles = (car: SellCarObject) => car.gccSpecs === AMERICAN_SPECS;

/** 300000 is "300k". */
export const inThousands = (distance: number) => `${String(formatNumber(distance)).split(',')[0]}k`;
