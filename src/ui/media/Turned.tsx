import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { GlobalStyles } from '../base/GlobalStyles';

interface Props {
  /** Quarter turns, clockwise; the number may grow without end. */
  turns: number;
  children: ReactNode;
}

const TIME = 700;

/** Turns what it holds, which fills the place as well when it lies on its side. */
export function Turned({ turns, children }: Props) {
  const [area, setArea] = useState({ width: 0, height: 0 });
  const [angle] = useState(() => new Animated.Value(turns));
  const [lying] = useState(() => new Animated.Value(Math.abs(turns % 2)));

  useEffect(() => {
    const towards = (value: Animated.Value, toValue: number) =>
      // Only the app's own thread can animate a size.
      Animated.timing(value, { toValue, duration: TIME, useNativeDriver: false });
    const turning = Animated.parallel([towards(angle, turns), towards(lying, Math.abs(turns % 2))]);
    turning.start();
    return () => turning.stop();
  }, [angle, lying, turns]);

  const between = (upright: number, onSide: number) =>
    lying.interpolate({ inputRange: [0, 1], outputRange: [upright, onSide] });
  return (
    <View onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)} style={styles.area}>
      <Animated.View
        style={{
          width: between(area.width, area.height),
          height: between(area.height, area.width),
          transform: [
            { rotate: angle.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '90deg'] }) },
          ],
        }}
      >
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { ...GlobalStyles.xy_center, flex: 1, alignSelf: 'stretch' },
});
