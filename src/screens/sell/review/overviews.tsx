/*
 * Draws two collapsible cards of the review page, one for the car's details and features and one
 * for its inspection findings. Both only display what they are given: which features to show and
 * how findings are grouped is decided by the imported rules. Missing car details leave the grids
 * empty.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { VerticalDivider } from '@/components/layout/dividers';
import { CustomImage } from '@/components/pictures/custom-image';
import { PhotoImageURL } from '@/helpers/market/photo-image-url';
import type {
  CarFeature,
  InspectionFindings,
  ReviewCarDetails,
} from '@/network/operations/pre-publishing-data';
import { DetailInspectionCategoryItem } from '@/widgets/inspection/detail-inspection-category-item';
import { categoriesOf } from '@/widgets/inspection/rules';
import { CarDetailsItem } from '../car-details-item';
import { ReviewCard } from './review-card';
import { featuresOf } from './rules';

/**
 * Counted from zero, so the line is drawn just before the seventh detail. At two cells to a row
 * that puts it under the third full row, and six or fewer details get no line inside the grid.
 */
const DETAILS_ABOVE_LINE = 6;

/**
 * Rows are keyed by title and text together, so two with the same title stay distinct as long as
 * their texts differ. A detail without text still gets its cell, reading N/A.
 */
export function CarDetailsOverview({ carDetails }: { carDetails?: ReviewCarDetails }) {
  return (
    <ReviewCard title="Car detail">
      <View style={[styles.grid, styles.details]}>
        {carDetails?.adDetailsData?.map(({ title, text }, place) => (
          <Fragment key={`${title} ${text}`}>
            {place === DETAILS_ABOVE_LINE && <VerticalDivider />}
            <View style={styles.detail}>
              <CarDetailsItem title={title} text={text || 'N/A'} />
            </View>
          </Fragment>
        ))}
      </View>
      <VerticalDivider />
      <View style={styles.grid}>
        {featuresOf(carDetails).map((feature) => (
          <CarFeatureItem key={feature.key} feature={feature} />
        ))}
      </View>
    </ReviewCard>
  );
}

/**
 * The cell keeps its quarter of the row even when there is no picture address, so the icons after
 * it stay in their columns.
 */
function CarFeatureItem({ feature }: { feature: CarFeature }) {
  const uri = PhotoImageURL.photoInstance.baseUrlPrefix(feature.icon, true);
  return (
    <View style={styles.feature}>
      {!!uri && (
        <CustomImage
          avoidTransform
          source={{ uri }}
          alt={feature.key}
          priority="high"
          resizeMode="contain"
          style={styles.featureIcon}
        />
      )}
    </View>
  );
}

/**
 * `isDetailPage` is set after the spread, so a field of that name in a category could not override
 * it.
 */
export function InspectionOverview({ inspection }: Pick<InspectionFindings, 'inspection'>) {
  return (
    <ReviewCard title="Inspection report">
      <View style={styles.report}>
        {categoriesOf(inspection).map((category) => (
          <DetailInspectionCategoryItem key={category.iconLabel} {...category} isDetailPage={false} />
        ))}
      </View>
    </ReviewCard>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  details: { rowGap: 14 },
  detail: { width: '50%', paddingEnd: 8 },
  report: { gap: 6, marginHorizontal: -10, marginBottom: -10 },
  feature: { width: '25%', alignItems: 'center' },
  featureIcon: { width: '80%', height: 80 },
});
