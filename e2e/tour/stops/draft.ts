/*
 * Follows a seller's draft from the portal through booking, pricing and review to publication.
 * Each route extends the one before it: review starts from a verified draft, and confirming adds
 * the publish tap. All stops receive the shared draft setup at the end.
 */
import { inDraft, openDraft, withDraft } from '../draft.ts';
import { lower, open, type Stop, see, tap } from '../stop.ts';

const inReview = [...inDraft('verified'), open('ReviewAndPublishAdScreen')];
const confirming = [...inReview, tap('Publish ad on Rovendix')];

/**
 * Leaving out the keys of withDraft makes the compiler reject a stop that sets one of them itself.
 * In the price stop, lower with -2 raises the price, which brings up the notice about increasing
 * it.
 */
const stops: Omit<Stop, keyof typeof withDraft>[] = [
  { name: 'draft-portal', steps: [openDraft('unbooked')], shows: 'Your ad progress' },
  {
    name: 'draft-city-notice',
    edition: 'uae',
    // The city setting and the uae edition belong together: the notice is expected for a draft
    // opened with dubai disallowed.
    before: (backend) => backend.configure({ disalowed_cities: 'dubai' }),
    steps: [openDraft('unbooked')],
    shows: { en: 'Service update', ar: 'تحديث عن الخدمة' },
  },
  {
    name: 'draft-first-login',
    steps: [openDraft('unbooked', { isPortalAccessedFirstTime: true })],
    shows: 'Take me there',
  },
  {
    name: 'draft-booked',
    steps: [...inDraft('paid'), tap('3 steps completed'), tap('Schedule inspection & pay fee')],
    shows: 'Paid',
  },
  {
    name: 'draft-price-rise',
    steps: [...inDraft('inspected'), lower('Advertising price', -2)],
    shows: /^Looks like you are trying to increase/,
  },
  {
    name: 'draft-video',
    steps: [...inDraft('paid'), tap('play_video'), tap('pause_video')],
    shows: 'full_screen',
    browserOnly: true,
  },
  { name: 'draft-review', steps: inReview, shows: 'Publish ad on Rovendix' },
  { name: 'draft-review-car', steps: [...inReview, tap('Car detail')], shows: 'Body Type' },
  { name: 'draft-review-inspection', steps: [...inReview, tap('Inspection report')], shows: 'Pricing' },
  { name: 'draft-review-pricing', steps: [...inReview, tap('Pricing')], shows: 'Update Last Price' },
  { name: 'draft-confirmation', steps: confirming, shows: 'Have you confirmed that the ad is accurate?' },
  { name: 'draft-live-by-now', steps: [openDraft('bargaining')], shows: 'live_ads' },
  {
    name: 'draft-published',
    steps: [...confirming, see('No'), tap('Yes')],
    shows: 'Go to my Seller Portal',
  },
];

/**
 * No stop can override the shared setup, since the type above excludes its keys.
 */
export const draftStops: Stop[] = stops.map((stop) => ({ ...withDraft, ...stop }));
