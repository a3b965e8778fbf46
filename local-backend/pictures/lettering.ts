import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Font } from 'fontkit';
import { placed } from './svg.ts';

const require = createRequire(import.meta.url);

const faces = {
  latin: {
    medium: 'plus-jakarta-sans/500Medium/PlusJakartaSans_500Medium',
    bold: 'plus-jakarta-sans/800ExtraBold/PlusJakartaSans_800ExtraBold',
  },
  arabic: { medium: 'changa/400Regular/Changa_400Regular', bold: 'changa/600SemiBold/Changa_600SemiBold' },
};

const opened = new Map<string, Font>();

function open(face: string) {
  // Loaded on first use: most starts of the backend never draw a letter.
  const fontkit = require('fontkit') as typeof import('fontkit');
  const file = require.resolve(`@expo-google-fonts/${face}.ttf`);
  const font = opened.get(face) ?? (fontkit.create(readFileSync(file)) as Font);
  opened.set(face, font);
  return font;
}

type Style = {
  size: number;
  colour: string;
  weight?: 'medium' | 'bold';
  /** The part of the line that stands at x: 0 its left end, 1 its right. */
  anchor?: number;
  /** A longer line is set smaller. */
  maxWidth?: number;
};

function layOut(words: string, { size, weight = 'bold', maxWidth = Infinity }: Style) {
  const isArabic = /\p{Script=Arabic}/u.test(words);
  const font = open(faces[isArabic ? 'arabic' : 'latin'][weight]);
  const { glyphs, positions, advanceWidth } = font.layout(words);
  const scale = Math.min(size / font.unitsPerEm, maxWidth / advanceWidth);
  const middle = font.unitsPerEm * scale * (isArabic ? 0.24 : 0.36);
  return { glyphs, positions, scale, middle, width: advanceWidth * scale };
}

export const widthOf = (words: string, style: Style) => layOut(words, style).width;

/** One line in one script, as outlines, so that no font of the machine is needed. `y` is its optical middle. */
export function text(words: string, x: number, y: number, style: Style) {
  const { colour, anchor = 0 } = style;
  const { glyphs, positions, scale, middle, width } = layOut(words, style);

  let pen = 0;
  const outlines = positions.map(({ xAdvance, xOffset, yOffset }, place) => {
    const outline = glyphs[place]?.path.translate(pen + xOffset, yOffset).scale(1, -1);
    pen += xAdvance;
    return `<path d="${outline?.toSVG()}" fill="${colour}"/>`;
  });
  return placed(x - width * anchor, y + middle, scale, ...outlines);
}

/** The outline of an installed icon, drawn on a grid of 24, around x and y. */
export function icon(file: string, x: number, y: number, size: number, colour: string) {
  const source = readFileSync(require.resolve(file), 'utf8');
  const outline = / d="([^"]+)"/.exec(source)?.[1];
  return placed(x - size / 2, y - size / 2, size / 24, `<path d="${outline}" fill="${colour}"/>`);
}

export const symbol = (name: string, x: number, y: number, size: number, colour: string) =>
  icon(`@mdi/svg/svg/${name}.svg`, x, y, size, colour);
