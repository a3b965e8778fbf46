/*
 * Draws a sideways scrolling row with one chip for each badge it is given, or grey placeholders
 * while the chips are awaited. It keeps no selection of its own: a chip is lit when the shared
 * search lists its badge. A tap only passes the badge on to handleBadgesToggle, and the look
 * follows once the search has changed.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { TagItem } from '@/components/tags/tag-item';
import { AppTheme } from '@/constants/app-theme';
import { useSearch } from '@/search/use-search';
import type { FeaturedChip } from './rules';

export type BadgeChipsProps = {
  /** Undefined while they are on their way. */
  chips: readonly FeaturedChip[] | undefined;
  handleBadgesToggle: (badge: string) => void;
};

const PLACEHOLDERS = [1, 2, 3];

/** The badges that narrow the search with one tap. */
export function BadgeChips({ chips, handleBadgesToggle }: BadgeChipsProps) {
  const badges = useSearch((search) => search.badges);
  // While the chips are awaited, the length is undefined rather than 0, so the placeholders are
  // still drawn. Only an empty array removes the row.
  if (chips?.length === 0) return null;

  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {!chips && PLACEHOLDERS.map((key) => <View key={key} style={styles.placeholder} />)}
      {chips?.map(({ badgeType, title, imageInfo }) => {
        const isSelected = badges.includes(badgeType);
        return (
          <TagItem
            key={badgeType}
            isDynamic
            label={title}
            imageInfo={imageInfo}
            isSelected={isSelected}
            textColor={colors.black}
            innerContainerStyle={isSelected ? styles.selected : styles.chip}
            onPress={() => handleBadgesToggle(badgeType)}
          />
        );
      })}
    </ScrollView>
  );
}

/**
 * This can stand below the component that uses it, because the component's body runs only after
 * the module has been evaluated.
 */
const { colors, styleConstants } = AppTheme;

const styles = StyleSheet.create({
  row: { gap: 8, paddingBottom: 12, paddingHorizontal: styleConstants.universal_padding },
  placeholder: { width: 120, height: 32, borderRadius: 16, opacity: 0.4, backgroundColor: colors.gray_500 },
  // The thinner border is made up for, so that a tap moves no neighbour.
  chip: {
    paddingStart: 11,
    paddingEnd: 13,
    borderWidth: styleConstants.border_width,
    borderColor: colors.gray_200,
  },
  selected: { borderWidth: styleConstants.selected_border_width, borderColor: colors.primary_400 },
});
