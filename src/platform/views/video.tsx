import { useVideoPlayer, type VideoSource, VideoView } from 'expo-video';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { playVideo } from './play-video';

/** In seconds; the duration is 0 until the video has loaded. */
export type VideoProgress = { currentTime: number; duration: number };

export type VideoHandle = { seek(seconds: number): void; enterFullScreen(): void; isFullScreen(): boolean };

type Props = {
  ref?: Ref<VideoHandle>;
  source: VideoSource;
  isPaused: boolean;
  style?: StyleProp<ViewStyle>;
  onProgress: (progress: VideoProgress) => void;
  /** Full screen has the system's controls: this tells how they have left the video. */
  onPausedChange: (isPaused: boolean) => void;
  onEnd: () => void;
  onError: (error: unknown) => void;
};

const PROGRESS_MS = 250;

/** A silent video without controls of its own. It plays neither in the background nor on another device. */
export function Video({ ref, source, isPaused, style, ...listeners }: Props) {
  const view = useRef<VideoView>(null);
  const isFullScreen = useRef(false);
  const player = useVideoPlayer(source, (made) => {
    made.allowsExternalPlayback = false;
    // Or an iPhone would stop the user's music for it.
    made.muted = true;
  });

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      player.currentTime = seconds;
    },
    enterFullScreen() {
      isFullScreen.current = true;
      view.current?.enterFullscreen().catch(() => {
        isFullScreen.current = false;
      });
    },
    isFullScreen: () => isFullScreen.current,
  }));

  const report = useEffectEvent(() =>
    listeners.onProgress({ currentTime: player.currentTime, duration: player.duration || 0 }),
  );
  const fail = useEffectEvent(listeners.onError);
  const end = useEffectEvent(async () => {
    if (isFullScreen.current) await view.current?.exitFullscreen().catch(() => {});
    listeners.onEnd();
  });

  useEffect(() => {
    // The player's own clock would tick on in the browser after the player has gone.
    const clock = setInterval(() => report(), PROGRESS_MS);
    const subscriptions = [
      player.addListener('playToEnd', () => void end()),
      player.addListener('statusChange', ({ error }) => error && fail(error)),
    ];
    return () => {
      clearInterval(clock);
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [player]);

  useEffect(() => {
    if (isPaused) player.pause();
    else playVideo(player, view.current);
  }, [player, isPaused]);

  function onFullscreenExit() {
    isFullScreen.current = false;
    listeners.onPausedChange(!player.playing);
  }

  return (
    <VideoView
      ref={view}
      playsInline
      player={player}
      nativeControls={false}
      contentFit="contain"
      style={style}
      onFullscreenExit={onFullscreenExit}
    />
  );
}
