/*
 * Shows one status with its author, its likes and its comments. The outer component checks the
 * route parameter and mounts the inner one under that id, which then loads the status, asks for
 * the like and prepares the comments independently of each other. The content is drawn as soon as
 * a status is there. A changed like loads the status again and announces the change to the board.
 */
import { useCallback, useEffect, useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import { emit } from '@/core/announcements';
import { navigateToBack, type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import { pictureOf } from '@/core/server/addresses';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import * as TimelineActions from '@/core/timeline';
import { CachedImage, nobodysPicture } from '@/ui/base/CachedImage';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { CommentsContent } from '@/ui/comments/CommentsContent';
import { topicComments } from '@/ui/comments/topicComments';
import { TopicLikes } from '@/ui/comments/TopicLikes';
import { useCommentsPage } from '@/ui/comments/useCommentsPage';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useIsGiven } from '@/ui/hooks/useIsGiven';
import { useAnswer } from '@/ui/hooks/useLoad';

import { StatusContent } from '../components/StatusContent';
import * as StatusActions from '../requests';
import type { ProfileStatus } from '../requests';
import { useStatusLike } from '../useStatusLike';

const { HOME_DETAIL, HOME_STATE } = RouteNames;

/** What somebody has told the others, and what they say about it. */
export function StatusDetailScreen() {
  const { pk } = useParams(HOME_DETAIL);
  // The key ties the state below to one status: another `pk` mounts a new `StatusDetail`, so no
  // data, like or comments of the former one are carried over.
  return useIsGiven(pk) && <StatusDetail key={String(pk)} pk={pk} />;
}

function StatusDetail({ pk }: Pick<ParamsOf<typeof HOME_DETAIL>, 'pk'>) {
  const { getStatus } = useActions(StatusActions);
  const { postTopicView } = useActions(TimelineActions);
  // The view is posted without waiting, so a slow answer to it does not hold up the status.
  // `useCallback` keeps the function the same between renders until `pk` or an action changes,
  // because it is handed to a hook.
  const load = useCallback(() => {
    void postTopicView('state');
    return getStatus(pk);
  }, [getStatus, pk, postTopicView]);
  const { data, loading, failed, reload } = useAnswer(load);
  // The answer is a list, of which the first entry counts. An empty list gives undefined, and then
  // neither the status nor its comments are drawn.
  const status = data?.[0];

  // The reload brings the likers up to date on this screen. The announcement is for others:
  // `useOwnStatus` listens for changes under the same `HOME_STATE` and renews its own status and
  // like.
  const { liked, ask, like } = useStatusLike(pk, () => {
    void reload();
    emit('boardChanged', HOME_STATE);
  });
  // `void` makes the effect return undefined. React takes a returned value for a cleanup function,
  // which a promise is not.
  useEffect(() => void ask(), [ask]);

  // Memoized so that the comments hook is given the same source on every render for one status,
  // and not a new object each time.
  const source = useMemo(() => topicComments('state', pk), [pk]);
  const { scroll, comments } = useCommentsPage(source, {
    name_plural: 'Estados',
    publishFailure: 'error al deshabilitar usuario',
  });

  // The loading sign is limited to the time without a status. During the reload after a like the
  // present content therefore stays in view and is not joined by the sign.
  return (
    <InnerPage onPressLeftExpande title="Volver" onPressLeft={navigateToBack}>
      <KeyboardScroll {...scroll} contentStyle={styles.content}>
        <ConnectionErrorView loading={loading && !status} show={failed} action={reload} />
        {status && (
          <>
            <StatusAuthor status={status} />
            <StatusContent status={status} />
            <TopicLikes
              topic="state"
              id={status.id}
              likers={status}
              lead="Le gusto a "
              liked={liked}
              onLike={like}
            />
            <CommentsContent {...comments} />
          </>
        )}
      </KeyboardScroll>
    </InnerPage>
  );
}

/** Whose status it is; the user needs no introduction. */
function StatusAuthor({ status: { user: author } }: { status: ProfileStatus }) {
  // Compares the author with the signed-in profile from the store. For an own status the picture,
  // the name and the bio are left out, and the title becomes 'Mi Estado'.
  const isOwn = useSelector(({ user }: CoreState) => sameId(user.profile.id, author.id));
  // An author may come without a profile; the picture's address is then worked out from undefined,
  // with `nobodysPicture` given as the substitute.
  const avatar = author.profile?.avatar;
  return (
    <>
      {!isOwn && (
        <View style={styles.author}>
          <CachedImage source={pictureOf(avatar)} instead={nobodysPicture} style={styles.avatar} />
          <Text style={[styles.text, GlobalStyles.fw_bold]}>{fullName(author)}</Text>
          {Boolean(author.bio) && <Text style={styles.text}>{author.bio}</Text>}
        </View>
      )}
      <Text accessibilityRole="header" style={styles.title}>
        {isOwn ? 'Mi Estado' : 'Estado'}
      </Text>
    </>
  );
}

const text = { ...GlobalStyles.ff_roboto, color: ThemeColors.grayDark2 };

/**
 * The avatar's radius is half its side, 45 of 90, which makes it a circle.
 */
const styles = StyleSheet.create({
  content: { padding: 15, paddingBottom: 40 },
  author: { alignItems: 'center', gap: 4, marginBottom: 10 },
  avatar: { width: 90, height: 90, borderRadius: 45 },
  text: { ...text, ...GlobalStyles.fz_14, ...GlobalStyles.text_center },
  title: {
    ...text,
    ...GlobalStyles.border_bottom,
    ...GlobalStyles.fz_16,
    ...GlobalStyles.fw_bold,
    marginBottom: 15,
    paddingBottom: 10,
  },
});
