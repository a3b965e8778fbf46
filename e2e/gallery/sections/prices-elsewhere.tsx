/*
 * Shows the similar-cars section edge to edge for a fixed car, with the id picked by edition:
 * 20001 when `isKSA()` holds, 10001 otherwise.
 */
import { isKSA } from '@/constants/edition';
import { SimilarCarsSection } from '@/screens/seller/similar-cars/similar-cars-section';
import { Specimen, say } from '../specimen';

export function PricesElsewhere() {
  const adDetailsData = { year: { text: '2021' }, makeModel: { text: say('Toyota Prado', 'تويوتا برادو') } };
  return (
    <Specimen edgeToEdge name="SimilarCarsSection">
      <SimilarCarsSection carId={isKSA() ? 20_001 : 10_001} adDetailsData={adDetailsData} />
    </Specimen>
  );
}
