/*
 * Pages through full-width pictures, by swiping or with the buttons below them. The active index
 * drives the dots and the buttons, and is set in two ways: at once by a button, or from the scroll
 * offset after a swipe has come to rest. Offset and index are tied by the window's width, so a
 * change of width scrolls the active slide back into place.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { pictureOf } from '@/core/server/addresses';
import { ThemeColors } from '@/core/themeColors';
import { useWindowSize } from '@/platform/window';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Tap } from '@/ui/base/Tap';

import type { IntroSlideRecord } from '../requests';

/** So long after the last movement the pages have come to rest. */
const REST = 100;

interface Props {
  slides: IntroSlideRecord[];
  /** The user has seen the slides, or wants to see no more of them. */
  onDone: () => void;
}

/** Full-screen pictures to swipe or step through. */
export function IntroPager({ slides, onDone }: Props) {
  const { width } = useWindowSize();
  const [activeIndex, setActiveIndex] = useState(0);
  const pages = useRef<ScrollView>(null);
  // The one pending timer, shared by the scroll handler that restarts it and the effect that
  // clears it.
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);

  // An effect event reads the latest index without being a dependency of the effect. If the index
  // were one, each step would also run this jump without animation and cut off the animated
  // scroll.
  const keepSlide = useEffectEvent(() =>
    pages.current?.scrollTo({ x: activeIndex * width, animated: false }),
  );

  // The same slide stays in view when the window gets another width.
  useEffect(() => {
    keepSlide();
    // Runs when the width changes and when the pager goes, so that a timer begun under the earlier
    // width sets no index afterwards.
    return () => clearTimeout(rest.current);
  }, [width]);

  const goToSlide = (index: number) => {
    // Set before the scroll has ended, so that dots and buttons answer the tap at once. When the
    // animation rests, follow arrives at the same index.
    setActiveIndex(index);
    pages.current?.scrollTo({ x: index * width, animated: true });
  };

  const follow = (offset: number) => {
    clearTimeout(rest.current);
    // Each scroll event puts this off again, so only the resting offset counts. At a width of 400,
    // an offset of 790 gives 1.975 and so slide 2. Without the delay, a button's scroll from 0 to
    // 400 would pass 100, round to 0 and set the index back on the way.
    rest.current = setTimeout(() => setActiveIndex(Math.round(offset / width)), REST);
  };

  const isFirst = activeIndex === 0;
  // A single slide is first and last at once: it shows neither "Atras" nor "Omitir", only "Listo",
  // and no dots.
  const isLast = activeIndex === slides.length - 1;

  return (
    <View style={GlobalStyles.container}>
      <ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      >
        {slides.map(({ img, background_color }, index) => (
          <CachedImage
            key={index}
            source={pictureOf(img)}
            style={{ width, height: '100%', backgroundColor: background_color }}
          />
        ))}
      </ScrollView>
      <View style={styles.controls}>
        <View style={styles.left}>
          {!isFirst && <Step label="Atras" onPress={() => goToSlide(activeIndex - 1)} />}
          {isFirst && !isLast && <Step label="Omitir" onPress={onDone} />}
        </View>
        {slides.length > 1 && (
          <View
            accessible
            accessibilityRole="image"
            accessibilityLabel={`Imagen ${activeIndex + 1} de ${slides.length}`}
            style={GlobalStyles.fd_row}
          >
            {slides.map((_, index) => (
              <View key={index} style={[styles.dot, index === activeIndex && styles.activeDot]} />
            ))}
          </View>
        )}
        <View style={styles.right}>
          {isLast ? (
            <Step label="Listo" onPress={onDone} />
          ) : (
            <Step label="Siguiente" onPress={() => goToSlide(activeIndex + 1)} />
          )}
        </View>
      </View>
    </View>
  );
}

const Step = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Tap onPress={onPress} style={styles.button}>
    <Text numberOfLines={1} style={styles.label}>
      {label}
    </Text>
  </Tap>
);

/**
 * The left and right sides take equal shares of the width, also when one is empty, which keeps the
 * dots in the middle whatever the labels are.
 */
const styles = StyleSheet.create({
  controls: {
    position: 'absolute',
    bottom: 20,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
  },
  left: { flex: 1, alignItems: 'flex-start' },
  right: { flex: 1, alignItems: 'flex-end' },
  // The label must be legible on any picture.
  button: {
    height: 44,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: ThemeColors.white,
  },
  label: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fw_bold,
    fontSize: 15,
    color: ThemeColors.green,
  },
  dot: {
    width: 10,
    height: 10,
    marginHorizontal: 4,
    borderRadius: 5,
    backgroundColor: 'rgba(0, 0, 0, .2)',
  },
  activeDot: { backgroundColor: 'rgba(255, 255, 255, .9)' },
});
