import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { emit } from '@/core/events';
import { type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { NavbarInternal } from '@/ui/frame/NavbarInternal';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { AddMediaTile, mediaGrid } from '@/ui/media/NewMediaTile';
import { UploadMeter } from '@/ui/publishing/UploadMeter';
import { useBackToBoard } from '@/ui/publishing/useBackToBoard';
import { useFormBack } from '@/ui/publishing/useFormBack';
import { useSending } from '@/ui/publishing/useSending';

import { NewMediaCell } from '../components/NewMediaCell';
import * as GalleryActions from '../requests';
import type { StateWithGallery } from '../slice';
import * as UploadActions from '../upload';

/** Adds photos and videos to an album. */
export function GalleryAddMediaScreen() {
  const params = useParams(RouteNames.GALLERY_CREATE_ALBUM_MEDIA);
  return <AddMedia key={params.album_id} {...params} />;
}

function AddMedia({
  album_id,
  navigate_init,
}: ParamsOf<typeof RouteNames.GALLERY_CREATE_ALBUM_MEDIA>) {
  const { name_singular } = useMenuNames(RouteNames.GALLERY);
  const files = useSelector(({ gallery }: StateWithGallery) => gallery.album_media_new);
  const { albumMediaOpen, albumMediaAdd } = useActions(GalleryActions);
  const { postGalleryAlbumAddMediaExecute } = useActions(UploadActions);
  const backToBoard = useBackToBoard();
  const backToAlbum = useWayBack();
  const [percent, setPercent] = useState(0);
  /** By their keys. */
  const [refused, setRefused] = useState<number[]>([]);

  useEffect(() => void albumMediaOpen(), [albumMediaOpen]);

  const leave = (goBack: () => void) => {
    goBack();
    emit('boardChanged', RouteNames.GALLERY);
  };

  const sending = useSending(async (signal) => {
    setPercent(0);
    const answer = await postGalleryAlbumAddMediaExecute(album_id, files, signal, (share) =>
      setPercent(Math.floor(share * 100)),
    );
    setRefused(files.map(({ key }) => key));
    if (succeeded(answer, name_singular))
      showAlert(name_singular, 'Se ha agregado correctamente el contenido al album', () =>
        leave(navigate_init ? backToBoard : backToAlbum),
      );
  });

  return (
    <View style={[GlobalStyles.container, GlobalStyles.bg_white]}>
      <NavbarInternal
        title="Agregar"
        onPressLeft={useFormBack({ sending, holdsForm: true, leave: () => leave(backToBoard) })}
        item_right="Hecho"
        onPressRight={sending.start}
        loading={sending.busy}
      />
      {sending.busy && <UploadMeter percent={percent} />}
      <KeyboardScroll contentStyle={styles.content}>
        {files.map((media, index) => (
          <NewMediaCell
            key={media.key}
            media={media}
            position={index + 1}
            isSending={sending.busy}
            wasRefused={!sending.busy && refused.includes(media.key)}
          />
        ))}
        <AddMediaTile
          label="Agregar fotos / videos"
          title={name_singular}
          opensAtOnce
          disabled={sending.busy}
          onAdd={(added) => added.forEach((media) => albumMediaAdd(media))}
        />
      </KeyboardScroll>
    </View>
  );
}

const styles = StyleSheet.create({ content: { ...mediaGrid.grid, padding: 15 } });
