import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { confirm, showAlert, succeeded } from '@/core/alerts';
import { emit, useAnnouncement } from '@/core/announcements';
import { fullName } from '@/core/person';
import type { Id } from '@/core/server/http';
import { canBeSaved } from '@/core/server/outcomes';
import { failure, success } from '@/core/server/request';
import { once } from '@/core/store/lists';
import type { CoreState, Dispatch } from '@/core/store/store';
import { sameText } from '@/core/text';

import { useStable } from '../hooks/useStable';
import { useSendOnce } from '../publishing/useSendOnce';

import type { CommentsHandle } from './CommentsContent';
import type { CommentPage, CommentSource, CommentView } from './contentComments';

export interface CommentsOptions {
  /** The module's plural name, title of the alerts. */
  name_plural: string;
  /** The title of the alert about a comment that could not be published, if not that. */
  publishFailure?: string;
  /** The title of the question whether to delete a comment, if another one. */
  deletionTitle?: string;
  /** A comment that the screen was opened for: the user can answer it at once. */
  answer?: Id;
  /** The screen was opened to write a comment. */
  toInput?: boolean;
  /** Guests can read an item, but not what was said about it. */
  readable?: boolean;
  /** How often the first page is asked for anew, in milliseconds; later pages are dropped then. */
  refreshEvery?: number;
  /** Brings the field into view. */
  onFocus?: () => void;
}

interface Thread {
  source: CommentSource;
  comments: CommentView[];
  page: number;
  hasNext: boolean;
  /** Only the first two comments are shown. */
  showTwo: boolean;
}

interface Selected {
  comment: CommentView;
  page: number;
}

const opened = (source: CommentSource): Thread => ({
  source,
  comments: [],
  page: 0,
  hasNext: false,
  showTwo: true,
});

/** What moved down while the user was reading comes again with the next page. */
const withPage = (held: CommentView[], { results }: CommentPage, page: number) =>
  page > 1 ? once([...held, ...results], ({ id }) => id) : results;

const withReplies = (comments: CommentView[]): CommentView[] =>
  comments.flatMap((one) => [one, ...withReplies(one.childrens ?? [])]);

interface Tries {
  isLost: boolean;
  /** What is being published, by its text and the comment that it answers. */
  running: Map<string, Promise<boolean>>;
}

/**
 * How the user's comments on an item are published, by his session and the item. Another page of the item
 * has the same text, and must not send it again unasked.
 */
const allTries = new Map<string, Tries>();

function triesOf(token: string, { about }: CommentSource) {
  const key = `${token} ${about}`;
  const tries = allTries.get(key) ?? { isLost: false, running: new Map() };
  allTries.set(key, tries);
  return tries;
}

const PREVIEW = 2;
// The list needs a moment to take its place above the field.
const SETTLING = 100;

/**
 * The comments of an item, for `<CommentsContent {...comments.thread} />`: loads them and their
 * replies page by page, publishes and deletes. Keep `source` stable with `useMemo`.
 */
