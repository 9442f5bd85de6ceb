/*
 * Lets the user swipe through a list of photos and videos, turn them, play them and delete them.
 * usePreview supplies the items, the current one and the function that moves to another, while
 * this component keeps how each medium was left and whether one is zoomed. Buttons at the foot
 * change the pose of the current item, and the swiper draws each item with its own pose. Opened
 * from a comment, it goes straight on to the comments.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { navigateTo, type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { isVideo } from '@/core/server/files';
import type { Id } from '@/core/server/http';
import { useWindowSize } from '@/platform/window';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { MediaButton, MediaButtons, MediaFrame, MediaText } from '@/ui/media/MediaFrame';
import { MediaSwiper } from '@/ui/media/MediaSwiper';

import { DeleteMediaButton } from '../components/DeleteMediaButton';
import { MediaActions } from '../components/MediaActions';
import { MoreMediaLayer } from '../components/MoreMediaLayer';
import { type Pose, PosedMedia } from '../components/PosedMedia';
import { usePreview } from '../usePreview';

const { GALLERY_COMMENTS_MEDIA, GALLERY_PREVIEW } = RouteNames;

/**
 * Stands in for any item that has not been touched yet, so poses needs no entry for it.
 */
const upright: Pose = { turns: 0, playing: false };

/** An album's photos and videos, or those with the user's children, to swipe through. */
export function MediaPreviewPager() {
  const opened = useParams(GALLERY_PREVIEW);
  return <Pager key={String(opened.id)} {...opened} />;
}

function Pager(opened: ParamsOf<typeof GALLERY_PREVIEW>) {
  const { item_key = 0, can_comment, media_id, comment_media } = opened;
  const { items, index, item, turn, loading, deleting, remove } = usePreview(opened);
  // While a photo is zoomed the swiper is locked, so that dragging it does not turn the page.
  const [isZoomed, setZoomed] = useState(false);
  /** How the user has left each photo and video, by its id. */
  const [poses, setPoses] = useState<Record<Id, Pose>>({});

  // Both the medium and the comment must be given. The empty dependency list below makes this run
  // on mount, not again when the user comes back from the comments to the mounted page.
  const openComments = useEffectEvent(() => {
    if (media_id !== undefined && comment_media)
      navigateTo(GALLERY_COMMENTS_MEDIA, { id: media_id, comment: comment_media });
  });
  useEffect(() => openComments(), []);

  // Whoever turns the device comes back to the photo or video that was opened.
  const { width } = useWindowSize();
  const turnBack = useEffectEvent(() => turn(item_key));
  // The effect also runs on mount, which brings the pager to item_key, or to the first item when
  // none is given.
  useEffect(() => turnBack(), [width]);

  // Without an item there is only a black page. This return must stay below the hooks, since React
  // needs the same ones in every render.
  if (!item) return <View style={[GlobalStyles.container, GlobalStyles.bg_black]} />;
  const { turns, playing } = poses[item.id] ?? upright;
  // Changes one side of the pose and keeps the other: from turns 1 and paused, pose({ playing:
  // true }) gives turns 1 and playing. Poses of other items are copied over unchanged. Turns may
  // go below zero, as one turn to the left from upright gives -1.
  const pose = (change: Partial<Pose>) =>
    setPoses({ ...poses, [item.id]: { turns, playing, ...change } });

  // Every item learns through inView whether it is the current one. Swiping is also locked during
  // a deletion, so the item being deleted stays in place.
  return (
    <MediaFrame
      actions={<MediaActions media={item} withoutComments={can_comment} />}
      foot={
        <>
          <MediaText>{item.description}</MediaText>
          <MediaButtons>
            <MediaButton
              label="Girar a la izquierda"
              icon="undo"
              onPress={() => pose({ turns: turns - 1 })}
            />
            <MediaButton
              label="Girar a la derecha"
              glyph="redo"
              onPress={() => pose({ turns: turns + 1 })}
            />
            {isVideo(item.file ?? '') && (
              <MediaButton
                label={playing ? 'Detener' : 'Reproducir'}
                icon={playing ? 'pause-circle' : 'play-circle'}
                size={35}
                onPress={() => pose({ playing: !playing })}
              />
            )}
            <DeleteMediaButton media={item.id} busy={deleting} onDelete={remove} />
          </MediaButtons>
        </>
      }
    >
      {(toggleControls) => (
        <>
          <MediaSwiper
            items={items}
            index={index}
            onTurn={turn}
            locked={isZoomed || deleting}
            renderItem={(shown, place) => (
              <PosedMedia
                media={shown}
                pose={poses[shown.id] ?? upright}
                inView={place === index}
                onTap={toggleControls}
                onZoom={setZoomed}
              />
            )}
          />
          {loading && <MoreMediaLayer />}
        </>
      )}
    </MediaFrame>
  );
}
