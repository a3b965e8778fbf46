/*
 * Walks through the finance questionnaire, the monthly calculator and the slides on finance
 * services, and follows their results to the car list's filter, the phone's storage, the backend
 * and the test drive. The helpers answer in the order in which the questions come, so reachSalary
 * ends where confirmAmount can take over with the salary. The limits expected further down follow
 * from the salary and debts entered, so other slider steps mean other figures.
 */
import assert from 'node:assert/strict';
import { demoCars } from '../../local-backend/demo-cars.ts';
import { eventsNamed, isOnTop } from '../support/app.ts';
import { asBuyer } from '../support/buyer.ts';
import { withCommas } from '../support/car-page.ts';
import { eventually, journey } from '../support/journey.ts';
import { openBuy, pageQueries } from '../support/list.ts';
import { openCar } from '../support/market.ts';
import type { Phone } from '../support/phone.ts';

const { uae, ksa } = demoCars;
const OUTCOME = 'FINANCE_ELIGIBILTY_DATA';

/**
 * The option is looked for inside its own question, since Yes and No occur in more than one.
 */
const answer = (phone: Phone, question: RegExp, option: 'Yes' | 'No') =>
  phone.role('radiogroup', question).getByRole('radio', { name: option }).tap();

/**
 * stepsUp counts from the slider's starting value, and 0 accepts that value. The UAE salary starts
 * at 3,000, so 14 steps of 500 lead to 10,000.
 */
async function confirmAmount(phone: Phone, question: RegExp, stepsUp: number) {
  const slider = phone.role('slider', question);
  await slider.waitFor();
  for (let step = 0; step < stepsUp; step++) await slider.press('ArrowUp');
  await phone.tap('OK');
}

/**
 * The bank question is the one that differs between the editions, so its pattern can be passed in.
 */
async function reachSalary(phone: Phone, bank = /UAE bank/) {
  await answer(phone, /self-employed/, 'No');
  await answer(phone, bank, 'Yes');
  await answer(phone, /monthly salaries/, 'No');
  await phone.tap('Keep going');
}

journey("from Home's partners, Back ends on Home and a result in the list that was open", async (phone) => {
  await openBuy(phone, { stored: await asBuyer(phone) });
  await phone.tap('Home', 'tab');
  await phone.tap('Our trusted partners');
  await isOnTop(phone, { name: 'EligibilityCriteria', params: { source: 'trustedFinancingPartners' } });
  // Back waits until the browser's history entry holds a state; pressed earlier, it could miss the
  // screen just opened.
  await eventually(async () => assert.ok(await phone.page.evaluate(() => history.state)));
  await phone.page.goBack();
  await isOnTop(phone, { name: 'HomeScreen' });

  await phone.tap('Our trusted partners');
  await reachSalary(phone);
  await confirmAmount(phone, /monthly salary/, 14);
  // Without debts, a salary of 10,000 gives a limit of 5,000 a month, which the list's filter and
  // then Home have to show.
  for (const question of [/defaulted/, /existing loans/, /credit cards/]) await answer(phone, question, 'No');
  await phone.tap('Show cars I can finance');
  await isOnTop(phone, { name: 'Browse' });
  // The list may have sent queries before this one, so the latest is read, again and again until
  // it carries the limit.
  await eventually(async () =>
    assert.match((await pageQueries(phone)).at(-1)?.filters ?? '', /monthly_price<=5000 /),
  );
  await phone.tap('Home', 'tab');
  await phone.see('AED 0.0k-5.0k');
});

