/*
 * Checks which tags a seller's badge choices give in the preview, and in which order. Each case
 * sets only what it needs, and tagsOf reduces the tags to comparable texts.
 */
import { runAs } from '../../../test/run-as';
import { getPreviewBadges, type PreviewBadges } from './rules';

/**
 * The default level gives no deal tag, so a case that names no level of its own sees the chip
 * alone.
 */
const tagsOf = (badges: PreviewBadges) =>
  getPreviewBadges({ selectedBadge: 'price_guidance_4', ...badges }).map((tag) =>
    'deal' in tag ? tag.deal.label : tag.text,
  );

// Two days are raised to three, while seven stay. A negative or NaN percentage leaves the words
// without a number.
test.each<[PreviewBadges, string[]]>([
  [{ badgeType: 1, days: '2' }, ['Urgent sale - 3 days']],
  [{ badgeType: 1, days: 7 }, ['Urgent sale - 7 days']],
  [{ badgeType: 3, priceDropped: 12 }, ['12 % off']],
  [{ badgeType: 3, priceDropped: -2 }, ['Price dropped']],
  [{ badgeType: 3, priceDropped: Number.NaN }, ['Price dropped']],
  [{ badgeType: 4, selectedBadge: 'price_guidance_2' }, ['price_guidance_2']],
  [
    { badgeType: 4, selectedBadge: 'price_guidance_2', isNegotiable: true },
    ['price_guidance_2', 'Negotiable'],
  ],
  [{ badgeType: 2, isNegotiable: true }, ['Negotiable']],
  [
    { badgeType: 3, selectedBadge: 'price_guidance_2', isNegotiable: true },
    ['price_guidance_2', 'Price dropped'],
  ],
  [{ badgeType: 0, selectedBadge: 'unknown' }, ['price_guidance_1']],
])('the tags of %j', (badges, tags) => {
  runAs();
  expect(tagsOf(badges)).toEqual(tags);
});

test('in Arabic the percentage follows the word', () => {
  runAs({ language: 'ar' });
  expect(tagsOf({ badgeType: 3, priceDropped: 12 })).toEqual(['خصم 12%']);
});
