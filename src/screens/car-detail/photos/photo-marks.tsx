/*
 * Lays the sold, reserved and featured marks over a photo, each on its own condition, so that
 * several can show at once. The same flags give the text keys of the marks for use in a label. The
 * layer clips at its edges, which cuts the slanted ribbon off at the corner.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/pictures/icon';
import { FeaturedRibbon } from '@/components/tags/featured-ribbon';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { isRTL } from '@/config/language';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';

/**
 * A missing flag counts as false; sold and featured together give the keys "sold_label" and
 * "featured", in that order.
 */
export type PhotoMarksProps = { isSold?: boolean; isReserved?: boolean; isFeatured?: boolean };

const { colors, font_weights, tempConstant } = AppTheme;

/** The text keys of the marks, for a button whose name stands in place of what is on it. */
export const markLabels = ({ isSold, isReserved, isFeatured }: PhotoMarksProps) =>
  [isSold && 'sold_label', isReserved && 'reserved_label', isFeatured && 'featured'].filter(
    (key) => typeof key === 'string',
  );

/** What is stamped on a car's first photo. */
export function PhotoMarks({ isSold, isReserved, isFeatured }: PhotoMarksProps) {
  // Read even when the car is not sold, since a hook must run on every render.
  const soldLabel = useTranslation('sold_label');

  return (
    <View style={styles.marks}>
      {isSold && (
        <Icon
          avoidTransform
          source={AppImages.SOLD_ON_DETAIL_IMAGE_TAG}
          size={180}
          height={90}
          alt={soldLabel}
        />
      )}
      {isReserved && <Reserved />}
      {isFeatured && <FeaturedRibbon style={[styles.featured, isReserved && styles.underRibbon]} />}
    </View>
  );
}

/**
 * The ribbon's end position follows the reading direction by itself, but a rotation does not, so
 * its sign is switched here.
 */
function Reserved() {
  return (
    <View style={[styles.ribbon, { transform: [{ rotate: isRTL() ? '-37deg' : '37deg' }] }]}>
      <Text isDynamic style={styles.ribbonText}>
        reserved_label
      </Text>
    </View>
  );
}

/**
 * The slanted ribbon's lower side meets the end edge about 73 from the top, so the featured one
 * moves from 12 to 84 to clear it.
 */
const styles = StyleSheet.create({
  marks: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  featured: { position: 'absolute', top: 12, end: 0 },
  underRibbon: { top: 84 },
  ribbon: {
    position: 'absolute',
    top: 20,
    end: -40,
    width: 160,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: tempConstant.blackOpacity70,
  },
  ribbonText: { color: colors.white, fontWeight: font_weights.fw_600 },
});
