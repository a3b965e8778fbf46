/*
 * Shapes what the backend and the screens know of a buyer's dealings with a car into what lists,
 * cards and events use. Appointments and offers become one list, an appointment gains its picture
 * and a joined time, and an inquiry becomes the parameters of its events. The functions build new
 * objects and leave those they are given unchanged.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { IMAGE_TYPE } from '@/constants/image-types';
import { lookup } from '@/constants/lookup';
import { system } from '@/platform/device/system';
import { PhotoImageURL } from './photo-image-url';

/**
 * `itemType` tells the two apart: checking it narrows an entry to its own fields.
 */
export type UserFeedbackEntry<Appointment, Offer> =
  (Appointment & { itemType: 'appointment' }) | (Offer & { itemType: 'offer' });

type Inquiry<Car, Hit, Similar> = {
  data: Car;
  algoliaData: Hit;
  question: string;
  sourceScreen?: string;
  eventID?: string;
  paymentMode: string;
  similarCars: Similar[];
};

/**
 * The screen's name travels as `source` here, which is why `sourceScreen` is taken out.
 */
export type InquiryEventParams<Car, Hit, Similar> = Omit<Inquiry<Car, Hit, Similar>, 'sourceScreen'> & {
  type: 'ask_inquiry';
  carID: string | number;
  platform: typeof system.os;
  source?: string;
};

const ACTION_ICONS = lookup({
  1: AppIcons.AAQ_QUESTION_ICON,
  2: AppIcons.AAQ_MAKE_OFFER_ICON,
  3: AppIcons.TEST_DRIVE,
});

/** What the buyer has under way on a car: the appointment first, then the offer. */
export function userFeedbackDataParse<Appointment extends object, Offer extends object>(
  record?: { appointment?: Appointment | null; price_offer?: Offer | null } | null,
) {
  // A missing record, or one with neither part, gives an empty list, never null.
  const entries: UserFeedbackEntry<Appointment, Offer>[] = [];
  if (record?.appointment) entries.push({ ...record.appointment, itemType: 'appointment' });
  if (record?.price_offer) entries.push({ ...record.price_offer, itemType: 'offer' });
  return entries;
}

export function upcomingAppointmentDataParsing<
  Appointment extends { date?: string; time?: string; image?: string | null },
>(appointment: Appointment) {
  const { date, time, image } = appointment;
  // Both branches are image sources: a remote picture needs the `uri` wrapper, the placeholder is
  // used as it is. An empty name counts as no picture.
  const imagePath = image ? { uri: appointmentPhoto(image) } : AppImages.PLACE_HOLDER_IMAGE;
  // "2026-01-05" and "16:30" become "2026-01-05 16:30".
  return { ...appointment, dateTime: `${date} ${time}`, imagePath };
}

export function parseWhyRovendixData<Card extends { key: string }>(given: {
  data: readonly Card[];
  keys: readonly string[];
}) {
  // The cards keep the order of `data`, not that of `keys`, and a key without a card is passed
  // over.
  return given.data.filter(({ key }) => given.keys.includes(key));
}

export function getIconsDetailScreenBottom(optionId: string | number) {
  // An option without an icon of its own gets the sell tab's.
  return ACTION_ICONS[optionId] ?? AppIcons.SELL_TAB_ICON;
}

/** What the inquiry events need; it also travels through the sign-in, when that comes first. */
export function getEventsParameters<Car extends { carID: string | number }, Hit, Similar>(
  inquiry: Inquiry<Car, Hit, Similar>,
): InquiryEventParams<Car, Hit, Similar> {
  const { sourceScreen: source, ...rest } = inquiry;
  // The fixed fields come after the spread, so that they win over fields of the same name in the
  // inquiry. `carID` is lifted out of `data` to the top level.
  return { ...rest, type: 'ask_inquiry', carID: inquiry.data.carID, platform: system.os, source };
}

function appointmentPhoto(name: string) {
  // Read at each call, not when the module loads, so the server and the dimensions are those the
  // configuration holds at that moment.
  const config = FirebaseManager.sharedInstance.remoteConfig;
  return PhotoImageURL.photoInstance.getImageURL({
    type: IMAGE_TYPE.IMAGE,
    name,
    prefix: config.main_image_server,
    dimensions: config.detail_screen_images_dimensions,
  });
}
