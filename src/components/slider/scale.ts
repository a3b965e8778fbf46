import { clamp } from '@/helpers/numbers';

export type ScaleOptions = {
  min: number;
  max: number;
  step?: number;
  /** The only values allowed, rising; they stand evenly along the track. */
  optionsArray?: readonly number[];
};

/** The stops of a track, numbered from 0 to `lastStop`. A fraction is a place on it, from 0 to 1. */
export type Scale = {
  lastStop: number;
  valueAt(stop: number): number;
  /** The stop nearest to a value. */
  stopOf(value: number): number;
  stopAt(fraction: number): number;
  fractionOf(value: number): number;
};

// Three steps of 0.1 are 0.3, not 0.30000000000000004.
const tidy = (value: number) => Number(value.toFixed(8));

function steppedScale(min: number, max: number, step: number): Scale {
  const span = Math.max(max - min, 0);
  const lastStop = Math.ceil(tidy(span / step));
  const valueAt = (stop: number) => tidy(min + Math.min(stop * step, span));
  const stopOf = (value: number) => {
    const below = clamp(Math.floor(tidy((value - min) / step)) || 0, 0, lastStop);
    return below < lastStop && valueAt(below + 1) - value <= value - valueAt(below) ? below + 1 : below;
  };
  return {
    lastStop,
    valueAt,
    stopOf,
    stopAt: (fraction) => stopOf(min + fraction * span),
    fractionOf: (value) => clamp((value - min) / span || 0, 0, 1),
  };
}

function listedScale(options: readonly number[]): Scale {
  const lastStop = options.length - 1;
  const stopOf = (value: number) => {
    const distances = options.map((option) => Math.abs(option - value));
    return Math.max(distances.indexOf(Math.min(...distances)), 0);
  };
  return {
    lastStop,
    valueAt: (stop) => options[stop] ?? 0,
    stopOf,
    stopAt: (fraction) => clamp(Math.round(fraction * lastStop), 0, lastStop),
    fractionOf: (value) => stopOf(value) / lastStop || 0,
  };
}

export function createScale({ min, max, step, optionsArray }: ScaleOptions): Scale {
  return optionsArray?.length ? listedScale(optionsArray) : steppedScale(min, max, step || 1);
}

/** Sends one thumb towards a stop. It never passes the other; without overlap it halts a stop short. */
export function moveThumb(
  scale: Scale,
  values: readonly number[],
  thumb: number,
  stop: number,
  allowOverlap: boolean,
): number[] {
  const gap = allowOverlap ? 0 : 1;
  const [before, after] = [values[thumb - 1], values[thumb + 1]];
  const first = before === undefined ? 0 : scale.stopOf(before) + gap;
  const last = after === undefined ? scale.lastStop : scale.stopOf(after) - gap;
  const reached = scale.valueAt(clamp(clamp(stop, first, last), 0, scale.lastStop));
  // The other thumb may stand between two stops.
  const value = clamp(reached, before ?? reached, after ?? Number.POSITIVE_INFINITY);
  return values.map((held, index) => (index === thumb ? value : held));
}
