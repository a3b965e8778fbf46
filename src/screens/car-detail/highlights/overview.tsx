/*
 * Lists the overview rows of a car with dividers between them and explains a row when its info
 * icon is pressed. The press goes from Row to bottomSheetHandling, which asks explanationOf what
 * belongs to that row and then either opens a page or fills the bottom sheet. One sheet serves all
 * rows, so its state holds the texts of the row pressed last together with its visibility.
 */
import { Fragment, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { VerticalDivider } from '@/components/layout/dividers';
import { Icon } from '@/components/pictures/icon';
import { BottomSheetV2 } from '@/components/sheets/bottom-sheet-v2';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { CarFeatureHighlights, OverviewRow } from '@/network/operations/car-extras';
import { CarDetailInfoStyles as shared } from '../info/styles';
import { openSellingPoint } from '../shared/open-selling-point';
import { explanationOf, hasInfo } from './rules';

const { colors, styleConstants, typography } = AppTheme;

/** Warranty, service contract and service history. */
export function Overview({ data }: { data: CarFeatureHighlights }) {
  // The texts stay while the sheet slides away.
  const [sheet, setSheet] = useState({ isVisible: false, header: '', body: '' });

  // explanationOf answers with either a page or a sheet, so testing page is enough to tell them
  // apart. For the sheet, visibility, header and body are set in one update, so it cannot open
  // with the texts of a row pressed earlier.
  function bottomSheetHandling(row: OverviewRow) {
    const explanation = explanationOf(row, data);
    if (explanation.page) openSellingPoint(explanation.page);
    else setSheet({ isVisible: true, ...explanation.sheet });
  }

  // The React key joins t_key and key, so two rows may share one of them but not both. A divider
  // comes before a row unless it is the first, which gives three rows two dividers. Without
  // overviews the optional chain yields undefined and no rows are drawn.
  return (
    <View style={[shared.section, styles.rows]}>
      {data.overviews?.data?.map((row, place) => (
        <Fragment key={`${row.t_key}${row.key}`}>
          {place > 0 && <VerticalDivider />}
          <Row row={row} onInfoPress={() => bottomSheetHandling(row)} />
        </Fragment>
      ))}
      <BottomSheetV2
        isHeaderTextDynamic
        visible={sheet.isVisible}
        headerText={sheet.header}
        onPressClose={() => setSheet({ ...sheet, isVisible: false })}
      >
        <ScrollView>
          <Text isDynamic style={styles.explanation}>
            {sheet.body}
          </Text>
        </ScrollView>
      </BottomSheetV2>
    </View>
  );
}

/**
 * The two keys of a row have different tasks: key is shown as the label, while t_key picks the
 * icon and, through hasInfo, can rule out the info button.
 */
function Row({ row, onInfoPress }: { row: OverviewRow; onInfoPress: () => void }) {
  const translate = useTranslate();
  // A t_key with no entry here leaves the icon out, but its box keeps the width of 20, so the
  // texts of all rows still start at the same place.
  const icon = AppIcons.newOverView[row.t_key];

  // An unverified value gets a translated note in brackets after its title. The label may shrink,
  // which leaves room for the info icon beside a long one.
  return (
    <View style={styles.row}>
      <View style={styles.icon}>{!!icon && <Icon avoidTransform source={icon} size={20} />}</View>
      <View style={styles.texts}>
        <View style={[shared.row, styles.labelLine]}>
          <Text style={[styles.label, faces.medium]}>{row.key}</Text>
          {hasInfo(row) && (
            <PressArea
              aria-label={`${translate('more_info')}: ${row.key}`}
              hitSlop={12}
              onPress={onInfoPress}
            >
              <Icon avoidTransform source={AppIcons.IC_INFO_ICON} size={18} />
            </PressArea>
          )}
        </View>
        <Text style={styles.value}>
          {row.verified ? row.title : `${row.title} (${translate('not_verified')})`}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: styleConstants.universal_margin, paddingTop: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 20 },
  texts: { flex: 1, gap: 4 },
  labelLine: { gap: 6 },
  label: { flexShrink: 1, fontSize: typography.md },
  value: { color: colors.gray_700 },
  explanation: { paddingTop: 6, paddingBottom: 24, fontSize: typography.md, lineHeight: 22 },
});
