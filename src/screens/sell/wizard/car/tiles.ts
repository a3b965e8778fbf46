/*
 * Gives the wrapping grid and the width of its tiles; rounding down keeps three tiles and their
 * two gaps from overrunning the row.
 */
import { StyleSheet } from 'react-native';
import { ScreenDimensions } from '@/constants/dimensions';
import { MARGIN } from '../../parts/sell-screen';

const GAP = 10;

export const TileStyles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP } });

/** Three to a row. */
export const tileWidth = () => Math.floor((ScreenDimensions.getScreenWidth() - 2 * MARGIN - 2 * GAP) / 3);
