/*
 * Draws the square-grid entries of a menu, two to a row. One kind of tile runs a callback and
 * shows either a cover picture or a title with an icon; the other opens an outside address behind
 * a glyph. Both share the same place, height and face, so they can be mixed in one grid.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { openLink } from '@/core/alerts';
import type { OutsideLink } from '@/core/school/links';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage } from '../base/CachedImage';
import { CountBadge, nameWithBadge } from '../base/CountBadge';
import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome, FontAwesome5, IcomoonIcon } from '../base/icons';
import { Tap } from '../base/Tap';

interface Props {
  /**
   * Also part of the spoken label, together with the count, because a tile with a cover does not
   * draw its title as text.
   */
  title?: string;
  /** A picture that says by itself what the tile opens. */
  cover?: string | null;
  badge?: number;
  /** Stands in a corner of a tile without a cover. */
  icon?: ReactNode;
  onPress: () => void;
}

/** An entry of a menu; two of them share a row of `menuTiles`. */
export const MenuTile = ({ title, cover, badge = 0, icon, onPress }: Props) => (
  <View style={styles.place}>
    <Tap label={nameWithBadge(title, badge)} onPress={onPress} style={styles.tile}>
      <CachedImage source={{ uri: cover }} style={styles.face}>
        {!cover && (
          <>
            <Text style={styles.title}>{title}</Text>
            <View style={styles.icon}>{icon}</View>
          </>
        )}
      </CachedImage>
      <View style={styles.badge}>
        <CountBadge count={badge} size={30} />
      </View>
    </Tap>
  </View>
);

/** Opens a page outside the app. */
export function LinkTile({ label, address, glyph, font }: OutsideLink) {
  // Any font name other than `FontAwesome5` falls back to FontAwesome. The glyph `chrome` uses
  // neither: it is drawn as the `news` icon of Icomoon.
  const Icon = font === 'FontAwesome5' ? FontAwesome5 : FontAwesome;
  return (
    <View style={styles.place}>
      <Tap label={label} role="link" onPress={() => openLink(address)} style={styles.tile}>
        <View style={styles.face}>
          {glyph === 'chrome' ? (
            <IcomoonIcon name="news" size={40} color={ThemeColors.white} />
          ) : (
            <Icon name={glyph as never} size={40} color={ThemeColors.white} />
          )}
        </View>
      </Tap>
    </View>
  );
}

/**
 * The badge sits 4 points outside the top right corner. It is placed beside the face rather than
 * in it, so it shows with and without a cover.
 */
const styles = StyleSheet.create({
  place: { width: '50%', padding: 6 },
  tile: { height: 110 },
  face: {
    ...GlobalStyles.xy_center,
    flex: 1,
    padding: 8,
    borderRadius: 15,
    backgroundColor: ThemeColors.green,
  },
  title: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    ...GlobalStyles.text_center,
    color: ThemeColors.white,
  },
  icon: { position: 'absolute', left: 10, bottom: 10 },
  badge: { position: 'absolute', top: -4, right: -4 },
});

/**
 * Meant for the container around the tiles. Its padding of 6 and the 6 of each place add up to 12
 * at the edge, the same as the 6 + 6 between two neighbours.
 */
export const { menuTiles } = StyleSheet.create({
  menuTiles: { flexDirection: 'row', flexWrap: 'wrap', padding: 6 },
});
