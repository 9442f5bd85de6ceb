/*
 * Maps an album to the props of `CardGallery` and sets the card in a half-width cell. `memo` skips
 * a render as long as the album and the three callbacks stay the same objects, so a parent that
 * passes new functions on each render loses that gain.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { pictureOf } from '@/core/server/addresses';
import type { Id } from '@/core/server/http';
import { CardGallery } from '@/ui/cards/CardGallery';

import type { Album } from '../requests';

interface Props {
  album: Album;
  open: (id: Id) => void;
  like: (id: Id) => void;
  highlight: (id: Id) => void;
}

/** An album in the grid. */
export const AlbumCell = memo(function AlbumCell({ album, open, like, highlight }: Props) {
  const { id, name, cover_image, photos_in_album, viewed, liked, highlighted } = album;
  return (
    <View style={styles.cell}>
      <CardGallery
        id={id}
        title={name}
        banner={pictureOf(cover_image)}
        photos_count={photos_in_album}
        viewed={viewed}
        liked={liked}
        highlight={highlighted}
        mb={15}
        selectGallery={open}
        likeAction={() => like(id)}
        highlightGallery={highlight}
      />
    </View>
  );
});

/**
 * Two cells fill a row; the 5 at each side leave 10 between neighbours.
 */
const styles = StyleSheet.create({ cell: { width: '50%', paddingHorizontal: 5 } });
