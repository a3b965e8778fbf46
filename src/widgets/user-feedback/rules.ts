/*
 * Turns a buyer's offer and appointment into the icons and texts of their cards. An offer gives
 * one row for the buyer and one for the seller, whose answer depends on the status; an appointment
 * gives a heading, a time and an address. Texts are translated at each call, so they follow the
 * language in force at that moment.
 */
import { isRTL } from '@/config/language';
import { translate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { translateWithAmounts } from '@/helpers/amounts';
import { formatAppointmentTime } from '@/helpers/dates';
import { timeAgo } from '@/helpers/relative-time';
import { withOwnCommas } from '@/helpers/text';
import type { Appointment, PriceOffer } from '@/network/operations/buyer-actions';

const { IC_DETAIL_SHARE_LEFT: REPLY } = AppIcons;

/**
 * A missing or unknown status reads as waiting, just like `not_accepted`, but with the reply icon.
 */
function answerOf({ status, counter_list, last_price }: PriceOffer) {
  switch (status) {
    case 'accepted':
      return { icon: AppIcons.IC_SMALL_TICK, text: translate('seller_accepted_your_offer') };
    case 'not_accepted':
      return { icon: AppIcons.IC_WAITING, text: translate('waiting_for_the_seller_to_respond') };
    case 'counter':
      return { icon: REPLY, text: translateWithAmounts('seller_counter_offer', { price: counter_list }) };
    case 'invited':
      return { icon: REPLY, text: translate('seller_invited_you_for_test_drive') };
    case 'last_price_sent':
      return { icon: REPLY, text: translateWithAmounts('seller_last_price', { price: last_price }) };
    case 'rejected':
    case 'archived':
      return { icon: REPLY, text: translate('seller_rejected_your_offer') };
    default:
      return { icon: REPLY, text: translate('waiting_for_the_seller_to_respond') };
  }
}

/** The two rows of an offer's card. */
export function describeOffer(offer: PriceOffer) {
  return {
    buyer: {
      icon: AppIcons.IC_DETAIL_SHARE_RIGHT,
      text: translateWithAmounts('you_offered', { price: offer.price }),
      since: timeAgo(offer.created_at),
    },
    seller: { ...answerOf(offer), since: timeAgo(offer.updated_by_seller_at) },
  };
}

export function describeAppointment({ type = '', date, time, address = '' }: Appointment) {
  // Without a date and time this formats the text 'undefined undefined', which yields an empty
  // `day`; `when` is then empty too, and not a stray 'at'.
  const start = formatAppointmentTime(`${date} ${time}`);
  return {
    heading: (isRTL() ? [translate('appointment'), type] : [type, translate('appointment')]).join(' '),
    when: start.day && `${start.day} ${translate('at')} ${start.time}`,
    address: withOwnCommas(address),
  };
}
