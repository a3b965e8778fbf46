/*
 * Draws the play, seek, clock and full-screen controls laid over a video. It holds no playback
 * state: position and duration come in as props and every press or drag goes out through a
 * callback, so the parent has to pass the new values back for the bar to follow.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import type { ImageSource } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { SliderTrack } from '@/components/slider/slider-track';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import type { TranslationKey } from '@/config/texts/translation-key';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';
import type { VideoProgress } from '@/platform/views/video';

type Props = VideoProgress & {
  isPaused: boolean;
  /**
   * Receives the state that is wanted, not the present one: a press while playing calls it with
   * true.
   */
  onPaused: (isPaused: boolean) => void;
  onSeek: (seconds: number) => void;
  onFullScreen: () => void;
};

const { colors, styleConstants, typography } = AppTheme;
/**
 * Also the width of both square buttons and, halved, the rounding of the bar's ends, so the slider
 * length below depends on it too.
 */
const HEIGHT = 40;
const INSET = 8;
/**
 * Fixed, so that the slider keeps its length while the digits of the clock change.
 */
const CLOCK_WIDTH = 72;

/**
 * Rounds down to whole seconds and pads them to two digits: 65.9 gives 1:05. Minutes are not
 * carried into hours, so 3600 gives 60:00.
 */
const clock = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, '0')}`;

/** A bar over the foot of a video that spans the page between its margins. */
export function MediaControls({ currentTime, duration, isPaused, onPaused, onSeek, onFullScreen }: Props) {
  // The slider needs a length in numbers, so the bar's width is reckoned from the screen: the page
  // margin and the inset come off both sides. With 340 left, the two buttons take 80 and the clock
  // 72, which leaves a track of 188.
  const width = ScreenDimensions.getScreenWidth() - 2 * (styleConstants.universal_margin + INSET);

  return (
    <View style={styles.bar}>
      <Control
        label={isPaused ? 'play_video' : 'pause_video'}
        icon={isPaused ? AppIcons.PLAY_ICON : AppIcons.PAUSE_ICON}
        onPress={() => onPaused(!isPaused)}
      />
      <SliderTrack
        values={[Math.floor(currentTime)]}
        min={0}
        max={Math.max(Math.floor(duration), 1)}
        step={1}
        disabled={duration === 0}
        sliderLength={width - 2 * HEIGHT - CLOCK_WIDTH}
        labels={[useTranslation('video_position')]}
        valueText={clock(currentTime)}
        onValuesChange={([seconds = 0]) => onSeek(seconds)}
      />
      <Text style={styles.clock}>{`${clock(currentTime)} / ${clock(duration)}`}</Text>
      <Control label="full_screen" icon={AppIcons.FULLSCREEN_ICON} onPress={onFullScreen} />
    </View>
  );
}

function Control({
  label,
  icon,
  onPress,
}: {
  /**
   * The button shows nothing but an icon, so this text is what a screen reader has to announce.
   */
  label: TranslationKey;
  icon: ImageSource;
  onPress: () => void;
}) {
  return (
    <PressArea aria-label={useTranslation(label)} onPress={onPress} style={styles.control}>
      <Icon avoidTransform source={icon} size={20} tintColor={colors.primary_500} />
    </PressArea>
  );
}

/**
 * The bar's start and end follow the layout direction, while the clock is held left to right so
 * that position stays before duration in a right-to-left language.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    start: INSET,
    end: INSET,
    bottom: INSET,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: HEIGHT / 2,
    backgroundColor: colors.white,
  },
  control: { width: HEIGHT, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  clock: { width: CLOCK_WIDTH, fontSize: typography.xs, textAlign: 'center', writingDirection: 'ltr' },
});
