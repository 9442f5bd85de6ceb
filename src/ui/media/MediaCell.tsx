/*
 * Draws one tappable picture of a media grid, with a play sign over videos. The cell is memoised,
 * so it draws again only when its props or the school's picture for videos change. The sizes are
 * exported apart from it, for whatever must take up the same place.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { stillOf } from '@/core/media/stillOf';
import type { MediaItem } from '@/core/media/types';
import { pictureOf } from '@/core/server/addresses';
import { isVideo } from '@/core/server/files';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';

import { CachedImage } from '../base/CachedImage';
import { GlobalStyles } from '../base/GlobalStyles';
import { FontAwesome5 } from '../base/icons';
import { Tap } from '../base/Tap';

interface Props {
  media: MediaItem;
  /**
   * Gets the whole item. Pass the same function on each render, or the memo has no effect.
   */
  open: (media: MediaItem) => void;
}

/** A photo or video in a grid of two columns. */
export const MediaCell = memo(function MediaCell({ media, open }: Props) {
  const { file = '', description } = media;
  const isFilm = isVideo(file);
  // The school's common picture for videos, used only where the item has no still of its own;
  // photos never get it.
  const anyVideo = useSelector(({ school }: CoreState) => school.image_video_gallery);
  // Begins the spoken label: a video described as "Recreo" reads "Ver video: Recreo", one without
  // a description just "Ver video".
  const kind = isFilm ? 'Ver video' : 'Ver foto';
  return (
    <Tap
      label={description ? `${kind}: ${description}` : kind}
      onPress={() => open(media)}
      style={mediaCell.cell}
    >
      <CachedImage
        source={pictureOf(stillOf(media) || (isFilm ? anyVideo : ''))}
        style={mediaCell.picture}
      >
        {isFilm && (
          <FontAwesome5
            name="play-circle"
            size={40}
            color={ThemeColors.white}
            style={mediaCell.play}
          />
        )}
      </CachedImage>
    </Tap>
  );
});

/** The place that a photo or video has in the grid. */
export const mediaCell = StyleSheet.create({
  cell: { width: '50%', padding: 5 },
  picture: {
    ...GlobalStyles.xy_center,
    height: 175,
    borderRadius: 8,
    backgroundColor: ThemeColors.grayDark3,
  },
  play: { borderRadius: 20, backgroundColor: ThemeColors.black80 },
});
