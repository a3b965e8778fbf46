/*
 * Feeds the small ad card and the buyer feedback item with made-up entries, so their states can be
 * compared side by side. One car, one appointment and a builder for offers supply the data.
 * Pressing a card in the specimen with both kinds reports the `itemType` of the pressed entry,
 * which tells the two apart.
 */
import { useState } from 'react';
import type { PriceOffer } from '@/network/operations/buyer-actions';
import { settings } from '@/platform/settings';
import type { OwnEntry } from '@/search/car/buyer-action-params';
import { SmallAdCard } from '@/widgets/small-ad-card/small-ad-card';
import { UserFeedbackItem } from '@/widgets/user-feedback/user-feedback-item';
import { Specimen, say } from '../specimen';

/**
 * `as const` keeps the literal types; as plain strings these values could not be passed to
 * `offerThatIs`. A state added here gets its own item below, keyed by its name.
 */
const STATES = ['not_accepted', 'accepted', 'counter', 'invited', 'last_price_sent', 'rejected'] as const;

/**
 * The three amounts differ, so the card reveals which one it uses in a given state. Only
 * `not_accepted` has no seller update; `counter`, for example, gets one dated a day after the
 * offer was created.
 */
const offerThatIs = (status: PriceOffer['status']): OwnEntry => ({
  itemType: 'offer',
  status,
  price: 48_000,
  counter_list: 50_000,
  last_price: 51_000,
  created_at: '2025-03-01 10:00:00',
  updated_by_seller_at: status === 'not_accepted' ? null : '2025-03-02 10:00:00',
});

export function BuyerCards() {
  const [pressed, setPressed] = useState('');
  // The second `SmallAdCard` spreads this car first and then overrides the banner, the year and
  // the price flag, so those three fields account for any difference between the two cards.
  const car = {
    bannerImage: `${settings.APP_API_URL}cars/10001/side?w=240`,
    name: say('Toyota Prado VXR', 'تويوتا برادو VXR'),
    listingPrice: 145_000,
    price_higher_than_recommended: 0,
    year: 2021,
  };
  const appointment: OwnEntry = {
    itemType: 'appointment',
    type: say('Test drive', 'تجربة قيادة'),
    date: '2026-01-05',
    time: '16:30',
    address: say('Al Barsha, Dubai', 'البرشاء، دبي'),
  };

  return (
    <>
      <Specimen name="SmallAdCard">
        <SmallAdCard item={car} />
        <SmallAdCard item={{ ...car, bannerImage: '', year: 0, price_higher_than_recommended: 1 }} />
      </Specimen>
      <Specimen edgeToEdge name="UserFeedbackItem, with both cards" report={pressed}>
        <UserFeedbackItem
          data={[appointment, offerThatIs('counter')]}
          onPressItem={({ itemType }) => setPressed(itemType)}
        />
      </Specimen>
      <Specimen edgeToEdge name="UserFeedbackItem, an offer in each state">
        {STATES.map((status) => (
          <UserFeedbackItem key={status} data={[offerThatIs(status)]} />
        ))}
      </Specimen>
      <Specimen edgeToEdge name="UserFeedbackItem, loading">
        <UserFeedbackItem loading data={[]} />
      </Specimen>
    </>
  );
}
