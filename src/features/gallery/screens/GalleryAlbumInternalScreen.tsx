/*
 * Shows one album as a two-column list of its media, with the heading above and the likes and
 * comments below. The outer component turns away a route without an id and mounts AlbumDetail
 * under the album's id. There useAlbum supplies the record, its media and the ways to reload, like
 * and highlight, while usePublicationThread supplies the talk and the scroll handlers that are
 * wired into the list. Permissions and authorship decide which menu options and sharing appear.
 * Leaving is announced to the rest of the app, and is held back while a deletion runs.
 */
import { useCallback, useEffect, useEffectEvent } from 'react';
import { FlatList, type ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { confirm, showAlert, succeeded } from '@/core/alerts';
import { emit } from '@/core/announcements';
import { GalleryPermissions } from '@/core/constants';
import type { MediaItem } from '@/core/media/types';
import { navigateTo, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { BoardTalk } from '@/core/publications/types';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { useBusy } from '@/ui/hooks/useBusy';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { useMay } from '@/ui/hooks/useMay';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useStable } from '@/ui/hooks/useStable';
import { useWayBackWithRecents } from '@/ui/hooks/useWayBack';
import { MediaCell } from '@/ui/media/MediaCell';
import { DetailPage } from '@/ui/publications/DetailPage';
import { PublicationThread } from '@/ui/publications/PublicationThread';
import { usePublicationThread } from '@/ui/publications/usePublicationThread';

import { AlbumHeading } from '../components/AlbumHeading';
import { AlbumMediaFoot } from '../components/AlbumMediaFoot';
import * as GalleryActions from '../requests';
import { type OpenedAlbum, useAlbum } from '../useAlbum';

const { GALLERY, GALLERY_ALBUM_INTERNAL, GALLERY_CREATE_ALBUM_MEDIA } = RouteNames;

/**
 * Tells the shared thread code which board it talks to; it stands outside the component, so each
 * render passes the same object.
 */
const albumTalk: BoardTalk = {
  base: APIRoutes.GALLERY,
  comments: GALLERY_ALBUM_INTERNAL,
  likes: 'Album',
  type: 'album',
};

/**
 * A name of 47 characters is shown whole; one of 50 is cut to its first 47 and gets three dots.
 */
const LONGEST_TITLE = 47;

/** The way back from an album, which brings up to date where else it is shown. */
function useAlbumExit() {
  const close = useWayBackWithRecents();
  // The announcement goes out before the page closes. The id is optional: AlbumDetail passes it on
  // an ordinary way back, while a route without an album has none to give.
  return (album?: Id) => {
    emit('moduleOpened', { route: GALLERY, record: album });
    close();
  };
}

/** One album with its photos and videos; another one that is opened over it takes its place. */
export function GalleryAlbumInternalScreen() {
  const opened = useParams(GALLERY_ALBUM_INTERNAL);
  const { id } = opened;
  const isMissing = id === undefined;
  // As an effect event, leave can be called from the effect below without being one of its
  // dependencies. The effect therefore runs again when isMissing changes, not whenever the exit
  // function is a new one.
  const leave = useEffectEvent(useAlbumExit());
  useEffect(() => {
    if (isMissing) leave();
  }, [isMissing]);
  // Nothing is drawn without an id. The key makes React discard the state of the former album,
  // such as a running refresh, when the params change to another id.
  return !isMissing && <AlbumDetail key={String(id)} {...opened} id={id} />;
}

function AlbumDetail(opened: OpenedAlbum) {
  const { id } = opened;
  const { name_plural, name_singular } = useMenuNames(GALLERY);
  const exit = useAlbumExit();
  const leave = () => exit(id);
  // Without a record the list asks anew: it must not keep an album that is gone.
  const { album, media, loading, reload, like, highlight } = useAlbum(opened, name_plural, exit);
  // Until the record has a name, the empty default keeps the length check in the title from
  // failing.
  const { name = '' } = album;

  // reload reports failure through a falsy result, which is turned into an alert here; the busy
  // flag feeds the page's busy state.
  const [refreshing, refresh] = useBusy(async () => {
    if (!(await reload())) showAlert(name_plural);
  });
  const { deleteAlbum } = useActions(GalleryActions);
  // The lists hear of a deletion by themselves.
  const close = useWayBackWithRecents();
  // After a deletion the page closes through the plain way back and not through exit, so
  // moduleOpened is not emitted with the id of an album that no longer exists. A refused deletion
  // leaves the page open.
  const [deleting, remove] = useBusy(async () => {
    if (succeeded(await deleteAlbum(id), 'Media')) close();
  });
  // The header button and the hardware key share this function, so neither can leave the page
  // while the deletion is still under way.
  const goBack = () => {
    if (!deleting) leave();
  };
  useHardwareBack(goBack);

  const isAuthor = useSelector(({ user }: CoreState) =>
    sameId(album.created_by?.id, user.profile.id),
  );
  // The permission alone is not enough: the album must also be the user's own. The hook is called
  // first in the expression, because behind && it would be skipped for other people's albums and
  // break React's order of hooks.
  const mayDelete = useMay(GalleryPermissions.CAN_DELETE_GALLERY) && isAuthor;
  const mayAdd = useMay(GalleryPermissions.CAN_ADD_MEDIA);
  const options = [
    { title: 'Actualizar', onPress: refresh },
    ...(mayAdd
      ? [
          {
            title: 'Agregar imagenes o videos',
            // With navigate_init false, the page that adds media comes back to this album once the
            // files are sent.
            onPress: () =>
              navigateTo(GALLERY_CREATE_ALBUM_MEDIA, { album_id: id, navigate_init: false }),
          },
        ]
      : []),
    ...(mayDelete
      ? [
          {
            title: 'Eliminar album',
            // The deletion is handed over as the callback of the question and is not started here.
            onPress: () =>
              void confirm('Media', '¿Esta seguro que desea eliminar este contenido?', remove),
          },
        ]
      : []),
  ];

  const mayShare = useMay(GalleryPermissions.SHARE_ALBUM);
  const external_share = useMay(GalleryPermissions.can_share_outside_gallery);
  // A truthy value takes away the comments in three places: the thread is not readable, the
  // heading gets no comment handler, and the foot is drawn without comments. A user without a
  // member or headquarters gives undefined, which leaves them on.
  const hidesComments = useSelector(({ user }: CoreState) => user.member?.headquarters?.gallery);
  const { scroll, focusCommentInput, reloadLikes, ...thread } = usePublicationThread({
    ...opened,
    board: albumTalk,
    name_plural,
    readable: !hidesComments,
  });
  // The thread expects a scroll view, so the list's native scroll view is handed over in its
  // place, or null when the list unmounts. The ref callback is memoized because React calls a new
  // one on every render, first the old with null and then the new with the list.
  const { ref: setScrollView, onContentSizeChange } = scroll;
  // The list itself only guesses where its end is.
  const setList = useCallback(
    (list: FlatList<MediaItem> | null) =>
      setScrollView((list?.getNativeScrollRef() as ScrollView | undefined) ?? null),
    [setScrollView],
  );
  // The heading and the thread share this handler. The list of likes is fetched again only once
  // the like has gone through, and nobody waits for it.
  const likeAlbum = async () => {
    if (await like()) void reloadLikes();
  };
  const open = useStable((item: MediaItem) => media.open(item.id));

  // The foot stays out while the album loads, so neither the note on its media nor the thread
  // appears under an unfinished page.
  return (
    <DetailPage
      title={name.length > LONGEST_TITLE ? `${name.slice(0, LONGEST_TITLE)}...` : name}
      onBack={goBack}
      options={options}
      busy={refreshing || deleting}
    >
      <FlatList
        ref={setList}
        onContentSizeChange={onContentSizeChange}
        data={media.items}
        keyExtractor={(item) => String(item.id)}
        numColumns={2}
        columnWrapperStyle={styles.row}
        renderItem={({ item }) => <MediaCell media={item} open={open} />}
        ListHeaderComponent={
          <AlbumHeading
            album={album}
            loading={loading}
            onComment={hidesComments ? undefined : focusCommentInput}
            onLike={likeAlbum}
            share={
              mayShare && {
                url: album.url,
                share_url: `${APIRoutes.GALLERY}${id}/share/`,
                module_name: name_plural,
                message_share: `La ${name_singular} fue compartida`,
                external_share,
              }
            }
            onHighlight={highlight}
          />
        }
        ListFooterComponent={
          loading ? null : (
            <View style={styles.foot}>
              <AlbumMediaFoot pages={media} isEmpty={media.items.length === 0} />
              <PublicationThread
                thread={thread}
                liked={album.liked}
                onLike={likeAlbum}
                withoutComments={hidesComments}
                name_internal={GALLERY}
              />
            </View>
          )
        }
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        initialNumToRender={5}
        maxToRenderPerBatch={2}
        windowSize={7}
      />
    </DetailPage>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 10 },
  foot: { gap: 10, padding: 15, paddingTop: 5 },
});
