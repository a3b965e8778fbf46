/*
 * Checks the rules behind the notification list and its rows: joining pages, ending the paging,
 * marking as read, decoding escaped emoji, and the time line and picture of a row. The list tests
 * share one first page, which stays unchanged because withPage and withRead return new lists.
 */
import { runAs } from '@test/run-as';
import { parseTextAndEmoji } from '@/notifications/push-payload';
import { pictureOf, timeLineOf } from './row-content';
import { EMPTY_LIST, NO_MORE_PAGES, type NotificationList, rowsOf, withPage, withRead } from './rules';

const shown = ({ byTag }: NotificationList, tag: string) =>
  rowsOf(byTag.get(tag)).map((row) => (row.kind === 'heading' ? row.title : row.entry));

/**
 * Entry 2 sits under both tags, which the read-mark test relies on. nextPage is 2 from here.
 */
const first = withPage(EMPTY_LIST, {
  all: { recent: [{ id: 1 }, { id: 2 }] },
  deals: { recent: [{ id: 2 }] },
});

test('a further page joins by tag, title and id, and brings no chip', () => {
  // Entry 1 comes again and keeps its place with the new subject; null and the non-record 'x' add
  // nothing. The alerts tag is stored but gets no chip, since chips come from the first page
  // alone.
  const list = withPage(first, {
    alerts: { old: [{ id: 4 }] },
    all: { old: [{ id: 4 }, null], recent: [{ id: 3 }, { id: 1, subject: 'again' }], none: 'x' },
  });
  expect(shown(list, 'all')).toEqual([
    'recent',
    { id: 1, subject: 'again' },
    { id: 2 },
    { id: 3 },
    'old',
    { id: 4 },
  ]);
  expect(shown(list, 'deals')).toEqual(['recent', { id: 2 }]);
  expect(list).toMatchObject({ chips: ['all', 'deals'], nextPage: 3 });
});

// Each inner array is one argument list, so the pages tried are [], null and 'end'.
test.each([[[]], [null], ['end']])('%j ends the paging, and keeps the rows', (page) => {
  expect(withPage(first, page)).toEqual({ ...first, nextPage: NO_MORE_PAGES });
});

test('a read mark holds under every tag', () => {
  const list = withRead(first, 2);
  expect(shown(list, 'all')).toEqual(['recent', { id: 1 }, { id: 2, read_status: 1 }]);
  expect(shown(list, 'deals')).toEqual(['recent', { id: 2, read_status: 1 }]);
});

test.each([
  ['Hi \\ud83d\\ude00\\uD83D\\uDE00, you', 'Hi 😀😀, you'],
  ['\\u2764Great', '❤Great'],
  ['\\uxyz1 stays', '\\uxyz1 stays'],
  [undefined, ''],
])('%p reads %p', (written, read) => {
  expect(parseTextAndEmoji(written)).toBe(read);
});

test.each([
  ['en', '2026-03-05 00:07:00', 'Mar 5 at 12:07 am'],
  ['en', undefined, 'Jun 5 at 5:09 pm'],
  ['ar', '2026-03-05 12:09:38', '5 مارس في 12:09 م'],
] as const)('in %s, %p is written %p', (language, sent_at, line) => {
  runAs({ language });
  expect(timeLineOf({ id: 1, sent_at })).toBe(line);
});

test('only the picture of event 57 is shown whole', () => {
  const fits = [57, '57', 86, undefined].map((events_id) => pictureOf({ id: 1, events_id }).fit);
  expect(fits).toEqual(['contain', 'contain', 'cover', 'cover']);
});
