/*
 * Draws one poll as a row, with its name and a line of text beside its standing. standingOf picks
 * what stands on the right, a button for 'Realizar' and plain text otherwise, while isDue
 * separately decides whether the texts take a tap. Both ways in call the same open. The row is
 * memoized, so a parent that passes a new onPress at each render makes it draw again.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { Id } from '@/core/server/http';
import { shorten } from '@/core/text';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';

import type { Poll } from '../requests';
import { isDue, standingOf } from '../standing';

const LONGEST_LINE = 37;

interface Props {
  poll: Poll;
  /** Stands under the name. */
  msg?: string;
  onPress: (id: Id) => void;
}

/** A poll in the list, with how it stands for the user. */
export const PollCard = memo(function PollCard({ poll, msg = '---', onPress }: Props) {
  // The default covers a missing name only; an empty string is shown as it is.
  const { id, name = 'Sin título' } = poll;
  // Undefined for a poll that was neither sent to the user nor written by them, which leaves the
  // right side empty.
  const standing = standingOf(poll);
  const open = () => onPress(id);
  return (
    <View style={styles.row}>
      <Tap disabled={!isDue(poll)} onPress={open} style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.line}>{shorten(msg, LONGEST_LINE)}</Text>
      </Tap>
      {standing === 'Realizar' ? (
        <PillButton
          outlined
          label={standing}
          color={ThemeColors.accent}
          onPress={open}
          style={styles.button}
        />
      ) : (
        <Text style={styles.standing}>{standing}</Text>
      )}
    </View>
  );
});

/**
 * Spread first in the styles below, so that what follows it, such as fz_14 in name, wins.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12 };

const styles = StyleSheet.create({
  row: { ...GlobalStyles.list_row, gap: 10, minHeight: 64, marginHorizontal: 15 },
  texts: { flex: 1, gap: 4, justifyContent: 'center', minHeight: 44, paddingVertical: 8 },
  name: { ...text, ...GlobalStyles.fz_14, ...GlobalStyles.fw_bold, color: ThemeColors.grayDark2 },
  line: { ...text, color: ThemeColors.grayDark7 },
  button: { marginHorizontal: 0, paddingHorizontal: 16 },
  standing: { ...text, ...GlobalStyles.fw_bold, color: ThemeColors.accent },
});
