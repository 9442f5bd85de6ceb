/*
 * Draws the faces of a scale in a wrapping row, as radio buttons when `onChoose` is given and as
 * plain pictures otherwise. The grid keeps no choice of its own: a press reports the face's
 * number, and the tick moves only when the parent passes that number back as `chosen`.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';
import { TickIcon } from '@/ui/fields/TickRow';

import { type FaceOptionSet, facesOf } from '../faces';

interface Props {
  scale: FaceOptionSet;
  /** The number of the chosen face. */
  chosen?: number | string;
  /** Without it the faces are only shown. */
  onChoose?: (number: number) => void;
}

/** The faces of a scale, three to a line. */
export const FaceGrid = ({ scale, chosen, onChoose }: Props) => (
  <View role={onChoose && 'radiogroup'} accessibilityLabel={scale.title} style={styles.faces}>
    {facesOf(scale).map(({ number, caption, image }) => {
      // The comparison is strict, so 3 ticks the third-numbered face while the text '3' ticks
      // none.
      const checked = number === chosen;
      // Shared by both forms below, so that a face looks the same whether or not it can be
      // pressed.
      const face = (
        <>
          <CachedImage source={{ uri: image }} resizeMode="contain" style={styles.picture} />
          <Text style={styles.caption}>{caption}</Text>
        </>
      );
      return onChoose ? (
        <Tap
          key={number}
          label={caption}
          role="radio"
          state={{ checked }}
          onPress={() => onChoose(number)}
          style={styles.face}
        >
          {face}
          <TickIcon checked={checked} />
        </Tap>
      ) : (
        <View key={number} style={styles.face}>
          {face}
        </View>
      );
    })}
  </View>
);

/**
 * Three faces take 3 × 33.33% = 99.99% of the width and so stay on one line. Only `rowGap` is set,
 * because a gap between columns would push the third face onto the next line.
 */
const styles = StyleSheet.create({
  faces: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    rowGap: 12,
    paddingBottom: 6,
  },
  face: { alignItems: 'center', width: '33.33%', gap: 4 },
  picture: { ...GlobalStyles.width_80, ...GlobalStyles.height_80 },
  caption: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_12,
    ...GlobalStyles.text_center,
    color: ThemeColors.grayDark2,
  },
});
