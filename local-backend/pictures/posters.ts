/*
 * Draws the wide posters as SVG: the home banners, the strip about the tiers, and the sheets that
 * explain them. Positions are written for English and pass through `fromStart`, which mirrors them
 * for Arabic; the car picture is mirrored by its own transform instead. Cars come from
 * `drawCutOut` as PNG data inside the SVG, so posters with a car are asynchronous and the others
 * are not. Parts are listed from back to front, since later ones cover earlier ones.
 */
import type { BannerName, SheetName, TierName } from '../picture-paths.ts';
import { tierNames } from '../picture-paths.ts';
import { type Language, type Wording, wording } from '../wording.ts';
import { symbol, text } from './lettering.ts';
import { fromStart, palette, tiers } from './logos.ts';
import { drawCutOut } from './photo.ts';
import type { ShapeName } from './shapes.ts';
import { ellipse, glow, rect, shaded, svg } from './svg.ts';

const { navy, blue, brightBlue, paleBlue, lime, ink, grey, white } = palette;

const WIDTH = 1080;

/** At the end of the poster, looking towards the words. */
async function car(shape: ShapeName, paint: string, language: Language, x: number, y: number, width: number) {
  const file = (await drawCutOut(shape, paint, width)).toString('base64');
  // Maps x to 1080 - x, so callers pass the English x and never `at(x)`, which would mirror it
  // twice. In the home banner the car spans 450 to 1100, cut off at the edge, and in Arabic -20 to
  // 630.
  const turn = language === 'ar' ? `translate(${WIDTH}) scale(-1 1)` : '';
  return `<image transform="${turn}" x="${x}" y="${y}" width="${width}" height="${width / 1.5}" href="data:image/png;base64,${file}"/>`;
}

type Banner = {
  /**
   * Two separate lines, because `text` sets a single line and does not wrap.
   */
  headline: [Wording, Wording];
  action: Wording;
  colours: [string, string];
  shape: ShapeName;
  /**
   * Six hex digits after the "#", as the photo code reads two for each channel.
   */
  paint: string;
};

const banners: Record<BannerName, Banner> = {
  'great-prices': {
    headline: [wording('Great cars,', 'سيارات مميزة'), wording('great prices', 'بأسعار رائعة')],
    action: wording('See the deals', 'شاهد العروض'),
    colours: [navy, brightBlue],
    shape: 'limousine',
    paint: '#f6f6f6',
  },
  'family-suvs': {
    headline: [wording('Room for the', 'مساحة تكفي'), wording('whole family', 'العائلة كلها')],
    action: wording('Browse SUVs', 'تصفح السيارات'),
    colours: ['#0C3F3A', '#2E9C86'],
    shape: 'large-suv',
    paint: '#d9cdb4',
  },
  'sell-your-car': {
    headline: [wording('Sell your car', 'بع سيارتك'), wording('the easy way', 'بكل سهولة')],
    action: wording('Get started', 'ابدأ الآن'),
    colours: ['#D9353F', '#FF8A66'],
    shape: 'sport-suv',
    paint: '#1a2f62',
  },
};

/**
 * The first colour lies where reading starts. `toReversed` makes a copy; reversing in place would
 * flip the shared colours in `banners` at every Arabic drawing.
 */
const wash = (colours: string[], height: number, language: Language) =>
  shaded('across', language === 'ar' ? colours.toReversed() : colours, (fill) =>
    rect(0, 0, WIDTH, height, fill),
  );

export async function homeBanner(name: BannerName, language: Language) {
  const { headline, action, colours, shape, paint } = banners[name];
  // The button is 300 wide and a rectangle is placed by its left edge, so Arabic subtracts the
  // width: 1080 - 56 - 300 = 724, against 56 in English. Its label is centred at 206, or 874 in
  // Arabic, the middle of the button either way.
  const { at, anchor } = fromStart(language, WIDTH);
  const large = { size: 64, colour: white, anchor, maxWidth: 410 };
  return svg(
    WIDTH,
    400,
    wash(colours, 400, language),
    ellipse(at(830), 230, 300, 300, '#ffffff14'),
    glow(at(790), 330, 380, 110, '#ffffff', '70'),
    await car(shape, paint, language, 450, -22, 650),
    text(headline[0][language], at(56), 100, large),
    text(headline[1][language], at(56), 178, large),
    rect(at(56) - anchor * 300, 256, 300, 80, lime, 40),
    text(action[language], at(206), 296, { size: 34, colour: navy, anchor: 0.5, maxWidth: 250 }),
  );
}

