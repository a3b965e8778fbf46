/*
 * Answers a seller's calls about an ad: the areas to choose from, a new mileage and place,
 * test-drive times, and the ad's removal. Cities and areas arrive as ids and names, and the
 * matching objects from the market's own lists are what gets stored. Each edit checks its input
 * before its one market update, so a refused call changes nothing. Removal comes before its
 * feedback, which must quote the event id that the removal stored on the car.
 */
import { z } from 'zod';
import { Endpoints } from '../../../src/network/endpoints.ts';
import { type Car, kilometresOf, odometerAt } from '../../market/car.ts';
import { cities, citiesOf, OFFICE_CITY_ID, officeAreas } from '../../market/places.ts';
import { type Wording, wording } from '../../wording.ts';
import { figure, id } from '../operation.ts';
import { asSeller, notPublished, onOwnCar, refused, saved } from '../seller-operation.ts';

/**
 * Added to the car id, so car 42 gets event 700042, and removing the same car again gives the same
 * number.
 */
const FIRST_EVENT_ID = 700_000;

const reasons = {
  lowerMileage: wording('The mileage cannot be lowered.', 'لا يمكن إنقاص المسافة المقطوعة.'),
  unknownCity: wording('We do not work in this city.', 'لا تتوفر خدماتنا في هذه المدينة.'),
  foreignArea: wording('This area is not in your city.', 'هذه المنطقة ليست في مدينتك.'),
  unknownSlot: wording('This time cannot be chosen.', 'لا يمكن اختيار هذا الوقت.'),
};

/** The app sends "0" or "" for a city that it does not know: the car stays where it is. */
const cityOrNone = z.union([id, z.literal('')]);

const slots = z.array(z.enum(['9am-12pm', '12pm-4pm', '4pm-7pm']));

const delistReason = z.object({
  reason_for_delist: z.string().min(1),
  reason_for_delist_explained: z.string().optional(),
  selling_price: z.number().nonnegative().optional(),
  rating: z.int().min(1).max(5).optional(),
  feedback: z.string().max(400).optional(),
});

/**
 * Both '' and 0 are 0 under Number and keep the car's present city. Other ids are searched in the
 * car's own region, so a city elsewhere gives undefined, which the callers refuse.
 */
const cityOf = (car: Car, cityId: number | '') =>
  Number(cityId) === 0 ? car.city : citiesOf(car.region).find((city) => city.id === cityId);

/** The app sends the Arabic name when it could not look the English one up. */
const areaNamed = (areas: Wording[], name: string) => areas.find(({ en, ar }) => en === name || ar === name);

export const publishedAdOperations = [
  asSeller.get(
    Endpoints.GET_AREAS_WRT_CITIES,
    { input: { city: cityOrNone.optional() } },
    ({ input, region }) => {
      const areas =
        input.city === OFFICE_CITY_ID
          ? officeAreas[region]
          : Object.values(cities).find((city) => city.id === input.city)?.areas;
      return { status: 200, data: (areas ?? []).map(({ en, ar }) => ({ area: en, translation: ar })) };
    },
  ),

  onOwnCar.post(
    Endpoints.UPDATE_EDIT_CAR,
    { input: { mileage: figure, city: cityOrNone, address: z.string() } },
    ({ car, input, world, language }) => {
      const city = cityOf(car, input.city);
      if (!city) return refused(reasons.unknownCity[language]);
      const area = areaNamed(city.areas, input.address);
      if (!area) return refused(reasons.foreignArea[language]);
      // Compared in kilometres, the unit the input comes in; odometerAt converts it for storage.
      // An unchanged mileage passes.
      if (input.mileage < kilometresOf(car)) return refused(reasons.lowerMileage[language]);

      // A seller who has moved to another city is no longer at home in the old area.
      const availability =
        city.id === car.city.id ? car.availability : { ...car.availability, homeArea: undefined };
      world.market.update(car.id, { mileage: odometerAt(car, input.mileage), city, area, availability });
      return saved;
    },
  ),

  onOwnCar.post(
    Endpoints.UPDATE_CAR_TEST_DRIVE,
    {
      input: {
        weekdaySelectedSlots: z.array(z.string()),
        weekendSelectedSlots: z.array(z.string()),
        homeLocation: z.string(),
        officeLocation: z.string(),
        city: cityOrNone,
      },
    },
    ({ car, input, world, language }) => {
      // One unknown slot makes safeParse leave data undefined, and the call is refused. An empty
      // list is valid, so a seller can offer no times for that part of the week.
      const weekdays = slots.safeParse(input.weekdaySelectedSlots).data;
      const weekend = slots.safeParse(input.weekendSelectedSlots).data;
      if (!weekdays || !weekend) return refused(reasons.unknownSlot[language]);

      const homeArea = areaNamed(car.city.areas, input.homeLocation);
      const officeArea = areaNamed(officeAreas[car.region], input.officeLocation);
      // An empty name is accepted and stores no area. A name that was sent but not found is
      // refused.
      const isMisplaced = (input.homeLocation && !homeArea) || (input.officeLocation && !officeArea);
      if (isMisplaced || cityOf(car, input.city)?.id !== car.city.id)
        return refused(reasons.foreignArea[language]);

      world.market.update(car.id, { availability: { weekdays, weekend, homeArea, officeArea } });
      return saved;
    },
  ),

  onOwnCar.post(Endpoints.DELIST_CAR, {}, ({ car, world, language }) => {
    if (car.status === 'draft') return refused(notPublished[language]);
    const eventId = FIRST_EVENT_ID + car.id;
    world.market.update(car.id, { status: 'removed', removal: { eventId } });
    return { ...saved, event_id: eventId };
  }),

  // Sent twice: with the reason, and again with the rating.
  asSeller.post(
    Endpoints.DELIST_FEEDBACK,
    { input: { carId: id, event_id: z.union([z.number(), z.string()]), delist_reason: delistReason } },
    ({ input, world, account }) => {
      const car = world.market.onRecord(input.carId);
      // The call is not tied to a car of the seller, so ownership is checked here. Another
      // account's car, an unknown car and one without a removal all give undefined, which equals
      // no number, so they get the same 403.
      const eventId = car?.seller.accountId === account.id ? car.removal?.eventId : undefined;
      if (eventId !== Number(input.event_id))
        return { status_code: 403, response: 'There is no such removal.' };

      // The event id is written again beside the reason, so that the later call with the rating
      // still matches.
      world.market.update(input.carId, { removal: { eventId, reason: input.delist_reason } });
      return { status_code: 200 };
    },
  ),
];
