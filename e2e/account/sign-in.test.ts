/*
 * Takes the sign-in gate through its form, code step and exits, with both new and known users.
 * Every journey opens the gate by route, fills it in through the helper from gateOf, and then
 * reads the bodies the backend received, the logged events and the phone's storage. Delays and
 * faults are armed before the request they concern, because many cases depend on what the user
 * does while a reply is on its way. Counts of bodies matter as much as their content, since a
 * request sent twice is a failure too.
 */
import assert from 'node:assert/strict';
import { events, isOnTop, isTold } from '../support/app.ts';
import { asBuyer } from '../support/buyer.ts';
import { WENT_WRONG } from '../support/failures.ts';
import { bodiesSentTo, gateOf, NEWCOMER, passGate } from '../support/gate.ts';
import { eventually, journey } from '../support/journey.ts';
import type { Phone, Start } from '../support/phone.ts';

const TOO_MANY = 'You have made too many incorrect attempts. Please try again later.';
/**
 * The number belongs to an existing account, while the name and email are deliberately not that
 * account's. The stored name shows later which of them wins.
 */
const LAYLA = { phone: '500000101', name: 'Somebody Else', email: 'else@example.com' };

/**
 * Starts the app and goes straight to the gate. The origin is a parameter because some journeys
 * open it from "More" and expect a greeting. The helper is told the language, as the labels
 * differ; anything but "ar" counts as English.
 */
async function openGate(phone: Phone, start?: Start, screenOrigin = 'Home') {
  await phone.start(start);
  await phone.openRoute('LoginScreen', { login_otp_category: 'CATEGORY_LOGIN', screenOrigin });
  return gateOf(phone, start?.language === 'ar' ? 'ar' : 'en');
}

/**
 * The tab bar coming into view is taken as the sign that the gate has been left.
 */
const seeTabs = (phone: Phone) => phone.role('tab').first().waitFor();

for (const [language, edition, prefix] of [
  ['en', 'uae', '+971'],
  ['ar', 'ksa', '+966'],
] as const) {
  journey(
    `a newcomer signs in, without the leading 0, and stays signed in (${language})`,
    { edition },
    async (phone) => {
      // The form gets "0501234567"; the leading 0 has to go, which with the prefix gives
      // +971501234567 or +966501234567.
      const number = `${prefix}501234567`;
      const gate = await openGate(phone, { language });
      await gate.submitForm({ phone: '0501234567', name: ' Sara Khalil ', email: ' sara@example.com ' });

      // The backslash before the number escapes its plus sign, giving a pattern like
      // \+971501234567. An invisible left-to-right mark may stand in front of it.
      const shown = phone.text(new RegExp(`^\u200e?\\${number}$`));
      // In a right-to-left layout a plus sign can be drawn at the wrong end although the text
      // itself is right. The text content would not reveal that, so the drawn positions are
      // measured.
      const isPlusFirst = await shown.evaluate(({ firstChild }) => {
        // A range around a single character gives the left edge of just that character.
        const leftOf = (place: number) => {
          const range = new Range();
          range.setStart(firstChild as Node, place);
          range.setEnd(firstChild as Node, place + 1);
          return range.getBoundingClientRect().left;
        };
        // The index is 0 when the text starts with the plus and 1 when the direction mark comes
        // first.
        const plus = String(firstChild?.textContent).indexOf('+');
        return leftOf(plus) < leftOf(plus + 1);
      });
      assert.ok(isPlusFirst);
      await gate.enterCode();
      await seeTabs(phone);

      // The comparison is partial: fields not named here may be present without failing the test.
      assert.partialDeepStrictEqual(await bodiesSentTo(phone, 'user-exist'), [{ phone: number }]);
      assert.partialDeepStrictEqual(await bodiesSentTo(phone, 'send-otp'), [
        {
          phone: number,
          category_id: 3,
          description: 'CATEGORY_LOGIN',
          androidHash: 'LocalApp000',
          client_language_id: language,
        },
      ]);
      // The other phone number goes without the country prefix, since a newcomer has no WhatsApp
      // number on record and the typed one stands in for it.
      assert.partialDeepStrictEqual(await bodiesSentTo(phone, 'verify-otp'), [
        { ...NEWCOMER, phone: number, status: 'pending', alternatePhone: '501234567' },
      ]);
      assert.equal(await phone.stored('userDefaultsBookTestDrivePhoneNumber'), '501234567');
      assert.partialDeepStrictEqual(await events(phone), [
        { name: 'Login_Viewed', params: { Source: 'Login' } },
        { name: 'OTP_Screen_Showed', params: { Source: 'Login' } },
        { name: 'OTP_Verified', params: { verification_Mode: 'Manual' } },
        { name: 'OTP_Verify_Pressed' },
      ]);

      // The reload shows that the session was written to storage and not just kept in memory.
      await phone.page.reload();
      await phone.openRoute('UserProfile');
      await phone.see('Sara Khalil');
    },
  );
}

