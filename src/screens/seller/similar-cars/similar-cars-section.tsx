/*
 * Fetches cars comparable to the seller's and shows them as a row of cards that scrolls sideways.
 * The hook owns the request and the list, and the component only decides whether the list is long
 * enough to show. Loading, a failed request and too few cars all look the same to the seller: the
 * section is absent.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import { logData } from '@/helpers/debug-helpers';
import { useLatest } from '@/helpers/use-latest';
import { ApiService } from '@/network/api-service';
import type { AdDetails } from '@/network/operations/seller-portal-data';
import type { CarPricedElsewhere } from '@/network/operations/seller-pricing';
import type { Id } from '@/network/wire';
import { SimilarCarCard } from './similar-car-card';

type Props = { carId: Id; adDetailsData?: Partial<Pick<AdDetails, 'year' | 'makeModel'>> };

const { colors, styleConstants, typography } = AppTheme;
const MARGIN = styleConstants.universal_margin;

/** Fewer are no comparison. */
const FEWEST_CARS = 3;

function useSimilarCars(carId: Id) {
  const [cars, setCars] = useState<CarPricedElsewhere[]>([]);
  const latest = useLatest();

  useEffect(() => {
    // The check is asked again when the reply arrives, so a slow answer for an earlier carId
    // cannot overwrite the list of the present one.
    const isCurrent = latest.begin();
    // Empties the list at once, or the previous car's prices would stand under the new car's
    // heading until the reply came. A failure or a body that is not an array leaves it empty.
    setCars([]);
    ApiService.sharedInstance.getSellerPortalSimilarCars(carId).then(
      (body) => isCurrent() && Array.isArray(body) && setCars(body),
      (error) => logData('similar cars', error),
    );
  }, [carId, latest]);

  return cars;
}

/** What other sites ask for cars like the seller's. Its words are English in every language. */
export function SimilarCarsSection({ carId, adDetailsData }: Props) {
  const cars = useSimilarCars(carId);
  // Two cars show nothing, three show the section.
  if (cars.length < FEWEST_CARS) return null;

  return (
    <View style={styles.section}>
      <Text role="heading" numberOfLines={2} style={[styles.heading, faces.bold]}>
        {`Pricing of ${adDetailsData?.year?.text ?? ''} ${adDetailsData?.makeModel?.text ?? ''}`}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {cars.map((car) => (
          <SimilarCarCard key={car.id} car={car} />
        ))}
      </ScrollView>
      <Text style={styles.footer}>List is updated every 3 days</Text>
    </View>
  );
}

/**
 * The row has its margin as padding inside the scrolled content, so the first card lines up with
 * the heading while the others can slide to the section's edge.
 */
const styles = StyleSheet.create({
  section: { gap: 12 },
  heading: { marginHorizontal: MARGIN, fontSize: typography.lg },
  cards: { gap: 12, paddingHorizontal: MARGIN },
  footer: { marginHorizontal: MARGIN, color: colors.gray_700 },
});
