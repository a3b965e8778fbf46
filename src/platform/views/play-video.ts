import type { VideoPlayer, VideoView } from 'expo-video';

/** Through the player, a start that a pause or a failure cuts short would be an uncaught error. */
export function playVideo(_player: VideoPlayer, view: VideoView | null) {
  view?.nativeRef.current?.play().catch(() => {});
}
