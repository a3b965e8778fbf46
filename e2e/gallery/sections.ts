/*
 * Holds the table that decides what the gallery offers. The page walks it twice, once for the
 * chips and once for the section bodies, so the order of the rows is the order of both. Adding a
 * row is enough for a section to appear, since the page names no section itself.
 */
import type { ComponentType } from 'react';
import { Art } from './sections/art';
import { Buttons } from './sections/buttons';
import { BuyerCards } from './sections/buyer-cards';
import { CarStrips } from './sections/car-strips';
import { Cards } from './sections/cards';
import { Choices } from './sections/choices';
import { Dialogs } from './sections/dialogs';
import { Headers } from './sections/headers';
import { Inputs } from './sections/inputs';
import { InspectionAndSimilar } from './sections/inspection-and-similar';
import { PriceBars } from './sections/price-bar';
import { PricesElsewhere } from './sections/prices-elsewhere';
import { Progress } from './sections/progress';
import { Prompts } from './sections/prompts';
import { SectionHeaders } from './sections/section-headers';
import { SellerBadges } from './sections/seller-badges';
import { SellerSliders } from './sections/seller-sliders';
import { Sheets } from './sections/sheets';
import { Sliders } from './sections/sliders';
import { Texts } from './sections/texts';
import { Toasts } from './sections/toasts';

type Row = {
  /**
   * Serves as the chip's label, the heading, the React key and the value matched against
   * `?section=`. It must therefore be unique, and renaming a row breaks addresses that use the old
   * name.
   */
  name: string;
  /**
   * Rendered without props, so a section must bring its own sample data and state. That state is
   * lost when another chip takes the section off the page.
   */
  Section: ComponentType;
  /** Too heavy for the page of all sections: shown only by its chip. */
  standsAlone?: boolean;
};

/** A new part of the app gets a file in sections/, made of `Specimen`s, and a row here. */
export const sections: Row[] = [
  { name: 'Texts', Section: Texts },
  { name: 'Buttons', Section: Buttons },
  { name: 'Headers', Section: Headers },
  { name: 'Section headers', Section: SectionHeaders },
  { name: 'Tags and cards', Section: Cards },
  { name: 'Car strips and alerts', Section: CarStrips },
  { name: 'Inputs', Section: Inputs },
  { name: 'Choices', Section: Choices },
  { name: 'Sliders', Section: Sliders },
  { name: 'Seller sliders', Section: SellerSliders },
  { name: 'Progress', Section: Progress },
  { name: 'Price bar', Section: PriceBars },
  { name: 'Seller badges', Section: SellerBadges },
  { name: 'Buyer cards', Section: BuyerCards },
  { name: 'Sheets', Section: Sheets },
  { name: 'Dialogs', Section: Dialogs },
  { name: 'Toasts', Section: Toasts },
  { name: 'Prompts', Section: Prompts },
  { name: 'Inspection and similar cars', Section: InspectionAndSimilar },
  { name: 'Prices elsewhere', Section: PricesElsewhere },
  { name: 'Art', Section: Art, standsAlone: true },
];
