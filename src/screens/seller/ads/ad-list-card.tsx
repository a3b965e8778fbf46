/*
 * Lays out an ad as a row that can be pressed: the photo, then the title with the facts below it,
 * and at the end the price. The caller can put content above the title through `children`, and can
 * turn off the buyer's details with `fromSeller`. What the facts are, and their order, comes from
 * `factsOf`.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { DotSeprator } from '@/components/layout/separators';
import { CustomImage } from '@/components/pictures/custom-image';
import { FeaturedRibbon } from '@/components/tags/featured-ribbon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { formatPrice } from '@/helpers/amounts';
import type { SellerAdItem } from '@/network/operations/seller-account';
import { factsOf } from './rules';

type AdListCardProps = {
  item: SellerAdItem;
  /**
   * A switch, unlike the field of the same name on the item, which holds the text of the trim.
   */
  displayTrim?: boolean;
  /**
   * Gets no ad passed to it, so the caller has to bind the one it means.
   */
  onItemClick?: () => void;
  /** Leaves out the price and the featured ribbon. */
  fromSeller?: boolean;
  /** Shown above the title. */
  children?: ReactNode;
};

const { colors, typography } = AppTheme;

export function AdListCard({ item, displayTrim, onItemClick, fromSeller, children }: AdListCardProps) {
  // Filtering drops a trim that is switched off or missing, so no stray space is left: "Kia K5"
  // with "SE" gives "Kia K5 SE", and without it just "Kia K5".
  const title = [item.name, displayTrim && item.displayTrim].filter(Boolean).join(' ');

  // The placeholder serves twice, for an ad without a photo and while a photo loads. The facts are
  // their own keys, which works because the mileage carries a unit and cannot equal the year.
  // `Number` lets `featured_ad` be 1 or "1".
  return (
    <PressArea onPress={onItemClick} style={styles.card}>
      <CustomImage
        avoidTransform
        source={item.bannerImage ? { uri: item.bannerImage } : AppImages.PLACE_HOLDER_IMAGE}
        placeholder={AppImages.PLACE_HOLDER_IMAGE}
        placeholderContentFit="cover"
        style={styles.photo}
      />
      <View style={styles.texts}>
        {children}
        <Text numberOfLines={2} style={[styles.title, faces.bold]}>
          {title}
        </Text>
        <View style={styles.facts}>
          {factsOf(item).map((fact, place) => (
            <Fragment key={fact}>
              {place > 0 && <DotSeprator containerStyle={styles.dot} />}
              <Text style={styles.fact}>{fact}</Text>
            </Fragment>
          ))}
        </View>
      </View>
      {!fromSeller && <Text style={[styles.title, faces.bold]}>{formatPrice(item.listingPrice)}</Text>}
      {!fromSeller && Number(item.featured_ad) === 1 && <FeaturedRibbon style={styles.ribbon} />}
    </PressArea>
  );
}

/**
 * The photo has a fixed size and the texts take the remaining width. The ribbon is positioned
 * absolutely, so it takes no room in the row.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  photo: { width: 83.85, height: 55.32, borderRadius: 8, backgroundColor: colors.gray_200 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: typography.md, lineHeight: 20, textAlign: 'left' },
  facts: { flexDirection: 'row', alignItems: 'center' },
  fact: { color: colors.gray_700, fontSize: typography.sm, lineHeight: 18 },
  dot: { marginTop: 0, backgroundColor: colors.gray_500 },
  ribbon: { position: 'absolute', top: 0, end: 0 },
});
