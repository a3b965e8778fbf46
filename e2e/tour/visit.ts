import assert from 'node:assert/strict';
import { demoAccounts, openSession } from '../../local-backend/demo-accounts.ts';
import { defaultSettings, type Region } from '../../src/platform/default-settings.ts';
import type { Backend } from '../../test/steer.ts';
import { findCar } from '../support/market.ts';
import type { Language, Stop, Visitor } from './stop.ts';
import { fetchTexts, patternOf } from './words.ts';

/** With `isLoose` the backend answers in its loose dialect. */
export type Variant = { edition: Region; language: Language; isLoose?: boolean };

/** The two that between them cover both editions and both directions. */
export const MAIN_VARIANTS: [Variant, Variant] = [
  { edition: 'uae', language: 'en' },
  { edition: 'ksa', language: 'ar' },
];

/** A stop of one edition is walked there, in whichever language is asked for. */
export const variantFor = <Kind extends Variant>(stop: Stop, variant: Kind): Kind => ({
  ...variant,
  edition: stop.edition ?? variant.edition,
});

/** What differs between a browser and a phone. */
export type Device = Pick<Visitor, 'call' | 'followLink' | 'holdTimer'> & {
  /** Starts the app and waits for the splash to end. */
  start(language: Language, stored: Record<string, string>): Promise<void>;
  tap(name: RegExp): Promise<void>;
  type(field: RegExp, text: string): Promise<void>;
  lower(slider: RegExp, steps: number): Promise<void>;
  see(text: RegExp): Promise<void>;
  scrollTo(text: RegExp): Promise<void>;
};

/** Starts the app as the stop asks, and gives the visitor who takes its steps. */
export async function beginVisit(
  stop: Stop,
  { edition, language, isLoose }: Variant,
  backend: Backend,
  device: Device,
) {
  if (isLoose) await backend.speakLoosely();
  const texts = await fetchTexts(backend.origin, language);
  const session = stop.account && (await openSession(backend.origin, demoAccounts[edition][stop.account]));
  await stop.before?.(backend);
  await device.start(language, { ...(session && { userDefaultsToken: session.token }), ...stop.stored });

  const { countryId } = defaultSettings(edition, backend.origin);
  const visitor: Visitor = {
    edition,
    language,
    backend,
    findCar: (filters) => findCar({ backend }, `country_id=${countryId} AND ${filters}`),
    tap: (words) => device.tap(patternOf(words, language, texts)),
    type: (field, text) => device.type(patternOf(field, language, texts), text),
    lower: (slider, steps) => device.lower(patternOf(slider, language, texts), steps),
    see: (words) => device.see(patternOf(words, language, texts)),
    scrollTo: (words) => device.scrollTo(patternOf(words, language, texts)),
    call: device.call,
    followLink: device.followLink,
    holdTimer: device.holdTimer,
  };
  return { visitor, texts };
}

export const assertFlawless = (flaws: string[]) => assert.ok(flaws.length === 0, flaws.join('\n'));
