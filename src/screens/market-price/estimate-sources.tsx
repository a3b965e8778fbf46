/*
 * Shows a question as heading and, below it, a row of fixed sources, each an icon in a disc over a
 * label. The row is built from `SOURCES`, so adding or reordering entries there is enough to
 * change it. The caller only places the block through `style`.
 */
import { Fragment } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { HorizontalDivider } from '@/components/layout/dividers';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';

const { colors, typography } = AppTheme;

/**
 * The labels are translation keys and also serve as React keys, so no two entries may share one.
 */
const SOURCES = [
  { icon: AppIcons.TRENDING_UP_ICON, label: 'ps_market_data' },
  { icon: AppIcons.IC_PRICING_CHART, label: 'ps_recent_transactions' },
  { icon: AppIcons.CAR_GPT_IC_OFFER, label: 'intro_sub_label_8' },
];

/** What a market value is estimated from. */
export function EstimateSources({ style }: { style: StyleProp<ViewStyle> }) {
  // A divider comes before every source but the first: three sources get two dividers, with none
  // at the outer ends. The key sits on the `Fragment` because each step may yield two siblings.
  return (
    <View style={style}>
      <Text isDynamic role="heading" style={[faces.medium, styles.question]}>
        how_was_the_value_estimated
      </Text>
      <View style={styles.sources}>
        {SOURCES.map(({ icon, label }, place) => (
          <Fragment key={label}>
            {place > 0 && <HorizontalDivider containerStyle={styles.divider} />}
            <View style={styles.source}>
              <View style={styles.disc}>
                <Icon avoidTransform source={icon} size={16} tintColor={colors.black} />
              </View>
              <Text isDynamic style={[faces.medium, styles.label]}>
                {label}
              </Text>
            </View>
          </Fragment>
        ))}
      </View>
    </View>
  );
}

/**
 * The sources share the leftover width equally on top of their own content, and shrink when labels
 * are long, so the row stays within the screen.
 */
const styles = StyleSheet.create({
  question: { fontSize: typography.md },
  sources: { flexDirection: 'row', marginTop: 15 },
  source: { flexGrow: 1, flexShrink: 1, alignItems: 'center', gap: 6, paddingHorizontal: 4 },
  divider: { height: 40, alignSelf: 'center' },
  disc: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: colors.primary_100,
  },
  label: { textAlign: 'center' },
});
