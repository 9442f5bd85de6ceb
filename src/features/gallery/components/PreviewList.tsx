/*
 * Shows a handed-over list of photos and videos, one at a time, with bookmark and delete around
 * it. `usePreview` owns the items, the position and the deletion; a swipe reports back to it
 * through `follow`. Depending on the item at `start`, the current one is drawn either by itself or
 * inside a swiper, and a layer covers it while more are loading.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MediaItem } from '@/core/media/types';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { cdn } from '@/core/server/addresses';
import { isVideo } from '@/core/server/files';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { MediaFrame, MediaText } from '@/ui/media/MediaFrame';
import { MediaSwiper } from '@/ui/media/MediaSwiper';
import { MediaView } from '@/ui/media/MediaView';

import { usePreview } from '../usePreview';

import { DeleteMediaButton } from './DeleteMediaButton';
import { MediaBookmark } from './MediaActions';
import { MoreMediaLayer } from './MoreMediaLayer';

/** The photos and videos that another screen handed over, to swipe through. */
export function PreviewList() {
  const params = useParams(RouteNames.GALLERY_OLD_PREVIEW);
  // Without parameters the viewer begins at the first item and offers deletion.
  const { item_key = 0, show_delete = true } = params;
  const { items, index, item, turn, loading, deleting, remove } = usePreview(params);
  // A video that the viewer begins with, or that ends the list, is shown alone.
  const [start, setStart] = useState(item_key);
  // Set by the media view in the swiper. While it is true the swiper is locked, so dragging an
  // enlarged picture does not turn the page.
  const [isZoomed, setZoomed] = useState(false);

  // With no item there is nothing to show or act on. This return must stay below the hooks, or
  // their number would change between renders.
  if (!item) return <View style={[GlobalStyles.container, GlobalStyles.bg_black]} />;

  const follow = (shown: number) => {
    turn(shown);
    // With five items, reaching index 4 moves `start` to 4, and a video there replaces the swiper;
    // reaching index 2 leaves `start` as it was.
    if (shown === items.length - 1) setStart(shown);
  };

  const addressOf = ({ file }: MediaItem) => cdn(file) ?? '';
  // Looks at the item at `start`, not at the one in view, so passing a video in the middle of the
  // list keeps the swiper. The optional access covers a `start` beyond the end of the list.
  const isAlone = isVideo(items[start]?.file ?? '');
  return (
    <MediaFrame
      actions={<MediaBookmark media={item} />}
      foot={
        <View style={styles.foot}>
          <MediaText>{item.description}</MediaText>
          {show_delete && <DeleteMediaButton media={item.id} busy={deleting} onDelete={remove} />}
        </View>
      }
    >
      {(toggleControls) => (
        <>
          {isAlone ? (
            <MediaView address={addressOf(item)} onTap={toggleControls} />
          ) : (
            <MediaSwiper
              items={items}
              index={index}
              onTurn={follow}
              locked={isZoomed || deleting}
              renderItem={(shown, place) => (
                <MediaView
                  address={addressOf(shown)}
                  inView={place === index}
                  onTap={toggleControls}
                  onZoom={setZoomed}
                />
              )}
            />
          )}
          {loading && <MoreMediaLayer />}
        </>
      )}
    </MediaFrame>
  );
}

const styles = StyleSheet.create({ foot: { alignItems: 'center', minHeight: 50 } });
