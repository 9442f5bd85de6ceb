/*
 * Shows the pictures as a horizontal strip with one picture to a page, and opens a pressed one in
 * `PictureWindow`. The measured `width` ties the parts together: it sizes the pages, turns a
 * position into a scroll offset and turns the offset back into `shown`. The arrows only scroll,
 * and `shown` follows from the scroll events, so it is right whether an arrow or a finger has
 * moved the strip.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { cdn } from '@/core/server/addresses';
import { ThemeColors } from '@/core/themeColors';
import { ArrowButton } from '@/ui/base/ArrowButton';
import { CachedImage } from '@/ui/base/CachedImage';
import { Tap } from '@/ui/base/Tap';
import { PictureWindow } from '@/ui/files/PictureWindow';

interface Props {
  /** Where the school's server has them. */
  files: string[];
}

/** The pictures of an offer, side by side; one opens in full when it is pressed. */
export function OfferPictures({ files }: Props) {
  const strip = useRef<ScrollView>(null);
  // Zero until the first layout. `onScroll` skips its work while it is zero, since a division by
  // it would give no usable position.
  const [width, setWidth] = useState(0);
  // The nearest page: at a width of 300, an offset of 430 gives 1 and one of 460 gives 2.
  const [shown, setShown] = useState(0);
  // Undefined means closed. Position 0 is a picture like the others, so `visible` compares with
  // undefined instead of testing for truth.
  const [opened, setOpened] = useState<number>();
  const addresses = files.map((file) => cdn(file));
  const several = files.length > 1;

  // With three pictures, the right arrow goes from position 2 to (2 + 1) % 3 = 0, back to the
  // start, while the left one stays at 0.
  const turnTo = (position: number) => strip.current?.scrollTo({ x: position * width });

  return (
    <View style={styles.line}>
      {several && (
        <ArrowButton
          to="left"
          color={ThemeColors.green}
          onPress={() => turnTo(Math.max(shown - 1, 0))}
        />
      )}
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) =>
          width && setShown(Math.round(nativeEvent.contentOffset.x / width))
        }
        style={styles.strip}
      >
        {addresses.map((uri, position) => (
          <Tap
            key={position}
            label={`Ver imagen ${position + 1} de ${files.length}`}
            onPress={() => setOpened(position)}
            style={{ width }}
          >
            <CachedImage source={{ uri }} resizeMode="contain" style={styles.picture} />
          </Tap>
        ))}
      </ScrollView>
      {several && (
        <ArrowButton
          to="right"
          color={ThemeColors.green}
          onPress={() => turnTo((shown + 1) % files.length)}
        />
      )}
      <PictureWindow
        addresses={addresses}
        start={opened}
        visible={opened !== undefined}
        onClose={() => setOpened(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  strip: { flex: 1 },
  picture: { height: 200 },
});
