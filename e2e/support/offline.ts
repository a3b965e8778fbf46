import type { Phone } from './phone.ts';

/** Takes the step without a connection, which must bring one alert and no other. */
export async function offline(phone: Phone, step: () => Promise<void>) {
  await phone.backend.settled();
  await phone.setOffline(true);
  await step();
  await phone.see('Connection error');
  await phone.setOffline(false);
  await phone.tap('Ok');
  await phone.page.locator('[aria-modal]').waitFor({ state: 'detached' });
}
