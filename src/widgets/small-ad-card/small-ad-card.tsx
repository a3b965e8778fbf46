/*
 * Draws a car as a pressable row: a thumbnail, a name of two lines at most and a line of facts
 * with year, price and a warning sign. The values come ready in `item`; the price alone is
 * formatted here. Facts that are missing or 0 are left out. The one piece of state, whether the
 * photo failed to load, lives in the thumbnail.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { GlobalStyles } from '@/components/layout/global-styles';
import { DotSeprator } from '@/components/layout/separators';
import { CustomImage } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { formatPrice } from '@/helpers/amounts';
import type { Id } from '@/network/wire';
import type { TopBannerDetails } from './top-banner-details';

export type SmallAdCardProps = {
  /**
   * Its own `displayTrim` is the trim's text, whereas the prop of that name is a switch.
   */
  item: TopBannerDetails;
  /** Adds the item's trim to its name. */
  displayTrim?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Id and ad type are taken from the item and are undefined where it lacks them.
   */
  onItemClick?: (carId: Id | undefined, adType: string | undefined, item: TopBannerDetails) => void;
};

const { colors, typography } = AppTheme;

/** The car that a screen is about, in one line. It brings no margins. */
export function SmallAdCard({ item, displayTrim, containerStyle, onItemClick }: SmallAdCardProps) {
  // The second entry is false or empty when the trim is off or missing, and the filter drops it,
  // so no blank trails the name. "Nissan Patrol" and "SE" give "Nissan Patrol SE".
  const name = [item.name, displayTrim && item.displayTrim].filter(Boolean).join(' ');

  // Without `onItemClick` the press handler is undefined, not a function that does nothing. The
  // double negations matter: a bare 0 before `&&` would be rendered itself, and React Native does
  // not accept a number outside a text. The dot needs both neighbours, so a lone year or price has
  // none.
  return (
    <PressArea
      onPress={onItemClick && (() => onItemClick(item.carId, item.adType, item))}
      style={[styles.card, containerStyle]}
    >
      <Thumbnail key={item.bannerImage} uri={item.bannerImage} />
      <View style={styles.words}>
        <Text numberOfLines={2} style={[styles.name, faces.bold]}>
          {name}
        </Text>
        <View style={styles.facts}>
          {!!item.year && <Text style={styles.fact}>{item.year}</Text>}
          {!!item.year && !!item.listingPrice && <DotSeprator containerStyle={styles.dot} />}
          {!!item.listingPrice && <Text style={styles.fact}>{formatPrice(item.listingPrice)}</Text>}
          {!!item.price_higher_than_recommended && (
            <Icon source={AppIcons.IC_TRIANGULAR_WARNING_OUTLINE} size={16} style={styles.warning} />
          )}
        </View>
      </View>
    </PressArea>
  );
}

/**
 * The failure belongs to one address. The caller uses the address as key, so a new one mounts a
 * new thumbnail; without that key, one broken photo would hide the photos after it.
 */
function Thumbnail({ uri }: { uri: string }) {
  const [hasFailed, setFailed] = useState(false);
  // An empty address goes straight to the placeholder. After a failure the photo is not tried
  // again while this thumbnail stays mounted.
  const source = uri && !hasFailed ? { uri } : AppImages.PLACE_HOLDER_IMAGE;
  // Should the placeholder fail as well, the state is already true and setting it again changes
  // nothing, so there is no loop.
  return <CustomImage avoidTransform source={source} onError={() => setFailed(true)} style={styles.photo} />;
}

/**
 * The shared row style is spread first so that the card's padding and background win over it.
 */
const styles = StyleSheet.create({
  card: { ...GlobalStyles.outlinedRow, padding: 10, backgroundColor: colors.white },
  photo: { width: 78, height: 56, borderRadius: 8, backgroundColor: colors.gray_100 },
  words: { flex: 1, gap: 4 },
  name: { fontSize: typography.md, lineHeight: 20 },
  facts: { flexDirection: 'row', alignItems: 'center' },
  fact: { color: colors.gray_700, fontSize: typography.md, lineHeight: 20 },
  dot: { marginTop: 0, backgroundColor: colors.gray_500 },
  warning: { marginStart: 6 },
});
