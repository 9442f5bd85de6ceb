import { dayjs } from '@/core/dates';
import { RouteNames } from '@/core/navigation/routeNames';
import { listWith, pageOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { FormParts, Id } from '@/core/server/http';
import { lookUp, when } from '@/core/server/request';
import type { ProfileDetails } from '@/core/session/types';
import type { LocalFile } from '@/platform/upload';

const { STATE } = APIRoutes;

interface Member {
  /** Nobody has one whom the school has deleted. */
  id?: Id;
  first_name?: string;
  last_name?: string;
  bio?: string;
  profile?: ProfileDetails;
}

/** What a member tells the others for a day. */
export interface ProfileStatus {
  id: Id;
  state?: string;
  document?: string | null;
  state_date?: string;
  update_state_date?: string;
  user: Member;
  count_likes?: number;
  likes?: { user_like?: Omit<Member, 'id'> | null }[];
}

const withAuthor = (status: ProfileStatus) => ({ ...status, user: status.user ?? {} });
const statusesOf = listWith(withAuthor);
const statusPageOf = (answer: unknown) => {
  const page = pageOf<ProfileStatus>(answer);
  return page && { ...page, results: page.results.map(withAuthor) };
};

const DAY = 24;

const isCurrent = ({ state_date }: Pick<ProfileStatus, 'state_date'>) =>
  dayjs().diff(state_date, 'hour') < DAY;

/** The server gives the moment as this place's clock shows it, whatever offset stands behind it. */
const isRecent = ({ update_state_date: updated, ...status }: ProfileStatus) =>
  updated
    ? dayjs().diff(updated.slice(0, 'YYYY-MM-DD HH:mm:ss'.length), 'hour') <= DAY
    : isCurrent(status);

/** The user's own status; the list is empty when there is none of the last day. */
export const getCurrentStatus = () =>
  lookUp(`${STATE}perfil_state_current/`, {
    take: (answer) => statusesOf(answer)?.slice(0, 1).filter(isCurrent),
  });

/** What the others have told; the first page holds only what is of the last day. */
export const getStatuses = (page: number, signal: AbortSignal) =>
  lookUp(`${STATE}perfil_state/?page=${page}`, {
    take: (answer) => {
      const found = statusPageOf(answer);
      return found && page === 1 ? { ...found, results: found.results.filter(isRecent) } : found;
    },
    signal,
  });

export const getOwnStatuses = (page: number, signal: AbortSignal) =>
  lookUp(`${STATE}perfil_state_user/?page=${page}`, { take: statusPageOf, signal });

export const getStatus = (id: Id) => lookUp(`${STATE}perfil_state/${id}/`, { take: statusesOf });

const statusParts = (state: string, document?: LocalFile): FormParts => [
  ['state', state],
  ...when(document, ['document', document]),
];

export const postStatus = (state: string, document?: LocalFile, signal?: AbortSignal) =>
  lookUp(`${STATE}perfil_state/`, {
    form: statusParts(state, document),
    changes: RouteNames.HOME_STATE,
    signal,
  });

export const putStatus = (id: Id, state: string, document?: LocalFile, signal?: AbortSignal) =>
  lookUp(`${STATE}perfil_state/${id}/`, {
    form: statusParts(state, document),
    replaces: true,
    changes: RouteNames.HOME_STATE,
    signal,
  });
