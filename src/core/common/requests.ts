import { APIRoutes } from '../config';
import type { Id, PageEnvelope } from '../http';
import { lookUp, request } from '../request';

import type { Person, PossibleReceivers } from './slices';

export const getGroups = request('GROUPS', (withoutUsers = false, paginated = false) => ({
  get: `${APIRoutes.GROUPS}?${withoutUsers ? 'no_users=true' : ''}&${paginated ? 'paginated=true' : ''}`,
  take: (answer: Partial<PossibleReceivers>) => answer,
}));

export const getStudents = request('STUDENTS', (group: Id, page = 1) => ({
  get: ({ headquarter }) =>
    `${APIRoutes.HEADQUARTERS}${headquarter}/groups/${group}/student/?page=${page}`,
  take: (answer: { data?: PageEnvelope<Person> }) => answer.data,
  latest: true,
}));

export const getPossibleReceivers = request('COMMON_POSSIBLE_RECEIVERS', () => ({
  get: APIRoutes.POSSIBLE_RECEIVERS,
  take: (answer: Partial<PossibleReceivers>) => answer,
}));

/** Asks for a list that belongs to the item shown under a screen's key. */
const listRequest = (operation: 'COMMENTS' | 'LIKES' | 'GUEST') =>
  request(operation, (screen: string, path: string) => ({
    get: path,
    take: (list: unknown[]) => list,
    context: { screen },
  }));

export const getComments = listRequest('COMMENTS');
export const getLikes = listRequest('LIKES');
export const getGuest = listRequest('GUEST');

export interface CommentForm {
  body: string;
  parent_comment_id?: Id;
}

export const postComments = request(
  'COMMENTS_CREATE',
  (screen: string, path: string, comment: CommentForm) => ({
    post: path,
    json: comment,
    take: (created: unknown) => created,
    context: { screen },
  }),
);

export interface Section {
  id: Id;
  name: string;
  types_of_users?: { id: Id; name: string }[];
}

type Sections = { data: PageEnvelope<Section> };

const levels = `${APIRoutes.HEADQUARTERS}studentlevel/`;
const sectionPage = (page: number) => `?page_size=100&page=${page}`;

export const getSectionStudentLevel = (page = 1, signal?: AbortSignal) =>
  lookUp<Sections>(levels + sectionPage(page), { signal });

export const getSectionGrade = (level: Id, page = 1, signal?: AbortSignal) =>
  lookUp<Sections>(`${levels}${level}/grade/${sectionPage(page)}`, { signal });

export const getSectionGroups = (
  level: Id,
  grade: Id,
  page = 1,
  activeRolesOnly = false,
  signal?: AbortSignal,
) =>
  lookUp<Sections>(
    `${levels}${level}/grade/${grade}/groups/${sectionPage(page)}` +
      (activeRolesOnly ? '&exclude_not_rol_active=true' : ''),
    { signal },
  );
