import { succeeded } from './alerts';
import { flagOf, recordWith } from './server/answers';
import { APIRoutes } from './server/config';
import type { Id } from './server/http';
import { lookUp } from './server/request';
import { sessionOf } from './session/slice';
import type { Step } from './store/store';

const { STATE } = APIRoutes;

/**
 * What members like and talk about on the timeline, with the server's words for it. A status has an
 * id of its own, a celebration that of the person.
 */
const topics = {
  state: {
    model: 2,
    key: 'perfil_state',
    like: 'perfil_state_like',
    liked: 'perfil_like_current',
    comment: 'perfil_comment',
    commentsOf: (id: Id) => `?perfil_state=${id}&`,
    notice: 'status_comment',
  },
  birthday: {
    model: 1,
    key: 'user_birthday',
    like: 'birth_date_like',
    liked: 'birth_date_like_current',
    comment: 'birth_date_comment',
    commentsOf: (id: Id) => `${id}/?`,
    notice: 'birth_date_comment',
  },
  anniversary: {
    model: 3,
    key: 'user_aniversary',
    like: 'aniversary_like',
    liked: 'aniversary_like_current',
    comment: 'aniversary_comment',
    commentsOf: (id: Id) => `${id}/?`,
    notice: 'aniversary_comment',
  },
} as const;

export type Topic = keyof typeof topics;

export const isTopicLiked = (topic: Topic, id: Id) =>
  lookUp(`${STATE}${id}/${topics[topic].liked}/`, {
    take: recordWith<{ status: boolean }>({ status: flagOf }),
  });

/** Likes it, or takes the like back. */
export const likeTopic = (topic: Topic, id: Id) =>
  lookUp(`${STATE}${topics[topic].like}/`, { json: { [topics[topic].key]: id } });

interface Notice {
  modelslug: string;
  /** Whose comment was answered. */
  pk_user?: Id;
}

/** Has the server tell those whom it concerns. */
export const notifyOfTopic =
  (id: Id, notice: Notice): Step<Promise<void>> =>
  async (dispatch) => {
    const answer = await dispatch(
      lookUp(`${STATE}notifications/${id}/`, { json: notice, repeatable: true }),
    );
    succeeded(answer, 'error notificacion');
  };

/** Counts a view for the school's statistics. */
export const postTopicView =
  (topic: Topic): Step<Promise<void>> =>
  async (dispatch, getState) => {
    const { headquarter } = sessionOf(getState());
    const json = { model: topics[topic].model, headquarters: headquarter ?? null };
    const answer = await dispatch(
      lookUp(`${STATE}interaction_views_timeline/`, { json, repeatable: true }),
    );
    succeeded(answer, 'error');
  };

/** Where the comments are, and how a new one names what it belongs to. */
export function topicComments(topic: Topic, id: Id) {
  const { comment, commentsOf, key, notice } = topics[topic];
  const path = `${STATE}${comment}/`;
  return {
    path,
    pageAt: (page: number) => `${path}${commentsOf(id)}page=${page}`,
    subject: { [key]: id },
    notice: (isReply: boolean) => (isReply ? `${notice}_response` : notice),
  };
}
