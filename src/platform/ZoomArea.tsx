/*
 * Gestures write scale, x and y as shared values, and the animated style turns these into a
 * transform, so following a finger needs no React render. React state holds only the measured area
 * and whether the content is enlarged; the latter switches the pan on and reaches the caller
 * through onZoom. Pinch and pan both copy the current values into start when they begin.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { DOUBLE_TAP, inSight, LARGEST } from './zoom';

export interface ZoomAreaProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** A single tap, which neither zooms nor moves. */
  onTap?: () => void;
  /** The content became larger than its place, or fits it again. */
  onZoom?: (isLarger: boolean) => void;
}

/** Enlarges what it holds: two fingers or a double tap zoom, one finger moves it. */
export function ZoomArea({ children, style, onTap, onZoom }: ZoomAreaProps) {
  const [area, setArea] = useState({ width: 0, height: 0 });
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const start = useSharedValue({ scale: 1, x: 0, y: 0 });

  const [isLarger, setLarger] = useState(false);
  const tell = (larger: boolean) => {
    setLarger(larger);
    onZoom?.(larger);
  };
  // On the first run before is null, so mounting reports nothing; after that only crossing 1 does.
  // The reaction runs on the UI thread, while tell sets React state and must be scheduled back.
  useAnimatedReaction(
    () => scale.value > 1,
    (larger, before) => {
      if (before !== null && larger !== before) scheduleOnRN(tell, larger);
    },
  );

  const zoomTo = (size: number) => {
    'worklet';
    scale.value = withTiming(size);
    x.value = withTiming(0);
    y.value = withTiming(0);
  };
  const moveTo = (left: number, top: number) => {
    'worklet';
    x.value = inSight(left, area.width, scale.value);
    y.value = inSight(top, area.height, scale.value);
  };
  const remember = () => {
    'worklet';
    // Gesture events count from the beginning of the gesture, so they need the values of that
    // moment: from scale 2, an event.scale of 1.5 asks for 3 before the cap.
    start.value = { scale: scale.value, x: x.value, y: y.value };
  };

  const pinch = Gesture.Pinch()
    .onStart(remember)
    .onUpdate((event) => {
      scale.value = Math.min(start.value.scale * event.scale, LARGEST);
      // The scale has to be written first, because moveTo reads it to place the offsets anew for
      // the changed size.
      moveTo(x.value, y.value);
    })
    .onEnd(() => {
      // During the pinch the scale may fall below 1, say to 0.8; letting go brings it back to 1
      // and to the middle.
      if (scale.value < 1) zoomTo(1);
    });
  // What fits its place can be swiped away, where it stands among others.
  const pan = Gesture.Pan()
    .enabled(isLarger)
    .onStart(remember)
    .onUpdate((event) =>
      moveTo(start.value.x + event.translationX, start.value.y + event.translationY),
    );
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(() => zoomTo(scale.value > 1 ? 1 : DOUBLE_TAP));

  const tap = Gesture.Tap()
    .runOnJS(true)
    .onEnd(() => onTap?.());
  // The single tap waits until the double tap has failed, so zooming does not call onTap as well.
  const taps = Gesture.Exclusive(doubleTap, tap);

  // The moves stand before the scale, so x and y are distances on the screen and are not
  // multiplied by it.
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: x.value }, { translateY: y.value }, { scale: scale.value }],
  }));

  return (
    <GestureHandlerRootView
      onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}
      style={[styles.area, style]}
    >
      <GestureDetector gesture={Gesture.Race(taps, Gesture.Simultaneous(pinch, pan))}>
        <Animated.View style={[styles.content, moved]}>{children}</Animated.View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const center: ViewStyle = { alignItems: 'center', justifyContent: 'center' };

const styles = StyleSheet.create({
  area: { ...center, overflow: 'hidden' },
  content: { ...center, width: '100%', height: '100%' },
});
