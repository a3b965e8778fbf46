import { useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { glide } from '../motion';

// Beyond the distance at which a list inside the sheet starts to scroll, so that the list comes first.
const START_DISTANCE = 24;
const FLICK_SPEED = 0.8;
const RETURN_MS = 200;

/** Lets a sheet follow the finger down. Let go past a quarter of its height, or flicked, it closes. */
export function useDragDown(height: number, onDraggedAway: () => void) {
  const latest = useRef({ height, onDraggedAway });
  latest.current = { height, onDraggedAway };

  const [drag] = useState(() => {
    const offset = new Animated.Value(0);
    const putBack = () => glide(offset, 0, RETURN_MS).start();
    const { panHandlers } = PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > START_DISTANCE && dy > Math.abs(dx),
      onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_, { dy, vy }) => {
        if (dy > latest.current.height / 4 || vy > FLICK_SPEED) latest.current.onDraggedAway();
        else putBack();
      },
      onPanResponderTerminate: putBack,
    });
    return { offset, panHandlers };
  });
  return drag;
}
