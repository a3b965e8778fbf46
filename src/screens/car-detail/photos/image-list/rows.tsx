/*
 * Draws the pressable photo rows of a vertical list and computes where each one sits. The rows
 * share one fixed height, so an offset follows from the index alone, without measuring. The 3D row
 * is the plain row with a cover laid over its photo, and its translated label serves both as the
 * pill's text and as the button's accessible name.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { CarPhoto } from '../car-photo';
import { ThreeDCover } from '../three-d-cover';

type RowProps = { url: string; onPress: () => void };

const { colors } = AppTheme;
/**
 * The row style and getRowLayout both read this height and the gap, which keeps the computed
 * offsets equal to what is drawn.
 */
const PHOTO_HEIGHT = 280;
const GAP = 4;

/**
 * The offsets count it once, so a list must leave this much space above its first row.
 */
export const TOP_MARGIN = 15;

/**
 * The gap belongs to the length because each row carries it as its bottom margin: row 2 starts at
 * 15 + 2 × 284 = 583.
 */
export function getRowLayout(index: number) {
  const length = PHOTO_HEIGHT + GAP;
  return { index, length, offset: TOP_MARGIN + index * length };
}

export function PhotoRow({
  url,
  label,
  onPress,
  children,
}: RowProps & { label: string; children?: ReactNode }) {
  return (
    <PressArea aria-label={label} onPress={onPress} style={styles.row}>
      <CarPhoto url={url} />
      {children}
      <View style={styles.badge}>
        <Icon avoidTransform source={AppIcons.FULLSCREEN_ICON} size={18} />
      </View>
    </PressArea>
  );
}

export function ThreeDRow(props: RowProps) {
  const translate = useTranslate();
  const label = `${translate('cappasity_start')} 360° ${translate('cappasity_view')}`;

  return (
    <PhotoRow {...props} label={label}>
      <ThreeDCover>
        <View style={styles.pill}>
          <Text addFontPadding style={[faces.bold, styles.pillText]}>
            {label}
          </Text>
        </View>
      </ThreeDCover>
    </PhotoRow>
  );
}

const styles = StyleSheet.create({
  row: { height: PHOTO_HEIGHT, marginBottom: GAP, backgroundColor: colors.gray_100 },
  badge: {
    position: 'absolute',
    end: 15,
    bottom: 20,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.black_400,
  },
  pill: {
    minWidth: 120,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 15,
    backgroundColor: colors.white,
  },
  pillText: { color: colors.primary },
});
