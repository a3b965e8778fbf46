/*
 * Pins down the plain rules behind the sell steps: which step follows, when a photo counts as
 * uploaded, how picked photos join those of the ad, and how loan answers are read and checked.
 * Nothing is rendered; the functions get plain data and their results are compared. Where a table
 * holds expected results, they come after the input.
 */
import type { UploadedImage } from '@/helpers/market/seller';
import { answersOf, isAmountValid, isAnswered, toggleInsuranceSection } from './loan/rules';
import { afterLoan, afterPhotos } from './rules';
import { linkedAs, NO_PICKS, needsLinking, outcomeOf, withoutPick, withPicks } from './uploader/rules';

// A verified contract alone changes nothing after the photos, because the history still comes
// first. With both verified the two steps are passed over together.
test.each([
  [{}, 'Service history', 'Warranty'],
  [{ serviceContractVerified: true }, 'Service history', 'Warranty'],
  [{ serviceHistoryVerified: true, warrantyVerified: true }, 'Service contract', 'Review & Publish ad'],
  [{ serviceHistoryVerified: true, serviceContractVerified: true }, 'Availability', 'Warranty'],
])('with %j the photos lead to %p and the loan to %p', (details, second, last) => {
  expect([afterPhotos(details).label, afterLoan(details).label]).toEqual([second, last]);
});

// An empty status passes, but a missing one does not, even with an id. A reply that is no list,
// such as an error object or undefined, must count as a failure and not throw.
test.each([
  [[{ status: 'success', id: 7, name: 'https://photos/7' }], true],
  [[{ status: 200, name: 'https://photos/7' }], true],
  [[{ status: '' }], true],
  [[{ status: 'error' }], false],
  [[{ id: 7 }], false],
  [[], false],
  [{ status: '401' } as never, false],
  [undefined, false],
])('after the reply %j a photo is uploaded: %p', (reply, uploaded) => {
  expect(outcomeOf(reply).uploaded).toBe(uploaded);
});

test('photos that were picked outlast a reload of the ad, and are shown once when it has them', () => {
  const own = { id: 1, url: 'a' };
  const pick = { path: 'b', randId: 0.5, imageId: 2, uploaded: true, error: '' };
  const picks = { ...NO_PICKS, added: [pick] };
  // Picks and the ad's photos are matched by id, so photo 2 is listed once even when both sides
  // have it.
  const idsAfter = (linked: (typeof own)[], changed = picks) =>
    withPicks(linked, changed).map(({ imageId }) => imageId);

  expect(idsAfter([own])).toEqual([1, 2]);
  expect(idsAfter([own, { id: 2, url: 'b' }])).toEqual([1, 2]);
  // Taking the pick off has to hide the ad's copy as well, though the ad still lists photo 2 at
  // this point.
  expect(idsAfter([own, { id: 2, url: 'b' }], withoutPick(picks, pick) as typeof picks)).toEqual([1]);
});

// Nothing is left to show here, yet linking is still needed: without a request the ad would keep
// the proof.
test('a proof that is taken off right after it was linked is taken off the ad as well', () => {
  const pick = { path: 'b', imageId: 2, uploaded: true, error: '' };
  const linked = linkedAs([pick]);
  const left = withPicks(linked, withoutPick({ ...NO_PICKS, added: [pick] }, pick));
  expect([left, needsLinking(left, linked)]).toEqual([[], true]);
});

// These ids must not be used to tell photos apart. The path is the same too, so only the randId,
// 0.1 or 0.2, shows which one to remove.
test.each([undefined, '', 0, '0'])('of two photos that came back with the id %j one is removed', (id) => {
  const added = [0.1, 0.2].map((randId) => {
    const image = { path: 'a', randId, uploaded: false, error: '' };
    return { ...image, ...outcomeOf([{ status: 'success', id }]) };
  });
  const [first] = added as [UploadedImage];
  expect(withoutPick({ ...NO_PICKS, added }, first).added).toEqual([added[1]]);
});

// Only null leaves the question open. No amount or settlement is stored here, so isAnswered
// depends on hasLoan alone.
test.each([
  ['1', true],
  [0, false],
  ['', false],
  [null, undefined],
])('a stored %p says of the loan: %p', (isFinanced, hasLoan) => {
  const answers = answersOf({ isFinanced });
  expect([answers.hasLoan, isAnswered(answers)]).toEqual([hasLoan, hasLoan !== undefined]);
});

test('only another answer empties the amount and the settlement', () => {
  const answers = answersOf({ isFinanced: 1, outstandingLoan: '9000', loanSettlement: 'canSettle' });
  expect(toggleInsuranceSection(answers, true)).toEqual(answers);
  expect(toggleInsuranceSection(answers, false)).toEqual({ hasLoan: false, settledBy: '', loanAmount: '' });
});

// Only digits or nothing at all pass; a thousands comma, a space and a decimal point are each
// refused.
test.each([
  ['12500', true],
  ['', true],
  ['12,500', false],
  ['12 500', false],
  ['12.5', false],
])('the amount %p is valid: %p', (loanAmount, isValid) => {
  expect(isAmountValid({ hasLoan: true, settledBy: 'canSettle', loanAmount })).toBe(isValid);
});
