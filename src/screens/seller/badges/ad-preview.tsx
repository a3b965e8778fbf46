/*
 * Shows the published ad from the store as a listing card, with an optional caption over it. The
 * caller passes only what should look different from the ad; the rest is read from the ad itself.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import { getDealLabel, isBadgeActive } from '@/helpers/market/seller-badges';
import { usePublishedAd } from '@/store/use-published-ad';
import {
  ListingPreviewCell,
  type ListingPreviewCellProps,
} from '@/widgets/listing-preview/listing-preview-cell';

type AdPreviewProps = ListingPreviewCellProps & { hasCaption?: boolean };

const { colors, styleConstants, typography } = AppTheme;

/** The portal's ad as a card of the buyers' list; with its own deal tag and price unless others are given. */
export function AdPreview({ hasCaption, selectedBadge, ...changes }: AdPreviewProps) {
  const { ad } = usePublishedAd();

  // `changes` is spread last, so a prop passed in replaces the ad's value, even when it is
  // undefined. `selectedBadge` is taken out beforehand, so that undefined falls back to the ad's
  // own deal label.
  return (
    <View>
      {hasCaption && (
        <Text isDynamic style={styles.caption}>
          ad_look
        </Text>
      )}
      <View style={styles.card}>
        <ListingPreviewCell
          adDetailsData={ad.adDetailsData}
          bannerImage={ad.bannerImage}
          GCCspecs={ad.GCCspecs}
          carOption={ad.carOption}
          isFinance={ad.isFinance}
          firstOwner={ad.firstOwner}
          isNegotiable={isBadgeActive(ad.badges?.negotiable)}
          selectedBadge={selectedBadge ?? getDealLabel(ad.badges)}
          {...changes}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  caption: { marginBottom: 12, color: colors.gray_700, fontSize: typography.md },
  // The card brings its own margins.
  card: { marginHorizontal: -styleConstants.universal_margin },
});
