/*
 * Tells a seller how each offer on a car stands. sellerOffersOf fetches the offers and splits them
 * into those that wait for the seller and the rest; sellerOfferOf writes each one with its status,
 * the state of the deal and a history by day. The status says what happened last, while the deal
 * says what comes next and also looks at bookings and the inbox. Icons and texts travel together
 * as a Line until the language is chosen.
 */
import type { SellerOffer, SellerOffers } from '../../src/network/operations/seller-portal-data.ts';
import { awaitsSeller, lastCounterOf, type Offer, type OfferStep } from '../deals/offers.ts';
import type { Car } from '../market/car.ts';
import { inBoth, type Language, moneyOf, type Wording, wording } from '../wording.ts';
import type { World } from '../world.ts';
import { dayOf } from './deals.ts';

type Line = { icon: string; text: Wording };

const line = (icon: string, en: string, ar: string): Line => ({ icon, text: wording(en, ar) });

/**
 * Keyed by the status of a step, so that stepOf can look it up directly. Only the two automatic
 * entries have names of their own, and stepOf picks those itself.
 */
const steps = {
  offered: line('buyerMadeOffer', 'Buyer offered', 'عرض المشتري'),
  accepted: line('offerAccept', 'You accepted the offer', 'قبلت العرض'),
  acceptedByItself: line(
    'offer_auto_accepted',
    'Accepted for you: it reached your last price',
    'قُبل تلقائيًا لأنه بلغ سعرك النهائي',
  ),
  rejectedByItself: line(
    'negative',
    'Rejected for you: below your last price',
    'رُفض تلقائيًا لأنه أقل من سعرك النهائي',
  ),
  counter: line('sendCounterOffer', 'You countered with', 'أرسلت عرضًا مقابلًا بقيمة'),
  last_price_sent: line('lastPrice', 'You sent your last price of', 'أرسلت سعرك النهائي'),
  invited: line('buyerInvite', 'You invited the buyer to visit', 'دعوت المشتري للمعاينة'),
  rejected: line('archived', 'You dismissed the offer', 'تجاهلت العرض'),
  archived: line('archived', 'The offer was archived', 'تمت أرشفة العرض'),
};

const news = {
  firstOffer: line('buyerMadeOffer', 'Buyer made an offer', 'قدّم المشتري عرضًا'),
  newOffer: line('buyerMadeOffer', 'Buyer made a new offer', 'قدّم المشتري عرضًا جديدًا'),
  awaitsSeller: line('neutral', 'Waiting for your response', 'بانتظار ردّك'),
  stillOpen: line('neutral', 'You can still respond', 'لا يزال بإمكانك الرد'),
  awaitsBuyer: line('neutral', 'Waiting for the buyer', 'بانتظار ردّ المشتري'),
  agreed: line('positive', 'We are arranging the buyer’s visit', 'نرتّب موعد زيارة المشتري'),
  booked: line('positive', 'Buyer booked a test drive', 'حجز المشتري تجربة قيادة'),
  over: line('negative', 'No deal', 'لم يتم الاتفاق'),
};

/**
 * The automatic answers come first because they share their status with the seller's own. They
 * return without an amount, even if the step carries a price.
 */
function stepOf(step: OfferStep, car: Car): Line {
  if (step.status === 'accepted' && step.isAutomatic) return steps.acceptedByItself;
  if (step.status === 'rejected' && step.isAutomatic) return steps.rejectedByItself;
  const { icon, text } = steps[step.status];
  // Only steps with a price get one behind the text, as in "You countered with" and the sum. An
  // invitation without a price ends here.
  if (!('price' in step)) return { icon, text };
  return {
    icon,
    text: inBoth((language) => `${text[language]} ${moneyOf(step.price, car.region)[language]}`),
  };
}

/**
 * An answer decides the status whenever there is one. Otherwise the buyer's offers are counted,
 * and from the second on the text speaks of a new offer.
 */
function statusOf({ answer, history }: Offer, car: Car) {
  if (answer) return stepOf(answer, car);
  return history.filter((step) => step.status === 'offered').length > 1 ? news.newOffer : news.firstOffer;
}

/**
 * The first match wins, so the order matters.
 */
function dealOf(offer: Offer, car: Car, { bookings, inbox }: World) {
  const { answer, buyer } = offer;
  if (!answer) return news.awaitsSeller;
  if (awaitsSeller(offer)) return news.stillOpen;
  // Asked before the check for a rejection, so an offer that was turned down still shows as booked
  // while the buyer has an upcoming booking for this car.
  if (bookings.upcomingOf(buyer.phone).some((booking) => booking.carId === car.id)) return news.booked;
  if (answer.status === 'rejected' || answer.status === 'archived') return news.over;
  if (inbox.awaitsDriveTime(buyer.phone, car.id, answer.at)) return news.booked;
  // An answer left over at this point, such as a counter offer, means that the buyer is to move
  // next.
  return answer.status === 'accepted' ? news.agreed : news.awaitsBuyer;
}

function sellerOfferOf(offer: Offer, car: Car, world: World, language: Language): SellerOffer {
  const [status, deal] = [statusOf(offer, car), dealOf(offer, car, world)];
  const lastCounter = lastCounterOf(offer);
  // A set keeps the order in which values first appear, so the days follow the history: three
  // steps on two days make two groups.
  const days = [...new Set(offer.history.map((step) => dayOf(step.at)))];
  // Automatic answers count as the seller's, since only an offer is put down to the buyer.
  const itemOf = (step: OfferStep) => ({
    tText: stepOf(step, car).text[language],
    actionBy: step.status === 'offered' ? 'buyer' : 'seller',
  });

  // The counter price is capped at the present price: if the seller countered with 52,000 and the
  // car now costs 50,000, it shows 50,000. Without a counter offer it stays undefined.
  return {
    offerId: offer.id,
    price: offer.price,
    counterPrice: lastCounter && Math.min(lastCounter, car.price),
    timestamp: new Date(offer.madeAt).toISOString(),
    offerStatus: status.text[language],
    offerStatusIcon: status.icon,
    dealStatus: deal.text[language],
    dealStatusIcon: deal.icon,
    history: days.map((day) => ({
      groupBy: day,
      historyItems: offer.history.filter((step) => dayOf(step.at) === day).map(itemOf),
    })),
  };
}

/** Newest first. */
export function sellerOffersOf(car: Car, world: World, language: Language): SellerOffers {
  // toSorted returns a copy, so the order in which the world keeps its offers is not disturbed.
  const offers = world.offers.on(car.id).toSorted((one, other) => other.madeAt - one.madeAt);
  const view = (offer: Offer) => sellerOfferOf(offer, car, world, language);
  return {
    activeOffers: offers.filter(awaitsSeller).map(view),
    otherOffers: offers.filter((offer) => !awaitsSeller(offer)).map(view),
  };
}
