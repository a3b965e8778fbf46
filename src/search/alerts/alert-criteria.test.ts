/*
 * Checks how a search tag becomes the backend's "make:model" text, with a small table of names in
 * place of the configuration.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { translateName } from '@/config/make-model-names';
import { destructerArraytoString } from './alert-criteria';

const named = (...names: string[]) => Object.fromEntries(names.map((en) => [en, { en, ar: '' }]));
const table = { makes: named('Toyota', 'Land Rover'), models: named('Land Cruiser'), modelSeries: {} };

/**
 * The Prado and the Defender are missing from the table, so this list alone can place them.
 */
const list = [
  { make: 'Toyota', motherModel: 'Land Cruiser Prado' },
  { make: 'Toyota', motherModel: 'Land Cruiser' },
  { make: 'Land Rover', motherModel: 'Defender' },
];

test.each([
  ['toyota', 'toyota'],
  ['land-rover', 'land rover'],
  ['toyota land-cruiser', 'toyota:land cruiser'],
  ['toyota land cruiser prado', 'toyota:land cruiser prado'],
  ['defender', 'land rover:defender'],
  ['Flying Carpet', 'flying carpet'],
])('the tag "%s" is sent as "%s"', (tag, text) => {
  // Only the source of the names is replaced; the lookup itself is the real translateName.
  jest
    .spyOn(FirebaseManager.sharedInstance, 'getMakeModelInTranslatedValue')
    .mockImplementation((...question) => translateName(table, ...question));

  expect(destructerArraytoString(list, tag)).toBe(text);
});
