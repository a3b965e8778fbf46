/*
 * Draws the two forms of the back button and the strip of background behind the status bar. One
 * flag from the scrolling page switches between the forms: the round button goes as soon as the
 * flag is set, while the title bar is mounted and moved by the presence hook. Both forms call the
 * same handler and carry the same label. The height of the title bar is exported because the page
 * takes it off its scroll targets.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { MultiLineHeader } from '@/components/headers/multi-line-header';
import { useInsets } from '@/components/layout/use-insets';
import { usePresence } from '@/components/motion';
import { CustomImage } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { useTranslation } from '@/components/texts/use-translation';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';
import { isIOS } from '@/helpers/system';
import { CarPhoto } from '../photos/car-photo';
import { getThumbnailUrl } from '../photos/rules';

type DetailHeaderProps = {
  secondaryHeader: boolean;
  headerUpperTitle: string;
  headerLowerTitle: string;
  photo: string | undefined;
  isCarSold: boolean;
  onBack: () => void;
};

const { colors, tempConstant } = AppTheme;
const SLIDE_MS = 300;
/**
 * Worked out once, when the module loads: a screen 900 high gets 110, one of 901 gets 112. The
 * bar's style, its slide and the scroll targets share the value, so they have to change together.
 */
export const TITLE_BAR_HEIGHT = ScreenDimensions.getScreenHeight() > 900 ? 112 : 110;
/**
 * Spread into the button's style below. The radius of 20 there is more than half of either size,
 * 18.5 or 16, so both come out as circles.
 */
const BUTTON = isIOS()
  ? { width: 37, height: 37, backgroundColor: tempConstant.blackOpacity4D }
  : { width: 32, height: 32, backgroundColor: colors.black_400 };

/** The way back: a round button over the photos, and a bar with the car's name once those have scrolled away. */
export function DetailHeader({
  secondaryHeader,
  headerUpperTitle,
  headerLowerTitle,
  photo,
  isCarSold,
  onBack,
}: DetailHeaderProps) {
  const { top } = useInsets();
  const label = useTranslation('go_back');
  const { progress, isShown } = usePresence(secondaryHeader, SLIDE_MS);
  // At progress 0 the bar lies just above the top edge, at 1 it is in place; with a height of 110,
  // halfway is -55.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-TITLE_BAR_HEIGHT, 0] });

  // The bar hangs on isShown and not on the flag itself, so its mounting follows the presence
  // hook. Its higher zIndex puts it over the round button.
  return (
    <>
      {!secondaryHeader && (
        <PressArea aria-label={label} hitSlop={8} onPress={onBack} style={[styles.button, { top: top + 12 }]}>
          <Icon source={AppIcons.IC_WHITE_BACK_ARROW} size={20} />
        </PressArea>
      )}
      {isShown && (
        <Animated.View style={[styles.bar, { transform: [{ translateY }] }]}>
          <PressArea aria-label={label} onPress={onBack} style={styles.row}>
            <Icon source={AppIcons.IC_BACK_WHITE_ARROW} size={20} />
            <Thumbnail photo={photo} isCarSold={isCarSold} />
            <MultiLineHeader upperLineText={headerUpperTitle} lowerLineText={headerLowerTitle} />
          </PressArea>
        </Animated.View>
      )}
    </>
  );
}

function Thumbnail({ photo, isCarSold }: Pick<DetailHeaderProps, 'photo' | 'isCarSold'>) {
  // A missing or empty photo is passed on as it is, without asking for a thumbnail address. The
  // sold tag comes after the photo and so lies over it.
  return (
    <View style={styles.thumbnail}>
      <CarPhoto url={photo && getThumbnailUrl(photo, isCarSold)} isUrgent />
      {isCarSold && (
        <Icon avoidTransform source={AppImages.SOLD_ON_DETAIL_IMAGE_TAG} size={37.5} height={30} />
      )}
    </View>
  );
}

/** Lies under the status bar, so that the photos begin below it. */
export function CustomTopHeader() {
  // The image is as high as the top inset, so an inset of 0 leaves it no height.
  const { top } = useInsets();
  return <CustomImage avoidTransform source={AppImages.HEADER_BG} style={{ height: top }} />;
}

const styles = StyleSheet.create({
  button: {
    ...BUTTON,
    position: 'absolute',
    start: 16,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
  },
  bar: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    zIndex: 2,
    height: TITLE_BAR_HEIGHT,
    backgroundColor: colors.primary,
  },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingTop: 30, paddingStart: 16 },
  thumbnail: {
    width: 50,
    height: 40,
    marginStart: 20,
    marginEnd: 8,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 6,
  },
});
