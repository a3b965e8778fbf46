/*
 * Provides the frame for the gallery's sections: a helper that picks English or Arabic wording, a
 * captioned stage for a component, and a button for opening things. A specimen's `name` is both
 * its visible caption and the label of its group, so renaming one also changes how it is found by
 * role.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { Text } from '@/components/texts/text';
import { isRTL } from '@/config/language';
import { AppTheme } from '@/constants/app-theme';

const { colors, typography } = AppTheme;

/** Sample wording in the gallery's language. */
export const say = (english: string, arabic: string) => (isRTL() ? arabic : english);

type SpecimenProps = {
  /** The component's name, and the state shown. */
  name: string;
  /** What the component last told its owner. */
  report?: string;
  /**
   * Puts the primary colour behind the children and adds padding above and below.
   */
  onDark?: boolean;
  /**
   * Sets the children side by side, wrapping when they run out of width; otherwise they are
   * stacked.
   */
  inRow?: boolean;
  /**
   * Drops the side padding of the stage; the caption keeps its own.
   */
  edgeToEdge?: boolean;
  children: ReactNode;
};

export function Specimen({ name, report, onDark, inRow, edgeToEdge, children }: SpecimenProps) {
  // The check against undefined lets an empty report still have its status element. In the stage's
  // style list, a flag that is off leaves a falsy entry, which React Native skips.
  return (
    <View role="group" aria-label={name} style={styles.specimen}>
      <View style={styles.caption}>
        <Text style={styles.name}>{name}</Text>
        {report !== undefined && (
          <Text role="status" style={[styles.name, { color: colors.primary_400 }]}>
            {report}
          </Text>
        )}
      </View>
      <View style={[styles.stage, !edgeToEdge && styles.padded, inRow && styles.row, onDark && styles.dark]}>
        {children}
      </View>
    </View>
  );
}

/** The button that brings up a sheet, a dialog or a toast. */
export function Opener({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <QZButton
      type="outline"
      title={title}
      onPress={onPress}
      btnContainerStyles={{ flex: 0 }}
      buttonStyles={{ height: 36 }}
    />
  );
}

const styles = StyleSheet.create({
  specimen: { gap: 8 },
  caption: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, paddingHorizontal: 15 },
  name: { color: colors.gray_700, fontSize: typography.xs },
  stage: { gap: 10 },
  padded: { paddingHorizontal: 15 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  dark: { paddingVertical: 15, backgroundColor: colors.primary },
});
