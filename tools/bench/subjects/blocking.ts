/*
 * Measures how long six taps in the app block the page, with a seller's stored state. The moves
 * run one after another on the same phone, and the medians over the runs become one figure each. A
 * second series taps on a bare page that only draws cards, and its median is the reference for the
 * moves that end in new cards.
 */
import { openBuy } from '../../../e2e/support/list.ts';
import type { Phone } from '../../../e2e/support/phone.ts';
import { asSeller } from '../../../e2e/support/seller.ts';
import type { Figure } from '../figure.ts';
import { timeBlocking } from '../instruments/long-tasks.ts';
import { firstCard, openBareCards, RESULTS_BUTTON } from '../places.ts';
import type { Rig } from '../rig.ts';

/** Each move starts on the list and ends there, and looks whether its tap did what it should. */
const MOVES: Record<string, (phone: Phone) => Promise<number>> = {
  async 'opening a car'(phone) {
    const blocked = await timeBlocking(phone, firstCard(phone));
    await phone.see("I'm interested");
    await phone.tap('Go back');
    return blocked;
  },

  async 'opening the filter form'(phone) {
    const blocked = await timeBlocking(phone, phone.role('button', 'Filters'));
    await phone.tap(RESULTS_BUTTON);
    return blocked;
  },

  async 'a new search'(phone) {
    await phone.tap('Search for make or model');
    // Opening the search screen is not part of the time; only the tap on the make is.
    const blocked = await timeBlocking(phone, phone.role('button', 'Audi'));
    // The old cards may still be there, so this waits until the first card is an Audi.
    await firstCard(phone).getByText(/^Audi/).first().waitFor();
    return blocked;
  },

  async "opening a seller's portal"(phone) {
    await phone.tap('Seller center', 'tab');
    const blocked = await timeBlocking(phone, phone.text(/^Toyota Prado/).first());
    await phone.see('Get badges');
    await phone.tap('Go back');
    // Going back ends in the seller's tab, and the next move needs the list.
    await phone.tap('Buy', 'tab');
    return blocked;
  },

  async 'returning to Home'(phone) {
    const blocked = await timeBlocking(phone, phone.role('tab', 'Home'));
    await phone.see('Your searches');
    await phone.tap('Buy', 'tab');
    return blocked;
  },

  async 'a card of Home'(phone) {
    await phone.tap('Home', 'tab');
    const blocked = await timeBlocking(phone, phone.role('button', 'toyota'));
    await firstCard(phone)
      .getByText(/^Toyota/)
      .first()
      .waitFor();
    return blocked;
  },
};

/** These end in new cards, which a bare page has to draw too. */
const DRAWS_CARDS = ['a new search', 'a card of Home'];

export async function blocking(rig: Rig): Promise<Figure[]> {
  const blocked = await rig.medians(async (phone) => {
    await openBuy(phone, { stored: await asSeller(phone) });
    const times: Record<string, number> = {};
    // One at a time, because each move needs the list that the one before has left on the screen.
    for (const [name, move] of Object.entries(MOVES)) times[name] = await move(phone);
    return times;
  });
  const bare = await rig.medians(async (phone) => {
    await openBuy(phone);
    return { cards: await timeBlocking(phone, await openBareCards(phone)) };
  });
  // The keys of MOVES become the names of the figures. DRAWS_CARDS has to spell them the same way,
  // as a move whose name is not found there gets no reference.
  return Object.entries(blocked).map(([name, value]) => ({
    name: `${name}, on a processor four times slower`,
    unit: 'ms',
    value,
    limit: 200,
    reference: DRAWS_CARDS.includes(name) ? { of: 'a bare page', value: bare.cards } : undefined,
  }));
}
