/*
 * Draws the logos of tiers, dealers, banks, car makers and the partner as SVG strings. `widthOf`
 * measures a name with the same layout that `text` draws with, so a logo can be centred or sized
 * around its words before they are drawn. The palette, the tiers' names and emblems and
 * `fromStart` also serve the posters, so a change to them shows there too.
 */
import { readFileSync } from 'node:fs';
import type { Dealer } from '../market/dealers.ts';
import type { BankName, TierName } from '../picture-paths.ts';
import { type Language, type Wording, wording } from '../wording.ts';
import { icon, symbol, text, widthOf } from './lettering.ts';
import { ellipse, line, path, placed, rect, svg } from './svg.ts';

export const palette = {
  navy: '#141652',
  blue: '#0038A7',
  brightBlue: '#0454F2',
  paleBlue: '#EFF4FF',
  coral: '#FF5450',
  lime: '#BFFF00',
  ink: '#1C1D26',
  grey: '#727272',
  white: '#FFFFFF',
};

const { navy, brightBlue, coral, ink, grey, white } = palette;

export const tiers: Record<TierName, { name: Wording; emblem: string; colour: string }> = {
  vettora: { name: wording('Vettora', 'فيتورا'), emblem: 'shield-check', colour: brightBlue },
  autarko: { name: wording('Autarko', 'أوتاركو'), emblem: 'account-circle', colour: '#1D7465' },
  mercanta: { name: wording('Mercanta', 'ميركانتا'), emblem: 'storefront', colour: coral },
};

/** Lays a picture out from its start: the left in English, the right in Arabic. */
export const fromStart = (language: Language, width: number) =>
  language === 'ar' ? { at: (x: number) => width - x, anchor: 1 } : { at: (x: number) => x, anchor: 0 };

/** On a white lozenge, because it lies on a pale strip in the list and on a dark bar on the car's page. */
export function tierLogo(tier: TierName, look: 'live' | 'sold', language: Language) {
  const { name, emblem, colour } = tiers[tier];
  // The app gives the dealers' logo a narrower box, which has room for the name alone.
  const hasEmblem = tier !== 'mercanta';
  // The emblem's room and the longest name leave a margin at both ends: 388 - 80 - 264 is 22 a
  // side, and 280 - 220 is 30 a side.
  const [width, emblemRoom, maxWidth] = hasEmblem ? [388, 80, 264] : [280, 0, 220];
  const style = { size: 66, colour: look === 'sold' ? grey : navy, maxWidth };
  const { at, anchor } = fromStart(language, width);
  // Centres emblem and name as one group. A name 200 wide gives (388 - 80 - 200) / 2 = 54, so the
  // emblem lies around 83 and the name starts at 134. In Arabic `at` turns these into 305 and 254,
  // and 254 is then the name's right end.
  const start = (width - emblemRoom - widthOf(name[language], style)) / 2;
  return svg(
    width,
    96,
    rect(0, 0, width, 96, white, 48),
    hasEmblem ? symbol(emblem, at(start + 29), 48, 72, look === 'sold' ? grey : colour) : '',
    text(name[language], at(start + emblemRoom), 48, { ...style, anchor }),
  );
}

const dealerMarks = [
  ['image-filter-hdr', '#B9772E'],
  ['bird', '#8C1D2F'],
  ['circle-double', '#1F6F8B'],
  ['chess-rook', '#7A5230'],
  ['sail-boat', '#0F5FA8'],
  ['tree', '#2F7A45'],
  ['terrain', '#A4482A'],
  ['flower', '#6A4BA0'],
  ['rhombus-split', '#17756B'],
  ['waves', '#1683B8'],
] as const;

