/*
 * Joins a header and its content in one shadowed card. The caller holds `expanded` and `toggle`,
 * which pass on to the header; the card itself only reads `expanded`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalStyles } from '@/components/layout/global-styles';
import {
  SingleInspectionItemHeader,
  type SingleInspectionItemHeaderProps,
} from '@/components/section-headers/single-inspection-item-header';

type InspectionCardProps = SingleInspectionItemHeaderProps & { children: ReactNode };

/** Under the header's title, past its icon. */
const INDENT = 28;

/** A card of the report, which shows its content while it is open. */
export function InspectionCard({ children, subView, ...header }: InspectionCardProps) {
  // Closed content is unmounted, not hidden, so state inside it, such as an open tool tip, is
  // lost.
  return (
    <View style={[GlobalStyles.newCardShadow, styles.card]}>
      <SingleInspectionItemHeader
        {...header}
        containerStyle={styles.header}
        subView={!!subView && <View style={styles.subView}>{subView}</View>}
      />
      {header.expanded && <View style={styles.content}>{children}</View>}
    </View>
  );
}

/**
 * The card has the shadow, so the header is given none; two would overlap.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 6 },
  header: { boxShadow: 'none' },
  subView: { height: 24, justifyContent: 'center', marginStart: INDENT, marginTop: 2 },
  content: { paddingHorizontal: 18, paddingBottom: 20 },
});
