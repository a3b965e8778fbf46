/*
 * Draws the square icons of the app: a tile with a symbol over its name, and bare symbols for
 * selling points and campaigns. `tile` first splits the name into one or two lines, then places
 * symbol and text to suit.
 */
import type { Tile } from '../market/equipment.ts';
import type { Language } from '../wording.ts';
import { symbol, text } from './lettering.ts';
import { palette } from './logos.ts';
import { rect, svg } from './svg.ts';

const SIDE = 240;
const LONGEST_LINE = 10;

/** A long name breaks at the blank nearest to its middle. */
function linesOf(name: string) {
  const blanks = [...name.matchAll(/ /g)].map(({ index }) => index);
  const offMiddle = (place: number) => Math.abs(place - name.length / 2);
  // "Blind spot monitor" has 18 letters and blanks at 5 and 10; 10 is nearer to 9, so "monitor"
  // goes below. Of two equally near blanks, the earlier wins.
  const [cut] = blanks.toSorted((one, other) => offMiddle(one) - offMiddle(other));
  return name.length > LONGEST_LINE && cut ? [name.slice(0, cut), name.slice(cut + 1)] : [name];
}

/** The app writes no name under a feature or a tag, so the picture has it. */
export function tile({ name, symbol: mark }: Tile, language: Language) {
  const lines = linesOf(name[language]);
  const middle = SIDE / 2;
  // With two lines the text starts higher and the symbol moves up too, which keeps the pair
  // centred.
  const firstLine = lines.length === 1 ? 166 : 152;
  const style = { size: 32, colour: palette.ink, weight: 'medium', anchor: 0.5, maxWidth: 196 } as const;

  return svg(
    SIDE,
    SIDE,
    rect(12, 12, SIDE - 24, SIDE - 24, palette.paleBlue, 48),
    symbol(mark, middle, lines.length === 1 ? 93 : 80, 74, palette.blue),
    ...lines.map((line, place) => text(line, middle, firstLine + place * 37, style)),
  );
}

export const sellingPointIcon = (mark: string) => svg(96, 96, symbol(mark, 48, 48, 96, palette.blue));

export const campaignIcon = (mark: string) =>
  svg(SIDE, SIDE, rect(0, 0, SIDE, SIDE, palette.blue), symbol(mark, SIDE / 2, SIDE / 2, 128, palette.white));
