/*
 * Maps a news item onto the props of the card and memoizes the row, so that a list drawn again
 * skips the rows whose props are unchanged. This works only while the list hands over the same
 * item and function references.
 */
import { type ComponentProps, memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { pictureOf } from '@/core/addresses';
import type { Id } from '@/core/http';
import { CardNew } from '@/ui/CardNew';

import type { NewsItem } from '../requests';

/** What all rows of a list have alike. */
export interface NewsRowOptions extends Pick<
  ComponentProps<typeof CardNew>,
  'can_comment' | 'can_share' | 'external_share' | 'module_name' | 'message_share'
> {
  open: (id: Id, toComments?: boolean) => void;
  like: (id: Id) => void;
  highlight: (id: Id) => void;
}

interface Props extends NewsRowOptions {
  item: NewsItem;
}

/** A news item in the list. */
export const NewsRow = memo(function NewsRow({ item, open, like, highlight, ...options }: Props) {
  // The named props follow the spreads and so win over equally named fields of the item. Without a
  // publication date the creation date is shown.
  return (
    <View style={styles.row}>
      <CardNew
        {...item}
        {...options}
        date={item.publication_date || item.created_date}
        thumbnail={pictureOf(item.thumbnail)}
        image={pictureOf(item.cover_image)}
        highlight={item.highlighted}
        selectNew={open}
        like={() => like(item.id)}
        highlightAction={highlight}
      />
    </View>
  );
});

const styles = StyleSheet.create({ row: { paddingHorizontal: 15 } });
