/*
 * Shows the home screen as a newcomer, a returning buyer and a visitor of the introductory tour
 * see it. The buyer's home depends on what was done before, so those stops search or open a car
 * first and then return.
 */
import { BEFORE_THE_TOUR } from '../../support/undisturbed.ts';
import { follow, openDemoCar, type Step, type Stop, scrollTo, see, tap } from '../stop.ts';

const backHome: Step = (visitor) => visitor.call('navigation.resetToHome');
const searchForCruisers: Step = (visitor) =>
  follow(
    `rovendix://${visitor.edition}/used-cars/toyota/land-cruiser?minprice=150&minyear=2018&bodystyle=suv&maxmileage=90`,
  )(visitor);

/**
 * Waiting for the search or the recommendations before going home gives that visit time to
 * register.
 */
export const homeStops: Stop[] = [
  { name: 'home-of-a-newcomer', steps: [backHome], shows: 'search_by_body_type' },
  {
    name: 'home-of-a-buyer',
    account: 'buyer',
    steps: [searchForCruisers, see('save_alert_sub_label'), backHome, tap('set_up_alert_label')],
    shows: 'disable_alerts_label',
  },
  {
    name: 'home-carousels',
    account: 'buyer',
    steps: [openDemoCar('inspected'), see('recommended_for_you'), backHome, scrollTo('your_favorites')],
    shows: 'recently_viewed',
  },
  {
    name: 'home-tour',
    stored: BEFORE_THE_TOUR,
    steps: [see('a_new_home_for_your_notifications')],
    shows: 'dismiss',
  },
];