journey(
  "the questionnaire's result becomes the search for cars that the buyer can finance",
  async (phone) => {
    await openBuy(phone, { stored: await asBuyer(phone) });
    await phone.tap('Monthly price', 'checkbox');
    await phone.tap(/pre-approval$/);

    await reachSalary(phone);
    await confirmAmount(phone, /monthly salary/, 14);
    await answer(phone, /defaulted/, 'No');
    await answer(phone, /existing loans/, 'Yes');
    await phone.see('AED 2,000');
    await phone.see('Step 6 of 7');
    await confirmAmount(phone, /total monthly payment/, 0);
    await answer(phone, /credit cards/, 'Yes');
    // Thirty steps make a card limit of 20,000. With the loan payments confirmed before, it brings
    // the monthly limit for the same salary down from 5,000 to 2,000.
    await confirmAmount(phone, /total limit/, 30);

    await phone.see('Determining your max EMI...');
    const [sent] = await phone.backend.received('eligibility-save');
    // Only the parts named here are compared. The card limit travels as question 71 inside
    // question 7, and q_id points to it as the last one answered.
    assert.partialDeepStrictEqual(sent?.body, {
      answers: [
        { id: 3, A: 'No' },
        { id: 4, A: 10_000 },
        { id: 7, A: 'Yes', SubQ: { id: 71, A: 20_000 } },
      ],
      user_info: { phone: '500000101' },
      result: { is_success: '1', emi: 2000, q_id: '71' },
    });

    await phone.see('AED 2,000 / month');
    await phone.tap('4', 'radio');
    await phone.tap('Show cars I can finance');
    await eventually(async () =>
      assert.match((await pageQueries(phone)).at(-1)?.filters ?? '', /monthly_price<=2000 /),
    );
    // The limit and the period of 4 chosen above outlast the questionnaire in the phone's storage.
    assert.equal(await phone.stored('emi_max_user_preference'), '2.000');
    assert.equal(await phone.stored('loan_period_user_preference'), '4');
    await isOnTop(phone, { name: 'Browse' });
    assert.equal(await phone.role('dialog').count(), 0);
  },
);

journey('in KSA the questionnaire asks about Saudi banks', { edition: 'ksa' }, async (phone) => {
  await openBuy(phone);
  await phone.tap('Monthly price', 'checkbox');
  await phone.tap(/pre-approval$/);
  await reachSalary(phone, /Saudi bank/);
  // The same 14 steps lead to the same limit of 5,000 as in the UAE, here in SAR.
  await confirmAmount(phone, /monthly salary/, 14);
  await answer(phone, /defaulted .* in Saudi Arabia/, 'No');
  for (const question of [/existing loans/, /credit cards/]) await answer(phone, question, 'No');
  await phone.see('SAR 5,000 / month');
  await phone.tap('What documents do banks require?');
  await phone.see('• National ID or Iqama');
});

