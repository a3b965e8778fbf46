/*
 * Sets out what an inspection covers, in five groups of points with their wording in both
 * languages. It holds rules but draws no results: a point says which cars it applies to, whether
 * the record decides its outcome, how strongly age counts, and what to write if it fails. Those
 * rules read the same car that drawCar makes, so the findings on accidents, the camera and the
 * sunroof agree with the rest of the ad. The body areas at the end are a separate list, named from
 * front to rear.
 */
import { type Wording, wording } from '../../wording.ts';
import type { Car } from '../car.ts';

/**
 * Only the title is required. A point with nothing else applies to every car, has the usual wear
 * and leaves its outcome to chance. appliesTo and failsFor answer different questions: the first
 * whether there is anything to check, the second whether it is in order.
 */
export type Point = {
  title: Wording;
  /** What the inspector writes when the point fails. */
  finding?: Wording;
  /** How readily it fails with age; 1 unless given. */
  wear?: number;
  /** Where this says no, the car has no such part to look at. */
  appliesTo?: (car: Car) => boolean;
  /** The record settles it, not chance. */
  failsFor?: (car: Car) => boolean;
};

/**
 * The type of the extras leaves the title out, so they cannot replace the one built from the two
 * texts.
 */
const point = (en: string, ar: string, more: Omit<Point, 'title'> = {}): Point => ({
  title: wording(en, ar),
  ...more,
});
/**
 * Gives an object with just the finding, so it can be passed as the whole set of extras or spread
 * in beside wear and the tests.
 */
const found = (en: string, ar: string) => ({ finding: wording(en, ar) });

/**
 * Hybrids count as burning fuel. Besides the engine points, this also governs gear changes and the
 * spare wheel, so an electric car is checked for neither.
 */
const burnsFuel = (car: Car) => car.fuel !== 'Electric';
/**
 * Its meaning depends on where it is used. As failsFor it means the point passes on every car,
 * whatever its age, as with the chassis and the airbags. As appliesTo it means that no car has the
 * point checked, as with the underbody.
 */
const never = () => false;

/**
 * The check at the end uses satisfies rather than a type annotation, so that the group names stay
 * known as literal keys. With an annotation of Record<string, ...>, Category would widen to any
 * string.
 */
