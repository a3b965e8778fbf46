/*
 * Joins the tier's bar to the sheet that explains it. The page's car decides the tier, and a press
 * on the bar logs the event and opens the sheet, whose visibility is the only state held here.
 */
import { useState } from 'react';
import { logAdTypeBottomSheetFirebaseEvents } from '@/helpers/event-log';
import { isCarSold } from '@/helpers/market/listings';
import { isDrevonDealerCar, isKnownAsInspected } from '@/search/car/record-rules';
import { isDealerCar } from '@/search/listing-hit';
import { getTier } from '@/search/tier';
import { TierSheet } from '@/widgets/tier-sheet/tier-sheet';
import type { CarPage } from '../loading/car-load';
import { AdType } from './ad-type';
import { getTierLook } from './rules';

/** The tier's bar, and the sheet that explains it. */
export function TierSection({ page }: { page: CarPage }) {
  const { algoliaData: car, carFeatureHighlightsData: highlights } = page;
  const [isExplained, setExplained] = useState(false);
  const isInspected = isKnownAsInspected(car);
  // The bar works out its tier from the same two facts through the same function, so bar and sheet
  // agree.
  const tier = getTier(isDealerCar(car), isInspected);

  function explain() {
    // The sold flag can be left out here, as it changes only the gradient and not the event type.
    logAdTypeBottomSheetFirebaseEvents(getTierLook(tier).eventType);
    setExplained(true);
  }

  // Either source is enough to show the car as sold, the page's own flag or the one on the car.
  // The bar then hands on no press, so the sheet cannot be opened from it.
  return (
    <>
      <AdType
        isDealerCar={isDealerCar(car)}
        isInspected={isInspected}
        isSold={page.isCarSold || isCarSold(car.is_sold)}
        isLoading={page.isLoading}
        uspData={highlights.data?.whats_included}
        uspDataLoading={highlights.loading}
        onPress={explain}
      />
      <TierSheet
        kind={tier}
        visible={isExplained}
        onClose={() => setExplained(false)}
        imageUrl={car.dealership_info?.logo_small}
        drevonDealerCar={Number(isDrevonDealerCar(car))}
      />
    </>
  );
}
