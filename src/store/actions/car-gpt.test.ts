/*
 * Runs the car chat of a launched store against a local backend and checks the requests sent, the
 * history kept in the state and the analytics events. `launch` gives each test a store and a chat
 * about one car; `backend.fault` then delays or spoils chosen replies, to show what late and
 * failed ones do to the history.
 */
import { launchStore } from '@test/launch-store';
import { useLocalBackend } from '@test/local-backend';
import { analyticsJournal } from '@/platform/services/events/event-journals';
import type { QuestionData } from '@/search/car/buyer-action-params';
import { demoAccounts } from '../../../local-backend/demo-accounts';
import { type DemoCarKind, demoCars } from '../../../local-backend/demo-cars';

const backend = useLocalBackend();
/**
 * Asking this ends in an answer with the state 'error', which the first and the last test rely on.
 */
const UNANSWERABLE = 'Can you deliver to Muscat?';

async function launch() {
  const app = await launchStore().configure();
  // A function, so that every check reads the state as it is by then and not as it was at launch.
  const history = () => app.state().detailReducer.carGptHistory;

  async function chatAbout(kind: DemoCarKind) {
    const carID = demoCars.uae[kind];
    const inspection_id = Number((await app.api.getCarDetailOverview(carID, '', 1)).inspectionID);
    const algoliaData = { carID };
    const data = { carID, inspectionID: inspection_id } as QuestionData;
    const { updateCarGptChatHistory, addRatingToCarGptMessage, postCustomQuestion } = app.actions;
    return {
      inspection_id,
      ask: (message: string) =>
        app.dispatch(
          updateCarGptChatHistory({
            message,
            authToken: '',
            inspection_id,
            algoliaData,
            firebaseEventParams: {},
          }),
        ),
      rate: (rating: '0' | '1') => app.dispatch(addRatingToCarGptMessage({ inspection_id, rating })),
      callBack: () => app.dispatch(postCustomQuestion({ data, algoliaData, sourceScreen: 'Listing' })),
    };
  }
  return { app, history, chatAbout, chat: await chatAbout('inspected') };
}

/**
 * Requests without a `message` are left out, so the position in the result is that of the question
 * asked.
 */
const questionsSent = async () =>
  (await backend.requests('api/car-gpt')).filter(({ body }) => 'message' in body).map(({ body }) => body);

test('a conversation goes on under its id, until an answer fails', async () => {
  const { chat, history } = await launch();
  for (const message of ['Price?', UNANSWERABLE, 'Colour?']) await chat.ask(message);

  const [first, second, third] = await questionsSent();
  // The empty last entry is the answer still awaited: it is already in the history when the
  // question goes out.
  expect(first?.chat_history).toEqual([
    { role: 'assistant', content: 'cargpt_default_msg' },
    { role: 'user', content: 'Price?' },
    { role: 'assistant', content: '' },
  ]);
  // The second question carries the id that came with the first answer. Its own answer fails and
  // the id is dropped, so the third starts without one, though it still sends the earlier history.
  expect([first, second, third].map((body) => body?.chat_id)).toEqual([undefined, 'chat-1', undefined]);
  expect(third?.chat_history).toContainEqual({ role: 'assistant', content: 'This is the response' });
  // Seven entries: the greeting, then a question and an answer for each of three messages. The
  // fifth is the failed second answer.
  expect(history().questions.map(({ state }) => state)).toEqual([
    ...Array(4).fill('success'),
    'error',
    'success',
    'success',
  ]);
});

// HTTP 200 is not enough: the third case has the right `status_code` but no `extraData`, the
// fourth has `extraData` but a `status_code` of 220.
test.each([
  [500, {}],
  [200, {}],
  [200, { status_code: 200, response: { data: 'No conversation' } }],
  [200, { status_code: 220, response: { data: 'Refused', extraData: {} } }],
])('HTTP %d with %j is a failed answer', async (status, body) => {
  const { chat, history } = await launch();
  await backend.fault({ path: 'api/car-gpt', status, body });
  await chat.ask('Price?');

  expect(history().questions.at(-1)?.state).toBe('error');
  expect(analyticsJournal.entries.map(({ name }) => name)).toContain('Chat_Error_AI');
});

test("a late answer stays out of another car's chat", async () => {
  const { app, chat, chatAbout, history } = await launch();
  const other = await chatAbout('inMiles');
  // With `times: 1` only one reply is held back, that of the question asked first.
  await backend.fault({ path: 'api/car-gpt', delayMs: 300, times: 1 });

  const late = chat.ask('Price?');
  app.dispatch(app.actions.initializeCarGptChatHistory());
  await Promise.all([other.ask('Mileage?'), late]);

  // Both questions have ended by now. The list below must match in length too, so a late answer
  // added to it would fail the test.
  expect(history().inspectionId).toBe(other.inspection_id);
  expect(history().questions.slice(1)).toMatchObject([
    { content: 'Mileage?' },
    { content: expect.stringMatching(/\smi\.$/) },
  ]);
});

test('a late rating marks its own answer and wipes no later one; a refused one marks nothing', async () => {
  const { chat, history } = await launch();
  await chat.ask('Price?');
  // The rating is still on its way when the next question is asked, so the last answer is no
  // longer the one rated.
  await backend.fault({ path: 'car-gpt-rating', delayMs: 300, times: 1 });
  await Promise.all([chat.rate('1'), chat.ask('Colour?')]);
  await backend.fault({ path: 'car-gpt-rating', status: 200, body: { status_code: 220 } });
  await chat.rate('0');

  // The '1' stands at the first answer, third of five entries. The refused '0' was meant for the
  // last answer, which stays unmarked.
  expect(history().questions.map(({ ratingAdded }) => ratingAdded)).toEqual(['', '', '1', '', '']);
  expect(history().questions.at(-1)?.state).toBe('success');
});

test('a call-back is confirmed only when the backend has taken it', async () => {
  const { app, chat, history } = await launch();
  await app.signIn(backend.origin, demoAccounts.uae.buyer);
  await chat.ask(UNANSWERABLE);

  await backend.fault({ path: 'site/enquiry', status: 500, times: 1 });
  // The failure reaches the caller, while the chat keeps its failed answer and `loading` is off
  // again, so a second try is possible.
  await expect(chat.callBack()).rejects.toThrow();
  expect(history().questions.at(-1)?.state).toBe('error');
  expect(app.state().detailReducer.customQuestion.loading).toBe(false);

  await chat.callBack();
  const sent = (await backend.requests('site/enquiry')).at(-1)?.body.personinfo;
  // `callBack` passes no question text; what is sent is the one that failed in the chat.
  expect(sent).toMatchObject({ type: 'ask_inquiry', question: UNANSWERABLE, name: 'Layla Haddad' });
  expect(history().inspectionId).toBe(chat.inspection_id);
  expect(history().questions.at(-1)).toMatchObject({
    role: 'askQuestionApi',
    content: expect.stringMatching(/^Thank you/),
  });
  // Two attempts but one event: the failed one logs none.
  expect(analyticsJournal.entries.filter(({ name }) => name === 'Custom_Question_Submitted')).toMatchObject([
    { params: { source: 'Listing', backend_id: expect.stringMatching(/^RX-/) } },
  ]);
});
