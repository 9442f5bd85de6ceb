/*
 * Shows one work offer in full, with its marks, document, contact, gallery and comments. The id
 * from the route drives two hooks: useWorkOffer supplies the offer with its like and highlight
 * actions, and usePublicationThread supplies the thread. Likes, highlights and the document pass
 * through membersOnly before anything happens. The zoom page and the edit form get the offer as a
 * route parameter, so they do not depend on what the store holds later.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { confirm } from '@/core/alerts';
import { WorkOfferPermissions } from '@/core/constants';
import { navigateTo, type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { pictureOf } from '@/core/server/addresses';
import { APIRoutes } from '@/core/server/config';
import type { CoreState } from '@/core/store/store';
import { CachedImage } from '@/ui/base/CachedImage';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { MarkRow } from '@/ui/cards/MarkRow';
import { TagChips } from '@/ui/fields/TagChips';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { useMay } from '@/ui/hooks/useMay';
import { useMembersOnly } from '@/ui/hooks/useMembersOnly';
import { useWayBackWithRecents } from '@/ui/hooks/useWayBack';
import { DetailHeading } from '@/ui/publications/DetailHeading';
import { DetailPage } from '@/ui/publications/DetailPage';
import { DocumentRow } from '@/ui/publications/DocumentRow';
import { PublicationBody } from '@/ui/publications/PublicationBody';
import { PublicationThread } from '@/ui/publications/PublicationThread';
import { usePublicationThread } from '@/ui/publications/usePublicationThread';
import { useTextSize } from '@/ui/publications/useTextSize';

import { OfferContact } from '../components/OfferContact';
import { OfferPictures } from '../components/OfferPictures';
import { offerTalk, useOfferNames } from '../offerTalk';
import { useWorkOffer } from '../useWorkOffer';

const { WORKOFFERS_CREATE, WORKOFFERS_DETAIL, WORKOFFERS_ZOOM_DETAIL } = RouteNames;

/** One offer in full; another one that is opened over it takes its place. */
export function WorkOfferDetailScreen() {
  const opened = useParams(WORKOFFERS_DETAIL);
  // React mounts the detail anew when this key changes, so state that its hooks keep for offer 5
  // cannot show up under offer 7.
  return <WorkOfferDetail key={String(opened.id)} {...opened} />;
}

/**
 * Takes the route parameters as its props. Besides the id they carry those of the thread, such as
 * set_to_comments, which are passed on whole to usePublicationThread.
 */
function WorkOfferDetail(opened: ParamsOf<typeof WORKOFFERS_DETAIL>) {
  const { id } = opened;
  const { key, name_plural, name_singular } = useOfferNames();
  const { offer, loading, like, highlight } = useWorkOffer(id, name_plural);
  const { extra, textSizeButtons } = useTextSize();
  const membersOnly = useMembersOnly();
  const goBack = useWayBackWithRecents();
  // The back button of the device gets the same function as the one in the page header, so both
  // lead to the same place.
  useHardwareBack(goBack);

  const logged = useSelector(({ user }: CoreState) => user.logged);
  const mayShare = useMay(WorkOfferPermissions.SHARE_WORKOFFER);
  const external_share = useMay(WorkOfferPermissions.can_share_outside_Workoffer);
  // Only an explicit true hides the comments. Without a member or a headquarters the chain ends in
  // undefined, and the comments stay.
  const hidesComments = useSelector(
    ({ user }: CoreState) => user.member?.headquarters?.workoffers === true,
  );

  // The thread is split up here: scroll goes to the scrolling container, focusCommentInput to the
  // comment mark, reloadLikes to likeOffer, and the rest to PublicationThread.
  const { scroll, focusCommentInput, reloadLikes, ...thread } = usePublicationThread({
    ...opened,
    board: offerTalk,
    id,
    name_plural,
    readable: logged,
  });
  // Shared by the mark row and the thread, so a like from either place takes the same path.
  const likeOffer = () =>
    membersOnly(async () => {
      // The list of likes is fetched again only after the like has succeeded; fetched earlier, it
      // could still lack the new one. Nothing waits for this reload.
      if (await like()) void reloadLikes();
    });
  // Wraps the thread's own publishComment, because the caller needs a result that tells whether
  // the comment was published. A visitor who is not logged in is sent through membersOnly with
  // nothing to do afterwards, and gets false.
  const publishComment: typeof thread.comments.publishComment = async (...comment) => {
    if (logged) return thread.comments.publishComment(...comment);
    membersOnly(() => {});
    return false;
  };
  // The loaded offer is a partial one whose id may be absent, so the id from the route is set last
  // and wins. The publish step creates a new offer when its form has no id.
  const edit = () => navigateTo(WORKOFFERS_CREATE, { newobject: { ...offer, id } });

  // Until the offer has come, update_app is undefined and there is no edit option. The lengths of
  // tags and media are wrapped in Boolean because a bare 0 before && would itself be handed to
  // React Native as something to draw, and a number outside a Text is an error there. The share
  // address is built on the news route, since the server keeps offers as news.
  return (
    <DetailPage
      title={name_plural}
      onBack={goBack}
      controls={textSizeButtons}
      options={offer.update_app ? [{ title: 'Editar', onPress: edit }] : []}
    >
      <KeyboardScroll {...scroll}>
        {loading ? (
          <ConnectionErrorView loading />
        ) : (
          <>
            <CachedImage
              source={pictureOf(offer.cover_image)}
              resizeMode="stretch"
              style={styles.cover}
            />
            <View style={styles.content}>
              <MarkRow
                onComment={hidesComments ? undefined : focusCommentInput}
                liked={offer.liked}
                onLike={likeOffer}
                share={
                  mayShare && {
                    url: offer.url,
                    share_url: `${APIRoutes.NEWS}${offer.id}/share/`,
                    module_name: name_plural,
                    message_share: `La ${name_singular} fue compartida`,
                    external_share,
                  }
                }
                highlighted={offer.highlighted}
                onHighlight={() => membersOnly(highlight)}
              />
              <DetailHeading
                title={offer.title}
                size={16}
                date={offer.created_date}
                extra={extra}
                onZoom={() => navigateTo(WORKOFFERS_ZOOM_DETAIL, { offer })}
              />
              {offer.document && (
                <DocumentRow
                  document={offer.document}
                  save="Guardar PDF"
                  onPress={membersOnly}
                  onLongPress={(open) =>
                    membersOnly(() =>
                      confirm('Descargar PDF', '¿Desea descargar el documento PDF?', open),
                    )
                  }
                />
              )}
              <PublicationBody item={offer} rendered="news" />
              <OfferContact offer={offer} name_singular={name_singular} extra={extra} />
              {Boolean(offer.tags?.length) && <TagChips tags={offer.tags!} />}
              {Boolean(offer.media?.length) && (
                <OfferPictures files={offer.media!.map(({ file }) => file)} />
              )}
              <PublicationThread
                thread={{ ...thread, comments: { ...thread.comments, publishComment } }}
                liked={offer.liked}
                onLike={likeOffer}
                withoutComments={hidesComments}
                name_internal={key}
              />
            </View>
          </>
        )}
      </KeyboardScroll>
    </DetailPage>
  );
}

const styles = StyleSheet.create({
  cover: { height: 200 },
  content: { gap: 10, padding: 15 },
});
