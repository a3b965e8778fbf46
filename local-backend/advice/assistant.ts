/*
 * Answers a buyer's typed question about one car from patterns and the car's own data, in English
 * and Arabic. The message is normalised first, then tried as a greeting, as the name of a piece of
 * equipment, and last as a subject whose answer comes from `answers`. The cue patterns meet only
 * normalised text, so a new one needs lower case and the plain Arabic letters.
 */
import type { Car } from '../market/car.ts';
import { equipment, isFitted } from '../market/equipment.ts';
import { type Wording, wording } from '../wording.ts';
import { answers, type Subject } from './answers.ts';

/** The words that bring a subject up, as `plain` leaves them. The first that a question holds counts. */
const cues: [Subject, RegExp][] = [
  ['checks', /should i (check|look)|before buying|قبل الشراء|ماذا افحص/],
  ['accident', /accident|crash|damage|حادث|حوادث|صدم/],
  ['inspection', /inspect|condition|problem|scratch|فحص|حالت|مشاكل|خدوش|عيوب/],
  ['finance', /financ|loan|instal|monthly|\bemi\b|تمويل|قسط|اقساط|قرض/],
  ['bargaining', /negotia|discount|last price|best price|تفاوض|خصم|اخر سعر/],
  ['warranty', /warrant|guarantee|ضمان/],
  ['service', /servic|maint|صيان/],
  ['reservation', /reserv|deposit|حجزها|احجزها|عربون/],
  ['mileage', /mileage|kilomet|\b(km|miles)\b|odometer|ممش|كيلو|العداد/],
  ['price', /price|expensive|worth|good deal|how much is|سعر|بكم|غالي/],
  ['owners', /owner|مالك|ملاك/],
  ['specs', /\b(gcc|specs?|imported|american)\b|مواصفات|خليجي|وارد/],
  ['seats', /how many (seats|people)|\bseater\b|عدد المقاعد|كم مقعد|كم راكب/],
  ['colour', /colou?r|(^| )(ال)?لون/],
  ['drive', /fuel|petrol|diesel|hybrid|gearbox|automatic|manual|transmission|وقود|بنزين|ديزل|ناقل|اوتوماتيك/],
  ['features', /feature|option|equip|مزايا|مميزات|تجهيز/],
  ['availability', /available|still for sale|متوفر|متاح/],
  ['place', /\bwhere\b|location|test drive|(^| )(اين|وين)|موقع|تجربه/],
  ['model', /(what|which) (year|model|trim)|how old|موديل|سنه الصنع|فئ/],
];

/**
 * The greeting itself is optional, so an empty message or a lone "?" counts as one too. The
 * closing `$` keeps out "hi, what is the price".
 */
const GREETING = /^(hi|hello|hey|thanks|thank you|مرحبا|هلا|اهلا|السلام عليكم|شكرا)?[\s!.?؟]*$/;

const invitation = wording(
  'Ask me about its price, condition, features or finance.',
  'اسألني عن سعرها أو حالتها أو مزاياها أو تمويلها.',
);

/** Lower case, and Arabic without its vowel marks and with one spelling of each letter. */
const plain = (text: string) =>
  text
    .toLowerCase()
    .replace(/[\u064b-\u0652]/g, '')
    .replace(/[أإآ]/g, 'ا')
    .replace(/ة/g, 'ه')
    .trim();

/** "Does it have a sunroof?" */
function aboutEquipment(car: Car, question: string) {
  // The spaces at both ends let `includes` match whole words only: "Has it a sunroof?" becomes "
  // has it a sunroof ", and a name inside a longer word is not found.
  const words = ` ${question.replace(/[^\p{L}\d-]+/gu, ' ')} `;
  const item = equipment
    .flatMap(({ items }) => items)
    .find(({ name }) => [name.en, name.ar].some((each) => words.includes(` ${plain(each)} `)));
  if (!item) return undefined;
  return isFitted(car, item)
    ? wording(`${item.name.en}: yes, it has that.`, `${item.name.ar}: نعم، متوفرة فيها.`)
    : wording(
        `${item.name.en}: no, that is not among its features.`,
        `${item.name.ar}: لا، ليست من مزاياها.`,
      );
}

/** Nothing for a question that the car's record does not settle. */
export function answerTo(message: string, car: Car): Wording | undefined {
  const question = plain(message);
  if (GREETING.test(question)) return invitation;
  // Order decides: "what is the last price" fits `price` as well, but `bargaining` stands earlier.
  // The empty array leaves `subject` undefined when no cue fits.
  const [subject] = cues.find(([, cue]) => cue.test(question)) ?? [];
  // Equipment goes first, so a question that names an item gets its yes or no even if a cue fits
  // too.
  return aboutEquipment(car, question) ?? (subject && answers[subject](car));
}
