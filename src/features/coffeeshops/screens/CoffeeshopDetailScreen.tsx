/*
 * Shows one menu with its picture, marks, contacts, text and comment thread. The outer component
 * reads the route's parameters and the inner one does the work: useCoffeeshop gives it the menu
 * with its actions, and usePublicationThread the comments and likes. A like goes to the menu first
 * and then has the thread's likes loaded again. The page's back button and the hardware one share
 * goBack, which asks for fresh lists before it leaves.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { openLink } from '@/core/alerts';
import { CoffeeshopPermissions } from '@/core/constants';
import { navigateTo, type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { BoardTalk } from '@/core/publications/types';
import { pictureOf } from '@/core/server/addresses';
import { APIRoutes } from '@/core/server/config';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { CachedImage } from '@/ui/base/CachedImage';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { PillButton } from '@/ui/base/PillButton';
import { MarkRow } from '@/ui/cards/MarkRow';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { useMay } from '@/ui/hooks/useMay';
import { useBoardNames } from '@/ui/hooks/useModuleNames';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { DetailHeading } from '@/ui/publications/DetailHeading';
import { DetailPage } from '@/ui/publications/DetailPage';
import { PublicationBody } from '@/ui/publications/PublicationBody';
import { PublicationThread } from '@/ui/publications/PublicationThread';
import { usePublicationThread } from '@/ui/publications/usePublicationThread';

import { ContactRow } from '../components/ContactRow';
import { MenuDocument } from '../components/MenuDocument';
import * as CoffeeshopsActions from '../requests';
import { useCoffeeshop } from '../useCoffeeshop';
import { useEditOptions } from '../useEditOptions';

const { COFFEESHOPS, COFFEESHOPS_DETAIL, COFFEESHOPS_ZOOM_DETAIL } = RouteNames;

const menuTalk: BoardTalk = {
  base: APIRoutes.COFFEESHOPS,
  comments: COFFEESHOPS,
  likes: COFFEESHOPS,
  type: 'coffeshops',
};

/** One menu in full; another one that is opened over it takes its place. */
export function CoffeeshopDetailScreen() {
  // The key makes React build a new detail when the id changes, so no local state of the former
  // menu is carried over to the next.
  const opened = useParams(COFFEESHOPS_DETAIL);
  return <CoffeeshopDetail key={String(opened.id)} {...opened} />;
}

function CoffeeshopDetail(opened: ParamsOf<typeof COFFEESHOPS_DETAIL>) {
  const { id, reload_index } = opened;
  const names = useBoardNames(COFFEESHOPS);
  const { name_plural, name_singular } = names;
  // Fields of the menu can be missing, so the picture, the document and the link are each drawn
  // only when their own value is there.
  const { menu, loading, like, highlight } = useCoffeeshop(id, name_plural, reload_index);
  const options = useEditOptions(menu);

  // The requests module exports no getHomeRecent, so useActions offers more than the actions that
  // are handed to it.
  const { getHomeRecent, getCoffeeshops } = useActions(CoffeeshopsActions);
  const leave = useWayBack();
  // The requests are started but not awaited, so leaving doesn't wait for the network. Without
  // arguments getCoffeeshops asks for page 1 of the board chosen last, and its answer goes to the
  // store, which outlives this screen. The list's own reload runs only if the opener passed one.
  const goBack = () => {
    void getHomeRecent();
    void getCoffeeshops();
    reload_index?.();
    leave();
  };
  // The hardware button must take the same way as the page's own, or the lists would not be asked
  // for again.
  useHardwareBack(goBack);

  // This permission decides whether there is a share entry at all; external_share only travels
  // inside that entry, so it has no effect without this one.
  const mayShare = useMay(CoffeeshopPermissions.SHARE_COFFEESHOP);
  const external_share = useMay(CoffeeshopPermissions.can_share_outside_coffeeshop);
  // A set flag hides the comment thread. Without a member or headquarters the value is undefined,
  // and the thread is shown.
  const hidesThread = useSelector(({ user }: CoreState) => user.member?.headquarters?.coffeeshops);

  // The route's parameters are spread first, so set_to_comments reaches the thread while board, id
  // and name_plural are fixed here. The scroll props and the two functions are taken out for this
  // screen, and the rest goes to PublicationThread as it is.
  const { scroll, focusCommentInput, reloadLikes, ...thread } = usePublicationThread({
    ...opened,
    board: menuTalk,
    id,
    name_plural,
  });
  // The likes are loaded again only after like() has reported success, so a failed like costs no
  // second request. The mark row and the thread share this function and so behave alike.
  const likeMenu = async () => {
    if (await like()) void reloadLikes();
  };

  // The picture stands outside the loading check and can appear as soon as the menu has one;
  // everything in the content view waits until loading is over. The compiler doesn't carry the
  // check of url_coffeshop into the onPress closure, hence the exclamation mark there.
  return (
    <DetailPage title={name_plural} onBack={goBack} options={options}>
      <KeyboardScroll {...scroll}>
        {menu.image && (
          <CachedImage source={pictureOf(menu.image)} resizeMode="stretch" style={styles.cover} />
        )}
        <ConnectionErrorView loading={loading} />
        {!loading && (
          <View style={styles.content}>
            <MarkRow
              onComment={focusCommentInput}
              liked={menu.liked}
              onLike={likeMenu}
              share={
                mayShare && {
                  url: menu.url,
                  share_url: `${APIRoutes.COFFEESHOPS}${id}/share/`,
                  module_name: name_plural,
                  message_share: ` ${name_singular} fue compartido`,
                  external_share,
                }
              }
              highlighted={menu.highlighted}
              onHighlight={highlight}
            />
            <DetailHeading
              title={menu.title}
              date={menu.date}
              onZoom={() => navigateTo(COFFEESHOPS_ZOOM_DETAIL, { title: names, menu })}
            />
            {menu.document && <MenuDocument document={menu.document} />}
            <ContactRow menu={menu} />
            <PublicationBody item={menu} rendered="coffeshop" />
            {menu.url_coffeshop && (
              <PillButton
                label="Click aquí"
                onPress={() => void openLink(menu.url_coffeshop!)}
                style={styles.link}
              />
            )}
            {!hidesThread && (
              <PublicationThread thread={thread} liked={menu.liked} onLike={likeMenu} />
            )}
          </View>
        )}
      </KeyboardScroll>
    </DetailPage>
  );
}

const styles = StyleSheet.create({
  cover: { height: 110 },
  content: { gap: 10, padding: 15 },
  link: { marginHorizontal: 0 },
});
