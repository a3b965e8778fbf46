/*
 * Lays out four market figures in two rows of two tiles, with the promotional video and its
 * caption below them. The figures come ready in the data prop and nothing is fetched here; the
 * blur flag is merely handed on to the video, which pauses on it.
 */
import { StyleSheet, View } from 'react-native';
import { HorizontalDivider } from '@/components/layout/dividers';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import { UIConstants } from '@/constants/ui-constants';
import { formatNumber } from '@/helpers/numbers';
import type { AdDetail, PrePublishingCarData } from '@/network/operations/pre-publishing-data';
import { VideoAd } from './video-ad';

/**
 * The analytics may be null in the ad's data, so the caller has to rule that out before it renders
 * this block.
 */
type Props = { data: NonNullable<PrePublishingCarData['analyticsData']>; isScreenBlured: boolean };

const { colors, typography } = AppTheme;

export function PrePublishingAnalytics({ data, isScreenBlured }: Props) {
  return (
    <View style={styles.block}>
      <Text style={[styles.text, faces.medium]}>
        Rovendix is a popular destination to sell your car! Here are yesterday’s stats:
      </Text>
      <View style={styles.row}>
        <Tile {...data.sellRequests} />
        <HorizontalDivider />
        <Tile {...data.buyers} />
      </View>
      <View style={styles.row}>
        <Tile {...data.adView} />
        <HorizontalDivider />
        <Tile {...data.priceWatchers} />
      </View>
      <VideoAd isCovered={isScreenBlured} />
      <Text style={styles.text}>
        Wondering how Rovendix can get you a better deal compared to car buying and other advertising
        platforms? Find out in this 1 min video!
      </Text>
    </View>
  );
}

/**
 * The figure arrives as text and is parsed in base 10 before it is formatted: "120" becomes the
 * number 120, and any decimals would be dropped.
 */
function Tile({ title, text = '' }: AdDetail) {
  return (
    <View style={styles.tile}>
      <Text style={styles.label}>{title}</Text>
      <Text style={[styles.figure, faces.bold]}>{formatNumber(Number.parseInt(text, 10))}</Text>
    </View>
  );
}

/**
 * Each row has a fixed height, and flex 1 lets its two tiles share the width equally whatever the
 * length of their titles.
 */
const styles = StyleSheet.create({
  block: { gap: 15, marginTop: 40, marginBottom: 35 },
  text: { fontSize: typography.md, lineHeight: 21, textAlign: 'center' },
  row: { height: 70, flexDirection: 'row', gap: 15 },
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderRadius: 10,
    backgroundColor: UIConstants.LIGHT_PEACH_COLOR,
  },
  label: { color: colors.gray_700 },
  figure: { fontSize: typography.xlg20 },
});
