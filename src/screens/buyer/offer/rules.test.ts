/*
 * Checks the pricing rules of the offer page without drawing it: where the slider begins and ends,
 * what it says, and which button stands below it. The tables take the seller's possible answers
 * one by one, since the status decides most of the outcome.
 */
import type { PriceOffer } from '@/network/operations/buyer-actions';
import { bottomButton, offerBounds, sliderLabel } from './rules';

// 45,750 at 0.6 is 27,450, which becomes the step 27,500. A counter of 44,000 gives 26,400 and so
// 26,500, the lower of the two floors. A share of 1 would leave no room, so 45,000 falls back to
// 44,000. When the counter is above a price cut to 40,000, the slider ends at 44,000 but starts at
// 40,000. A counter without an amount becomes NaN and yields to the listing price.
test.each<[string, number, number, PriceOffer | undefined, [min: number, max: number, start: number]]>([
  ['no earlier offer', 45_750, 0.6, undefined, [27_500, 45_750, 45_750]],
  ['a share that reaches the price', 45_000, 1, undefined, [44_000, 45_000, 45_000]],
  ['a counter offer', 45_750, 0.6, { status: 'counter', counter_list: 44_000 }, [26_500, 44_000, 44_000]],
  ['a last price', 45_750, 0.6, { status: 'last_price_sent', last_price: 44_000 }, [26_500, 44_000, 44_000]],
  [
    'a counter above a cut price',
    40_000,
    0.6,
    { status: 'counter', counter_list: 44_000 },
    [24_000, 44_000, 40_000],
  ],
  ['a counter without its amount', 45_750, 0.6, { status: 'counter' }, [27_500, 45_750, 45_750]],
  [
    'an older counter, since rejected',
    45_750,
    0.6,
    { status: 'rejected', counter_list: 44_000 },
    [27_500, 45_750, 45_750],
  ],
])('the slider with %s', (_, listingPrice, share, earlier, [minPrice, maxPrice, price]) => {
  expect(offerBounds(listingPrice, share, earlier)).toEqual({ minPrice, maxPrice, price });
});

/**
 * The two positions that matter to the rules: at the upper end, where nothing has been lowered
 * yet, and below it.
 */
const atTop = { price: 45_000, maxPrice: 45_000 };
const lowered = { price: 40_000, maxPrice: 45_000 };

/**
 * Flattens a button into one text, so that a table row can state kind, title and disabled state
 * together.
 */
function worded(button: ReturnType<typeof bottomButton>) {
  if (button.kind !== 'submit') return button.kind;
  return `${button.title ?? 'the amount'}${button.isDisabled ? ', disabled' : ''}`;
}

test.each<[PriceOffer['status'], label: string | undefined, atTop: string, lowered: string]>([
  [undefined, undefined, 'cta_2, disabled', 'the amount'],
  ['not_accepted', 'edit_offer', 'update_offer, disabled', 'update_offer'],
  ['rejected', 'improve_offer', 'improve_offer, disabled', 'improve_offer'],
  ['archived', 'update_offer', 'update_offer, disabled', 'update_offer'],
  ['counter', 'update_offer', 'testDrive', 'update_offer'],
  ['invited', 'edit_offer', 'testDrive', 'update_offer'],
  ['last_price_sent', 'edit_offer', 'testDrive', 'update_offer'],
  ['accepted', 'update_offer', 'testDriveAndReserve', 'testDriveAndReserve'],
])('after the answer %s', (status, label, buttonAtTop, buttonLowered) => {
  // An undefined status means no earlier offer at all, not an offer without a status.
  const earlier = status && { status };
  // Once the price is below the top the slider shows its amount, so the second label is undefined
  // in every row.
  expect([sliderLabel(atTop, earlier), sliderLabel(lowered, earlier)]).toEqual([label, undefined]);
  expect(worded(bottomButton(atTop, earlier))).toBe(buttonAtTop);
  expect(worded(bottomButton(lowered, earlier))).toBe(buttonLowered);
});

test('the amount that already stands cannot be sent again', () => {
  // The price is a text here, and the rule has to compare it as a number with 40,000.
  const standing = { status: 'not_accepted', price: '40000' } as const;
  expect(worded(bottomButton(lowered, standing, standing))).toBe('update_offer, disabled');
});
