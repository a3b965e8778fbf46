/*
 * Shows a placeholder picture with a play button, and swaps it for a playing video once that is
 * pressed. The player owns the pause flag and the progress, which the native video and the control
 * bar both read and change. The end of the video, an error, or a return to the app before playback
 * has got anywhere unmounts the player and brings the placeholder back.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { CustomImage } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { AbsoluteSpinner } from '@/components/progress/spinners';
import { useTranslation } from '@/components/texts/use-translation';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { SELL_VIDEO } from '@/constants/app-videos';
import { logData } from '@/helpers/debug-helpers';
import { appState } from '@/platform/device/app-state';
import { Video, type VideoHandle, type VideoProgress } from '@/platform/views/video';
import { MediaControls } from './media-controls';

const { colors } = AppTheme;
const PLAY_SIZE = 60;

/** The video is fetched only once its player is there. */
export function VideoAd({ isCovered }: { isCovered: boolean }) {
  // Going back to false unmounts the player together with its state, so the next press starts from
  // the beginning.
  const [isStarted, setStarted] = useState(false);
  const playLabel = useTranslation('play_video');

  return (
    <View style={styles.area}>
      {isStarted ? (
        <Player isCovered={isCovered} onClose={() => setStarted(false)} />
      ) : (
        <>
          <CustomImage
            avoidTransform
            source={AppImages.VIDEO_PLACEHOLDER_IMAGE}
            resizeMode="stretch"
            style={StyleSheet.absoluteFill}
          />
          <PressArea aria-label={playLabel} onPress={() => setStarted(true)} style={styles.play}>
            <Icon avoidTransform source={AppImages.PLAY_BUTTON_IMAGE} size={PLAY_SIZE} />
          </PressArea>
        </>
      )}
    </View>
  );
}

function Player({ isCovered, onClose }: { isCovered: boolean; onClose: () => void }) {
  // Null until the native view is mounted, hence the optional calls on it.
  const video = useRef<VideoHandle>(null);
  // Starts as false because the player is mounted by a press on play.
  const [isPaused, setPaused] = useState(false);
  // A duration of 0 stands for "not loaded yet": it keeps the spinner visible and the slider
  // disabled until the first progress report.
  const [progress, setProgress] = useState<VideoProgress>({ currentTime: 0, duration: 0 });
  // Set during render, so React renders again before the video sees a covered but playing state.
  // The check on isPaused stops this from looping. Uncovering does not resume the video; the user
  // has to press play.
  if (isCovered && !isPaused) setPaused(true);

  // An effect event sees the current progress and onClose, although the listener below is
  // registered just once.
  const onAppState = useEffectEvent((isActive: boolean) => {
    // Android shows the full screen in a window of its own, for which the app leaves the foreground.
    if (video.current?.isFullScreen()) return;
    setPaused(true);
    // Back in the foreground with nothing played yet, the player gives way to the placeholder
    // instead of standing paused at 0.
    if (isActive && progress.currentTime === 0) onClose();
  });
  // Whatever onChange returns is passed on to React as the effect's cleanup.
  useEffect(() => appState.onChange((isActive) => onAppState(isActive)), []);

  function seek(currentTime: number) {
    // The slider and clock move at once, without waiting for the next progress report; the spread
    // keeps the duration.
    setProgress({ ...progress, currentTime });
    video.current?.seek(currentTime);
  }

  function onError(error: unknown) {
    logData('The video failed', error);
    onClose();
  }

  return (
    <>
      <Video
        ref={video}
        source={SELL_VIDEO}
        isPaused={isPaused}
        style={styles.video}
        onProgress={setProgress}
        onPausedChange={setPaused}
        onEnd={onClose}
        onError={onError}
      />
      <AbsoluteSpinner isVisible={progress.duration === 0} />
      <MediaControls
        {...progress}
        isPaused={isPaused}
        onPaused={setPaused}
        onSeek={seek}
        onFullScreen={() => video.current?.enterFullScreen()}
      />
    </>
  );
}

const styles = StyleSheet.create({
  area: {
    height: 200,
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 5,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.primary,
  },
  play: { borderRadius: PLAY_SIZE / 2, backgroundColor: colors.plain_black },
  video: { width: '100%', height: '100%' },
});
