/*
 * Maps each type of toast to a function that draws it, and both use the same card of a coloured
 * edge, a heading and a message. An absent heading or message takes up no line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { faces } from '../texts/faces';
import { Text } from '../texts/text';
import type { Toast, ToastType } from './toasts';

/**
 * As a record over `ToastType` it does not compile until a new type has its drawing here.
 */
export type ToastConfig = Record<ToastType, (toast: Toast) => ReactNode>;

const { colors, styleConstants, typography } = AppTheme;

function ToastCard({ toast, headingColor }: { toast: Toast; headingColor: string }) {
  return (
    <View style={styles.card}>
      <View style={[styles.edge, { backgroundColor: toast.leftBorderColor }]} />
      <View style={styles.lines}>
        {!!toast.heading && (
          <Text style={[styles.heading, faces.bold, { color: headingColor }]}>{toast.heading}</Text>
        )}
        {!!toast.message && <Text>{toast.message}</Text>}
      </View>
    </View>
  );
}

export const toastConfig: ToastConfig = {
  success: (toast) => <ToastCard toast={toast} headingColor={toast.leftBorderColor} />,
  error: (toast) => <ToastCard toast={toast} headingColor={colors.black} />,
};

/**
 * The edge has no height of its own: the row stretches it to the card's, and `overflow` clips it
 * to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 60,
    marginTop: 10,
    flexDirection: 'row',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.white,
    boxShadow: `0 6px 24px ${colors.black_200}`,
  },
  edge: { width: 5 },
  lines: {
    flex: 1,
    justifyContent: 'center',
    gap: 2,
    paddingVertical: 10,
    paddingHorizontal: styleConstants.universal_padding,
  },
  heading: { fontSize: typography.md },
});
