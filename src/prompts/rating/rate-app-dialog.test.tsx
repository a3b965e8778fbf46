/*
 * Plays the rating flow from counted hearts to the analytics events and the stored flags. The
 * dialog is driven as the app drives it, through its ref, and each test begins with a fresh render
 * and a config where the second heart is the first to ask. The tests check the flow by the order
 * of the logged events and by what RATE_APP_DONE holds at the end.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Linking } from 'react-native';
import { FirebaseManager } from '@/config/firebase-manager';
import { storage } from '@/platform/device/storage';
import { analyticsJournal } from '@/platform/services/events/event-journals';
import { RateAppDialog, type RateAppDialogHandle } from './rate-app-dialog';
import { incrementFavoritesCount } from './rating-counters';

const dialog = createRef<RateAppDialogHandle>();
const isAsking = () => screen.queryByText('Enjoying the Rovendix Experience?') !== null;
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const events = () => analyticsJournal.entries.map((event) => event.name);

/**
 * The increments are not awaited, because reading the counter waits for the writes queued before
 * it. A count of 0 adds nothing and just asks again whether the dialog is due.
 */
async function fillHearts(count: number) {
  for (let heart = 0; heart < count; heart++) incrementFavoritesCount();
  await act(async () => dialog.current?.openIfFavoriteClauseMeet());
}

beforeEach(async () => {
  FirebaseManager.sharedInstance.remoteConfig = {
    app_rate_popup_enabled: true,
    rate_clause_for_favourite: { start: 2, factor: 5 },
    google_reviews_split: 0,
    marketing_logs_enabled: 0,
  };
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  jest.spyOn(Linking, 'openURL').mockResolvedValue().mockClear();
  await render(<RateAppDialog ref={dialog} />);
});

// The counter restarts whenever the dialog opens or is declined, so the numbers are per round.
// Hearts 1 and 2 reach the start of 2; after that 0 and 4 are not due, and one more makes 5. The
// last five hearts would be due again, but "Don't show again" has ended the asking.
test('asks at the second heart, then at every fifth, until the user has had enough', async () => {
  await fillHearts(1);
  expect(isAsking()).toBe(false);
  await fillHearts(1);
  await press('No, thanks');

  for (const hearts of [0, 4]) {
    await fillHearts(hearts);
    expect(isAsking()).toBe(false);
  }
  await fillHearts(1);
  await press('3 / 5');
  await press("Don't show again");

  await fillHearts(5);
  expect(isAsking()).toBe(false);
  expect(events()).toEqual([
    'Rating_show',
    'Rating_nothanks',
    'Rating_show',
    'Rating_Low',
    'Never_show_rating_again',
  ]);
});

test('switched off, it opens only by hand, and feedback then does not end the asking', async () => {
  // Changing the config after rendering works because the hook reads it anew at each check.
  FirebaseManager.sharedInstance.remoteConfig.app_rate_popup_enabled = false;
  window.open = jest.fn();
  await fillHearts(2);
  expect(isAsking()).toBe(false);

  await act(async () => dialog.current?.openDialog());
  await press('1 / 5');
  // An opening by hand is not auto-triggered, so the feedback step gets no handler for this button
  // and leaves it out.
  expect(screen.queryByText("Don't show again")).toBeNull();
  await press('Give feedback');
  expect(window.open).toHaveBeenCalledWith(expect.stringMatching(/^mailto:/), '_top');
  expect(await storage.get('RATE_APP_DONE')).toBe('none');
});

// The draw runs from 1 to 100, so a share of 0 can never win and a share of 100 cannot lose, which
// makes both rows independent of chance. The map route neither stores the done flag nor says
// thanks.
test.each([
  { split: 0, event: 'Play_Store_Review_Opened', done: 'true', thanks: true },
  { split: 100, event: 'Google_Review_Opened', done: 'none', thanks: false },
])('four stars with a map share of $split', async ({ split, event, done, thanks }) => {
  FirebaseManager.sharedInstance.remoteConfig.google_reviews_split = split;
  await fillHearts(2);
  await press('4 / 5');

  expect(events()).toEqual(['Rating_show', 'Rating_rated', event]);
  expect(await storage.get('RATE_APP_DONE')).toBe(done);
  expect(screen.queryByText('That makes our day!') !== null).toBe(thanks);
});
