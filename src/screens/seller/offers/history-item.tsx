/*
 * Draws one dated group of an offer's history as part of a vertical timeline: a chip with the day,
 * then each step with an arrow and its text. Short pieces of line join the steps to the chip and
 * the group to the one above it, so that groups stacked in order read as one line.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { formatShortDay } from '@/helpers/dates';
import type { OfferHistoryGroup } from '@/network/operations/seller-portal-data';

type Props = { index: number; groupBy?: string; historySubItems?: OfferHistoryGroup['historyItems'] };

const { colors } = AppTheme;
const ARROW_SIZE = 16;
/**
 * The line is placed from both sizes: 8 + 16 / 2 = 16, the middle of the arrow. It keeps meeting
 * the arrows when either constant changes.
 */
const INDENT = 8;

/** One day on an offer's timeline. The buyer's steps point back, the seller's ahead. */
export function HistoryItem({ index, groupBy = '2022-05-09', historySubItems = [] }: Props) {
  // The first group, at index 0, has nothing above it and so gets no line over its chip. Only the
  // steps of 'buyer' have their arrow mirrored.
  return (
    <View>
      {index > 0 && <View style={styles.link} />}
      <View style={styles.chip}>
        <Text style={faces.medium}>{formatShortDay(groupBy)}</Text>
      </View>
      {historySubItems.map(({ tText, actionBy }, place) => (
        <Fragment key={place}>
          <View style={styles.link} />
          <View style={styles.entry}>
            <View style={actionBy === 'buyer' && styles.mirrored}>
              <Icon source={AppIcons.IC_DETAIL_SHARE_RIGHT} size={ARROW_SIZE} tintColor={colors.gray_700} />
            </View>
            <Text style={styles.text}>{tText}</Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  link: {
    width: 1,
    height: 12,
    marginVertical: 3,
    marginStart: INDENT + ARROW_SIZE / 2,
    backgroundColor: colors.gray_500,
  },
  chip: {
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: colors.gray_200,
  },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingStart: INDENT },
  mirrored: { transform: [{ scaleX: -1 }] },
  text: { flex: 1, lineHeight: 18 },
});
