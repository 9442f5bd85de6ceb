/*
 * Shows the date, place, description and tags of the open album, with its like and bookmark marks
 * beside them. The details wait for the album's id, while the loading view depends on `loading`
 * alone, so both can be on screen during a reload.
 */
import { type ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { dayjs } from '@/core/dates';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { MarkRow } from '@/ui/cards/MarkRow';
import { TagChips } from '@/ui/fields/TagChips';

import type { OpenAlbum } from '../slice';

/**
 * The marks' state comes from the album, so a caller cannot pass a differing `liked` or
 * `highlighted`; the remaining props go to `MarkRow` unchanged.
 */
interface Props extends Omit<ComponentProps<typeof MarkRow>, 'liked' | 'highlighted' | 'style'> {
  album: OpenAlbum;
  loading: boolean;
}

/** What an album is about, above its photos and videos. */
export function AlbumHeading({ album, loading, ...marks }: Props) {
  // The id is compared with undefined below, not tested for truth, so an id of 0 would count as
  // loaded.
  const { id, created_date, location, description, tags, liked, highlighted } = album;
  return (
    <View style={styles.heading}>
      {loading && <ConnectionErrorView loading />}
      {id !== undefined && (
        <>
          <View style={styles.line}>
            <View style={styles.origin}>
              {created_date && (
                <Text style={styles.small}>
                  {dayjs(created_date).format('DD [de] MMMM [del] YYYY')}
                </Text>
              )}
              {Boolean(location) && <Text style={styles.small}>{location}</Text>}
            </View>
            <MarkRow {...marks} liked={liked} highlighted={highlighted} />
          </View>
          {Boolean(description) && <Text style={styles.text}>{description}</Text>}
          {Boolean(tags?.length) && <TagChips tags={tags!} />}
        </>
      )}
    </View>
  );
}

/**
 * Must stand before `styles`, which spreads it as the module loads. `styles.text` sets its own
 * colour after the spread, and the later key wins.
 */
const text = { ...GlobalStyles.ff_roboto, color: ThemeColors.grayDark7 };

const styles = StyleSheet.create({
  heading: { gap: 10, padding: 15 },
  line: { flexDirection: 'row', alignItems: 'center', marginRight: -12 },
  origin: { flex: 1, gap: 4 },
  small: { ...text, ...GlobalStyles.fz_12 },
  text: { ...text, ...GlobalStyles.fz_14, color: ThemeColors.grayDark2 },
});
