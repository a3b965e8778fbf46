/*
 * Checks how the data of a car page becomes the attributes for the engagement platform, first for
 * single cars and then for the list of similar ones. The cases share one manager whose attributes
 * are overwritten in place, so what one case sets is still there when the next begins.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import type { DetailCar } from '@/network/operations/car-detail';
import { CarInfoManager } from './car-info-manager';

const manager = CarInfoManager.sharedInstance;

FirebaseManager.sharedInstance.updateObjectWithLocal();
FirebaseManager.sharedInstance.remoteConfig.main_image_server = 'https://img.test';

// Only the keys named in a row are compared. In the badge row the text '1' does not count as a
// price drop, while the number 1 does count as negotiable.
test.each<[DetailCar | undefined, object]>([
  [
    {
      info: { make: 'Kia', model: 'Rio', price: '90,000', mileage: 120_000, gallery: ['a.jpg'] },
      old_price: '100,000',
    },
    {
      title: 'Kia Rio',
      price: 'AED 90,000',
      mileage: '120,000 KM',
      image: 'https://img.test/a.jpg',
      discount: 10,
    },
  ],
  [
    { others: { monthly_price: 1250 } },
    { emi: 'AED 1,250', financing_available: true, ad_type: 'inspected' },
  ],
  [
    { showInspection: false, info: { mileageUnit: 'mi' } },
    { ad_type: 'self-listed', mileage: '0 MI' },
  ],
  [{ showInspection: false, certified_dealer_id: 4 }, { ad_type: 'dealer' }],
  [
    { badges_info: { price_dropped: '1', negotiable: 1, fair_deal: '1' } },
    { price_dropped: false, negotiable: true, great_good_price: true },
  ],
  [undefined, { title: '', ad_type: '', price: 0, discount: 0, negotiable: false, emi: 'AED 0' }],
])('describes %j', (car, attributes) => {
  // The sale price is the same for each row, but only the first has an old price to set it
  // against: (100,000 - 90,000) / 100,000 is 10 per cent.
  expect(manager.setCarInfo({ carDetailData: { car, salePrice: 90_000 } })).toMatchObject(attributes);
});

test('describes the first similar car that is for sale, and keeps it until the next lists come', () => {
  const sold = { id: 1, inspectionId: 10, is_sold: 1 };
  const rio = {
    id: 2,
    inspectionId: 20,
    is_sold: '0',
    make: 'Kia',
    model: 'Rio',
    year: 2020,
    photo: 'b.jpg',
  };
  manager.setAdditionalCarInfo({ similarCars: [sold, rio] });
  // The ids include the sold car's 10, although the description is of the Rio.
  expect(manager.setCarInfo({ carDetailData: {} })).toMatchObject({
    similar_car: ['2', '', 'https://img.test/b.jpg', 'Kia', 'Rio', '2020', '', ''],
    similar_cars: [10, 20],
  });
  expect(manager.setAdditionalCarInfo({ similarCars: [sold] })).toMatchObject({
    similar_car: [],
    similar_cars: [],
  });
});
