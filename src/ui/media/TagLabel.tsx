import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { MediaTag } from '@/core/media/types';
import { ThemeColors } from '@/core/themeColors';

import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome } from '../base/icons';
import { Tap } from '../base/Tap';

import { MediaTagStyles } from './MediaTagStyles';

interface Props {
  tag: MediaTag;
  /** The window in whose percent the tag's place is told. */
  area: { width: number; height: number };
  onRemove: () => void;
}

/** From the left edge of a label to the tip of its arrow. */
const TIP = 22;

/** Names a person on a photo; the arrow stands at the marked spot. */
export function TagLabel({ tag, area, onRemove }: Props) {
  const [boxWidth, setBoxWidth] = useState(0);
  const left = (area.width * tag.locationX) / 100 - TIP;
  // Near an edge the box moves inwards, while the arrow stays.
  const inside = Math.max(0, Math.min(left, area.width - boxWidth));

  return (
    <View
      style={[styles.label, { top: (area.height * tag.locationY) / 100, left, width: area.width }]}
    >
      <View style={MediaTagStyles.tagTriangle} />
      <View
        onLayout={({ nativeEvent }) => setBoxWidth(nativeEvent.layout.width)}
        style={[MediaTagStyles.tagUserView, styles.box, { left: inside - left }]}
      >
        <Text style={styles.name}> {tag.name} </Text>
        <Tap label={`Quitar a ${tag.name}`} onPress={onRemove} style={styles.remove}>
          <FontAwesome name="close" size={14} color={ThemeColors.white} style={styles.name} />
        </Tap>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { position: 'absolute', alignItems: 'flex-start', pointerEvents: 'box-none' },
  box: { alignItems: 'center', paddingRight: 0 },
  name: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    // The box alone is too light for white letters on a bright photo.
    textShadowColor: ThemeColors.black,
    textShadowRadius: 4,
    color: ThemeColors.white,
  },
  remove: { ...GlobalStyles.xy_center, width: 44, height: 44 },
});
