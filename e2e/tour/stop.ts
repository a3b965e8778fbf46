import { type DemoCarKind, demoCars } from '../../local-backend/demo-cars.ts';
import type { Region } from '../../src/platform/default-settings.ts';
import type { ListingHit } from '../../src/search/listing-hit.ts';
import type { Backend } from '../../test/steer.ts';

export type Language = 'en' | 'ar';

/** A text key, or else the text itself; the text in each language; or a pattern. */
export type Words = string | Record<Language, string | RegExp> | RegExp;

/** What a stop can do with the app, in the browser and on the phones alike. */
export type Visitor = {
  edition: Region;
  language: Language;
  backend: Backend;
  /** The first car of this edition that the search service finds for these filters. */
  findCar(filters: string): Promise<ListingHit>;
  /** Presses the control with this name or text, on the screen or sheet that is on top. */
  tap(words: Words): Promise<void>;
  /** Types into the field with this label or placeholder. */
  type(field: Words, text: string): Promise<void>;
  /** Moves the slider with this label down by so many steps; up, if they are below 0. */
  lower(slider: Words, steps: number): Promise<void>;
  see(words: Words): Promise<void>;
  /** Scrolls down until a row that does not exist yet shows this text. */
  scrollTo(words: Words): Promise<void>;
  /** Calls a stand-in, as `standIns.navigation.goBack()` would for "navigation.goBack". */
  call(standIn: string, ...values: unknown[]): Promise<void>;
  followLink(link: string): Promise<void>;
  /** From now on a timer of this length never runs, so that a view which closes by itself stays. */
  holdTimer(ms: number): Promise<void>;
};

export type Step = (visitor: Visitor) => Promise<unknown>;

export type Stop = {
  /** In kebab case; it names the pictures. */
  name: string;
  /** Where only one edition has it. */
  edition?: Region;
  /** The edition's demo account that is signed in. */
  account?: 'buyer' | 'seller';
  /** What the device has stored already. */
  stored?: Record<string, string>;
  /** Before the app starts: a control request, say. */
  before?: (backend: Backend) => Promise<unknown>;
  /** The way there. With faults, every operation fails from the last step's action on. */
  steps: Step[];
  /** What shows that the visitor has arrived. */
  shows: Words;
  /** Parts of the paths and crash reports whose failure the stop is about. */
  failures?: string[];
  /** A search field that shows nothing under it when its query fails. */
  mayStayEmpty?: boolean;
  /** The button that leaves a screen on which Back does nothing. */
  leftBy?: Words;
  /** It needs a web page or a gesture, so the phones leave it out. */
  browserOnly?: boolean;
};

export const tap =
  (words: Words): Step =>
  (visitor) =>
    visitor.tap(words);

export const type =
  (field: Words, text: string): Step =>
  (visitor) =>
    visitor.type(field, text);

export const lower =
  (slider: Words, steps: number): Step =>
  (visitor) =>
    visitor.lower(slider, steps);

export const see =
  (words: Words): Step =>
  (visitor) =>
    visitor.see(words);

export const scrollTo =
  (words: Words): Step =>
  (visitor) =>
    visitor.scrollTo(words);

export const open =
  (route: string, params?: object): Step =>
  (visitor) =>
    visitor.call('navigation.navigate', route, params);

export const follow =
  (link: string): Step =>
  (visitor) =>
    visitor.followLink(link);

export const holdTimer =
  (ms: number): Step =>
  (visitor) =>
    visitor.holdTimer(ms);

export const fault =
  (order: Parameters<Backend['fault']>[0]): Step =>
  (visitor) =>
    visitor.backend.fault(order);

/** Opens the page of the first car that the filters find, as a tap on its card would. */
export const openCar =
  (filters: string | Record<Region, string>): Step =>
  async (visitor) => {
    const data = await visitor.findCar(typeof filters === 'string' ? filters : filters[visitor.edition]);
    await open('CarDetail', { data, source: 'Listing' })(visitor);
  };

export const openDemoCar = (kind: DemoCarKind) =>
  openCar({ uae: `carID=${demoCars.uae[kind]}`, ksa: `carID=${demoCars.ksa[kind]}` });

/** Opens a car's page as a link to one of its actions does. */
export const openAction =
  (subScreen: string, carOf: (edition: Region) => number): Step =>
  async (visitor) => {
    const data = await visitor.findCar(`carID=${carOf(visitor.edition)}`);
    await open('CarDetail', { data, subScreen })(visitor);
  };