export const checklist = {
  carBody: {
    heading: wording('Car body', 'هيكل السيارة'),
    subHeading: wording(
      'Panels, paint and glass, checked in daylight with a paint gauge.',
      'الألواح والطلاء والزجاج، فُحصت في ضوء النهار بجهاز قياس الطلاء.',
    ),
    points: [
      point('Chassis', 'الشاصي', { failsFor: never }),
      point(
        'Front bumper',
        'الصدام الأمامي',
        found('Stone chips along the lower edge.', 'آثار حصى على الحافة السفلية.'),
      ),
      point('Rear bumper', 'الصدام الخلفي', {
        // Without an accident the part is undefined, which equals no name, so the point passes.
        // With this one it fails for certain, in step with the entry that historyOf adds for the
        // same part.
        failsFor: (car) => car.accident?.part === 'rear-bumper',
        ...found(
          'Replaced after a knock from behind. The new part fits well, its paint is a close match, and the floor of the boot behind it shows no sign of damage.',
          'تم تغييره بعد صدمة من الخلف. القطعة الجديدة مركّبة جيدًا ولونها مطابق تقريبًا، ولا يظهر أي ضرر في أرضية صندوق الأمتعة خلفها.',
        ),
      }),
      point('Doors', 'الأبواب', {
        // The accident's part is 'door', in the singular, while the body area further down is
        // 'doors'; one cannot be used to look up the other. If a new kind of accident is added,
        // nothing here forces a matching point, so add one by hand, or the inspection will say
        // nothing of it.
        failsFor: (car) => car.accident?.part === 'door',
        ...found(
          'One door has been repainted: its paint is about twice as thick as on the panels beside it. We found no filler underneath, the gaps are even, and the door opens and closes as it should. This is a cosmetic repair that does not affect safety.',
          'أحد الأبواب مصبوغ، فسماكة طلائه ضعف سماكة الألواح المجاورة تقريبًا. لم نجد معجونًا تحته، والفواصل متساوية، والباب يفتح ويغلق كما ينبغي. هذا إصلاح تجميلي لا يؤثر في السلامة.',
        ),
      }),
      point(
        'Bonnet and roof',
        'الكبوت والسقف',
        found('The clear coat has faded in the sun.', 'بهتت طبقة اللمعة من الشمس.'),
      ),
      point(
        'Windscreen',
        'الزجاج الأمامي',
        found('A small chip, outside the driver’s view.', 'نقرة صغيرة خارج مجال رؤية السائق.'),
      ),
      point('Headlights', 'المصابيح الأمامية', {
        wear: 1.5,
        ...found('The lenses have turned slightly yellow.', 'اصفرار خفيف في العدسات.'),
      }),
      point('Underbody', 'أسفل السيارة', { appliesTo: never }),
    ],
  },
  engineAndTransmission: {
    heading: wording('Engine & transmission', 'المحرك وناقل الحركة'),
    subHeading: wording('Checked from cold and again when warm.', 'فُحصا والمحرك بارد، ثم بعد أن سخن.'),
    points: [
      point('Starting', 'التشغيل', { failsFor: never }),
      point('Engine oil', 'زيت المحرك', {
        appliesTo: burnsFuel,
        wear: 1.5,
        ...found('Dark, and due for a change.', 'داكن وحان موعد تغييره.'),
      }),
      point('Oil leaks', 'تهريب الزيت', {
        appliesTo: burnsFuel,
        ...found(
          'The valve cover gasket is sweating a little. Nothing drips and the oil level is right, so it can wait until the next service. Ask the garage for a price.',
          'ترشيح خفيف من وجه غطاء البلوف. لا يوجد تنقيط ومستوى الزيت سليم، فيمكن تأجيله إلى الصيانة القادمة.',
        ),
      }),
      point(
        'Coolant and hoses',
        'سائل التبريد والخراطيم',
        found('The coolant is below the minimum mark.', 'سائل التبريد دون الحد الأدنى.'),
      ),
      point('Drive belts', 'السيور', {
        appliesTo: burnsFuel,
        ...found('Fine cracks in the belt.', 'تشققات دقيقة في السير.'),
      }),
      point('Engine mounts', 'كراسي المحرك', {
        wear: 0.5,
        ...found('One mount is worn.', 'أحد الكراسي مستهلك.'),
      }),
      point('Transmission fluid', 'زيت ناقل الحركة', {
        wear: 0.5,
        ...found('Due for a change.', 'حان موعد تغييره.'),
      }),
      point('Exhaust', 'العادم', { appliesTo: burnsFuel, failsFor: never }),
    ],
  },
  electronicDiagnostic: {
    heading: wording('Electronic diagnostic', 'الفحص الإلكتروني'),
    subHeading: wording('Read out with a scanner, then tried by hand.', 'قُرئت بجهاز الفحص ثم جُرّبت يدويًا.'),
    points: [
      point('Fault codes', 'رموز الأعطال', {
        wear: 0.5,
        ...found('One stored code, for a tyre pressure sensor.', 'رمز واحد مخزّن يخص حساس ضغط الإطارات.'),
      }),
      point('Airbags', 'الوسائد الهوائية', { failsFor: never }),
      point('Battery', 'البطارية', {
        wear: 1.5,
        ...found(
          'Weak under load. Replace it before the summer.',
          'ضعيفة تحت الحمل، ويُنصح بتغييرها قبل الصيف.',
        ),
      }),
      point(
        'Air conditioning',
        'المكيّف',
        found('Slow to cool; it may need a refill.', 'تبريده بطيء وقد يحتاج إلى تعبئة غاز.'),
      ),
      point('Windows and locks', 'النوافذ والأقفال', { wear: 0.5 }),
      point('Reversing camera', 'الكاميرا الخلفية', {
        // Reads the feature that drawMachine recorded. A car without a camera skips the point
        // rather than passing it, so the report does not vouch for a part that the equipment list
        // leaves out.
        appliesTo: (car) => car.features.includes('reversing-camera'),
        wear: 0.3,
        ...found('The picture is cloudy.', 'الصورة غير واضحة.'),
      }),
      point('Sunroof', 'فتحة السقف', {
        // The same rule as for the camera. Convertibles and vans are never drawn with a sunroof,
        // so they do not get this point unless the feature was wished for.
        appliesTo: (car) => car.features.includes('sunroof'),
        wear: 0.5,
        ...found('It opens slowly; the rails need cleaning.', 'تفتح ببطء وتحتاج مجاريها إلى تنظيف.'),
      }),
    ],
  },
  roadTest: {
    heading: wording('Road test', 'تجربة الطريق'),
    subHeading: wording('A short drive on local roads.', 'قيادة قصيرة في الطرق القريبة.'),
    points: [
      point('Acceleration', 'التسارع', { failsFor: never }),
      point('Gear changes', 'تبديل السرعات', {
        appliesTo: burnsFuel,
        wear: 0.4,
        ...found(
          'A slight jolt from first to second when cold.',
          'نتعة خفيفة بين الأول والثاني والمحرك بارد.',
        ),
      }),
      point(
        'Steering',
        'التوجيه',
        found(
          'It pulls a little to the right; the wheels need aligning.',
          'تنحرف قليلًا إلى اليمين وتحتاج إلى ميزان.',
        ),
      ),
      point(
        'Suspension',
        'نظام التعليق',
        found('A knock at the front over speed bumps.', 'صوت طقطقة في الأمام عند المطبات.'),
      ),
      point('Braking', 'الفرملة', { failsFor: never }),
      point('At motorway speed', 'على السرعات العالية', { appliesTo: never }),
    ],
  },
  tiresAndBrakes: {
    heading: wording('Tyres & brakes', 'الإطارات والفرامل'),
    subHeading: wording('Tread, date of manufacture and wear.', 'عمق النقشة وتاريخ الصنع والتآكل.'),
    points: [
      point('Front tyres', 'الإطارات الأمامية', {
        wear: 1.5,
        ...found('About 3 mm of tread is left.', 'بقي من النقشة نحو 3 ملم.'),
      }),
      point(
        'Rear tyres',
        'الإطارات الخلفية',
        found('More than four years old.', 'عمرها أكثر من أربع سنوات.'),
      ),
      point('Brake pads', 'فحمات الفرامل', {
        wear: 1.5,
        ...found('About a quarter is left.', 'بقي منها الربع تقريبًا.'),
      }),
      point('Brake discs', 'أقراص الفرامل', found('Lightly grooved.', 'فيها حزوز خفيفة.')),
      point('Rims', 'الجنوط', { wear: 2 }),
      point('Spare wheel', 'الإطار الاحتياطي', { appliesTo: burnsFuel, wear: 0.3 }),
    ],
  },
} satisfies Record<string, { heading: Wording; subHeading: Wording; points: Point[] }>;

/**
 * Follows the keys of the checklist, so a new group joins the type by itself, and renaming one
 * shows up as a type error wherever the old name is still used.
 */
export type Category = keyof typeof checklist;

/** From the front of the car to its rear. */
export const bodyAreas = {
  'front-bumper': wording('Front bumper', 'الصدام الأمامي'),
  'front-wing': wording('Front wing', 'الرفرف الأمامي'),
  doors: wording('Doors', 'الأبواب'),
  'rear-wing': wording('Rear wing', 'الرفرف الخلفي'),
  'rear-bumper': wording('Rear bumper', 'الصدام الخلفي'),
};

/**
 * Taken from the keys above, so the list of areas and the type cannot drift apart.
 */
export type BodyArea = keyof typeof bodyAreas;
