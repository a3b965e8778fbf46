/*
 * Shares the page margin, the width left between the two margins, and the common styles of the
 * price forms.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { successFeeText } from '@/widgets/success-fee/success-fee-view';

export const MARGIN = AppTheme.styleConstants.universal_margin;

/**
 * A hook, so the width follows a resized window.
 */
export const useColumnWidth = () => useWindowDimensions().width - 2 * MARGIN;

export const formStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppTheme.colors.white },
  column: { gap: 22, paddingHorizontal: MARGIN, paddingTop: 22 },
  submit: { marginTop: 18 },
  feeLine: { ...successFeeText, marginTop: 12 },
});
