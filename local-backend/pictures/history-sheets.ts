/*
 * Draws a car's history report as two SVG pages and turns them into JPEG files. Each page hands
 * its own parts to `sheet`, which adds the white ground, the title bar and the page number. The
 * first page embeds the car's photo and is therefore asynchronous; the second is built from the
 * car's events alone. Labels stand in both languages, so the report takes no language.
 */
import sharp from 'sharp';
import { type Car, mileageOf, specsNames, titleOf } from '../market/car.ts';
import { historyOf } from '../market/history.ts';
import { shortDate, type Wording, wording } from '../wording.ts';
import { symbol, text } from './lettering.ts';
import { palette } from './logos.ts';
import { drawPhoto, lookOf } from './photo.ts';
import { ellipse, rect, svg } from './svg.ts';

/** A4, at two pixels a point. */
export const SHEET = { width: 1190, height: 1684 };

const { ink, grey, white } = palette;
const [VIOLET, RED, RULE] = ['#201258', '#D21F2F', '#E9E9EA'];
const [LEFT, MIDDLE, RIGHT] = [70, SHEET.width / 2, SHEET.width - 70];

/** English at the left and Arabic at the right, as the country's documents have it. */
const sideBySide = (words: Wording, y: number, style: Parameters<typeof text>[3], left = LEFT) =>
  text(words.en, left, y, style) + text(words.ar, RIGHT, y, { ...style, anchor: 1 });

/**
 * In English, because a value is printed once for readers of both languages.
 */
const distance = (car: Car, mileage: number) => mileageOf(car, 'en', mileage);

function sheet(title: Wording, number: number, ...parts: string[]) {
  return svg(
    SHEET.width,
    SHEET.height,
    rect(0, 0, SHEET.width, SHEET.height, white),
    rect(0, 0, SHEET.width, 170, VIOLET),
    rect(0, 170, SHEET.width, 12, RED),
    sideBySide(title, 88, { size: 46, colour: white }),
    ...parts,
    text(`${number} / 2`, MIDDLE, SHEET.height - 60, {
      size: 28,
      colour: grey,
      weight: 'medium',
      anchor: 0.5,
    }),
  );
}

/**
 * The photo is 900 by 600 and its space 1050 by 600, so sharp's default fit scales it to 1050 by
 * 700 and cuts 50 pixels off the top and the bottom.
 */
async function summary(car: Car) {
  const photo = await (await drawPhoto(lookOf(car), 'front-quarter'))
    .resize(RIGHT - LEFT, 600)
    .jpeg()
    .toBuffer();
  const rows: [Wording, string][] = [
    [wording('Car', 'السيارة'), `${titleOf(car, 'en')} ${car.trim}`],
    [wording('Year', 'سنة الصنع'), String(car.year)],
    [wording('Specs', 'المواصفات'), specsNames[car.specs].en],
    [wording('Odometer', 'الممشى'), distance(car, car.mileage)],
    [wording('Owners', 'عدد الملاك'), car.firstOwner ? '1' : '2'],
    [wording('Accidents', 'الحوادث'), car.accident ? '1' : '0'],
    [wording('Issued', 'تاريخ الإصدار'), shortDate(car.publishedAt)],
  ];

  return sheet(
    wording('Vehicle history report', 'تقرير سجل المركبة'),
    1,
    `<image x="${LEFT}" y="240" width="${RIGHT - LEFT}" height="600" href="data:image/jpeg;base64,${photo.toString('base64')}"/>`,
    ...rows.flatMap(([label, value], place) => {
      // The seven rows run from 920 to 1496, which leaves the page number at 1624 clear.
      const y = 920 + place * 96;
      return [
        sideBySide(label, y, { size: 36, colour: grey, weight: 'medium' }),
        text(value, MIDDLE, y, { size: 38, colour: ink, anchor: 0.5, maxWidth: 580 }),
        rect(LEFT, y + 47, RIGHT - LEFT, 2, RULE),
      ];
    }),
  );
}

/**
 * Up to 8 events stand 160 apart; more are squeezed into 1320 pixels. With 12 the step is 110 and
 * the last dot lies at 270 + 11 * 110 = 1480. The grey line goes in first so that the dots cover
 * it.
 */
function timeline(car: Car) {
  const events = historyOf(car);
  const [top, step, indent] = [270, Math.min(1320 / events.length, 160), LEFT + 76];

  return sheet(
    wording('Events on file', 'الأحداث المسجلة'),
    2,
    rect(LEFT + 22, top, 4, (events.length - 1) * step, RULE),
    ...events.flatMap(({ at, what, mileage }, place) => {
      const y = top + place * step;
      const details = `${shortDate(at)}  ·  ${distance(car, mileage)}`;
      return [
        ellipse(LEFT + 24, y, 24, 24, VIOLET),
        symbol('check', LEFT + 24, y, 30, white),
        sideBySide(what, y, { size: 36, colour: ink, maxWidth: 500 }, indent),
        text(details, indent, y + 48, { size: 32, colour: grey, weight: 'medium' }),
      ];
    }),
  );
}

/** The two pages of a car's history report, as JPEG files. */
export async function drawHistorySheets(car: Car) {
  // The order here is the order of the files, since `Promise.all` keeps it.
  const sheets = [await summary(car), timeline(car)];
  return Promise.all(sheets.map((each) => sharp(Buffer.from(each)).jpeg({ quality: 88 }).toBuffer()));
}
