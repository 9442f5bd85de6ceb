/*
 * Sets a white panel with rounded top corners at the bottom of the screen, over the school's cover
 * picture from the Redux store. The caller's form goes into the panel below a round avatar that
 * overlaps its upper edge.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { pictureOf } from '@/core/server/addresses';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { BackgroundImage } from '@/ui/base/BackgroundImage';
import { CachedImage, nobodysPicture } from '@/ui/base/CachedImage';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';

import { BackButton } from './BackTitle';

/** The panel on which customers sign in, over the school's picture. */
export const StoreEntrance = ({ children }: { children: ReactNode }) => (
  <BackgroundImage img={pictureOf(useSelector(({ school }: CoreState) => school.cover_image))}>
    <KeyboardScroll contentStyle={styles.page}>
      <View style={styles.back}>
        <BackButton />
      </View>
      <View style={styles.panel}>
        <CachedImage source={nobodysPicture} style={styles.avatar} />
        {children}
      </View>
    </KeyboardScroll>
  </BackgroundImage>
);

/**
 * The avatar sits half above the panel: its top is at -40 and its bottom at 40. The panel's top
 * padding of 40 + 10 = 50 thus leaves 10 between avatar and form, and follows when this size
 * changes.
 */
const AVATAR = 80;

/**
 * `flexGrow` with `flex-end` pushes a short panel to the bottom, while a tall one can still
 * scroll. The top padding of 120 keeps the panel clear of the back button.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 120 },
  back: { position: 'absolute', top: 15, left: 15 },
  panel: {
    gap: 15,
    padding: 20,
    paddingTop: AVATAR / 2 + 10,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: ThemeColors.white,
  },
  avatar: {
    position: 'absolute',
    top: -AVATAR / 2,
    right: 30,
    width: AVATAR,
    height: AVATAR,
    borderRadius: AVATAR / 2,
  },
});