export function tierBanner(language: Language) {
  const { at, anchor } = fromStart(language, WIDTH);
  const title = wording('Your choice, your type', 'اختر النوع الذي يناسبك');
  const hint = wording('See how our three kinds of ads differ', 'تعرّف على الفرق بين أنواع الإعلانات');
  // The text may reach 48 + 620 = 668, and the first circle begins at 710. The circles' centres
  // lie at 760, 874 and 988.
  return svg(
    WIDTH,
    220,
    wash([navy, blue], 220, language),
    text(title[language], at(48), 80, { size: 52, colour: white, anchor, maxWidth: 620 }),
    text(hint[language], at(48), 148, {
      size: 34,
      colour: '#D6E5FF',
      weight: 'medium',
      anchor,
      maxWidth: 620,
    }),
    ...tierNames.flatMap((tier, place) => [
      ellipse(at(760 + place * 114), 110, 50, 50, white),
      symbol(tiers[tier].emblem, at(760 + place * 114), 110, 60, tiers[tier].colour),
    ]),
  );
}

/**
 * `comparison` uses the summaries; the points, shape and paint serve a tier's own sheet.
 */
const promises: Record<TierName, { summary: Wording; points: Wording[]; shape: ShapeName; paint: string }> = {
  vettora: {
    summary: wording('Inspected by our experts', 'فحصها خبراؤنا'),
    points: [
      wording('Inspected by experts', 'فحص على يد خبراء'),
      wording('Test drive arranged', 'نرتب لك تجربة القيادة'),
      wording('Help with the transfer', 'مساعدة في نقل الملكية'),
    ],
    shape: 'sport-suv',
    paint: '#1548a8',
  },
  autarko: {
    summary: wording('Listed and managed by the owner', 'يعرضها مالكها ويديرها بنفسه'),
    points: [
      wording('Listed by the owner', 'يعرضها مالكها'),
      wording('Talk to the seller', 'تواصل مع البائع مباشرة'),
      wording('Agree on your own deal', 'اتفق على السعر بنفسك'),
    ],
    shape: 'saloon',
    paint: '#566348',
  },
  mercanta: {
    summary: wording('Offered by a dealership', 'يعرضها معرض سيارات'),
    points: [
      wording('Reputable dealerships', 'معارض موثوقة'),
      wording('See it in the showroom', 'عاينها في المعرض'),
      wording('Call the dealer directly', 'اتصل بالمعرض مباشرة'),
    ],
    shape: 'luxury-suv',
    paint: '#f6f6f6',
  },
};

function comparison(language: Language) {
  const { at, anchor } = fromStart(language, WIDTH);
  const rows = tierNames.flatMap((tier, place) => {
    const { name, emblem, colour } = tiers[tier];
    // Middles at 110, 314 and 518 give panels 180 high with gaps of 24, the last ending at 608 of
    // 630, so another tier needs a taller picture. The summary has no `maxWidth` and must fit as
    // it is.
    const middle = 110 + place * 204;
    return [
      rect(42, middle - 90, WIDTH - 84, 180, paleBlue, 32),
      ellipse(at(140), middle, 60, 60, white),
      symbol(emblem, at(140), middle, 72, colour),
      text(name[language], at(232), middle - 30, { size: 48, colour: navy, anchor }),
      text(promises[tier].summary[language], at(232), middle + 34, {
        size: 37,
        colour: grey,
        weight: 'medium',
        anchor,
      }),
    ];
  });
  return svg(WIDTH, 630, ...rows);
}

export async function sheet(name: SheetName, language: Language) {
  // Has to come first: the lookups below know the tiers' names alone.
  if (name === 'ad-type') return comparison(language);
  const { at, anchor } = fromStart(language, WIDTH);
  const { points, shape, paint } = promises[name];
  const { emblem, colour } = tiers[name];
  // Three points lie at 218, 294 and 370; a fourth at 446 would run over the panel's lower edge at
  // 460. The "22" appended to the tier's colour is its opacity, about 13%, which works only with a
  // six-digit colour.
  return svg(
    WIDTH,
    480,
    rect(42, 20, WIDTH - 84, 440, paleBlue, 36),
    ellipse(at(790), 232, 180, 180, `${colour}22`),
    await car(shape, paint, language, 530, 70, 510),
    symbol(emblem, at(116), 108, 72, colour),
    text(tiers[name].name[language], at(166), 108, { size: 60, colour: navy, anchor }),
    ...points.flatMap((point, place) => [
      symbol('check-circle', at(104), 218 + place * 76, 40, colour),
      text(point[language], at(140), 218 + place * 76, {
        size: 35,
        colour: ink,
        weight: 'medium',
        anchor,
        maxWidth: 410,
      }),
    ]),
  );
}
