/*
 * Shows the comments and likes of one photo or video in the thread that the albums use too. The
 * params give the medium's id and perhaps a comment, and the thread hook turns them into the talk
 * and the scroll handlers for the page. Whether the user likes it is read from the store, not from
 * the params, so it follows each change made there.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { succeeded } from '@/core/alerts';
import { type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { BoardTalk } from '@/core/publications/types';
import { APIRoutes } from '@/core/server/config';
import { useActions } from '@/core/store/actions';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { DetailPage } from '@/ui/publications/DetailPage';
import { PublicationThread } from '@/ui/publications/PublicationThread';
import { usePublicationThread } from '@/ui/publications/usePublicationThread';

import * as GalleryActions from '../requests';
import { isLiked, type StateWithGallery } from '../slice';

const { GALLERY_COMMENTS_MEDIA } = RouteNames;

const mediaTalk: BoardTalk = {
  base: APIRoutes.GALLERY_MEDIA,
  comments: 'MEDIA',
  likes: 'Media',
  type: 'media',
};

const TITLE = 'Comentarios';

/** What people say about a photo or video, and who likes it. */
export function GalleryMediaCommentsScreen() {
  const opened = useParams(GALLERY_COMMENTS_MEDIA);
  // Another photo or video gets another key, and with it a fresh thread.
  return <MediaComments key={String(opened.id)} {...opened} />;
}

function MediaComments({ id, comment }: ParamsOf<typeof GALLERY_COMMENTS_MEDIA>) {
  const liked = useSelector((state: StateWithGallery) => isLiked(state, id));
  const { likeMedia } = useActions(GalleryActions);
  const { scroll, reloadLikes, ...thread } = usePublicationThread({
    board: mediaTalk,
    id,
    comment,
    name_plural: TITLE,
    deletionTitle: 'Eliminar comentario',
  });
  // Asks for the opposite of the present state: liked true sends false. The names of those who
  // like it are fetched again only after a success, as a refusal changes nothing.
  const like = async () => {
    if (succeeded(await likeMedia(id, !liked), TITLE)) void reloadLikes();
  };
  return (
    <DetailPage title={TITLE} onBack={useWayBack()}>
      <KeyboardScroll {...scroll}>
        <View style={styles.content}>
          <PublicationThread thread={thread} liked={liked} onLike={like} name_internal="MEDIA" />
        </View>
      </KeyboardScroll>
    </DetailPage>
  );
}

const styles = StyleSheet.create({ content: { padding: 15 } });
