/*
 * Exercises the car list: its chips, saved-search alerts, recommendations, empty results and
 * errors. Searches are made by following a link for the visitor's edition, and the step lists wait
 * for a known label before going on. That wait matters where a fault follows, because the list
 * should have loaded normally before the next request fails.
 */
import { NOT_YET_RATED } from '../../support/undisturbed.ts';
import { fault, follow, open, openCar, type Step, type Stop, scrollTo, see, tap } from '../stop.ts';

const SAVE = 'save_search_label_alert';

const openList = [open('Browse'), see('car_badges_5')];
/**
 * With uae as the edition, searchFor('toyota') follows the link ending in uae/used-cars/toyota.
 */
const searchFor =
  (path: string): Step =>
  (visitor) =>
    follow(`rovendix://${visitor.edition}/used-cars/${path}`)(visitor);
const cruisers = [...openList, searchFor('toyota/land-cruiser'), see('save_alert_sub_label')];

/**
 * Waits for the recommendations before going back, so the car page has got that far before the
 * search begins.
 */
const lookAtCar: Step[] = [
  openCar('inspectionStatus=8'),
  see('recommended_for_you'),
  (visitor) => visitor.call('navigation.goBack'),
];

const openFeatured: Step = async (visitor) => {
  // Looks up two cars in turn, one with a price drop and one from a certified dealer; their order
  // here is their order in the listing.
  const hits = [await visitor.findCar('price_dropped=1'), await visitor.findCar('certified_dealer_id>0')];
  await open('FeaturedListing', { data: { hits, noOfPages: 0, isDeepLinked: true, eventId: 86 } })(visitor);
};

export const browseStops: Stop[] = [
  { name: 'browse', steps: [open('Browse')], shows: 'car_badges_5' },
  {
    name: 'browse-chips',
    steps: [...openList, tap('car_badges_2'), tap('car_badges_5')],
    shows: 'save_alert_sub_label',
  },
  { name: 'browse-alert-on', steps: [...cruisers, tap(SAVE)], shows: 'subscribe_to_alerts_5' },
  {
    name: 'browse-alert-failed',
    steps: [...cruisers, fault({ path: 'add-wish-list', status: 500 }), tap(SAVE)],
    shows: 'generic_error_message',
    failures: ['add-wish-list'],
  },
  {
    name: 'browse-recommended',
    steps: [...lookAtCar, searchFor('toyota'), see('save_alert_sub_label'), scrollTo('recommended_for_you')],
    shows: 'see_all',
  },
  { name: 'browse-no-results', steps: [...lookAtCar, searchFor('zeppelin')], shows: 'set_up_alert_label' },
  {
    name: 'browse-alert-created',
    steps: [...openList, searchFor('zeppelin'), tap('set_up_alert_label')],
    shows: 'alert_created_label',
  },
  {
    name: 'browse-failed',
    steps: [...openList, fault({ path: 'indexes', status: 400 }), tap('car_badges_5')],
    shows: 'generic_error_message',
    failures: ['indexes'],
  },
  {
    name: 'browse-rating',
    stored: { ...NOT_YET_RATED, AD_DETAIL_VIEWS_COUNT: '2' },
    steps: [open('Browse')],
    shows: 'rate_dialog_text_1',
  },
  { name: 'featured-listing', steps: [openFeatured], shows: 'event_86_title' },
];
