import { BEFORE_THE_TOUR } from '../../support/undisturbed.ts';
import { follow, openDemoCar, type Step, type Stop, scrollTo, see, tap } from '../stop.ts';

const backHome: Step = (visitor) => visitor.call('navigation.resetToHome');
const searchForCruisers: Step = (visitor) =>
  follow(`rovendix://${visitor.edition}/used-cars/toyota/land-cruiser?minprice=150&minyear=2018`)(visitor);

export const homeStops: Stop[] = [
  { name: 'home', steps: [backHome], shows: 'search_by_body_type' },
  {
    name: 'home-of-a-buyer',
    account: 'buyer',
    steps: [
      searchForCruisers,
      see('save_alert_sub_label'),
      backHome,
      see('your_searches'),
      tap('set_up_alert_label'),
      see('disable_alerts_label'),
      tap('body_type_2'),
      see('car_badges_5'),
      backHome,
    ],
    shows: 'upcoming_appointments',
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
