import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { pictureOf } from '@/core/server/addresses';

import { CachedImage, nobodysPicture } from '../base/CachedImage';
import { Tap } from '../base/Tap';

interface Props {
  /** A path on the school's server or a full address. */
  avatar?: string | null;
  /** What a press on the picture does, in words and in deed. */
  label?: string;
  onPress?: () => void;
  /** Stands beside the picture. */
  children: ReactNode;
}

/** A person's large picture, with what there is to say or to do. */
export function PhotoCard({ avatar, label, onPress, children }: Props) {
  const picture = (
    <CachedImage source={pictureOf(avatar)} instead={nobodysPicture} style={styles.picture} />
  );
  return (
    <View style={styles.card}>
      {onPress ? (
        <Tap label={label} onPress={onPress}>
          {picture}
        </Tap>
      ) : (
        picture
      )}
      <View style={styles.words}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 15, paddingVertical: 10 },
  picture: { width: 90, height: 90, borderRadius: 45 },
  words: { flex: 1, minWidth: 0, gap: 4 },
});
