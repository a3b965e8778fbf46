/*
 * Draws one category of an inspection report as a card that opens and closes, with its pass and
 * fail counts in the header and its points inside. The component owns `expanded` and hands it with
 * a toggle to `InspectionCard`, which leaves the content out while closed. The counts come from
 * `countsOf` and the points from `items`, and nothing here makes the two agree. Both use `Mark` to
 * turn a status into an icon.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VerticalDivider } from '@/components/layout/dividers';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { lookup } from '@/constants/lookup';
import type { InspectionCategory, InspectionPoint } from '@/network/operations/car-extras';
import { InspectionCard } from './inspection-card';
import { countsOf, popoverHeight } from './rules';
import { ToolTip } from './tool-tip';

export type DetailInspectionCategoryItemProps = InspectionCategory & {
  /** A key of `INSPECTION_DICT`. */
  iconLabel: string;
  /** A buyer also reads the disclaimer; the seller does not. */
  isDetailPage: boolean;
};

const { colors, tempConstant, typography } = AppTheme;

/**
 * The labels are translation keys, resolved in `Mark` on render, and become the alternative text
 * of the icons.
 */
const MARKS = lookup({
  success: { icon: AppIcons.TICK_ICON_SMALL, label: 'label_passed' },
  fail: { icon: AppIcons.NOT_PASSED_ICON, label: 'imperfection' },
  unchecked: { icon: AppIcons.HYPHEN_ICON, label: 'label_not_checked' },
});

export function DetailInspectionCategoryItem(props: DetailInspectionCategoryItemProps) {
  const { heading, subHeading, items, disclaimer, iconLabel, isDetailPage } = props;
  const [expanded, setExpanded] = useState(false);
  const { passed, failed } = countsOf(props);

  // With both counts at 0 this is `false`, and the header gets no second row. With 3 passed and 0
  // failed the row holds only the passed count, since `Count` drops a zero.
  const counts = (passed > 0 || failed > 0) && (
    <View style={styles.counts}>
      <Count status="success" count={passed} />
      <Count status="fail" count={failed} />
    </View>
  );

  // The title of a point is its key, so titles must be unique within a category. A divider goes
  // before each point except the first, so none trails the list; the disclaimer brings its own.
  return (
    <InspectionCard
      title={heading}
      iconLabel={iconLabel}
      expanded={expanded}
      toggle={() => setExpanded(!expanded)}
      subView={counts}
    >
      {!!subHeading && <Text style={[styles.remark, styles.subHeading]}>{subHeading}</Text>}
      <View style={styles.points}>
        {items?.map((point, place) => (
          <Fragment key={point.title}>
            {place > 0 && <VerticalDivider containerStyle={styles.divider} />}
            <Point {...point} />
          </Fragment>
        ))}
      </View>
      {isDetailPage && (
        <>
          <VerticalDivider containerStyle={styles.lastDivider} />
          <Text style={styles.remark}>{disclaimer}</Text>
        </>
      )}
    </InspectionCard>
  );
}

/**
 * Without this guard a category with no failures would show the fail icon beside a 0.
 */
function Count({ status, count }: { status: string; count: number }) {
  if (count <= 0) return null;

  return (
    <View style={styles.count}>
      <Mark status={status} />
      <Text style={faces.bold}>{count}</Text>
    </View>
  );
}

/**
 * Only a failed point that has an `info` text gets the question mark; on other points the text is
 * not shown. The bubble is 200 wide and its height follows the length of the text: 150 characters
 * give 130.
 */
function Point({ title, status, info }: InspectionPoint) {
  const translate = useTranslate();

  return (
    <View style={styles.point}>
      <View style={styles.name}>
        <Text style={styles.title}>{title}</Text>
        {status === 'fail' && !!info && (
          <ToolTip
            label={`${translate('more_info')}: ${title}`}
            tooltipText={info}
            width={200}
            height={popoverHeight(info)}
          >
            <Icon source={AppIcons.OCTICON_QUESTION} size={14} />
          </ToolTip>
        )}
      </View>
      <Mark status={status} />
    </View>
  );
}

function Mark({ status }: { status: string }) {
  const translate = useTranslate();
  // The status is typed as any string, so there may be no entry for it; the point then keeps its
  // title and shows no mark.
  const mark = MARKS[status];
  return mark ? <Icon avoidTransform source={mark.icon} size={20} alt={translate(mark.label)} /> : null;
}

/**
 * `name` takes the free width, so the marks line up at the end of the rows. `flexShrink` lets a
 * long title wrap and leaves room for the question mark beside it.
 */
const styles = StyleSheet.create({
  counts: { flexDirection: 'row', gap: 10 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  remark: { color: colors.gray_700, lineHeight: 18 },
  subHeading: { marginTop: 15 },
  points: { marginTop: 20 },
  point: { minHeight: 20, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 2 },
  title: { flexShrink: 1, fontSize: typography.md },
  divider: { marginVertical: 10, backgroundColor: tempConstant.inspection_item_color },
  lastDivider: { marginTop: 10, marginBottom: 20 },
});
