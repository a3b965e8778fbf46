/*
 * Provides the collapsible card that the review sections share, and the width left for their
 * content.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalStyles } from '@/components/layout/global-styles';
import { animateNextLayout } from '@/components/motion';
import type { ImageSource } from '@/components/pictures/custom-image';
import { SectionHeader } from '@/components/section-headers/section-header';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';

/**
 * Used by the styles and by the width below, so the two stay in step.
 */
export const CARD_PADDING = 18;

/**
 * Takes the page margin and the card's padding off both sides. If the margin were 16, a screen 390
 * wide would leave 390 - 2 * (16 + 18) = 322. The screen is measured at each call, not once on
 * loading.
 */
export const cardContentWidth = () =>
  ScreenDimensions.getScreenWidth() - 2 * (AppTheme.styleConstants.universal_margin + CARD_PADDING);

/** Shut at first. Its content exists only while it is open. */
export function ReviewCard({
  title,
  icon,
  children,
}: {
  title: string;
  icon?: ImageSource;
  children: ReactNode;
}) {
  const [expanded, setExpanded] = useState(false);

  function toggle() {
    // Comes before the state change, so the animation is ready for the layout that change brings
    // about.
    animateNextLayout();
    setExpanded(!expanded);
  }

  return (
    <View style={GlobalStyles.card}>
      <SectionHeader title={title} leftIcon={icon} expanded={expanded} toggle={toggle} />
      {expanded && <View style={styles.content}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: CARD_PADDING, paddingBottom: CARD_PADDING },
});