journey(
  'the gate is passed with the keyboard alone, and form and code go out only when they are valid',
  async (phone) => {
    const gate = await openGate(phone);
    const { keyboard } = phone.page;
    // Waits until the named field is the one with the focus, so typing cannot begin in the field
    // before it.
    const isFocused = (name: string) =>
      phone.role('textbox', name).and(phone.page.locator(':focus')).waitFor();

    // Enter moves from field to field. The last address lacks a top-level domain, so the third
    // Enter must not send the form.
    for (const [field, text] of [
      ['Mobile number', '+971 50 123 4567'],
      ['Name', 'Sara'],
      ['Email', 'sara@example'],
    ] as const) {
      await isFocused(field);
      // As it is pasted.
      await keyboard.insertText(text);
      await keyboard.press('Enter');
    }
    assert.ok(await phone.role('button', 'Next').isDisabled());

    // The invalid address has changed the field's label, so it is found under the new one.
    await phone.role('textbox', 'Invalid email').fill('sara@example.com');
    await keyboard.press('Enter');
    await isFocused('Enter OTP');
    const sent = await bodiesSentTo(phone, 'send-otp');
    // One request in all, with the pasted number stripped of its spaces and not given a second
    // prefix.
    assert.deepEqual(
      sent.map((body) => body.phone),
      ['+971501234567'],
    );

    const code = await gate.sentCode();
    // Half a second of delay keeps the first check pending while Enter is pressed again.
    await phone.backend.fault({ path: 'verify-otp', delayMs: 500, times: 1 });
    // Enter comes before each digit, so it meets the code at every incomplete length, from empty
    // to one digit short. None of these may be sent.
    for (const digit of code) {
      await keyboard.press('Enter');
      await keyboard.press(digit);
    }
    await keyboard.press('Enter');
    await keyboard.press('Enter');
    await seeTabs(phone);
    // Neither the early presses nor the second Enter at the end has produced another request.
    assert.equal((await bodiesSentTo(phone, 'verify-otp')).length, 1);
  },
);

journey('the terms open without their scripts, and only the cross closes them', async (phone) => {
  await openGate(phone);
  await phone.tap('Terms & Conditions');
  await phone.page.frameLocator('iframe').getByRole('heading', { name: '2. Your account' }).waitFor();
  // An empty sandbox attribute applies every restriction, scripts included. A missing attribute
  // would read as null and fail here.
  assert.equal(await phone.page.locator('iframe').getAttribute('sandbox'), '');

  // The browser's Back must leave the terms open; otherwise there would be no Close to tap next.
  await phone.page.goBack();
  await phone.tap('Close');
  await phone.role('dialog').waitFor({ state: 'hidden' });
  await phone.role('textbox', 'Mobile number').waitFor();
});

