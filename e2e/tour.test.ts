/*
 * Registers one browser journey for each main walk, in the edition of the walk's variant.
 */
import { journey } from './support/journey.ts';
import { walk } from './tour/browser-walk.ts';
import { mainWalks } from './tour/main-walks.ts';

for (const { name, stop, variant } of mainWalks) {
  journey(name, { edition: variant.edition, hasBeenHere: true }, (phone) => walk(stop, variant, phone));
}
