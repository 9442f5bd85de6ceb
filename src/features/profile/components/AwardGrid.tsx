/*
 * Draws awards as tiles in rows that wrap, and passes the whole badge to onPress. The key is the
 * index, because a repeated award would give the same id twice.
 */
import { StyleSheet, View } from 'react-native';

import { pictureOf } from '@/core/server/addresses';
import type { ProfileBadge } from '@/core/session/types';
import { AwardTile } from '@/ui/cards/AwardTile';

interface Props {
  badges: ProfileBadge[];
  onPress: (badge: ProfileBadge) => void;
}

/** Awards, three to a row. A person can have the same one several times. */
export const AwardGrid = ({ badges, onPress }: Props) => (
  <View style={styles.grid}>
    {badges.map((badge, index) => (
      <View key={index} style={styles.cell}>
        <AwardTile
          title={badge.name}
          image={pictureOf(badge.image)}
          onPress={() => onPress(badge)}
        />
      </View>
    ))}
  </View>
);

/**
 * Three cells of 33.33% make 99.99%, so they fit on a row; at 34% they would make 102% and the
 * third would wrap.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: 15 },
  cell: { width: '33.33%' },
});