journey(
  "a changed number is checked anew, and does not inherit the first one's WhatsApp number",
  async (phone) => {
    // The first number is said to belong to a user with another WhatsApp number. The fault works
    // once, so the second number gets the backend's own answer.
    const stranger = { status: true, user: { userDetails: { alternatePhone: '509999999' } } };
    await phone.backend.fault({ path: 'user-exist', body: stranger, times: 1 });
    const gate = await openGate(phone, {}, 'More');
    await gate.submitForm({ ...NEWCOMER, phone: '501234568' });
    await phone.tap('Edit');
    await phone.role('heading', 'Log in or Sign up').waitFor();
    assert.equal(await phone.role('textbox', 'Name').inputValue(), NEWCOMER.name);

    await passGate(phone);
    await phone.see(new RegExp(`^Welcome.* ${NEWCOMER.name}$`));
    await seeTabs(phone);

    // Index 1 is the second lookup, the one made for the changed number.
    assert.equal((await bodiesSentTo(phone, 'user-exist', 2))[1]?.phone, '+971501234567');
    // It must be the second number, not the 509999999 that came with the first.
    assert.partialDeepStrictEqual(await bodiesSentTo(phone, 'verify-otp'), [{ alternatePhone: '501234567' }]);
  },
);

journey(
  'a wrong code and a failed check leave the code step standing, and the right code still works',
  async (phone) => {
    const gate = await openGate(phone);
    await gate.submitForm(LAYLA);
    await gate.enterCode('000000');
    await phone.see('Invalid code');
    // A wrong code is reported at the field and not in a dialog, unlike the failed checks further
    // down.
    assert.equal(await phone.role('dialog').count(), 0);

    // The right code is typed while the wrong one is still being checked. The late refusal must
    // not wipe it, and the taps on "Verify Code" below rely on that.
    await phone.backend.fault({ path: 'verify-otp', delayMs: 1500, times: 1 });
    await gate.enterCode('000001');
    await gate.codeField().fill(await gate.sentCode());
    await phone.backend.received('verify-otp', 2);
    // An empty reply and a success without user details both count as a failed check, so they must
    // not be shown as a wrong code.
    for (const body of [{}, { status: 'success' }]) {
      await phone.backend.fault({ path: 'verify-otp', body, times: 1 });
      await phone.tap('Verify Code');
      await isTold(phone, WENT_WRONG);
      assert.equal(await phone.text('Invalid code').count(), 0);
    }
    // A reply of "success" without a user must leave nothing behind in storage.
    assert.equal(await phone.stored('userDefaultsBookTestDrivePhoneNumber'), null);

    await phone.tap('Verify Code');
    await seeTabs(phone);
    // The account's own name is kept, not the "Somebody Else" typed into the form.
    assert.equal(await phone.stored('userDefaultsBookTestDriveUserName'), 'Layla Haddad');
  },
);

journey(
  'five codes go through their services, each after the countdown, and a sixth is refused',
  async (phone) => {
    const gate = await openGate(phone);
    await gate.submitForm();
    // Up to ten seconds may have passed before the text is read, hence 50 to 60.
    await phone.see(/Resend OTP in (60|5\d) seconds/);
    // The countdown goes on while the app is away: from 60 at most, 25 seconds later no more than
    // 35 can be left.
    await gate.stayAway(25);
    await phone.see(/Resend OTP in (3[0-5]|2\d) seconds/);

    // Starts at 2 because the form has already asked for the first code. Staying away for 70
    // seconds outlasts each countdown.
    for (let count = 2; count <= 5; count++) {
      await gate.stayAway(70);
      await phone.tap('Resend SMS');
      await phone.see(/Resend OTP in \d+ seconds/);
    }
    await gate.stayAway(70);
    await phone.tap('Resend SMS');
    await isTold(phone, TOO_MANY);

    const sent = await bodiesSentTo(phone, 'send-otp');
    // Service 1 is used once, services 2 and 3 twice each, and only the first request carries a
    // token from the bot check. The refused sixth attempt is not in the list, so it never left the
    // phone.
    assert.deepEqual(
      sent.map((body) => [body.request_count, body.service_id, body.recaptcha_token !== '']),
      [
        [1, 1, true],
        [2, 2, false],
        [3, 2, false],
        [4, 3, false],
        [5, 3, false],
      ],
    );
    assert.equal((await bodiesSentTo(phone, 'user-exist')).length, 1);
    assert.equal(await phone.text(/captured your request/).count(), 0);
  },
);

