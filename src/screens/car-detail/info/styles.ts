/*
 * Holds the measures and styles that keep the block's parts aligned.
 */
import { StyleSheet } from 'react-native';
import { AppTheme } from '@/constants/app-theme';

export const SIDE_PADDING = 16;
/**
 * Shared by the price line and the tracking pill, which must stay equally high.
 */
export const PILL_HEIGHT = 30;

/** What the parts of the information block share. */
export const CarDetailInfoStyles = StyleSheet.create({
  section: { paddingHorizontal: SIDE_PADDING },
  row: { flexDirection: 'row', alignItems: 'center' },
  separator: { width: '95%', alignSelf: 'center' },
  arrow: { marginStart: 'auto' },
  sold: { color: AppTheme.colors.gray_700 },
});
