/*
 * Turns events around a car into messages ready for a mailbox. `about` supplies the words in both
 * languages and the car's photo, while `toCar` and `toPortal` say which screen a tap opens: the
 * car's page for buyers, the portal for sellers. The message builders combine the two with a
 * topic, and that topic decides on which side's list the row appears.
 */
import type { Answer } from '../deals/offers.ts';
import { type Car, mainPhotoOf, titleOf } from '../market/car.ts';
import { inBoth, moneyOf, type Wording, wording } from '../wording.ts';
import type { Message } from './mailbox.ts';

// What the marketplace says when something happens to a car.

const nameOf = (car: Car) => inBoth((language) => `${titleOf(car, language)} ${car.year}`);

/** In `text`, "{car}" stands for the car's name and "{price}" for the amount. */
export function about(car: Car, subject: Wording, text: Wording, price = car.price) {
  // Only `text` is filled in, so a placeholder in `subject` would show as it is. `replace` with a
  // string swaps the first match only, so each placeholder works once per text.
  const [name, money] = [nameOf(car), moneyOf(price, car.region)];
  return {
    subject,
    text: inBoth((language) =>
      text[language].replace('{car}', name[language]).replace('{price}', money[language]),
    ),
    picture: mainPhotoOf(car),
  };
}

export const toCar = ({ id }: Car, subScreenName = '') => ({ screenName: 'Detail', car: id, subScreenName });

export const toPortal = ({ id }: Car, subScreenName = '') => ({
  screenName: 'sellerLogin',
  car: id,
  subScreenName,
});

export const offerMessage = (car: Car, price: number): Message => ({
  topic: 'offer_updates',
  eventId: 11,
  ...about(
    car,
    wording('You have a new offer', 'وصلك عرض جديد'),
    wording('A buyer offers {price} for your {car}.', 'يعرض مشترٍ {price} مقابل سيارتك {car}.'),
    price,
  ),
  params: toPortal(car, 'offers'),
});

/**
 * Shared by two statuses below, so a buyer reads the same words for `rejected` and `archived`.
 */
const turnedDown: [Wording, Wording] = [
  wording('Your offer was declined', 'لم يُقبل عرضك'),
  wording('The seller of the {car} hopes for more than {price}.', 'يأمل بائع {car} في مبلغ أعلى من {price}.'),
];

/**
 * The `Record` type demands words for every status, so a new one fails the type check until it has
 * some.
 */
const answers: Record<Answer['status'], [subject: Wording, text: Wording]> = {
  accepted: [
    wording('Your offer was accepted', 'تم قبول عرضك'),
    wording('The {car} can be yours for {price}.', 'يمكنك شراء {car} بسعر {price}.'),
  ],
  counter: [
    wording('You have a counter offer', 'وصلك عرض مقابل'),
    wording('The seller of the {car} suggests {price}.', 'يقترح بائع {car} سعر {price}.'),
  ],
  last_price_sent: [
    wording('The seller sent a last price', 'أرسل البائع سعره النهائي'),
    wording('The last price for the {car} is {price}.', 'السعر النهائي لسيارة {car} هو {price}.'),
  ],
  invited: [
    wording('Come and see the car', 'دعوة لمعاينة السيارة'),
    wording('The seller invites you to see the {car}.', 'يدعوك البائع لمعاينة {car}.'),
  ],
  rejected: turnedDown,
  archived: turnedDown,
};

/**
 * An answer with a price of its own shows that price, any other the buyer's. An offer of 21,000
 * met with 23,000 reads 23,000.
 */
export const answerMessage = (car: Car, offered: number, answer: Answer): Message => ({
  topic: 'car_offers',
  eventId: 12,
  ...about(car, ...answers[answer.status], 'price' in answer ? answer.price : offered),
  params: toCar(car),
});

export const priceCutMessage = (car: Car): Message => ({
  topic: 'your_alerts',
  eventId: 13,
  ...about(
    car,
    wording('The price has dropped', 'انخفض السعر'),
    wording('The {car} that you watch is now {price}.', 'سيارة {car} التي تتابعها أصبحت بسعر {price}.'),
  ),
  params: toCar(car),
});
