/*
 * Steps that sign a newcomer in with a phone number and a code. Their order matters: `passGate`
 * waits for the code's screen before it asks the backend for the code.
 */
import { defaultSettings } from '../../src/platform/default-settings.ts';
import { NEWCOMER } from '../support/gate.ts';
import { type Step, see, tap, type } from './stop.ts';

export const fillGateForm: Step[] = [
  type('mobile_number', NEWCOMER.phone),
  type('name', NEWCOMER.name),
  type('email', NEWCOMER.email),
];

export const askForCode: Step[] = [...fillGateForm, tap('intro_button_label_4')];

const typeCode: Step = async (visitor) => {
  const { phoneNumberPrefix } = defaultSettings(visitor.edition, '');
  // `slice(1)` drops the prefix's first character, so `+971` would become `971`.
  await visitor.type('enter_otp', await visitor.backend.codeFor(phoneNumberPrefix.slice(1) + NEWCOMER.phone));
};

/** Signs a newcomer in at the gate that is on top. */
export const passGate: Step[] = [...askForCode, see('enter_otp_text_line'), typeCode, tap('verify_code')];
