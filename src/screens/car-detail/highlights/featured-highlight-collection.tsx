/*
 * Builds the highlights block of the car page: an optional overview, a row that previews the
 * features and a row that previews the car's details. Both rows are pressable as a whole; each
 * logs its section and then opens a full page, handing over the data already loaded. The preview
 * tiles come in separately from the highlights, so they can be shown even when the highlights are
 * missing.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { PressArea } from '@/components/buttons/press-area';
import { DotSeprator } from '@/components/layout/separators';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { appScreens } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import { NavigationService } from '@/navigation/navigation-service';
import type { CarFact, CarFeatureHighlights } from '@/network/operations/car-extras';
import type { PictureTile } from '@/network/wire';
import { CarDetailInfoStyles as shared } from '../info/styles';
import { SectionDivider } from '../shared/section-divider';
import { SectionTitle } from '../shared/section-title';
import { TileGrid } from '../shared/tile-grid';
import { Overview } from './overview';

type RowProps = {
  /** Missing when its request failed; the rows still open their pages. */
  highlightsData: CarFeatureHighlights | undefined;
  /**
   * Optional; without it the rows open their pages and log nothing.
   */
  logSectionEvent?: (section: string) => void;
};

type FeatureRowProps = RowProps & { features: readonly PictureTile[] };

const { colors } = AppTheme;
const SECTIONS = AnalyticsEventNames.CAR_DETAIL_SECTIONS;
const GAP = 22;

/**
 * The overview brings its own divider, so leaving it out does not put two dividers in a row.
 */
export function FeaturedHighlightCollection({ features, ...row }: FeatureRowProps) {
  return (
    <>
      <SectionDivider below={GAP} />
      {!!row.highlightsData?.overviews?.data?.length && (
        <>
          <Overview data={row.highlightsData} />
          <SectionDivider below={GAP} />
        </>
      )}
      <DetailFeatureRow features={features} {...row} />
      <SectionDivider below={GAP} />
      <DetailAboutCarRow {...row} />
    </>
  );
}

/**
 * The row draws `features`, but the page it opens gets `highlightsData`. The two can differ: tiles
 * may show here while the page receives no data and falls back to an empty list.
 */
function DetailFeatureRow({ features, highlightsData, logSectionEvent }: FeatureRowProps) {
  const title = useTranslation('filter_label_3');

  function openFeatures() {
    logSectionEvent?.(SECTIONS.features);
    NavigationService.navigate(appScreens.car_highlights, { data: highlightsData });
  }

  return (
    <PressArea onPress={openFeatures} style={[shared.section, styles.row]}>
      <SectionTitle title={title} />
      {features.length > 0 ? (
        <TileGrid isPreview tiles={features} />
      ) : (
        <Text isDynamic style={styles.none}>
          no_feature_available
        </Text>
      )}
    </PressArea>
  );
}

function DetailAboutCarRow({ highlightsData, logSectionEvent }: RowProps) {
  const title = useTranslation('car_details');
  // The empty object lets this destructuring work when the highlights or their aboutCar part are
  // missing. Both names are then undefined, the facts vanish and only the closing label is left.
  const { preview, data } = highlightsData?.aboutCar ?? {};

  function openDetails() {
    logSectionEvent?.(SECTIONS.car_details);
    // Passes on just the sections, which is what AboutCar reads from its params; undefined is fine
    // there.
    NavigationService.navigate(appScreens.about_car_screen, { data });
  }

  return (
    <PressArea onPress={openDetails} style={[shared.section, styles.row]}>
      <SectionTitle title={title} />
      <View style={[shared.row, styles.facts]}>
        <Fact fact={preview?.firstOwner} />
        <Fact fact={preview?.spec} />
        <Text isDynamic style={[styles.more, faces.medium]}>
          more_bottom_label
        </Text>
      </View>
    </PressArea>
  );
}

/**
 * The dot follows the fact because the closing label always comes after it. A missing fact takes
 * its dot along, so none is left at the start. With a title alone and then a title with a value,
 * the line reads: title, dot, title: value, dot, label.
 */
function Fact({ fact }: { fact: CarFact | undefined }) {
  if (!fact) return null;

  return (
    <>
      <Text>
        <Text style={faces.bold}>{fact.title}</Text>
        {!!fact.value && `: ${fact.value}`}
      </Text>
      <DotSeprator containerStyle={styles.dot} />
    </>
  );
}

/**
 * The facts may wrap, so long ones continue on a second line instead of being cut off.
 */
const styles = StyleSheet.create({
  row: { gap: 12, paddingTop: 20 },
  none: { color: colors.gray_700 },
  facts: { flexWrap: 'wrap' },
  dot: { marginTop: 0, marginHorizontal: 8 },
  more: { color: colors.primary_500 },
});
