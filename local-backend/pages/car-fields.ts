import { titleOf } from '../market/car.ts';
import { catalogue } from '../market/catalogue.ts';
import { yearOf } from '../time.ts';
import { choiceField } from './form.ts';
import type { Visit } from './visit.ts';

const YEARS_OFFERED = 17;

export function modelAndYearFields(visit: Visit) {
  const { say, language, world } = visit;
  const models = catalogue
    .map((model) => ({ key: titleOf(model, 'en'), label: titleOf(model, language), value: model }))
    .sort((one, other) => one.label.localeCompare(other.label, language));
  const years = Array.from({ length: YEARS_OFFERED }, (_, age) => yearOf(world.today) - age);

  return {
    model: choiceField(visit, say('Make and model', 'الماركة والموديل'), models),
    year: choiceField(
      visit,
      say('Year', 'سنة الصنع'),
      years.map((year) => ({ key: year, label: year, value: year })),
    ),
  };
}