export function dealerLogo({ id, name }: Dealer, size: 'small' | 'mini') {
  // The ten marks repeat: id 11 gets the same one as id 1. The fallback serves an id of 0, whose
  // remainder is negative.
  const [emblem, colour] = dealerMarks[(id - 1) % dealerMarks.length] ?? dealerMarks[0];
  const mark = rect(0, 0, 112, 112, colour, 28) + symbol(emblem, 56, 56, 76, white);
  if (size === 'mini') return svg(112, 112, mark);
  // The last word goes below in capitals and the rest above, so a name of one word leaves the
  // upper line empty.
  const words = name.en.split(' ');
  const trade = words.pop() ?? '';
  return svg(
    360,
    112,
    mark,
    text(words.join(' '), 128, 36, { size: 56, colour: ink, maxWidth: 228 }),
    text(trade.toUpperCase(), 129, 88, { size: 34, colour, maxWidth: 228 }),
  );
}

const banks: Record<BankName, [name: string, emblem: string, colour: string]> = {
  falaj: ['Falaj', 'water', '#0B7BB5'],
  marjan: ['Marjan', 'hexagon-multiple', '#D2453D'],
  sidra: ['Sidra', 'leaf', '#2E7D4F'],
  dhow: ['Dhow', 'sail-boat', '#1B3A7A'],
  nakhla: ['Nakhla', 'palm-tree', '#A87A22'],
};

/** The app works out how wide to show these from their pixels, differently for the two looks. */
export function bankLogo(bank: BankName, look: 'colour' | 'grey') {
  const [name, emblem, colour] = banks[bank];
  // The grey look is as wide as its name: 58.3 pixels of text give ceil(90.3) = 91. The coloured
  // one stays 400 wide and shrinks a long name to 276.
  if (look === 'grey') {
    const style = { size: 23, colour: grey };
    return svg(
      Math.ceil(32 + widthOf(name, style)),
      48,
      symbol(emblem, 15, 24, 28, grey),
      text(name, 32, 24, style),
    );
  }
  return svg(
    400,
    112,
    symbol(emblem, 54, 56, 104, colour),
    text(name, 120, 38, { size: 72, colour, maxWidth: 276 }),
    text('BANK', 123, 96, { size: 30, colour: grey }),
  );
}

const makeColours: Record<string, string> = {
  toyota: '#EB0A1E',
  nissan: '#C3002F',
  bmw: '#0066B1',
  hyundai: '#002C5E',
  ford: '#00274E',
};

function makeMark(make: string) {
  if (make === 'mercedes') {
    const star = path('M64 9l7 51 41 31-48-19-48 19 41-31Z', ink);
    return `<circle cx="64" cy="64" r="56" fill="none" stroke="${ink}" stroke-width="6"/>${star}`;
  }
  // `icon` throws when the file can't be resolved, and the first letter is drawn instead. Hyphens
  // are dropped for the file name only: `one-two` reads `onetwo.svg`, but its colour is looked up
  // under `one-two`.
  try {
    return icon(`simple-icons/icons/${make.replaceAll('-', '')}.svg`, 64, 64, 120, makeColours[make] ?? ink);
  } catch {
    // The icon set lacks some makers.
    return (
      ellipse(64, 64, 60, 60, ink) +
      text(make.charAt(0).toUpperCase(), 64, 64, { size: 72, colour: white, anchor: 0.5 })
    );
  }
}

export const makeLogo = (makeSlug: string) => svg(128, 128, makeMark(makeSlug));

/**
 * Nests the file's own markup in the picture, scaled as a drawing 64 wide: a size of 32 gives a
 * scale of 0.5.
 */
function productMark(x: number, y: number, size: number) {
  const source = readFileSync(new URL('../../src/assets/mark.svg', import.meta.url), 'utf8');
  return placed(x, y, size / 64, source);
}

const partnerWordmark = (colour: string) =>
  path('M6 10h26a30 30 0 0 1 0 60H6l22-30Z', coral) +
  line('M32 28l10 12-10 12', white, 6) +
  text('drevona', 72, 37, { size: 54, colour, maxWidth: 214 });

export const partnerLogo = () => svg(288, 80, partnerWordmark(navy));

export const poweredPartnerLogo = () =>
  svg(
    320,
    120,
    placed(0, 0, 1.08, partnerWordmark(navy)),
    text('powered by', 8, 102, { size: 25, colour: grey, weight: 'medium' }),
    productMark(158, 86, 32),
    text('Rovendix', 196, 102, { size: 26, colour: navy, maxWidth: 120 }),
  );
