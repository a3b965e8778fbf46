/*
 * Builds the form fields that describe a car, for the pages that take a new car or change a known
 * one. Given a car, the fields start from its present figures.
 */
import { type Car, mileageUnitOf, titleOf } from '../market/car.ts';
import { catalogue } from '../market/catalogue.ts';
import { currentYear } from '../time.ts';
import { choiceField, numberField } from './form.ts';
import type { Visit } from './visit.ts';

const YEARS_OFFERED = 17;

export function modelAndYearFields(visit: Visit) {
  const { say, language } = visit;
  // The key is the English title in either language, while the label and the sorting follow the
  // visitor's. map makes a new array, so sorting leaves the catalogue as it is.
  const models = catalogue
    .map((model) => ({ key: titleOf(model, 'en'), label: titleOf(model, language), value: model }))
    .sort((one, other) => one.label.localeCompare(other.label, language));
  // Counts back from this year: in 2024 it offers 2024 down to 2008.
  const years = Array.from({ length: YEARS_OFFERED }, (_, age) => currentYear() - age);

  return {
    model: choiceField(visit, say('Make and model', 'الماركة والموديل'), models),
    year: choiceField(
      visit,
      say('Year', 'سنة الصنع'),
      years.map((year) => ({ key: year, label: year, value: year })),
    ),
  };
}

/** What a seller may change of an ad on the site. */
export const figuresOf = (visit: Visit, car: Car) => ({
  price: numberField(visit, visit.say('Advertising price', 'سعر الإعلان'), [5000, 9_999_999], car.price),
  mileage: mileageField(visit, car),
});

/** A known car's mileage can only rise. */
export function mileageField(visit: Visit, car?: Car) {
  // Without a car the unit is kilometres and the lowest mileage 0.
  const unit = car ? mileageUnitOf(car, visit.language) : visit.say('km', 'كم');
  return numberField(
    visit,
    `${visit.say('Mileage', 'الممشى')} (${unit})`,
    [car?.mileage ?? 0, 999_999],
    car?.mileage,
  );
}
