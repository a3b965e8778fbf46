/*
 * Shows a form for dealers and files a valid one in the inbox as a request of its own kind. The
 * thanks page then quotes the reference that the inbox returned.
 */
import { html } from 'hono/html';
import { citiesOf } from '../market/places.ts';
import { choiceField, formOf, nameField, phoneField, readForm, textField } from './form.ts';
import { backButton, referenceLine, show } from './layout.ts';
import type { Page } from './visit.ts';

export const dealerRequestPage: Page = (visit) => {
  const { say, world, region, language } = visit;
  // The label follows the visitor's language, but the value is the English name, so the inbox
  // names a city the same way for either language.
  const cities = citiesOf(region).map(({ id, name }) => ({ key: id, label: name[language], value: name.en }));
  const { values, inputs, status } = readForm(visit, {
    dealership: textField(
      say('Dealership', 'اسم المعرض'),
      say("Enter the dealership's name", 'أدخل اسم المعرض'),
    ),
    city: choiceField(visit, say('City', 'المدينة'), cities),
    name: nameField(visit),
    phone: phoneField(visit),
  });

  if (!values) {
    return show(visit, {
      status,
      title: say('Bring your stock to more buyers', 'أوصل سياراتك إلى مشترين أكثر'),
      lead: say('Leave your details and we will call you.', 'اترك بياناتك وسنتصل بك.'),
      body: html`${formOf(inputs, say('Send request', 'أرسل الطلب'))} ${backButton(visit)}`,
    });
  }

  // The inbox takes the name and phone as fields of their own. What remains, the dealership and
  // the city, becomes the details, and so would any field added to the form.
  const { name, phone, ...details } = values;
  const reference = world.inbox.add({ kind: 'dealership', name, phone, details });
  return show(visit, {
    outcome: 'done',
    title: say(`Thank you, ${name}`, `شكرًا لك، ${name}`),
    lead: say(`We have the request of ${details.dealership}.`, `استلمنا طلب ${details.dealership}.`),
    body: html`${referenceLine(visit, reference)} ${backButton(visit)}`,
  });
};
