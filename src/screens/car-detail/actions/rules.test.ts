/*
 * Checks the rules of the action sheet and of the WhatsApp chat against tables of cases. In the
 * first table a case is turned into sheet facts under a given region and remote config, and the
 * options, footer and height that follow are compared together, so a change that moves one without
 * the others shows up.
 */
import { runAs } from '@test/run-as';
import type { DetailCar } from '@/network/operations/car-detail';
import type { KnownCar } from '@/search/car/known-car';
import {
  getHeightOfBottomSheetWithChatButtonVisibility,
  getImInterestedOptions,
  getSheetFacts,
  getSheetFooter,
  getWhatsAppChat,
} from './rules';

/**
 * What a case leaves out takes the defaults of the test body: an inspected car with id 41, no
 * record of the car, no offers, and both remote switches on.
 */
type Case = { hit?: KnownCar; car?: DetailCar; isAdFailed?: boolean; offerOn?: string } & Parameters<
  typeof runAs
>[0];

/**
 * Switches the chat button on, which removes option 1 and 72 from the height, except beside a
 * dealer's record.
 */
const chat = { car_detail_screen_chat_cta: { enable_cta_on_detail_page: '1' } };
/**
 * A non-zero amount brings in option 4 where the list has it, and 70 in height for a private car:
 * 310 + 70 = 380.
 */
const reservable = { reserve_car: 5000 };
/**
 * Reachable both by phone and on WhatsApp, which adds 90 to the height; the phone alone adds 20.
 */
const dealer = { certified_dealer_id: 3, callNumber: '800', dealership_info: { whatsapp_action: 'Y' } };
const uninspected = { showInspection: '' };

/** The options by their ids: 1 question, 2 offer, 3 test drive, 4 reserve. */
test.each<[string, Case, string, string, number]>([
  ['a private car', { car: reservable }, '1234', 'none', 380],
  ['beside the chat button', { car: reservable, config: chat }, '234', 'none', 308],
  ['after an offer', { car: reservable, offerOn: '41' }, '1234', 'none', 410],
  ["after another car's offer", { offerOn: '42' }, '123', 'none', 310],
  ["a dealer's car", { hit: uninspected, car: dealer, config: chat }, '32', 'dealer-contact', 680],
  ['without its ad', { car: dealer, isAdFailed: true }, '32', 'dealer-contact', 420],
  [
    'by phone only',
    { car: { ...dealer, dealership_info: {} }, isAdFailed: true },
    '32',
    'dealer-contact',
    350,
  ],
  [
    "a partner's car",
    { hit: { drevonDealerCar: 1 }, car: { certified_dealer_id: 3, ...reservable } },
    '4',
    'none',
    450,
  ],
  ['a new car', { hit: { newCar: 1 }, car: reservable }, '3', 'ad', 510],
  ['a new car without its ad', { hit: { newCar: 1 }, isAdFailed: true, config: chat }, '3', 'ad', 158],
  ['seller-managed', { hit: uninspected }, '', 'seller-contact', 350],
  ['in KSA', { region: 'ksa', car: reservable }, '1234', 'none', 390],
  [
    'in KSA without offers',
    { region: 'ksa', car: reservable, config: { enable_make_offer: '0' } },
    '134',
    'none',
    310,
  ],
  [
    'in KSA without either',
    { region: 'ksa', car: reservable, config: { enable_make_offer: '0', enable_reserve_car: '0' } },
    '13',
    'none',
    240,
  ],
])(
  'the sheet of %s',
  (_, { hit, car, isAdFailed = false, offerOn, region, config }, options, footer, height) => {
    // The case's own config is spread last, so it can switch off what is on by default.
    runAs({ region, config: { enable_make_offer: '1', enable_reserve_car: '1', ...config } });
    // The id is a string here but a number in the hit, so the cases with offers also cover the
    // conversion. Offer '41' matches and adds 30; offer '42' belongs to another car and adds
    // nothing.
    const offers = offerOn ? [{ inspectionID: offerOn, price: 48_000 }] : [];
    const facts = getSheetFacts(
      { inspectionID: 41, showInspection: '1', ...hit },
      { car },
      offers,
      isAdFailed,
    );

    // The ids are joined in the order shown, so '32' for a dealer's car also fixes that the test
    // drive comes before the offer.
    const ids = getImInterestedOptions(facts).map(({ id }) => id);
    expect([
      ids.join(''),
      getSheetFooter(facts),
      getHeightOfBottomSheetWithChatButtonVisibility(facts),
    ]).toEqual([options, footer, height]);
  },
);

test.each<[DetailCar, string, RegExp]>([
  [{ whatsapp_number: '1', whatsapp_message: 'Hi', whatsapp_phone_number: '2' }, '1', /^Hi$/],
  [{ callNumber: '3', info: { url: 'https://car' } }, '3', /^Hello! .* on Rovendix: https:\/\/car$/],
  [
    { whatsapp_number: '1', whatsapp_message: 'Hi', whatsapp_phone_number: '2', info: { self_listing: 1 } },
    '2',
    /^Hi$/,
  ],
])('the WhatsApp chat about %j', (car, number, message) => {
  expect(getWhatsAppChat(car)).toEqual({ number, message: expect.stringMatching(message) });
});
