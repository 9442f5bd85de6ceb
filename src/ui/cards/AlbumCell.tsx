/*
 * Fits an album from the server into CardGallery, at half the width of its row. The like button
 * hands the parent the state wanted next, while highlighting hands over the id alone.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AlbumItem } from '@/core/media/types';
import { pictureOf } from '@/core/server/addresses';
import type { Id } from '@/core/server/http';

import { CardGallery } from './CardGallery';

interface Props {
  album: AlbumItem;
  /** A picture of the app stands in for a missing cover. */
  coversAll?: boolean;
  /**
   * The cell is memoised, so these callbacks should keep their identity between renders; a new
   * function each time would draw every cell again.
   */
  open: (id: Id) => void;
  like: (id: Id, wanted: boolean) => void;
  highlight: (id: Id) => void;
}

/** An album in a grid of two columns. */
export const AlbumCell = memo(function AlbumCell({
  album,
  coversAll = false,
  open,
  like,
  highlight,
}: Props) {
  const { id, name, cover_image, photos_in_album, viewed, liked, highlighted } = album;
  // An undefined banner lets CardGallery's default picture step in, which is how coversAll works.
  return (
    <View style={styles.cell}>
      <CardGallery
        id={id}
        title={name}
        banner={coversAll && !cover_image ? undefined : pictureOf(cover_image)}
        photos_count={photos_in_album}
        viewed={viewed}
        liked={liked}
        highlight={highlighted}
        mb={15}
        selectGallery={open}
        likeAction={() => like(id, !liked)}
        highlightGallery={highlight}
      />
    </View>
  );
});

const styles = StyleSheet.create({ cell: { width: '50%', paddingHorizontal: 5 } });
