/*
 * Checks the delist reasons built for a seller's answers, running the option list and the reason
 * builder together so that each option meets the same channel and price.
 */
import { getRemoveOptions, toDelistReason } from './rules';

const reasonsOf = (subOption: string, price: string, isAutarko?: boolean) =>
  getRemoveOptions(isAutarko).map((option) => toDelistReason(option, subOption, price));

test('only a private sale has a channel and a price', () => {
  expect(reasonsOf('feedback_op_sub_1', '45000')).toStrictEqual([
    {
      reason_for_delist: 'feedback_op_1',
      reason_for_delist_explained: 'feedback_op_sub_1',
      selling_price: 45_000,
    },
    { reason_for_delist: 'feedback_op_2' },
    { reason_for_delist: 'feedback_op_3' },
  ]);
});

test('both may be left open, and a seller-managed car has a second reason of its own', () => {
  // Unanswered questions arrive as empty strings: the channel is still sent as '', while the price
  // key is left out.
  expect(reasonsOf('', '', true).slice(0, 2)).toStrictEqual([
    { reason_for_delist: 'feedback_op_1', reason_for_delist_explained: '' },
    { reason_for_delist: 'feedback_op_4' },
  ]);
});
