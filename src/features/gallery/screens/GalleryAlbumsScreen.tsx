/*
 * Shows the gallery board in two views: the paged albums, newest first, and the media with the
 * user's children. Both lists are held in the gallery slice and run through usePages, which gets a
 * function that asks the server and the data held so far. Albums load by themselves, the
 * children's media only when that view is first chosen. Tapping an album opens its page, while
 * tapping a photo first hands the whole list to the preview and then navigates there.
 */
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';

import { succeeded } from '@/core/alerts';
import { GalleryPermissions } from '@/core/constants';
import type { MediaItem } from '@/core/media/types';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { emptyList, onlyPage } from '@/core/store/lists';
import { BoardBanner } from '@/ui/board/BoardBanner';
import { BoardList } from '@/ui/board/BoardList';
import { CreateButton } from '@/ui/board/CreateButton';
import { useBoard, useBoardTab, useFreshBoard } from '@/ui/board/useBoard';
import { ViewMenu } from '@/ui/board/ViewMenu';
import { AlbumCell } from '@/ui/cards/AlbumCell';
import { ModuleFrame } from '@/ui/frame/ModuleFrame';
import { useLoaded } from '@/ui/hooks/useLoaded';
import { useMay } from '@/ui/hooks/useMay';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { type AskPage, usePages } from '@/ui/hooks/usePages';
import { useStable } from '@/ui/hooks/useStable';
import { useWasSeen } from '@/ui/hooks/useWasSeen';
import { MediaCell } from '@/ui/media/MediaCell';

import * as GalleryActions from '../requests';
import type { Album } from '../requests';
import type { StateWithGallery } from '../slice';

const { GALLERY, GALLERY_ALBUM_INTERNAL, GALLERY_CREATE_MENU, GALLERY_PREVIEW } = RouteNames;

const views = { ALBUM: 'ÁLBUMES', CHILDS: 'MIS FOTOS' };

/**
 * A missing or unreadable date parses to NaN, which would upset the comparison in the sort. It
 * becomes 0 instead, so such an album ends up behind the ones with a recent date.
 */
const dateOf = ({ created_date = '' }: Album) => Date.parse(created_date) || 0;

/** The school's albums. */
export const GalleryAlbumsScreen = () => useWasSeen() && <Albums />;

function Albums() {
  const { name_plural, name_singular } = useMenuNames(GALLERY);
  const { viewMenu, popup } = useBoard({ route: GALLERY, receiver: 'album', counter: 'albums' });
  const mayCreate = useMay(GalleryPermissions.CAN_CREATE_GALLERY);
  const tab = useBoardTab(GALLERY);

  const { getGallery, likeAlbum, postInteractionSocialGallery, previewAddItems } =
    useActions(GalleryActions);
  const loaded = useLoaded();
  // Returning undefined tells usePages that the page did not arrive. After a good answer viewMenu
  // is started without waiting, so the albums need not wait for it.
  const askAlbums: AskPage<Album> = async (_, page) => {
    const answer = await getGallery(page);
    if (!loaded(answer, name_plural)) return undefined;
    void viewMenu();
    return answer.data;
  };
  const data = useSelector(({ gallery }: StateWithGallery) => gallery.data);
  const pagination = useSelector(({ gallery }: StateWithGallery) => gallery.pagination);
  // The store's list and pagination are passed in as what is already held, so the albums are not
  // kept a second time in this component.
  const albums = usePages(askAlbums, { autoload: true, held: { data, pagination } });
  useFreshBoard(GALLERY, albums);

  const children = useChildrenMedia();
  const [view, setView] = useState<keyof typeof views>('ALBUM');
  // Each choice of the children's view calls loadOnce, which itself sees to it that only the first
  // one asks the server.
  const choose = (chosen: typeof view) => {
    if (chosen === 'CHILDS') children.loadOnce();
    setView(chosen);
  };

  // The viewing is reported without waiting for an answer, so a slow or failed report does not
  // hold up the opening of the album.
  const open = useStable((id: Id) => {
    void postInteractionSocialGallery(id, 'VIEWED');
    navigateTo(GALLERY_ALBUM_INTERNAL, { id });
  });
  const like = useStable(
    async (id: Id, wanted: boolean) => void succeeded(await likeAlbum(id, wanted), name_plural),
  );
  const highlight = useStable(
    async (id: Id) =>
      void succeeded(await postInteractionSocialGallery(id, 'HIGHLIGHTED'), name_plural),
  );
  // The preview finds its items under this id, so they must be in the store before the navigation.
  // The position is found by identity: media has to be the very object from children.items, as it
  // is when a cell of this list passes it on. The third photo gives item_key 2.
  const openPhoto = useStable((media: MediaItem) => {
    const id = 'childs';
    previewAddItems(id, children.items);
    navigateTo(GALLERY_PREVIEW, { id, item_key: children.items.indexOf(media) });
  });

  const list = {
    columns: 2,
    keyOf: ({ id }: { id: Id }) => String(id),
    banner: <BoardBanner route={GALLERY} screen="gallery" />,
  };
  // The albums are copied before sorting, because sort works in place and would reorder the array
  // that usePages handed out. The key by view makes React mount a new list on a switch instead of
  // reusing the other one with its scroll position.
  return (
    <ModuleFrame
      title={name_plural}
      actions={<ViewMenu views={views} chosen={view} onChoose={choose} />}
      tab={tab}
    >
      {view === 'ALBUM' ? (
        <BoardList
          {...list}
          key={view}
          pages={albums}
          items={[...albums.items].sort((one, other) => dateOf(other) - dateOf(one))}
          renderItem={({ item }) => (
            <AlbumCell album={item} open={open} like={like} highlight={highlight} />
          )}
        />
      ) : (
        <BoardList
          {...list}
          key={view}
          pages={children}
          items={children.items}
          renderItem={({ item }) => <MediaCell media={item} open={openPhoto} />}
        />
      )}
      {mayCreate && (
        <CreateButton
          label={`Crear ${name_singular.toLowerCase()}`}
          onPress={() => navigateTo(GALLERY_CREATE_MENU)}
        />
      )}
      {popup}
    </ModuleFrame>
  );
}

/** The photos and videos with the user's children, which are asked for when they are first wanted. */
function useChildrenMedia() {
  const { getGalleryMedia } = useActions(GalleryActions);
  // The answer is not split into pages, so it is wrapped as the only one. A failure gives
  // undefined without an alert from here.
  const ask: AskPage<MediaItem> = async () => {
    const answer = await getGalleryMedia();
    return answer.status === 'success' ? onlyPage(answer.data) : undefined;
  };
  const data = useSelector(({ gallery }: StateWithGallery) => gallery.gallery_childs);
  // data comes after the spread and so replaces the empty list's own, while the other fields stay
  // those of an empty list.
  const pages = usePages(ask, { held: { ...emptyList, data } });
  // A ref and not a state, as a change of it need not draw anything. It is set at once, without
  // waiting for the answer, so switching back and forth during the first load starts no second
  // one.
  const wasAsked = useRef(false);
  return {
    ...pages,
    loadOnce: () => {
      if (!wasAsked.current) void pages.loadFirst();
      wasAsked.current = true;
    },
  };
}
