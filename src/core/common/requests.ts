import type { ReceiversForm } from '../audience';
import { RouteNames } from '../navigation/routeNames';
import { dataOf, itemOf, listOf, pageOf, recordOf, recordWith } from '../server/answers';
import { APIRoutes } from '../server/config';
import type { Id } from '../server/http';
import { lookUp, type Outcome, request } from '../server/request';
import { currentInstance } from '../session/instances';
import type { WeekDay } from '../session/types';
import type { Step } from '../store/store';

import type { Person, PossibleGroups, PossibleReceivers } from './slice';

export const getGroups = request('GROUPS', (withoutUsers = false, paginated = false) => ({
  get: `${APIRoutes.GROUPS}?${withoutUsers ? 'no_users=true' : ''}&${paginated ? 'paginated=true' : ''}`,
  take: recordWith<PossibleGroups>({ groups: listOf }),
}));

export const getStudents = request('STUDENTS', (group: Id, page = 1) => ({
  get: ({ headquarter }) =>
    `${APIRoutes.HEADQUARTERS}${headquarter}/groups/${group}/student/?page=${page}`,
  take: pageOf<Person>,
  latest: true,
}));

export const getPossibleReceivers = request('COMMON_POSSIBLE_RECEIVERS', () => ({
  get: APIRoutes.POSSIBLE_RECEIVERS,
  take: recordOf<Partial<PossibleReceivers>>,
}));

/** Asks for a list that belongs to the item shown under a screen's key. */
const listRequest = (operation: 'COMMENTS' | 'LIKES' | 'GUEST') =>
  request(operation, (screen: string, path: string) => ({
    get: path,
    take: listOf<object>,
    context: { screen },
    latest: screen,
  }));

export const getComments = listRequest('COMMENTS');
export const getLikes = listRequest('LIKES');
export const getGuest = listRequest('GUEST');

interface CommentForm {
  body: string;
  parent_comment_id?: Id;
  /** 1 asks the other side for an answer. */
  require_response?: 0 | 1;
}

export const postComments = request(
  'COMMENTS_CREATE',
  (screen: string, path: string, comment: CommentForm) => ({
    post: path,
    json: comment,
    take: itemOf,
    context: { screen },
  }),
);

const report =
  (path: string, body: Record<string, unknown>): Step<Promise<Outcome>> =>
  (dispatch, getState) => {
    const instance = currentInstance(getState().user, RouteNames.NEWS);
    const json = { ...body, ...(instance && { instance }) };
    return dispatch(lookUp(APIRoutes.HEADQUARTERS + path, { json }));
  };

/**
 * Reports an item or a person to the school; the model says which. For a message, `user_chat`
 * is the other person of its chat.
 */
export const reportContent = (id_content: Id | null, model: string, user_chat?: Id) =>
  report(`report_content/${user_chat === undefined ? '' : `?user_chat=${user_chat}`}`, {
    id_content,
    model,
  });

export const reportComment = (id_comment: Id, model: string) =>
  report('report_comment/', { id_comment, model });

/** Shares an item with an audience; the path is the item's own. */
export const postShare = (path: string, form: ReceiversForm) =>
  lookUp(path, { json: { ...form, receivers_valid: true } });

/** A level, a grade or a group of the academic tree. */
export interface Section {
  id: Id;
  name: string;
  /** The kinds of members that a group has, as the school names them. */
  types_of_users?: string[];
}

const sections = (answer: unknown) =>
  recordOf<{ status?: string }>(answer)?.status === 'success' ? pageOf<Section>(answer) : undefined;

const levels = `${APIRoutes.HEADQUARTERS}studentlevel/`;
const sectionPage = (page: number) => `?page_size=100&page=${page}`;

export const getSectionStudentLevel = (page = 1, signal?: AbortSignal) =>
  lookUp(levels + sectionPage(page), { take: sections, signal });

export const getSectionGrade = (level: Id, page = 1, signal?: AbortSignal) =>
  lookUp(`${levels}${level}/grade/${sectionPage(page)}`, { take: sections, signal });

export const getSectionGroups = (
  level: Id,
  grade: Id,
  page = 1,
  activeRolesOnly = false,
  signal?: AbortSignal,
) =>
  lookUp(
    `${levels}${level}/grade/${grade}/groups/${sectionPage(page)}` +
      (activeRolesOnly ? '&exclude_not_rol_active=true' : ''),
    { take: sections, signal },
  );

/** A group that everybody may join: an interest. */
export interface PublicGroup {
  id: Id;
  name: string;
  /** The user belongs to it. */
  inside: boolean;
}

export const getPublicGroups = (page = 1, signal?: AbortSignal) =>
  lookUp(`${APIRoutes.HEADQUARTERS}public_groups/?page=${page}`, {
    take: pageOf<PublicGroup>,
    signal,
    as: 'user',
  });

export const getWeekDays = () => lookUp(APIRoutes.DAYS_WEEK, { take: listOf<WeekDay>, as: 'user' });

/** What is new at the headquarter; the home shows it, and details that change an item ask again. */
export const getHomeRecent = request('HOME_RECENTS', () => ({
  get: ({ headquarter }) => `${APIRoutes.HEADQUARTERS}${headquarter}/recents/`,
  timed: true,
  take: dataOf(listOf<object>),
}));
