/*
 * Explains one selling point of a car, such as the free warranty or the inspection, on a page of
 * its own. The name in the address is checked against the keys of sellingPoints, then picks a
 * title, a lead and a list of steps, which show and points turn into the page. An unknown name
 * gets the not-found page. Nothing is kept between requests.
 */
import { type SellingPoint, sellingPoints } from '../market/selling-points.ts';
import { notFound, points, show } from './layout.ts';
import type { Page, Visit } from './visit.ts';

/**
 * Each step is a heading with its text, in that order; the pairs go to points unchanged, so the
 * array decides the order in which they are passed.
 */
type Explanation = { title: string; lead: string; steps: [title: string, text: string][] };

/**
 * A function and not a constant, because say settles the language as soon as it is called: the
 * whole record is built anew for each visit, in that visitor's language. The Record type demands
 * an entry for every SellingPoint, so a point added to that type without its text here fails the
 * type check.
 */
const explanations = ({ say }: Visit): Record<SellingPoint, Explanation> => ({
  'free-warranty': {
    title: say('A year’s warranty, on us', 'ضمان سنة كاملة، علينا'),
    lead: say('It starts on the day the car is yours.', 'يبدأ من يوم نقل الملكية إليك.'),
    steps: [
      [
        say('What is covered', 'ما يشمله'),
        say('The engine and the transmission, parts and labour.', 'المحرك وناقل الحركة، قطعًا وأجور عمل.'),
      ],
      [
        say('What is not', 'ما لا يشمله'),
        say(
          'Tyres, brakes, the battery and other parts that wear.',
          'الإطارات والفرامل والبطارية وسائر القطع الاستهلاكية.',
        ),
      ],
      [
        say('If something breaks', 'إن حدث عطل'),
        say(
          'Call us first, and we book the car into a garage near you.',
          'اتصل بنا أولًا ونحجز لك في ورشة قريبة منك.',
        ),
      ],
    ],
  },
  'manufacturer-warranty': {
    title: say('Still under the maker’s warranty', 'ما زالت تحت ضمان الوكيل'),
    lead: say('What is left of it passes to you with the car.', 'ما بقي منه ينتقل إليك مع السيارة.'),
    steps: [
      [
        say('We have seen the papers', 'اطّلعنا على الأوراق'),
        say('The date on which it ends is on the car’s page.', 'تاريخ انتهائه مذكور في صفحة السيارة.'),
      ],
      [
        say('Keep it valid', 'حافظ عليه'),
        say('Have the car serviced on time, at the dealer.', 'التزم بمواعيد الصيانة لدى الوكالة.'),
      ],
    ],
  },
  inspected: {
    title: say('Inspected before it is listed', 'تُفحص قبل أن تُعرض'),
    lead: say('Our inspector has seen this car and driven it.', 'عاين فاحصنا هذه السيارة وقادها.'),
    steps: [
      [
        say('From bumper to bumper', 'من الصدام إلى الصدام'),
        say(
          'Body, engine, electronics, tyres and brakes.',
          'الهيكل والمحرك والإلكترونيات والإطارات والفرامل.',
        ),
      ],
      [
        say('Nothing left out', 'لا نخفي شيئًا'),
        say(
          'The report names every fault, with photos of the scratches.',
          'يذكر التقرير كل ملاحظة، مع صور للخدوش.',
        ),
      ],
    ],
  },
  'expert-assistance': {
    title: say('An advisor at your side', 'مستشار إلى جانبك'),
    lead: say(
      'One person, from your first question to the keys.',
      'شخص واحد معك من أول سؤال حتى تسلّم المفتاح.',
    ),
    steps: [
      [
        say('Before you buy', 'قبل الشراء'),
        say(
          'We arrange the test drive and take your offer to the seller.',
          'نرتّب تجربة القيادة وننقل عرضك إلى البائع.',
        ),
      ],
      [
        say('When you buy', 'عند الشراء'),
        say('We see to the finance, the insurance and the transfer.', 'نتولى التمويل والتأمين ونقل الملكية.'),
      ],
    ],
  },
  'secure-payment': {
    title: say('Your money is safe', 'أموالك في أمان'),
    lead: say('No cash changes hands.', 'لا حاجة إلى حمل الكاش.'),
    steps: [
      [
        say('You pay us', 'تدفع لنا'),
        say('We hold the amount while the papers are done.', 'نحتفظ بالمبلغ حتى تكتمل الأوراق.'),
      ],
      [
        say('We pay the seller', 'وندفع للبائع'),
        say('Only once the car is registered in your name.', 'بعد أن تُسجّل السيارة باسمك فقط.'),
      ],
    ],
  },
});

export const sellingPointPage: Page = (visit) => {
  const name = visit.c.req.param('name') ?? '';
  // Object.hasOwn ignores inherited keys. With the in operator, /included/constructor would pass
  // as a known name, and the lookup below would find a function with no title, lead or steps.
  if (!Object.hasOwn(sellingPoints, name)) return notFound(visit);
  // The cast rests on the check above, and on sellingPoints having the same keys as this record. A
  // key found only there would give undefined here, and taking it apart would throw.
  const { title, lead, steps } = explanations(visit)[name as SellingPoint];
  return show(visit, { title, lead, body: points(steps) });
};