journey('a question takes one answer; a salary too low ends the run, and the card says so', async (phone) => {
  // A guest's answers are not those of whoever has logged out.
  await phone.start({
    stored: {
      userDefaultsBookTestDrivePhoneNumber: '500000101',
      userDefaultsBookTestDriveUserEmail: 'layla@example.com',
    },
  });
  await openCar(phone, `carID=${uae.inspected}`);
  await phone.tap(/^Monthly: /);
  await phone.tap('Get pre-approval');

  await answer(phone, /self-employed/, 'Yes');
  await phone.see(/^You need to contact your bank/);
  // One answer settles a question, so the other option is locked. Being sent to the bank ends this
  // run without a stored outcome.
  assert.ok(await phone.role('radio', 'No').isDisabled());
  assert.equal(await phone.stored(OUTCOME), null);
  await phone.tap('Got it');
  await phone.tap('Get pre-approval');

  await answer(phone, /self-employed/, 'No');
  // Both options are clicked from inside the page, 50 ms apart, because an ordinary tap would
  // first wait for an enabled option. Only one click may count: the run then stands at step 3, not
  // at 4.
  await phone.role('radiogroup', /UAE bank/).evaluate(async (group) => {
    for (const option of group.querySelectorAll<HTMLElement>('[role=radio]')) {
      option.click();
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
  });
  await phone.see('Step 3 of 7');
  assert.equal(await phone.stored(OUTCOME), null);
  // Leaving and coming back resumes at step 3. reachSalary begins with the first question, so the
  // run has to be started again before it.
  await phone.tap('Go back');
  await phone.tap('Get pre-approval');
  await phone.see('Step 3 of 7');
  await phone.tap('Start again');

  await reachSalary(phone);
  // The untouched starting salary of 3,000 is too low. The run ends at question 4, which both the
  // stored outcome and the event have to name, and the outcome has an empty maxEMI.
  await confirmAmount(phone, /monthly salary/, 0);
  await phone.see('Unfortunately, you are not eligible');
  await phone.tap('Got it');
  await phone.see(/^You might be ineligible for finance/);

  assert.partialDeepStrictEqual(JSON.parse((await phone.stored(OUTCOME)) ?? ''), {
    isEligible: false,
    maxEMI: '',
    q_id: '4',
    answers: [{ id: 4, A: 3000 }],
  });
  assert.partialDeepStrictEqual(await eventsNamed(phone, 'Affordability_Calculator_Failed'), [
    { source: 'EMI calculator', failure_reason: 'eligibility_question_4' },
  ]);
  // This guest's failed run is not sent to the backend, unlike the signed-in buyer's successful
  // one above.
  assert.deepEqual(await phone.backend.requests('eligibility-save'), []);
});

journey(
  "the calculator starts at the page's estimate, and hands its down payment to the test drive",
  async (phone) => {
    await phone.start();
    const { salePrice, monthly_price } = await openCar(phone, `carID=${uae.inspected}`);
    await phone.tap(/^Monthly: /);
    await phone.see(`AED ${withCommas(monthly_price)} / month`);

    // At the slider's lowest end interest drops out, which leaves a plain division: a price of
    // 60,100 less one step of 100 down, over 12 months, would be 5,000 a month.
    await phone.role('slider', 'Interest rate').press('Home');
    await phone.role('slider', 'Down payment').press('Home');
    await phone.role('slider', 'Down payment').press('ArrowUp');
    await phone.tap('1', 'radio');
    await phone.see(`AED ${withCommas(Math.round((salePrice - 100) / 12))} / month`);
    await phone.see('Total payable over 1 year');

    // The 100 paid down reaches the test drive screen as 0.1.
    await phone.tap('Book Test Drive');
    await isOnTop(phone, { name: 'TestDriveFreeScreen', params: { data: { selectedDownPayment: 0.1 } } });
  },
);

for (const { edition, language, carId, row, buy, forwards, slides } of [
  {
    edition: 'uae',
    language: 'en',
    carId: uae.inspected,
    row: 'Need finance? Rovendix handles it!',
    buy: 'Buy this car on finance',
    forwards: -1,
    slides: 7,
  },
  {
    edition: 'ksa',
    language: 'ar',
    carId: ksa.inspected,
    row: 'تحتاج تمويلًا؟ خلّها على روفندكس!',
    buy: 'اشترِ هذه السيارة بالتمويل',
    forwards: 1,
    slides: 3,
  },
] as const) {
  journey(
    `the finance services turn in a circle, the way ${language} is read`,
    { edition },
    async (phone) => {
      const shown = () => phone.role('slider', /^(Progress|التقدم)$/).getAttribute('aria-valuenow');
      // way is the finger's direction: -1 moves from x 325 to 65, and 1 the other way. The old
      // position is read first, so the wait ends on any change, and the exact check after it
      // catches a turn to the wrong slide.
      async function turn(way: number, to: number) {
        const from = await shown();
        // Past the middle it turns, however slowly the finger ends.
        await phone.swipe({ x: 195 - way * 130, y: 300 }, { x: 195 + way * 130, y: 300 }, { rests: true });
        await eventually(async () => assert.notEqual(await shown(), from));
        assert.equal(await shown(), String(to));
      }
      await phone.start({ language });
      await openCar(phone, `carID=${carId}`);
      // At the foot of the screen the buyer's bar may slide in under the finger.
      await phone.role('button', row).evaluate((element) => element.scrollIntoView({ block: 'center' }));
      await phone.tap(row);
      await phone.role('button', buy).waitFor();

      // Going backwards from the first slide leads to the last, 7 or 3 by edition, and going
      // forwards from there wraps round to 1. Forwards is a swipe to the left in English and to
      // the right in Arabic.
      await turn(-forwards, slides);
      await turn(forwards, 1);
      await turn(forwards, 2);

      await phone.tap(buy);
      // The button opens a dialog over the car page, not a screen of its own.
      await phone.role('dialog').waitFor();
      await isOnTop(phone, { name: 'CarDetail' });
    },
  );
}
