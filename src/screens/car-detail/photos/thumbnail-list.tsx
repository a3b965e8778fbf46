/*
 * Draws a row of round-ended buttons over the foot of the photos: the 3D view and the photo count
 * at the start, sharing and the heart at the end. The component holds no state. Each button is
 * there only if its props call for it, and a press goes straight to the callback it was handed. An
 * empty stretching view between the two groups pushes them apart, whichever buttons are missing.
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

type ThumbnailListProps = {
  photoCount: number;
  /**
   * Disables the count button alone; the 3D view and sharing can still be pressed.
   */
  isPhotoLoading: boolean;
  onOpenPhotos: () => void;
  /** Missing for a car without a 3D view. */
  open3DView: (() => void) | undefined;
  /** Missing while the car's address is not known. */
  onShareBtnTapped: (() => void) | undefined;
  /**
   * Drawn as handed in, after the share button; whoever passes it decides on its look and its
   * presses.
   */
  heart: ReactNode;
};

const { colors } = AppTheme;
const HEIGHT = 32;
/**
 * Half of this is each button's hit slop, so the touch areas of two neighbours meet in the middle
 * without overlapping, and a 32-point chip answers over 40 points in height.
 */
const GAP = 8;

/** The bar along the foot of the photos. */
export function ThumbnailList(props: ThumbnailListProps) {
  const { photoCount, isPhotoLoading, onOpenPhotos, open3DView, onShareBtnTapped, heart } = props;
  const translate = useTranslate();

  return (
    <View style={styles.bar}>
      {open3DView && (
        <PressArea
          aria-label={`360° ${translate('cappasity_view')}`}
          hitSlop={GAP / 2}
          onPress={open3DView}
          style={[styles.chip, styles.spin]}
        >
          <Icon avoidTransform source={AppIcons.IC_LIGHT_360} size={22} tintColor={colors.primary} />
          <Text isDynamic addFontPadding style={[faces.medium, styles.spinText]}>
            cappasity_view
          </Text>
        </PressArea>
      )}
      {photoCount > 1 && (
        <PressArea
          aria-label={`${translate('photos')}: ${photoCount}`}
          disabled={isPhotoLoading}
          hitSlop={GAP / 2}
          onPress={onOpenPhotos}
          style={[styles.chip, styles.count]}
        >
          <Icon avoidTransform source={AppIcons.IC_GALLERY_COUNT} size={16} />
          <Text style={[faces.medium, styles.countText]}>{photoCount}</Text>
        </PressArea>
      )}
      <View style={styles.space} />
      {onShareBtnTapped && (
        <PressArea
          aria-label={translate('share')}
          hitSlop={GAP / 2}
          onPress={onShareBtnTapped}
          style={styles.chip}
        >
          <Icon avoidTransform source={AppIcons.IC_SHARE_WHITE} size={18} />
        </PressArea>
      )}
      {heart}
    </View>
  );
}

/**
 * The bar lies over the photos, so it and the spacer let touches through and only the buttons take
 * them; otherwise a swipe begun between the buttons would not reach the photo. With minWidth equal
 * to the height, a chip holding just an icon is a circle.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    start: 16,
    end: 16,
    bottom: 16,
    flexDirection: 'row',
    gap: GAP,
    pointerEvents: 'box-none',
  },
  space: { flex: 1, pointerEvents: 'none' },
  chip: {
    minWidth: HEIGHT,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    borderRadius: HEIGHT / 2,
    backgroundColor: colors.black_400,
  },
  spin: { paddingHorizontal: 10, backgroundColor: colors.white },
  spinText: { color: colors.primary },
  count: { width: 53 },
  countText: { color: colors.white },
});
