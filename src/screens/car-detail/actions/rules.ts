/*
 * Decides what the action sheet offers for a car, how tall it is, and whom a call or a WhatsApp
 * message goes to. The hit, the record and the buyer's offers are first reduced to a set of facts,
 * from which the rows, the footer and the height are worked out separately. The three have to
 * agree, so a change to one kind of car usually touches all of them. Region and remote switches
 * are read at the time of the call and are not part of the facts.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { AppTheme } from '@/constants/app-theme';
import { isKSA } from '@/constants/edition';
import { type BuyerAction, StaticTexts } from '@/constants/static-texts';
import { toBoolien } from '@/helpers/numbers';
import type { CarDetailResponse, DetailCar } from '@/network/operations/car-detail';
import type { KnownCar } from '@/search/car/known-car';
import { isDealerListing, isDrevonDealerCar, isKnownAsInspected, isNewCar } from '@/search/car/record-rules';

/** What decides the rows and the height of the action sheet. */
export type SheetFacts = {
  isInspected: boolean;
  isDealer: boolean;
  isNew: boolean;
  isPartner: boolean;
  isCallable: boolean;
  isOnWhatsApp: boolean;
  /**
   * Zero means that the car cannot be reserved; a missing or non-numeric amount becomes zero too.
   */
  reserveAmount: number;
  /** The price that the buyer last offered from this device. */
  lastOffer: number | undefined;
  /**
   * Only the height depends on this, for new, dealer and partner cars.
   */
  isAdFailed: boolean;
  hasChatButton: boolean;
};

type Offer = { inspectionID: number | string; price: number };

/**
 * Taken off the height when the chat button stands in for the question row.
 */
const CHAT_BUTTON_SAVING = 72;
const WHATSAPP_GREETING =
  'Hello! I would like to get more information about this car you advertised on Rovendix: ';

const config = () => FirebaseManager.sharedInstance.remoteConfig;
/**
 * Whatever is not '0' counts as on, and a missing switch counts as off.
 */
const isSwitchedOn = (name: 'enable_make_offer' | 'enable_reserve_car') =>
  String(config()[name] ?? '0') !== '0';

export function isChatButtonEnabled(record: CarDetailResponse | undefined) {
  const chat = config().car_detail_screen_chat_cta;
  // A dealer's listing gets no chat button, whatever the config says.
  const enabled = toBoolien(chat?.enable_cta_on_detail_page) && !isDealerListing(record);
  return { enabled, color: (enabled && chat?.cta_color_on_detail_page) || AppTheme.colors.accent };
}

/** `offers` are the newest first. */
export function getSheetFacts(
  hit: KnownCar,
  record: CarDetailResponse,
  offers: readonly Offer[],
  isAdFailed: boolean,
): SheetFacts {
  // Offer ids may be strings, so they are converted before comparing. The first match is taken,
  // which is the latest offer because the newest come first.
  const { car } = record;
  return {
    isInspected: isKnownAsInspected(hit),
    isDealer: isDealerListing(record),
    isNew: isNewCar(hit),
    isPartner: isDrevonDealerCar(hit),
    isCallable: toBoolien(record.showCallButton) || Boolean(car?.callNumber),
    isOnWhatsApp: car?.dealership_info?.whatsapp_action === 'Y' || Boolean(car?.whatsapp_number),
    reserveAmount: Number(car?.reserve_car) || 0,
    lastOffer: offers.find(({ inspectionID }) => Number(inspectionID) === hit.inspectionID)?.price,
    isAdFailed,
    hasChatButton: isChatButtonEnabled(record).enabled,
  };
}

/** The seller of such a car deals with buyers without us: by phone or on WhatsApp. */
export const isSellerManaged = ({ isInspected, isDealer }: Pick<SheetFacts, 'isInspected' | 'isDealer'>) =>
  !isInspected && !isDealer;

/**
 * A row needs both a place in the list for this kind of car and its own condition; the list sets
 * the order.
 */
export function getImInterestedOptions(facts: SheetFacts): BuyerAction[] {
  const isOffered: Record<BuyerAction['slug'], boolean> = {
    AskAQuestion: !facts.hasChatButton,
    MakeAnOffer: isSwitchedOn('enable_make_offer'),
    test_drive: true,
    ReserveCar: facts.reserveAmount !== 0,
  };
  return isSellerManaged(facts) ? [] : getOptionList(facts).filter(({ slug }) => isOffered[slug]);
}

