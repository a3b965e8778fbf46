/*
 * Picks the logo for a listing: nothing for a sold car, the dealer's own picture for a certified
 * dealer who has one, and otherwise the mark of the listing's tier. A dealer's picture is measured
 * before it is drawn, and its pixel size and the window's width give the drawn size.
 */
import { useCallback } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CustomImage } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { measurePicture } from '@/components/pictures/measure-picture';
import { Loader } from '@/components/progress/loader';
import { getSafeORAutarkoLogo } from '@/helpers/market/listings';
import { useLoaded } from '@/platform/views/use-loaded';
import type { ListingHit } from '@/search/listing-hit';
import { calculateHeightWidth } from './rules';

type RatingInspectedLogoProps = {
  algoliaData: Partial<Pick<ListingHit, 'certified_dealer_id' | 'dealership_info'>>;
  isCarSold?: boolean;
  shouldShowInspection?: boolean;
  /** For the logo of the seller-managed tier. */
  imageStyle?: StyleProp<ImageStyle>;
};

/** The dealer's logo, or that of the listing's tier. */
export function RatingInspectedLogo(props: RatingInspectedLogoProps) {
  const { algoliaData, isCarSold, shouldShowInspection, imageStyle } = props;
  if (isCarSold) return null;

  // The id may be text or missing: '12' passes, while undefined becomes NaN, which is not above 0.
  const logo = Number(algoliaData.certified_dealer_id) > 0 && algoliaData.dealership_info?.logo_small;
  if (logo) return <DealerLogo uri={logo} />;

  // Leaving out shouldShowInspection counts as false, so imageStyle then applies; with true it is
  // ignored.
  return (
    <View style={styles.tier}>
      <Icon
        avoidTransform
        source={getSafeORAutarkoLogo({ autarko: !shouldShowInspection })}
        size={94}
        height={17}
        style={!shouldShowInspection && imageStyle}
      />
    </View>
  );
}

function DealerLogo({ uri }: { uri: string }) {
  const { width: screenWidth } = useWindowDimensions();
  // useCallback ties the function to uri, so a render with the same logo hands useLoaded the same
  // one.
  const pixels = useLoaded(useCallback(() => measurePicture(uri), [uri]));
  if (!pixels) return <Loader height={40} style={styles.unmeasured} />;

  return (
    <CustomImage
      avoidTransform
      source={{ uri }}
      resizeMode="stretch"
      cachePolicy="memory-disk"
      style={calculateHeightWidth(pixels, screenWidth)}
    />
  );
}

const styles = StyleSheet.create({
  tier: { width: 95, alignItems: 'flex-end' },
  unmeasured: { width: 100 },
});
