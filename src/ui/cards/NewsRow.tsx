/*
 * Connects one news item of a list to CardNew, adding permissions and the headquarter's comment
 * setting from the store. The item is spread first, so the picture sources made from its paths
 * replace the raw strings of the same name.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { NewsPermissions } from '@/core/constants';
import type { PublicationItem } from '@/core/publications/types';
import { pictureOf } from '@/core/server/addresses';
import type { Id } from '@/core/server/http';
import type { CoreState } from '@/core/store/store';

import { useMay } from '../hooks/useMay';

import { CardNew } from './CardNew';

export interface ListedNews extends PublicationItem {
  /**
   * CardNew falls back on this picture when the thumbnail yields no uri.
   */
  cover_image?: string | null;
  /** A smaller picture for the card. */
  thumbnail?: string | null;
  programmed?: boolean;
  featured?: boolean;
  comment_news?: boolean;
}

interface Props {
  item: ListedNews;
  module_name: string;
  message_share: string;
  open: (id: Id, toComments?: boolean) => void;
  like: (id: Id, wanted: boolean) => void;
  /**
   * CardNew calls this with the wanted state as a second argument, though the type here promises
   * only the id.
   */
  highlight: (id: Id) => void;
}

/** A news item in the list. */
export const NewsRow = memo(function NewsRow({ item, open, like, highlight, ...naming }: Props) {
  // Undefined when there is no member or headquarter; CardNew then takes its default of false and
  // leaves the comment button to comment_news.
  const hidesComments = useSelector(({ user }: CoreState) => user.member?.headquarters?.notice);
  const can_share = useMay(NewsPermissions.share_new);
  const external_share = useMay(NewsPermissions.can_share_outside_news);
  return (
    <View style={styles.row}>
      <CardNew
        {...item}
        date={item.publication_date || item.created_date}
        thumbnail={pictureOf(item.thumbnail)}
        image={pictureOf(item.cover_image)}
        highlight={item.highlighted}
        can_comment={hidesComments}
        can_share={can_share}
        external_share={external_share}
        selectNew={open}
        like={() => like(item.id, !item.liked)}
        highlightAction={highlight}
        {...naming}
      />
    </View>
  );
});

const styles = StyleSheet.create({ row: { paddingHorizontal: 15 } });
