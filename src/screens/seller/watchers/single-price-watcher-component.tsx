/*
 * Draws the card of one price watcher and the strip in which such cards scroll sideways. The card
 * holds no state: its mark, its struck-out look and its press come from the caller, which lets
 * active and archived offers share it. The strip knows nothing of its children beyond spacing
 * them.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { CurrencyText } from '@/components/texts/currency-text';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import type { PriceText } from '@/network/wire';

type Props = {
  /** Without one, the card is about any drop. */
  target?: PriceText;
  /**
   * An empty caption takes up no line.
   */
  caption: string;
  isReached?: boolean;
  isArchived?: boolean;
  disabled?: boolean;
  /**
   * Left out where a press has no price to try.
   */
  onPress?: () => void;
};

const { colors, styleConstants, typography } = AppTheme;
const MARGIN = styleConstants.universal_margin;

export function SinglePriceWatcherComponent({
  target,
  caption,
  isReached,
  isArchived,
  disabled,
  onPress,
}: Props) {
  const title = [styles.title, faces.bold, isArchived && styles.struck];
  // Only undefined gives the text about any drop. An empty string still counts as a target and is
  // passed on as an amount.
  return (
    <PressArea disabled={disabled} onPress={onPress} style={[styles.card, isReached && styles.reached]}>
      {target === undefined ? (
        <Text isDynamic style={title}>
          any_price_drop
        </Text>
      ) : (
        <CurrencyText amountToShow={target} style={title} />
      )}
      {!!caption && <Text style={styles.caption}>{caption}</Text>}
    </PressArea>
  );
}

/** The cards side by side, from one edge of the screen to the other. */
export function WatcherStrip({ children }: { children: ReactNode }) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.cards}
    >
      {children}
    </ScrollView>
  );
}

/**
 * The negative margin cancels the side margin around the strip, and the same amount of padding
 * brings the first card back in line with the text above. The border has one width in both states,
 * so marking a card changes its colour without moving its neighbours.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginHorizontal: -MARGIN },
  cards: { gap: 12, paddingHorizontal: MARGIN },
  card: {
    minWidth: 96,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 12,
    borderRadius: 12,
    borderWidth: styleConstants.selected_border_width,
    borderColor: colors.gray_200,
  },
  reached: { borderColor: colors.medium_sea_green },
  title: { fontSize: typography.md },
  struck: { color: colors.gray_700, textDecorationLine: 'line-through' },
  caption: { color: colors.gray_700 },
});
