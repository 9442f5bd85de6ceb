import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { succeeded } from '@/core/alerts';
import { GalleryPermissions } from '@/core/constants';
import type { MediaItem } from '@/core/media/types';
import { navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { cdn } from '@/core/server/addresses';
import { isVideo } from '@/core/server/files';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { Spinner } from '@/ui/base/Spinner';
import { useBusy } from '@/ui/hooks/useBusy';
import { useMay } from '@/ui/hooks/useMay';
import { MediaButton, MediaFrame, MediaText } from '@/ui/media/MediaFrame';
import { MediaSwiper } from '@/ui/media/MediaSwiper';
import { MediaView } from '@/ui/media/MediaView';

import * as GalleryActions from '../requests';
import type { StateWithGallery } from '../slice';
import { useMediaDeletion } from '../useMediaDeletion';

const nothing: MediaItem[] = [];

/** The photos and videos that another screen handed over, to swipe through. */
export function PreviewList() {
  const params = useParams(RouteNames.GALLERY_OLD_PREVIEW);
  const { id, item_key = 0, loadMore, show_delete = true } = params;
  const items = useSelector(
    ({ preview }: StateWithGallery) =>
      preview.pages.find((page) => sameId(page.id, id))?.items ?? nothing,
  );
  const [index, setIndex] = useState(item_key);
  // A video that the viewer begins with, or that ends the list, is shown alone.
  const [start, setStart] = useState(item_key);
  const [isZoomed, setZoomed] = useState(false);
  const item = items[index];

  const { postInteractionSocialGallery } = useActions(GalleryActions);
  const mayDelete = useMay(GalleryPermissions.CAN_DELETE_MEDIA);
  const [deleting, askDeletion] = useMediaDeletion();
  const [loading, load] = useBusy(async () => loadMore?.());

  const isEmpty = items.length === 0;
  useEffect(() => {
    if (isEmpty) navigateToBack();
  }, [isEmpty]);
  if (!item) return <View style={[GlobalStyles.container, GlobalStyles.bg_black]} />;

  const turn = (shown: number) => {
    setIndex(shown);
    if (shown !== items.length - 1) return;
    setStart(shown);
    void load();
  };
  const bookmark = async () =>
    succeeded(await postInteractionSocialGallery(item.id, 'HIGHLIGHTED', 'media'), 'Media');

  const addressOf = ({ file }: MediaItem) => cdn(file) ?? '';
  const isAlone = isVideo(items[start]?.file ?? '');
  return (
    <MediaFrame
      actions={
        <MediaButton
          label="Destacar"
          icon={item.highlighted ? 'bookmark' : 'bookmark-o'}
          checked={Boolean(item.highlighted)}
          onPress={bookmark}
        />
      }
      middle={loading && <Spinner color={ThemeColors.white} />}
      foot={
        <View style={styles.foot}>
          <MediaText>{item.description}</MediaText>
          {mayDelete && show_delete && (
            <MediaButton
              label="Eliminar"
              icon="trash"
              busy={deleting}
              onPress={() => askDeletion(item.id)}
            />
          )}
        </View>
      }
    >
      {(toggleControls) =>
        isAlone ? (
          <MediaView address={addressOf(item)} onTap={toggleControls} />
        ) : (
          <MediaSwiper
            items={items}
            index={index}
            onTurn={turn}
            locked={isZoomed}
            renderItem={(shown, place) => (
              <MediaView
                address={addressOf(shown)}
                inView={place === index}
                onTap={toggleControls}
                onZoom={setZoomed}
              />
            )}
          />
        )
      }
    </MediaFrame>
  );
}

const styles = StyleSheet.create({ foot: { alignItems: 'center', minHeight: 50 } });