journey('a code request that fails says so, uses up no service, and reports no token', async (phone) => {
  const gate = await openGate(phone);
  // The first two arrive as ordinary replies whose status is not a success, including one the app
  // may not know. The last has a message of its own, the others share the general one.
  const failures = [
    [{ body: { status: 'failure' } }, WENT_WRONG],
    [{ body: { status: 'queued' } }, WENT_WRONG],
    [{ status: 500 }, WENT_WRONG],
    [{ status: 429, body: 'TOO_MANY_ATTEMPTS_TRY_LATER' }, TOO_MANY],
  ] as const;

  for (const [fault, message] of failures) {
    await phone.backend.fault({ path: 'send-otp', times: 1, ...fault });
    await gate.submitForm();
    await isTold(phone, message);
  }
  // Without an app hash, or with a failed bot check, no request goes out, but the user is told all
  // the same.
  for (const obstacle of [
    'standIns.sms.hashes = []',
    'standIns.sms.hashes = ["a"]; standIns.botCheck.outcome = "failed"',
  ]) {
    await phone.page.evaluate(obstacle);
    await gate.submitForm();
    await isTold(phone, WENT_WRONG);
  }
  // Closing the check is the user's own choice, so no message is awaited; the same form is then
  // sent again and gets through.
  for (const outcome of ['closed', 'passed']) {
    await phone.page.evaluate(`standIns.botCheck.outcome = "${outcome}"`);
    await gate.submitForm();
  }
  await gate.codeField().waitFor();

  const sent = await bodiesSentTo(phone, 'send-otp');
  // Four failed requests and the final one make five. All of them show service 1 and count 1, so a
  // failure does not move on to the next service.
  assert.deepEqual(
    sent.map((body) => [body.service_id, body.request_count]),
    Array(5).fill([1, 1]),
  );
  // The failure itself has to be reported, but the token that went with the request must not be in
  // the report.
  const reports = JSON.stringify(await phone.journal('crashes'));
  assert.match(reports, /Get OTP Failed/);
  assert.doesNotMatch(reports, new RegExp(String(sent[0]?.recaptcha_token)));
});

journey(
  "a returning user's code can be asked for again at once, and their details be corrected",
  async (phone) => {
    await phone.start({
      stored: {
        userDefaultsBookTestDriveUserName: 'Layla Haddad',
        userDefaultsBookTestDrivePhoneNumber: LAYLA.phone,
      },
    });
    // Armed before the route opens, because this way in asks for a code at once, without the form.
    await phone.backend.fault({ path: 'send-otp', status: 500, times: 1 });
    await phone.openRoute('LoginScreen', {
      login_otp_category: 'CATEGORY_LOGIN',
      screenOrigin: 'SpecialLogin',
      fromSpecialLogin: true,
    });
    await isTold(phone, WENT_WRONG);
    // No countdown has begun after the failure, so the button works straight away; it appears with
    // the successful request.
    await phone.tap('Resend SMS');
    await phone.see(/Resend OTP in \d+ seconds/);

    await phone.tap('Edit');
    assert.equal(await phone.role('textbox', 'Mobile number').inputValue(), LAYLA.phone);
    assert.equal(await phone.role('textbox', 'Name').inputValue(), 'Layla Haddad');
  },
);

