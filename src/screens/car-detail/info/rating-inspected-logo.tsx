import { useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CustomImage } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { Loader } from '@/components/progress/loader';
import { logData } from '@/helpers/debug-helpers';
import { getSafeORAutarkoLogo } from '@/helpers/listings';
import type { ListingHit } from '@/search/listing-hit';
import { calculateHeightWidth, type Size } from './logo-size';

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

  const logo = Number(algoliaData.certified_dealer_id) > 0 && algoliaData.dealership_info?.logo_small;
  if (logo) return <DealerLogo key={logo} uri={logo} />;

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
  const [pixels, setPixels] = useState<Size>();

  return (
    <View style={pixels ? calculateHeightWidth(pixels, screenWidth) : styles.unmeasured}>
      {!pixels && <Loader height={styles.unmeasured.height} />}
      <CustomImage
        avoidTransform
        // Scaled down to its box, a picture would report that size and not its own.
        allowDownscaling={false}
        source={{ uri }}
        resizeMode="stretch"
        cachePolicy="memory-disk"
        onLoad={({ source }) => setPixels(source)}
        onError={({ error }) => logData('Error getting image dimensions:', error)}
        style={[StyleSheet.absoluteFill, !pixels && styles.hidden]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tier: { width: 95, alignItems: 'flex-end' },
  unmeasured: { width: 100, height: 40 },
  hidden: { opacity: 0 },
});
