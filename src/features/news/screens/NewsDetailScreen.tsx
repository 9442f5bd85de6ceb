/*
 * Shows one news item with its cover, video, marks, text and comment thread. The route's `new_id`
 * feeds `useNewsItem`, whose item then drives the editing options, the author check and everything
 * drawn below. One `goBack` serves the header, the hardware button and a finished deletion. While
 * the item loads or is being deleted, the marks, heading, video and tags give way to the loading
 * view, but the cover and the body stay in the tree.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { NewsPermissions } from '@/core/constants';
import { navigateTo, type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { BoardTalk } from '@/core/publications/types';
import { APIRoutes } from '@/core/server/config';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { MarkRow } from '@/ui/cards/MarkRow';
import { TagChips } from '@/ui/fields/TagChips';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { useMay } from '@/ui/hooks/useMay';
import { useBoardNames } from '@/ui/hooks/useModuleNames';
import { useWayBackWithRecents } from '@/ui/hooks/useWayBack';
import { DetailHeading } from '@/ui/publications/DetailHeading';
import { DetailPage } from '@/ui/publications/DetailPage';
import { DocumentRow } from '@/ui/publications/DocumentRow';
import { PublicationBody } from '@/ui/publications/PublicationBody';
import { PublicationThread } from '@/ui/publications/PublicationThread';
import { usePublicationThread } from '@/ui/publications/usePublicationThread';
import { useTextSize } from '@/ui/publications/useTextSize';

import { NewsCover, NewsVideo } from '../components/NewsMedia';
import { useNewsEditing } from '../useNewsEditing';
import { useNewsItem } from '../useNewsItem';
import { useNewsReport } from '../useNewsReport';

const { NEWS, NEWS_DETAIL, NEWS_ZOOM_DETAIL } = RouteNames;

/**
 * Built once outside the component, so `usePublicationThread` receives the same object on every
 * render.
 */
const newsTalk: BoardTalk = {
  base: APIRoutes.NEWS,
  comments: NEWS,
  likes: NEWS,
  type: 'news',
  commentsAlone: true,
};

/** One news item in full; another one that is opened over it takes its place. */
export function NewsDetailScreen() {
  const opened = useParams(NEWS_DETAIL);
  // The key ties all state below to one item. Opening item 8 over item 7 changes the key from "7"
  // to "8", so React mounts a fresh `NewsDetail` instead of reusing the old one's state.
  return <NewsDetail key={String(opened.new_id)} {...opened} />;
}

function NewsDetail(opened: ParamsOf<typeof NEWS_DETAIL>) {
  const { new_id, reload_index } = opened;
  const names = useBoardNames(NEWS);
  const { name_plural, name_singular } = names;
  const { item, loading, like, highlight } = useNewsItem(new_id, name_plural, reload_index);
  const { extra, textSizeButtons } = useTextSize(1);

  const goBack = useWayBackWithRecents();
  useHardwareBack(goBack);

  // `goBack` runs here only after a successful deletion, once its message is confirmed and if this
  // screen is still there. `options` stays empty until the item has an id.
  const { deleting, options } = useNewsEditing(item, names, goBack);
  const report = useNewsReport(new_id, names);
  const isAuthor = useSelector(({ user }: CoreState) => sameId(item.created_by, user.profile.id));
  // The hook must stand left of `||`. With `isAuthor` first, `useMay` would be skipped for authors
  // and the order of hooks could change between renders.
  const mayEdit = useMay(NewsPermissions.CAN_EDIT_ALL_NEWS) || isAuthor;

  const mayShare = useMay(NewsPermissions.share_new);
  // Has an effect only together with `mayShare`, because it travels inside the `share` object that
  // is left out otherwise.
  const external_share = useMay(NewsPermissions.can_share_outside_news);
  // Undefined when the user has no member or headquarters. The comment button asks for exactly
  // `false`, so it is absent in that case too.
  const hidesComments = useSelector(({ user }: CoreState) => user.member?.headquarters?.notice);

  const isBusy = loading || deleting;
  // `opened` is spread first so that the named values win over route params of the same name.
  // `scroll` goes to the scroll view, and what remains in `thread` goes to `PublicationThread`.
  const { scroll, focusCommentInput, reloadLikes, ...thread } = usePublicationThread({
    ...opened,
    board: newsTalk,
    id: new_id,
    name_plural,
  });
  // Shared by the mark row and the thread. The likes are fetched again only after `like` reports
  // success, and nobody waits for that reload.
  const likeNews = async () => {
    if (await like()) void reloadLikes();
  };

  // Reporting is offered to everybody; editing and deleting come before it for those who may edit.
  return (
    <DetailPage
      title={name_plural}
      onBack={goBack}
      controls={textSizeButtons}
      options={
        mayEdit
          ? [...options, { title: 'Reportar publicación', onPress: report }]
          : [{ title: 'Reportar publicacion', onPress: report }]
      }
    >
      <KeyboardScroll {...scroll}>
        <NewsCover item={item} />
        <ConnectionErrorView loading={isBusy} />
        {!isBusy && <NewsVideo item={item} />}
        <View style={styles.content}>
          {!isBusy && (
            <>
              <MarkRow
                onComment={
                  hidesComments === false && item.comment_news ? focusCommentInput : undefined
                }
                liked={item.liked}
                onLike={likeNews}
                share={
                  mayShare && {
                    url: item.url,
                    share_url: `${APIRoutes.NEWS}${item.id}/share/`,
                    module_name: name_plural,
                    message_share: `La ${name_singular} fue compartida`,
                    external_share,
                  }
                }
                highlighted={item.highlighted}
                onHighlight={highlight}
              />
              <DetailHeading
                title={item.title || 'Title'}
                date={item.publication_date || item.created_date}
                extra={extra}
                onZoom={() => navigateTo(NEWS_ZOOM_DETAIL, { title: names, item })}
              />
              {item.document2 && <DocumentRow document={item.document2} />}
            </>
          )}
          <PublicationBody item={item} />
          {!isBusy && Boolean(item.tags?.length) && <TagChips tags={item.tags!} />}
          {/* A comment that is being written outlives a refused deletion. */}
          {!loading && (
            <PublicationThread
              thread={thread}
              liked={item.liked}
              onLike={likeNews}
              withoutComments={hidesComments || !item.comment_news}
              name_internal={NEWS}
            />
          )}
        </View>
      </KeyboardScroll>
    </DetailPage>
  );
}

const styles = StyleSheet.create({ content: { gap: 10, padding: 15 } });
