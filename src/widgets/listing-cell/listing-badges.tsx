/*
 * Lays a row of badges, and the ribbon of a featured car, over the top of the photo. The caller
 * chooses the badges, and the shape of each decides how it is drawn: a deal as `DealBadge`, the
 * others as collapsable tags. A deal tag opens the deal types screen, except in a preview.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { CollapsableTagItem } from '@/components/tags/collapsable-tag-item';
import { FeaturedRibbon } from '@/components/tags/featured-ribbon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { appScreens } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import { NavigationService } from '@/navigation/navigation-service';
import type { DealTypeInfo } from '@/search/deal-type-helper';
import type { ListingBadge } from './rules';

type ListingBadgesProps = {
  badges: ListingBadge[];
  isFeatured?: boolean;
  /** The deal tag opens nothing. */
  isPreview?: boolean;
};

/**
 * Needs nothing from the badge, so one function serves each deal tag.
 */
const openDealTypes = () => NavigationService.navigate(appScreens.deal_type_detail);

/** The row along the top of the photo. */
export function ListingBadges({ badges, isFeatured, isPreview }: ListingBadgesProps) {
  // The ribbon alone is enough to draw the row.
  if (badges.length === 0 && !isFeatured) return null;

  // `'deal' in badge` tells the two shapes apart, for TypeScript as well. The `type` is the key,
  // so a list must not hold the same type twice.
  return (
    <View style={[styles.row, !isFeatured && styles.clearOfEdge]}>
      {badges.map((badge) =>
        'deal' in badge ? (
          <DealBadge key={badge.type} deal={badge.deal} onPress={isPreview ? undefined : openDealTypes} />
        ) : (
          <CollapsableTagItem
            key={badge.type}
            label={badge.text}
            imageInfo={badge.icon}
            innerContainerStyle={styles.chip}
            textStyle={styles.chipText}
          />
        ),
      )}
      {isFeatured && <FeaturedRibbon style={styles.ribbon} />}
    </View>
  );
}

/**
 * The deal sets the icon's colour and rotation, while the tag behind it stays white.
 */
function DealBadge({ deal, onPress }: { deal: DealTypeInfo; onPress?: () => void }) {
  return (
    <PressArea hitSlop={6} style={styles.deal} onPress={onPress}>
      <Icon
        avoidTransform
        source={deal.icon}
        size={15}
        tintColor={deal.bg}
        style={{ transform: [{ rotate: `${deal.rotation}deg` }] }}
      />
      <Text isDynamic style={[styles.chipText, faces.medium]}>
        {deal.label}
      </Text>
    </PressArea>
  );
}

/**
 * `box-none` lets a tap between the badges reach what lies under the row. The row runs to the edge
 * for the ribbon, which the automatic margin pushes to the end; without a ribbon `clearOfEdge`
 * keeps 8 free.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: 15,
    start: 15,
    end: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    pointerEvents: 'box-none',
  },
  clearOfEdge: { end: 8 },
  chip: { height: 24, flexShrink: 1 },
  chipText: { flexShrink: 1, fontSize: AppTheme.typography.sm },
  deal: {
    height: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingStart: 7,
    paddingEnd: 10,
    borderRadius: 27,
    backgroundColor: AppTheme.colors.white,
  },
  ribbon: { marginStart: 'auto' },
});
