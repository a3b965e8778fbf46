/*
 * Checks, mostly by tables of cases, when a dealer's car shares its features, which rows offer an
 * explanation and which explanation a row gets. Two small builders supply rows and included items
 * with only the key or title varying.
 */
import { explanationOf, hasInfo, sharesFeatures } from './rules';

/**
 * The info icon is switched on here, so hasInfo can turn false only because of the key.
 */
const row = (t_key: string) => ({ t_key, key: '', title: '', info_icon_visible: true });
const included = (title: string) => ({ title, iconUrl: '', clickUrl: { en: 'https://a', ar: 'https://b' } });

// Only an id above zero makes show_features count, whether it comes as a number or as text. So 12
// and '12' depend on the record, while 0 shares its features even with show_features set to false.
test.each([
  [12, undefined, false],
  ['12', { show_features: false }, false],
  [12, { show_features: true }, true],
  [0, { show_features: false }, true],
  [undefined, undefined, true],
])('whether dealer %j with %j shares features', (id, dealership_info, shares) => {
  expect(sharesFeatures({ certified_dealer_id: id as number }, { car: { dealership_info } })).toBe(shares);
});

test('the manufacturer’s warranty and the service history never have an explanation', () => {
  const keys = ['car_highlights_key_9', 'car_highlights_key_12', 'car_features_9'];
  expect(keys.map(row).map(hasInfo)).toEqual([false, false, true]);
});

// toMatchObject compares only the named fields, so a case states just the one that tells the
// outcomes apart. In the second case the free warranty is the second item and does not count,
// because only the first is read.
test.each([
  ['car_features_9', ['usp_free_warranty'], { page: { title: 'usp_free_warranty' } }],
  [
    'car_features_9',
    ['usp_secure_payment', 'usp_free_warranty'],
    { sheet: { body: 'service_option_1_text' } },
  ],
  ['car_features_9', [], { sheet: { header: 'car_features_9' } }],
  ['service_option_1', ['usp_free_warranty'], { sheet: { header: 'service_option_1' } }],
  ['service_contract_expires_label', ['usp_free_warranty'], { sheet: { body: 'service_option_8_text' } }],
])('%s with %j is explained by %j', (key, titles, explanation) => {
  expect(explanationOf(row(key), { whats_included: titles.map(included) })).toMatchObject(explanation);
});
