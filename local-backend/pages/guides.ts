/*
 * Answers three pages of advice. The valuation page reads a model and a year, has `estimate`
 * compare the market's cars of that model, and shows the result beneath the same form. The
 * insurance and newsroom pages read no input and lay out fixed texts, which `say` picks by
 * language.
 */
import { html } from 'hono/html';
import type { Car } from '../market/car.ts';
import type { Model } from '../market/catalogue.ts';
import { priceBandsOf } from '../market/pricing.ts';
import { modelAndYearFields } from './car-fields.ts';
import { formOf, readForm } from './form.ts';
import { points, show } from './layout.ts';
import type { Page } from './visit.ts';

/** The mean of what the market's cars of that model would be worth in that year's age. */
function estimate(cars: readonly Car[], { make, model, keeps }: Model, year: number) {
  // Brings each car to the asked year by one factor of `keeps` for each year between. With `keeps`
  // at 0.9, a 2021 car worth 100,000 counts as 81,000 for 2019, since 0.9 ** 2 is 0.81. For 2022
  // the exponent is -1, and it counts as about 111,111.
  const values = cars
    .filter((car) => car.make === make && car.model === model)
    .map((car) => car.marketValue * keeps ** (car.year - year));
  // Has to come before the mean: `reduce` without a first value throws on an empty array.
  if (values.length === 0) return undefined;
  const { good, above } = priceBandsOf({
    marketValue: values.reduce((sum, value) => sum + value) / values.length,
  });
  // The range shown is wide on purpose of its ends: it runs from the bottom of the `good` band to
  // the top of the `above` band around the mean.
  return { lowest: good.lowest, highest: above.highest, count: values.length };
}

export const valuationPage: Page = (visit) => {
  const { say, money, world } = visit;
  const { values, inputs, status } = readForm(visit, modelAndYearFields(visit));
  // Both end years count as made. Without readable values this stays undefined, and `estimate`
  // isn't called.
  const isMade = values && values.year >= values.model.since && values.year <= values.model.until;
  const worth = isMade && estimate(world.market.cars, values.model, values.year);
  // A year in which the model wasn't made and a model without cars in the market lead to the same
  // sentence. That sentence is also chosen when nothing was sent yet, but the body below prints an
  // answer only if there are values.
  const answer = worth
    ? html`<b>${money(worth.lowest)} – ${money(worth.highest)}</b>
        <small>${say(`Cars compared: ${worth.count}`, `السيارات التي قارنّاها: ${worth.count}`)}</small>`
    : say('We have seen no such car yet.', 'لم تمرّ علينا سيارة مثلها بعد.');

  // The answer appears in the reply to the post itself, without a redirect, so a readable form
  // needs 200 in place of the 422 that `readForm` gives.
  return show(visit, {
    status: values ? 200 : status,
    title: say('What is your car worth?', 'كم تساوي سيارتك؟'),
    lead: say('An estimate from the cars in our market.', 'تقدير مبني على السيارات في سوقنا.'),
    body: html`${formOf(inputs, say('Value my car', 'قيّم سيارتي'))}
    ${values && html`<output class="estimate">${answer}</output>`}`,
  });
};

/**
 * Each inner array is a title with its text. `points` numbers them in the order written, so moving
 * one changes the step it stands for.
 */
export const insurancePage: Page = (visit) => {
  const { say } = visit;
  return show(visit, {
    title: say('Insure your car', 'أمّن سيارتك'),
    lead: say(
      'A car needs a policy before it can be registered in your name.',
      'تحتاج السيارة إلى تأمين قبل تسجيلها باسمك.',
    ),
    body: points([
      [
        say('Choose the cover', 'اختر التغطية'),
        say(
          'Third-party cover pays for the damage you cause. Comprehensive cover repairs your own car too.',
          'التأمين ضد الغير يغطي الضرر الذي تسببه، والتأمين الشامل يصلح سيارتك أيضًا.',
        ),
      ],
      [
        say('Have your papers ready', 'جهّز أوراقك'),
        say(
          "Your ID, your driving licence and the car's registration card.",
          'الهوية ورخصة القيادة واستمارة السيارة.',
        ),
      ],
      [
        say('Compare before you sign', 'قارن قبل أن توقّع'),
        say(
          'Look at the excess and at where repairs are made, not only at the price.',
          'انظر إلى مبلغ التحمّل ومكان الإصلاح، لا إلى السعر وحده.',
        ),
      ],
    ]),
  });
};

export const newsroomPage: Page = (visit) => {
  const { say } = visit;
  // Pairs of heading and text, shown in this order. Each needs wording in both languages, as the
  // page is served in either.
  const articles = [
    [
      say('Three things to try on a test drive', 'ثلاثة أمور جرّبها في تجربة القيادة'),
      say(
        'Start the engine cold and listen. Brake hard once on an empty road. Then stand still with the air conditioning on full: in this climate it matters as much as the gearbox.',
        'شغّل المحرك باردًا وأصغِ إليه. اضغط الفرامل بقوة مرة في طريق خالٍ. ثم توقف والمكيّف على أعلى درجة، فهو في مناخنا لا يقل أهمية عن ناقل الحركة.',
      ),
    ],
    [
      say('Gulf specs or an import?', 'مواصفات خليجية أم وارد؟'),
      say(
        'An import costs less to buy, and fetches less when you sell it. Ask for its history first, and check whether its odometer counts miles.',
        'السيارة الواردة أرخص عند الشراء وعند البيع أيضًا. اطلب سجلّها أولًا، وتأكد إن كان عدّادها بالأميال.',
      ),
    ],
    [
      say('Getting your car ready to sell', 'جهّز سيارتك للبيع'),
      say(
        'Settle the fines, find the second key and gather the service invoices. Take the photos early in the morning, when the light is soft.',
        'سدّد المخالفات، وابحث عن المفتاح الثاني، واجمع فواتير الصيانة. والتقط الصور في الصباح الباكر حين يكون الضوء هادئًا.',
      ),
    ],
  ];
  // The `html` tag escapes the texts, so an article is plain text: markup written into one would
  // show as characters.
  return show(visit, {
    title: say('Newsroom', 'المدونة'),
    lead: say('Advice on buying and selling a used car.', 'نصائح لشراء السيارات المستعملة وبيعها.'),
    body: html`${articles.map(([title, text]) => html`<article><h2>${title}</h2><p>${text}</p></article>`)}`,
  });
};
