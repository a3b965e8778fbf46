/*
 * Questions the car assistant over HTTP and compares its answers with the same car's public
 * record, so that the expected values follow the demo data. Also covered are the quick questions
 * offered beside it, the language of an answer, and the rating of a conversation.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { SupplementTranslations } from '../../../src/config/texts/supplement.ts';
import { Endpoints } from '../../../src/network/endpoints.ts';
import type { BuyerQuestion } from '../../../src/network/operations/buyer-actions.ts';
import { type DemoCarKind, demoCars } from '../../demo-cars.ts';
import { useBackend } from '../../test-backend.ts';

const backend = useBackend();

async function recordOf(kind: DemoCarKind) {
  return (await backend.get(`${Endpoints.GET_CAR_DETAIL}${demoCars.uae[kind]}`, { carId: 1 })).body.car;
}

/**
 * Conversations and questions go by the inspection id, which `recordOf` reads from the car's
 * record; the demo car's own id would not do.
 */
const ask = (inspection_id: number, message: string, more = {}) =>
  backend.post(Endpoints.CAR_GPT_ASK_QUESTION, { inspection_id, message, ...more });

test('the quick questions of an inspected car bring all eight buttons; a dealer has no report to show', async () => {
  async function buttonsOf(kind: DemoCarKind) {
    const { inspectionId } = await recordOf(kind);
    const { body } = await backend.get(Endpoints.GET_BUYER_QUESTIONS, { inspectionId });
    return new Set(body.data.questions.map(({ cta }: BuyerQuestion) => cta));
  }
  const all = await buttonsOf('withoutAssistant');
  assert.equal(all.size, 9);
  assert.ok(all.has(''));
  // The difference runs one way: it finds what the dealer's car lacks, but would not notice a
  // button that only the dealer's car has.
  assert.deepEqual(all.difference(await buttonsOf('dealer')), new Set(['show_inspection']));
});

test('the assistant answers each preset differently, in the language that it is asked in', async () => {
  const { inspectionId } = await recordOf('inspected');
  const presets = Object.entries(SupplementTranslations).filter(([key]) =>
    key.startsWith('cargpt_suggestions'),
  );

  for (const language of ['en', 'ar'] as const) {
    const replies = await Promise.all(presets.map(([, texts]) => ask(inspectionId, texts[language])));
    // A set drops repeated answers, so two presets with the same reply would bring the count below
    // six.
    const answers = new Set<string>(replies.map(({ body }) => body.response.data));
    assert.equal(answers.size, 6);
    // An Arabic answer needs at least one Arabic letter, and an English one may hold none.
    for (const answer of answers) assert.equal(/\p{Script=Arabic}/u.test(answer), language === 'ar', answer);
  }
});

test("the assistant answers from the car's record, and fails where that is silent", async () => {
  const car = await recordOf('withAccident');
  const expectations = [
    ['How many KM?', car.info.mileage.toLocaleString('en-US')],
    ['كم سعرها؟', car.info.price],
    ['Any accidents?', car.accident_history.accident_detail.replace('<br>', ' ')],
    ['What condition is it in?', `${car.rating} out of 5`],
    ['Can I get a loan?', car.others.monthly_price.toLocaleString('en-US')],
    ['Does it have airbags?', 'Airbags: yes'],
    ['', 'Ask me about'],
  ];
  // Only a part of each answer is compared, so the wording around the fact may change freely.
  for (const [question, part] of expectations) {
    const { data } = (await ask(car.inspectionId, question)).body.response;
    assert.ok(data.includes(part), `${question} ${data}`);
  }
  // The failure is a `status_code` within the body, in both languages.
  for (const question of ['Can you deliver to Muscat?', 'هل توصلونها إلى مسقط؟']) {
    assert.deepEqual((await ask(car.inspectionId, question)).body, { status_code: 422 });
  }
  // A car without an assistant is refused by the HTTP status instead, even for a question that
  // other cars can answer.
  assert.equal((await ask((await recordOf('dealer')).inspectionId, 'Price?')).status, 403);
});

test('what the assistant says of a reserved car holds for whoever has reserved it too', async () => {
  // The answer is worked out from the message and the car alone, without the caller. The question
  // about a deposit therefore gets the same neutral sentence as the one about availability.
  for (const [kind, question, answer] of [
    ['inspected', 'Is it still available?', 'Yes, it is still for sale.'],
    ['reserved', 'Is it still available?', 'The car is reserved.'],
    ['reserved', 'Did my deposit arrive?', 'The car is reserved.'],
    ['sold', 'Is it still available?', 'Sorry, it is no longer for sale.'],
  ] as const) {
    const { inspectionId } = await recordOf(kind);
    assert.equal((await ask(inspectionId, question)).body.response.data, answer);
  }
});

test('a conversation keeps its id, and only its own car can rate it', async () => {
  const [{ inspectionId: inspection_id }, other] = [await recordOf('inspected'), await recordOf('inMiles')];
  const { chat_id } = (await ask(inspection_id, 'Price?')).body.response.extraData;
  // Sending the id back continues the conversation; without it, a new one would be opened.
  assert.equal((await ask(inspection_id, 'Colour?', { chat_id })).body.response.extraData.chat_id, chat_id);

  const rate = (fields: object) =>
    backend.post(Endpoints.CAR_GPT_SEND_RATING, { chat_id, rating: '1', ...fields });
  assert.equal((await rate({ inspection_id })).body.status_code, 200);
  // Car and conversation both exist here, but they do not belong together.
  assert.equal((await rate({ inspection_id: other.inspectionId })).status, 404);
});