journey('the code is read from the text message and verified by itself', async (phone) => {
  const gate = await openGate(phone);
  // JSON.stringify turns the message into a quoted literal that can stand inside the evaluated
  // script, whatever characters it holds.
  const receive = (message: string) =>
    phone.page.evaluate(`standIns.sms.receive(${JSON.stringify(message)})`);
  await gate.submitForm();
  const code = await gate.sentCode();

  await receive(`<#> Your Rovendix code is ${code}. LocalApp000`);
  // This text also contains six digits, but it is an error and must not replace the code that was
  // read.
  await receive('Timeout Error. 123456');
  await eventually(async () => assert.equal(await gate.codeField().inputValue(), code));
  await seeTabs(phone);

  const logged = await events(phone);
  assert.partialDeepStrictEqual(logged, [{ name: 'OTP_Verified', params: { verification_Mode: 'Auto' } }]);
  // Nobody pressed the button, so only the automatic mode may be logged.
  assert.ok(!logged.some(({ name }) => name === 'OTP_Verify_Pressed'));
  assert.equal((await bodiesSentTo(phone, 'verify-otp')).length, 1);
});

journey('leaving the gate while the code is checked signs in, and ends one opened since', async (phone) => {
  // A real token is needed, because the made-up reply below hands it to the app as the new
  // session.
  const { userDefaultsToken: token } = await asBuyer(phone);
  const user = { firstName: 'Sara', email: 'sara@example.com', userID: 7, token };
  const body = { status: 'success', custom_token: 'cloud', ...user };
  await phone.backend.fault({ path: 'verify-otp', delayMs: 1500, body });
  await phone.start();
  // Opened first so that there is a known screen beneath the gate to come back to.
  await phone.openRoute('LanguageSwitcherScreen', { isFromMore: 'true' });
  const gate = { login_otp_category: 'CATEGORY_NOTIFICATION', screenOrigin: 'Notification' };
  await phone.openRoute('LoginScreen', gate);
  await passGate(phone);
  // The check takes 1.5 seconds, so the gate is left, and a second one opened, before the answer
  // comes.
  await phone.tap('Go back');
  await phone.openRoute('LoginScreen', gate);

  await eventually(async () =>
    assert.partialDeepStrictEqual(await events(phone), [{ name: 'OTP_Verify_Pressed' }]),
  );
  assert.equal(await phone.stored('userDefaultsToken'), token);
  // The sign-in went through once, although the gate that started it was gone.
  assert.equal((await phone.journal('cloudSignIns')).length, 1);
  // The second gate has no purpose once the user is signed in, so it closes and uncovers the
  // screen below.
  await isOnTop(phone, { name: 'LanguageSwitcherScreen' });
});

journey('a known user is greeted as one, even if the number is looked up slowly', async (phone) => {
  const user = { userDetails: { alternatePhone: '509999999' } };
  // The lookup takes four seconds and may still be running when the code is entered. The WhatsApp
  // number expected below comes from it, so the check has to wait for its answer.
  await phone.backend.fault({ path: 'user-exist', delayMs: 4000, body: { status: true, user } });
  await openGate(phone, {}, 'More');
  await passGate(phone, 'en', LAYLA);
  await phone.see('Welcome back');
  assert.partialDeepStrictEqual(await bodiesSentTo(phone, 'verify-otp'), [{ alternatePhone: '509999999' }]);
});

journey('a code that is checked late takes the phone from nobody who has signed in since', async (phone) => {
  await openGate(phone);
  // Nine seconds leave room for a second complete sign-in. The fault works once, so Layla's own
  // check is not held up.
  await phone.backend.fault({ path: 'verify-otp', delayMs: 9000, times: 1 });
  await passGate(phone);
  // Leaving before the request has gone out would test something else, so its arrival is awaited,
  // not its answer.
  await phone.backend.arrived('verify-otp');
  await phone.tap('Go back');

  await phone.openRoute('LoginScreen', { login_otp_category: 'CATEGORY_LOGIN', screenOrigin: 'Home' });
  await passGate(phone, 'en', LAYLA);
  await phone.see('Upcoming appointments');
  // Both checks must have been answered before looking, as the newcomer's late one is what could
  // overwrite Layla's data.
  await phone.backend.received('verify-otp', 2);
  await phone.backend.settled();
  assert.equal(await phone.text(/^Welcome/).count(), 0);
  assert.equal(await phone.stored('userDefaultsBookTestDrivePhoneNumber'), LAYLA.phone);
});