/**
 * The first match wins, so a new car keeps its own list even if it is a partner's or in KSA.
 */
function getOptionList({ isNew, isPartner, isDealer }: SheetFacts): readonly BuyerAction[] {
  if (isNew) return StaticTexts.DETAIL_SCREEN_BOTTOM_SHEET_OPTIONS_FOR_NEW_CAR;
  if (isPartner) return StaticTexts.DETAIL_SCREEN_BOTTOM_SHEET_OPTIONS_LIST_FOR_DREVON_DEALER_CARS;
  if (isKSA()) {
    return isSwitchedOn('enable_reserve_car')
      ? StaticTexts.DETAIL_SCREEN_BOTTOM_SHEET_OPTIONS_LIST_FOR_KSA_WITH_RESERVE_CAR
      : StaticTexts.DETAIL_SCREEN_BOTTOM_SHEET_OPTIONS_LIST_FOR_KSA;
  }
  return isDealer
    ? StaticTexts.DETAIL_SCREEN_BOTTOM_SHEET_OPTIONS_LIST_FOR_DEALER_CARS
    : StaticTexts.DETAIL_SCREEN_BOTTOM_SHEET_OPTIONS_LIST_FOR_PRIVATE_CARS;
}

/**
 * A new car has the ad footer even when its ad failed to load; the height is what allows for that.
 */
export function getSheetFooter(facts: SheetFacts) {
  if (isSellerManaged(facts)) return 'seller-contact';
  if (facts.isNew) return 'ad';
  return facts.isDealer && (facts.isCallable || facts.isOnWhatsApp) ? 'dealer-contact' : 'none';
}

export function getHeightOfBottomSheetWithChatButtonVisibility(facts: SheetFacts) {
  return getHeightOfBottomSheet(facts) - (facts.hasChatButton ? CHAT_BUTTON_SAVING : 0);
}

/**
 * Tests in the same order as the list of options, so both treat a car as the same kind.
 */
function getHeightOfBottomSheet(facts: SheetFacts) {
  if (isSellerManaged(facts)) return 350;
  if (facts.isNew && !facts.isAdFailed) return 510;
  // A new car without its ad and with the chat button ends at 230 - 72 = 158.
  if (facts.isNew) return facts.hasChatButton ? 230 : 160;
  if (facts.isPartner) return 170 + getDealerAdjustment(facts);
  if (isKSA())
    return byCount([isSwitchedOn('enable_make_offer'), isSwitchedOn('enable_reserve_car')], [240, 310, 390]);

  // A private car that can be reserved and has an earlier offer comes to 310 + 70 + 30 = 410. The
  // offer is compared with undefined, so a price of 0 would count as well.
  const base = 310 + (facts.reserveAmount ? 70 : 0) + (facts.lastOffer === undefined ? 0 : 30);
  return base + (facts.isDealer ? getDealerAdjustment(facts) : 0);
}

function getDealerAdjustment({ isAdFailed, isCallable, isOnWhatsApp }: SheetFacts) {
  // A dealer's car with its ad, a phone and WhatsApp adds 280 + 90 = 370, which makes 680 on a
  // base of 310.
  return (isAdFailed ? 20 : 280) + byCount([isCallable, isOnWhatsApp], [0, 20, 90]);
}

/**
 * The two flags are interchangeable: only how many of them hold matters.
 */
function byCount([first, second]: [boolean, boolean], [neither, one, both]: [number, number, number]) {
  if (first && second) return both;
  return first || second ? one : neither;
}

export function getNumberToCall(car: DetailCar | undefined) {
  return car?.phone || car?.callNumber || '0';
}

export function getWhatsAppChat(car: DetailCar = {}) {
  // The seller's own number comes first, but only for a self listing. The message goes by
  // whatsapp_number alone: with it the record's message is used, without it the greeting followed
  // by the car's url.
  const sellersOwn = car.info?.self_listing ? car.whatsapp_phone_number : undefined;
  return {
    number: sellersOwn || car.whatsapp_number || car.callNumber || '',
    message: car.whatsapp_number
      ? (car.whatsapp_message ?? '')
      : `${WHATSAPP_GREETING}${car.info?.url ?? ''}`,
  };
}
