/*
 * Shows the inspection section of the car page: category cards and a scratches card for an
 * inspected car, or a banner with a contact button for one without an inspection. The raw report
 * is first reduced to categories with findings and to scratch rows, and for an inspected car these
 * decide whether the section appears at all. showInspection then picks the body inside a shared
 * header and box. The loading version reuses the same outer styles.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/pictures/icon';
import { Spinner } from '@/components/progress/spinners';
import { InspectionSectionHeader } from '@/components/section-headers/inspection-section-header';
import { LoadingInspectionSectionHeader } from '@/components/section-headers/loading-inspection-section-header';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { ImageAsset } from '@/constants/image-asset';
import type { CarInspectionReport } from '@/network/operations/car-extras';
import type { KnownCar } from '@/search/car/known-car';
import { DetailInspectionCategoryItem } from '@/widgets/inspection/detail-inspection-category-item';
import { categoriesOf, hasFindings } from '@/widgets/inspection/rules';
import { NoReportBanner } from './no-report-banner';
import { createScratchesData } from './rules';
import { ScratchesCard } from './scratches-card';

type InspectionReportProps = {
  data: CarInspectionReport['inspection'];
  scratches: CarInspectionReport['scratches'];
  imagesServerName: string | undefined;
  algoliaData: KnownCar;
  /** False for a car that its seller manages. */
  showInspection: boolean;
  /**
   * Reaches only the banner, so it has no effect while showInspection is true.
   */
  onCallMePressed: () => void;
};

const { colors, styleConstants, tempConstant } = AppTheme;

export function InspectionReport(props: InspectionReportProps) {
  const { data, imagesServerName, algoliaData, showInspection, onCallMePressed } = props;
  // Failed points alone are enough for a card: a category with 0 passed and 2 failed stays, one
  // with 0 and 0 goes.
  const categories = categoriesOf(data).filter(hasFindings);
  const scratches = createScratchesData(props.scratches);
  // All three conditions must hold. Scratches alone keep the section, and a car without an
  // inspection gets its banner however empty the data is.
  if (showInspection && categories.length === 0 && scratches.rows.length === 0) return null;

  // The cards are keyed by iconLabel, which must therefore differ between categories. The
  // scratches card is drawn even without rows when some category has findings, and then shows its
  // empty state.
  return (
    <View style={styles.section}>
      <InspectionSectionHeader
        isDynamic
        title="label_inspection_report"
        subtitleText={data?.date}
        showInspection={showInspection}
      />
      <View style={styles.box}>
        {showInspection ? (
          <>
            <View style={styles.legends}>
              <Legend icon={AppIcons.TICK_ICON_SMALL} label="label_passed" />
              <Legend icon={AppIcons.NOT_PASSED_ICON} label="imperfection" />
            </View>
            <View style={styles.cards}>
              {categories.map((category) => (
                <DetailInspectionCategoryItem key={category.iconLabel} isDetailPage {...category} />
              ))}
              <ScratchesCard scratches={scratches} imagesServerName={imagesServerName} />
            </View>
            <Text isDynamic style={styles.note}>
              detail_page_text_7_1
            </Text>
          </>
        ) : (
          <NoReportBanner algoliaData={algoliaData} onCallMePressed={onCallMePressed} />
        )}
      </View>
    </View>
  );
}

/**
 * Needs nothing of the report, so it can stand in the section's place before any data is there.
 */
export function LoadingInspectionComponent() {
  return (
    <View style={styles.section}>
      <LoadingInspectionSectionHeader isDynamic title="label_inspection_report" />
      <View style={styles.box}>
        <Spinner style={styles.spinner} />
      </View>
    </View>
  );
}

/**
 * The label is a translation key. Each legend has flex 1, so the two share the row equally.
 */
function Legend({ icon, label }: { icon: ImageAsset; label: string }) {
  return (
    <View style={styles.legend}>
      <Icon avoidTransform source={icon} size={20} />
      <Text isDynamic>{label}</Text>
    </View>
  );
}

/**
 * The box has no top border and rounds only its lower corners, so that it continues the header
 * above. Hidden overflow clips its content to those corners.
 */
const styles = StyleSheet.create({
  section: { marginHorizontal: styleConstants.universal_margin, marginTop: 20, marginBottom: 10 },
  box: {
    overflow: 'hidden',
    borderBottomLeftRadius: 13,
    borderBottomRightRadius: 13,
    borderWidth: styleConstants.border_width,
    borderTopWidth: 0,
    borderColor: colors.gray_300,
    backgroundColor: tempConstant.NEW_LIGHT_GRAY_BG_COLOR,
  },
  legends: { height: 64, flexDirection: 'row', alignItems: 'center', backgroundColor: colors.white },
  legend: { flex: 1, alignItems: 'center', gap: 4 },
  cards: { gap: 10, paddingHorizontal: 10, paddingTop: 12 },
  note: {
    paddingHorizontal: 18,
    paddingTop: 20,
    paddingBottom: 25,
    color: colors.gray_700,
    lineHeight: 18,
    textAlign: 'center',
  },
  spinner: { marginVertical: 20 },
});
