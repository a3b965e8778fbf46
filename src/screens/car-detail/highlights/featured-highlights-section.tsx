/*
 * Decides what the car page shows in place of its highlights: nothing, placeholders, a card for
 * calling, a retry or the highlights themselves. The order of the checks matters, as the first
 * that applies wins.
 */
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components/layout/load-failure';
import { Loader } from '@/components/progress/loader';
import { WebLinking } from '@/helpers/web-linking';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import type { KnownCar } from '@/search/car/known-car';
import { CarDetailInfoStyles as shared } from '../info/styles';
import type { CarPage } from '../loading/car-load';
import { FeaturedHighlightCollection } from './featured-highlight-collection';
import { FeaturedMissingCard } from './featured-missing-card';
import { createFeatureListData, sharesFeatures } from './rules';

type FeaturedHighlightsSectionProps = {
  carData: KnownCar;
  carDetailData: CarDetailResponse | undefined;
  isSoldCar: boolean;
  carFeatureHighlightsData: CarPage['carFeatureHighlightsData'];
  errorOccurred: boolean;
  logCallEvent: () => void;
  logSectionEvent?: (section: string) => void;
};

const PLACEHOLDER_ROWS = [1, 2, 3, 4];

export function FeaturedHighlightsSection(props: FeaturedHighlightsSectionProps) {
  const { carData, carDetailData, isSoldCar, errorOccurred, logCallEvent, logSectionEvent } = props;
  const { loading, data, retry } = props.carFeatureHighlightsData;
  // The checks below read carDetailData, so they depend on this return.
  if (!carDetailData || isSoldCar) return null;

  if (loading) {
    return (
      <View style={[shared.section, styles.placeholder]}>
        {PLACEHOLDER_ROWS.map((row) => (
          <Loader key={row} height={50} />
        ))}
      </View>
    );
  }

  // Comes before the retry check: a car that does not share its features gets the card even if the
  // highlights failed to load.
  if (!sharesFeatures(carData, carDetailData)) {
    const callDealer = () => {
      WebLinking.openURL(`tel:${carDetailData.car?.callNumber || 0}`);
      logCallEvent();
    };
    return <FeaturedMissingCard onCallPress={callDealer} />;
  }

  if (retry) return <LoadFailure onRetry={retry} />;

  // After an error the tiles are made from the known car; otherwise they come from the highlights,
  // or from an empty list that the row answers with its own text.
  return (
    <FeaturedHighlightCollection
      features={errorOccurred ? createFeatureListData(carData) : (data?.highlights_rebrand?.data ?? [])}
      highlightsData={data}
      logSectionEvent={logSectionEvent}
    />
  );
}

const styles = StyleSheet.create({ placeholder: { gap: 10, marginTop: 22 } });
