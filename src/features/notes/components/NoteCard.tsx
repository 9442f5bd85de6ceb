/*
 * Draws one row of the notes list: a tickable frame with the title, a shortened body, the star and
 * the age of the note. Ticking and opening belong to the row options, which pass through
 * untouched; only the star is wired here.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { elapsedSince } from '@/core/dates';
import type { Id } from '@/core/server/http';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { StarButton } from '@/ui/cards/MarkButtons';
import { TickableRow, type TickableRowOptions } from '@/ui/cards/TickableRow';

import type { Note } from '../requests';

interface Props extends TickableRowOptions {
  item: Note;
  star: (id: Id) => void;
}

/** How much of its text a note shows in the list. */
const BEGINNING = 50;

/**
 * `memo` skips a row whose props are unchanged, which works only while the list passes the same
 * functions on each render.
 */
export const NoteCard = memo(function NoteCard({ item, star, ...row }: Props) {
  // The defaults cover fields left undefined. Spreading the body further down splits it by code
  // points, so the cut at 50 cannot halve an emoji's surrogate pair; a body of 60 plain letters
  // shows its first 50 and the dots.
  const { id, title = '', body = '', date, highlighted } = item;
  return (
    <TickableRow
      {...row}
      id={id}
      title={title}
      controls={
        <View style={styles.end}>
          <StarButton highlighted={highlighted} onPress={() => star(id)} />
          <Text style={styles.age}>{elapsedSince(date)}</Text>
        </View>
      }
    >
      <Text style={styles.title}>{title}</Text>
      <Text numberOfLines={2} style={styles.text}>
        {`${[...body].slice(0, BEGINNING).join('')}...`}
      </Text>
    </TickableRow>
  );
});

const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark7 };

const styles = StyleSheet.create({
  title: {
    ...text,
    ...GlobalStyles.fz_14,
    ...GlobalStyles.fw_bold,
    color: ThemeColors.grayDark2,
  },
  text,
  end: { alignItems: 'center', width: 90, paddingBottom: 8 },
  age: { ...text, ...GlobalStyles.fz_11, ...GlobalStyles.text_center },
});
