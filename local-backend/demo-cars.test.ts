/*
 * Builds one world and checks, for each region, that the car behind each demo id has the traits of
 * its kind. It reads them from the listing hit and the detail record, so a failure may come from
 * how the car was drawn or from either view.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type DemoCarKind, demoCars } from './demo-cars.ts';
import { carDetailOf } from './views/car-detail.ts';
import { listingHitOf } from './views/listing-hit.ts';
import { createWorld } from './world.ts';

const { market } = createWorld(Date.now());
const inspected = { showInspection: '1', certified_dealer_id: 0 };

for (const region of ['uae', 'ksa'] as const) {
  // The Record type makes a kind without an expectation a type error. Only the fields named here
  // are compared.
  const expected: Record<DemoCarKind, object> = {
    inspected: { ...inspected, is_car_gpt_allowed: true, reserve_car: 1000, has3dView: true },
    withoutAssistant: { ...inspected, is_car_gpt_allowed: false },
    sellerManaged: { info: { self_listing: 1 }, mojaz: { enable: '0' } },
    withHistoryReport: { info: { self_listing: 1 }, mojaz: { enable: region === 'ksa' ? '1' : '0' } },
    dealer: { dealership_info: { show_features: true }, reserve_car: 0, drevonDealerCar: 0 },
    dealerWithoutFeatures: { dealership_info: { show_features: false, whatsapp_action: 'N' } },
    reservableAtDealer: { seller_type: 'dealer', reserve_car: 1000, drevonDealerCar: 0 },
    partner: { reserve_car: 1000, drevonDealerCar: 1 },
    new: { newCar: 1, drevonDealerCar: 0 },
    sold: { is_sold: 1 },
    reserved: { is_reserved: 1, reserve_car: 0 },
    cashOnly: { others: { cashOnly: '1', monthly_price: 0 } },
    inMiles: { GCCspecs: 0, info: { mileage_unit: 'mi' } },
    tooOldForLoan: { year: new Date().getFullYear() - 11, others: { monthly_price: 0 } },
    withAccident: { ...inspected, accident_history: { accident_detail_visible: true } },
  };

  test(`each demo car of ${region} is what its name says`, () => {
    for (const [kind, id] of Object.entries(demoCars[region])) {
      const car = market.byId(id) ?? assert.fail(`There is no car ${id}`);
      const { car: record } = carDetailOf(car, { language: 'en', origin: '/' });
      // The record is spread last, so its value wins where both views have a field. The 3D link is
      // reduced to a boolean, as only its presence matters.
      const told = { ...listingHitOf(car, '/'), ...record, has3dView: Boolean(record?.cappasity_link) };
      // Both sides are wrapped under the kind so that a failure names it.
      assert.partialDeepStrictEqual({ [kind]: told }, { [kind]: expected[kind as DemoCarKind] });
    }
  });
}
