/*
 * Shows one celebration: the person, who liked it and the comments beneath. Two thin screens take
 * the id from the route and hand it, with their kind, to a shared component. That one loads the
 * celebration, posts a view of the topic, asks for the state of the like and opens the comments.
 * The topic and the id tie like and comments to the same subject, and a like leads back to a new
 * load.
 */
import { useCallback, useEffect, useMemo } from 'react';
import { StyleSheet } from 'react-native';

import { navigateToBack, useParams } from '@/core/navigation';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import * as TimelineActions from '@/core/timeline';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { KeyboardScroll } from '@/ui/base/KeyboardScroll';
import { CommentsContent } from '@/ui/comments/CommentsContent';
import { topicComments } from '@/ui/comments/topicComments';
import { TopicLikes } from '@/ui/comments/TopicLikes';
import { useCommentsPage } from '@/ui/comments/useCommentsPage';
import { useTopicLike } from '@/ui/comments/useTopicLike';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useIsGiven } from '@/ui/hooks/useIsGiven';
import { useAnswer } from '@/ui/hooks/useLoad';

import { CelebrantHead } from '../components/CelebrantHead';
import { isToday } from '../days';
import { anniversaries, birthdays, type Kind } from '../kinds';
import * as CelebrationActions from '../requests';

export function BirthdayDetailScreen() {
  const { id } = useParams(birthdays.detail);
  // The key is made of the id, so another id mounts the page anew and nothing of the former
  // person, like or comments is carried over.
  return useIsGiven(id) && <CelebrationDetail key={String(id)} kind={birthdays} id={id} />;
}

export function AnniversaryDetailScreen() {
  const { id } = useParams(anniversaries.detail);
  return useIsGiven(id) && <CelebrationDetail key={String(id)} kind={anniversaries} id={id} />;
}

/** Members wish each other well while they look at the same page. */
const REFRESH = 10_000;

/** Somebody's birthday or anniversary, and what the others wish him. */
function CelebrationDetail({ kind, id }: { kind: Kind; id: Id }) {
  const { topic, like: path, likeNotices, texts } = kind;
  const { getCelebration } = useActions(CelebrationActions);
  const { postTopicView } = useActions(TimelineActions);
  // Keeps its identity while the kind's path and the id stay the same, so a plain re-render hands
  // useAnswer the same loader.
  const load = useCallback(() => getCelebration(path, id), [getCelebration, id, path]);
  const { data, loading, failed, reload } = useAnswer(load);
  const person = data?.person;

  // An effect may return only a cleanup function or nothing, so `void` drops the promise.
  useEffect(() => void postTopicView(topic), [postTopicView, topic]);

  // The first notice is for a person whose day is today. The second serves other days, and also
  // the time before the person has loaded.
  const { liked, ask, like } = useTopicLike(topic, id, {
    notice: likeNotices[person && isToday(kind.dateOf(person)) ? 0 : 1],
    failure: texts.name,
    onChange: () => {
      // The likers come with the celebration itself, so the new one shows up only once it is read
      // again.
      void reload();
      // The school counts the views of anniversaries so.
      if (topic === 'anniversary') void postTopicView(topic);
    },
  });
  useEffect(() => void ask(), [ask]);

  const source = useMemo(() => topicComments(topic, id), [topic, id]);
  const { scroll, comments } = useCommentsPage(source, {
    name_plural: texts.name,
    refreshEvery: REFRESH,
  });

  // The loading view is for the first load alone: with data at hand, a reload after a like leaves
  // the page as it is. The comments stand outside the person's block, so they don't wait for the
  // celebration.
  return (
    <InnerPage onPressLeftExpande title="Volver" onPressLeft={navigateToBack}>
      <KeyboardScroll {...scroll} contentStyle={styles.content}>
        <ConnectionErrorView loading={loading && !data} show={failed} action={reload} />
        {person && (
          <>
            <CelebrantHead kind={kind} person={person} />
            <TopicLikes
              topic={topic}
              id={id}
              likers={data.likers}
              lead="Le gustó a "
              liked={liked}
              onLike={like}
            />
          </>
        )}
        <CommentsContent {...comments} />
      </KeyboardScroll>
    </InnerPage>
  );
}

const styles = StyleSheet.create({ content: { padding: 15, paddingBottom: 40 } });
