import { ArabicTranslations } from '../../src/config/texts/arabic.ts';
import { EnglishTranslations } from '../../src/config/texts/english.ts';
import type { Phone } from './phone.ts';

type Language = 'en' | 'ar';

/** Somebody whom the backend does not know. The number is the national one. */
export const NEWCOMER = { phone: '501234567', name: 'Sara Khalil', email: 'sara@example.com' };

const TEXTS = { en: EnglishTranslations, ar: ArabicTranslations };

export const bodiesSentTo = async ({ backend }: Phone, path: string, count = 1) =>
  (await backend.received(path, count)).map(({ body }) => body);

/** The sign-in gate, once it is on top. */
export function gateOf(phone: Phone, language: Language = 'en') {
  const texts = TEXTS[language];
  const codeField = () =>
    phone.role('textbox', texts.enter_otp).or(phone.role('textbox', texts.invalid_otp_message));

  /** The code that was last sent, once the gate asks for it. */
  async function sentCode() {
    await codeField().waitFor();
    const requests = await phone.backend.received('otp/send-otp');
    return phone.backend.codeFor(String(requests.at(-1)?.body.phone).replace('+', ''));
  }

  async function submitForm(person = NEWCOMER) {
    await phone.role('textbox', texts.mobile_number).fill(person.phone);
    await phone.role('textbox', texts.name).fill(person.name);
    await phone.role('textbox', texts.email).fill(person.email);
    await phone.tap(texts.intro_button_label_4);
  }

  async function enterCode(code?: string) {
    await codeField().fill(code ?? (await sentCode()));
    await phone.tap(texts.verify_code);
  }

  /** The clock jumps while the app is away, and no timer has run. */
  async function stayAway(seconds: number) {
    await codeField().waitFor();
    await phone.page.evaluate((ms) => {
      const { now } = Date;
      Date.now = () => now() + ms;
      document.dispatchEvent(new Event('visibilitychange'));
    }, seconds * 1000);
  }

  return { codeField, sentCode, submitForm, enterCode, stayAway };
}

export async function passGate(phone: Phone, language: Language = 'en', person = NEWCOMER) {
  const gate = gateOf(phone, language);
  await gate.submitForm(person);
  await gate.enterCode();
}

export const EXPIRED = TEXTS.en.login_session_expired;

/** As a logout on another device does. */
export async function endSession(phone: Phone) {
  const authToken = await phone.stored('userDefaultsToken');
  await fetch(`${phone.backend.origin}user/logout`, { method: 'POST', body: JSON.stringify({ authToken }) });
}

/** From the shortcut that greets the last user. */
export async function signInAgain(phone: Phone) {
  await phone.tap(/^Continue with/);
  await gateOf(phone).enterCode();
}
