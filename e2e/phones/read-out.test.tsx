/*
 * Checks what a screen reader is told during a talk with the assistant and after a failed form.
 * The visitor asks two questions, leaves and comes back, then sends an empty form for a car
 * without the assistant. The recorded announcements are compared only at the end, so a repetition
 * anywhere along the way shows up.
 */
import { demoCars } from '../../local-backend/demo-cars.ts';
import { defaultSettings } from '../../src/platform/default-settings.ts';
import { spawnBackend } from '../../test/spawn-backend.ts';
import { steer } from '../../test/steer.ts';
import { openAction, type Stop } from '../tour/stop.ts';
import { beginVisit, MAIN_VARIANTS } from '../tour/visit.ts';
import { openPhone } from './phone-device.ts';

const stop: Stop = {
  name: 'the assistant',
  steps: [openAction('ask', () => demoCars.uae.inspected)],
  shows: 'cargpt_default_msg',
};
/**
 * This car leads to a form instead of the chat, which gives the test its validation error.
 */
const openForm = openAction('ask', () => demoCars.uae.withoutAssistant);

test("the assistant's news and a form's failures are read out once, as they come", async () => {
  const running = await spawnBackend();
  const backend = steer(() => running.uae);
  const phone = openPhone(defaultSettings('uae', backend.origin));
  // Uses the visitor declared further down, so it may be called only after the visit has begun.
  const ask = async (question: string) => {
    await visitor.type('type_your_question_here', question);
    await visitor.tap('send_label');
  };
  const { visitor, texts } = await beginVisit(stop, MAIN_VARIANTS[0], backend, phone.device);
  try {
    for (const step of stop.steps) await step(visitor);
    await visitor.see(stop.shows);
    await ask('What colour is it?');
    await visitor.see(/^It is \w+\.$/);
    await ask('Can you deliver to Muscat?');
    await visitor.see('call_back_button_message');

    // What was said already stands there at the next visit.
    await visitor.call('navigation.goBack');
    // The old message is on the screen again, yet must not be announced a second time.
    for (const step of stop.steps) await step(visitor);
    await visitor.see('call_back_button_message');

    await openForm(visitor);
    await visitor.tap('bj_send_us_your_question');
    await visitor.tap('submit_button');
    await visitor.see('enter_question_error');

    // The whole list is compared, in order, so an extra or repeated announcement fails too.
    expect(phone.announcements()).toEqual([
      expect.stringMatching(/^It is \w+\.$/),
      texts.get('call_back_button_message'),
      texts.get('enter_question_error'),
    ]);
  } finally {
    await phone.close();
    await running.stop();
  }
});