export function useComments(
  source: CommentSource,
  {
    name_plural,
    publishFailure = name_plural,
    deletionTitle = name_plural,
    answer,
    toInput = false,
    readable = true,
    refreshEvery,
    onFocus,
  }: CommentsOptions,
) {
  const dispatch = useDispatch<Dispatch>();
  const [content, setContent] = useState<CommentsHandle | null>(null);
  const newest = useRef(0);
  const isAsking = useRef(false);
  const [thread, setThread] = useState(() => opened(source));
  const [selected, setSelected] = useState<Selected>();
  if (thread.source !== source) {
    setThread(opened(source));
    setSelected(undefined);
  }
  const { comments, showTwo, hasNext } = thread;
  const hasMoreTwo = comments.length > PREVIEW;

  const load = useCallback(
    async (page: number) => {
      const number = ++newest.current;
      isAsking.current = true;
      const answered = await dispatch(source.getPage(page));
      if (number !== newest.current) return true;
      isAsking.current = false;
      setThread((now) =>
        answered
          ? {
              ...now,
              comments: withPage(now.comments, answered, page),
              page,
              hasNext: answered.hasNextPage,
            }
          : // Without any comment yet, the link for more is the way to try again.
            { ...now, hasNext: now.hasNext || !now.page },
      );
      return Boolean(answered);
    },
    [dispatch, source],
  );

  useEffect(() => {
    if (!refreshEvery) return;
    // What the user has asked for comes first.
    const refresh = () => void (isAsking.current || load(1));
    const timer = setInterval(refresh, refreshEvery);
    return () => clearInterval(timer);
  }, [load, refreshEvery]);

  const focusCommentInput = useStable(() => {
    content?.focusCommentInput();
    onFocus?.();
  });

  /** What the screen was opened for; it waits until the comments are on the screen. */
  const [due, setDue] = useState<{ focus: boolean; answered?: CommentView }>();
  const open = useEffectEvent(async () => {
    const first = load(1);
    const asked = answer === undefined ? undefined : source.getOne?.(answer);
    const answered = asked && (await dispatch(asked));
    await first;
    return { focus: toInput, answered };
  });
  useEffect(() => {
    if (!readable) return;
    const counter = newest;
    let here = true;
    void open().then((wanted) => here && setDue(wanted));
    return () => {
      here = false;
      counter.current += 1;
    };
    // Another comment of the same item can be what the screen is opened for next.
  }, [source, readable, answer]);

  useEffect(() => {
    if (!content || !due) return;
    const timer = setTimeout(() => {
      // Once is enough: the comments can leave the screen and come back.
      setDue(undefined);
      if (due.answered) content.setParent(due.answered);
      else if (due.focus) focusCommentInput();
    }, SETTLING);
    return () => clearTimeout(timer);
  }, [content, due, focusCommentInput]);

  const getMoreComments = async () => {
    setThread((now) => ({ ...now, showTwo: false }));
    if (showTwo && hasMoreTwo) return;
    if (!(await load(thread.page + 1))) showAlert(name_plural);
  };

  const getMoreChildComments = async () => {
    if (!selected || !source.getReplies) return;
    const { comment } = selected;
    const page = selected.page + 1;
    const answered = await dispatch(source.getReplies(comment.id, page));
    if (!answered) return showAlert(name_plural);
    const childrens = withPage(comment.childrens ?? [], answered, page);
    const next = { page, comment: { ...comment, childrens, has_more: answered.hasNextPage } };
    setSelected((now) => (now === selected ? next : now));
  };

  const ownName = useSelector(({ user }: CoreState) => fullName(user.profile));
  const tries = triesOf(
    useSelector(({ user }: CoreState) => user.token),
    source,
  );
  const sendOnce = useSendOnce(tries);
  const publish = async (text: string, parent?: Id, author?: Id) => {
    const answer = await sendOnce({
      send: () => dispatch(source.publish(text, parent, author)),
      ask: async () => {
        const answered = await dispatch(source.getPage(1));
        return answered ? success(answered.results) : failure('no comments');
      },
      find: (known) =>
        withReplies(known).some((one) => one.name === ownName && sameText(one.comment, text)),
    });
    // Where only the answer was lost, they show that it is there.
    if (answer.status === 'success' || canBeSaved(answer)) emit('commented', source.about);
    return succeeded(answer, publishFailure);
  };
  const publishComment = (text: string, parent?: Id, author?: Id) => {
    const key = JSON.stringify([parent, text]);
    const running =
      tries.running.get(key) ??
      publish(text, parent, author).finally(() => tries.running.delete(key));
    tries.running.set(key, running);
    return running;
  };
  useAnnouncement('commented', (about) => {
    if (readable && about === source.about) void load(1);
  });

  const remove = async ({ id }: CommentView) => {
    succeeded(await dispatch(source.remove(id)), name_plural);
    void load(1);
  };

  const deleteComment = (comment: CommentView) =>
    confirm(
      deletionTitle,
      '¿Está seguro que desea eliminar este comentario?',
      () => void remove(comment),
    );

  return {
    focusCommentInput,
    thread: {
      ref: setContent,
      about: source.about,
      comments: showTwo ? comments.slice(0, PREVIEW) : comments,
      showTwo,
      hasMoreTwo,
      hasNextComments: hasNext,
      content_modal: selected?.comment,
      get_comments: () => void load(1),
      getMoreComments,
      setComment: (comment: CommentView) => setSelected({ comment, page: 0 }),
      closeModal: () => setSelected(undefined),
      getMoreChildComments,
      publishComment,
      deleteComment,
      name_plural,
    },
  };
}
