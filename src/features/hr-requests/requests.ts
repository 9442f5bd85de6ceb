import { RouteNames } from '@/core/navigation/routeNames';
import { listOf, pageOf, recordOf, recordWith } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { FormParts, Id } from '@/core/server/http';
import { lookUp } from '@/core/server/request';
import { serializeToGetParams } from '@/core/text';

import type { HrRequest, RequestCategory, Student } from './types';

export { selectPermission } from './slice';

const { REQUEST_AND_NOVELTY } = APIRoutes;

interface Named {
  id: Id;
  name: string;
}

/** Asked for the headquarter that the user has chosen. */
const listed = <Item extends object>(path: string) =>
  lookUp(REQUEST_AND_NOVELTY + path, { take: listOf<Item> });

/** What the form asks is the same at every headquarter. */
const offered = <Item extends object>(path: string) =>
  lookUp(REQUEST_AND_NOVELTY + path, { take: listOf<Item>, as: 'user' });

const told = <Answer extends object>(path: string, signal?: AbortSignal) =>
  lookUp(REQUEST_AND_NOVELTY + path, { take: recordOf<Answer>, as: 'user', signal });

export const getMyRequests = (page: number, signal: AbortSignal) =>
  lookUp(`${REQUEST_AND_NOVELTY}?page=${page}`, { take: pageOf<HrRequest>, signal });

export const getRequestCategories = (signal: AbortSignal) =>
  lookUp(`${REQUEST_AND_NOVELTY}category/`, { take: pageOf<RequestCategory>, signal });

/** Whether the user can ask for what is granted every five years. */
export const getFiveYear = (profile?: Id) =>
  told<{ status?: boolean }>(`category/five_year/${profile}/`);

export interface RequestWindow {
  start?: string;
  end?: string;
}

/** The time of day at which a type can be asked for; empty when that is always so. */
export const getWeek = (type: Id) =>
  lookUp(`${REQUEST_AND_NOVELTY}week/request/${type}/`, {
    take: recordOf<{ data?: RequestWindow[] | null }>,
  });

export const getRequestsType = () => listed<Named>('ran_category/');
export const getRequestsState = () => listed<Named>('states/');

interface ReviewFilter {
  search: string;
  state?: Id;
  /** In the order in which they were chosen. */
  categories: readonly Id[];
}

/** Everybody's requests. */
export const getRequestsAdmin = (
  page: number,
  { search, state, categories }: ReviewFilter,
  signal: AbortSignal,
) => {
  const path =
    `${REQUEST_AND_NOVELTY}admin/?page=${page}` +
    (state === undefined ? '' : `&is_active=${state}`) +
    categories.map((id) => `&category=${id}`).join('') +
    (search && `&search=${encodeURIComponent(search)}`);
  return lookUp(path, { take: pageOf<HrRequest>, signal });
};

export const getRequestForm = (category: Id) => told<RequestCategory>(`category/${category}/`);

/** Above 0 as long as the user has family days left. */
export const getAvailability = () => told<{ result?: number }>('can_fill/?fix_id=1');

export interface DocumentedChoice extends Named {
  requirements?: string | null;
}

export interface Licence extends DocumentedChoice {
  /** How many days it lasts. */
  day?: number;
}

export interface ClothingItem extends Named {
  sizes: { id: Id; size: string | number }[];
}

export const getReasons = () => offered<Named>('reason_permission/');
export const getBosses = () => offered<Student>('bosses/');
export const getSupplies = () => offered<Named>('supplies/');
export const getGenders = () => offered<Named>('genders/');
export const getLicences = () => offered<Licence>('licences/');
export const getAssistances = () => offered<DocumentedChoice>('economic_assistance/');
export const getClothing = (gender: Id) => offered<ClothingItem>(`implements/?gender=${gender}`);

/** The user's children, whom the last record holds. */
export const getChildrenUser = () =>
  lookUp(`${REQUEST_AND_NOVELTY}children_user/`, {
    take: (answer) => {
      const records = listOf<{ childrens?: Student[] }>(answer);
      return records && (records.at(-1)?.childrens ?? []);
    },
    as: 'user',
  });

/** How many days a request may last; `status` says that there is no limit. */
export const getDaysRange = (category: Id) =>
  told<{ status?: boolean; range_days?: number }>(`days_range/${category}/`);

/** What the server says of a request before it is sent. */
export interface Verdict {
  status?: boolean | number;
  status2?: number;
  message?: string;
}

export const getAttachVerdict = (category: Id, signal: AbortSignal) =>
  told<Verdict>(`category/attach/${category}/`, signal);

export const getNotUsedVerdict = (
  category: Id,
  days: { date_request: string; date_init: string; date_end: string },
  signal: AbortSignal,
) => told<Verdict>(`category/not_used/${category}/?${serializeToGetParams(days)}`, signal);

export const getDateUsedVerdict = (
  category: Id,
  query: { date_request: string; reason_permission: Id },
  signal: AbortSignal,
) => told<Verdict>(`date_used/request/${category}/?${serializeToGetParams(query)}`, signal);

export const getBirthDateVerdict = (category: Id, date_of_birth: string, signal: AbortSignal) =>
  told<Verdict>(`birth_date/${category}/?${serializeToGetParams({ date_of_birth })}`, signal);

export const postRequest = (form: FormParts, signal: AbortSignal) =>
  lookUp(REQUEST_AND_NOVELTY, { form, changes: RouteNames.PERMISSIONS, signal });

export const getMyRequest = (id: Id) =>
  lookUp(`${REQUEST_AND_NOVELTY}${id}/`, {
    take: recordWith<HrRequest>({ category_data: recordOf<RequestCategory> }),
    as: 'user',
  });

export const getReviewedRequest = (id: Id) => offered<HrRequest>(`admin/${id}/`);

/** A `status` of 0 means that the server did not take the decision; `message` says why. */
interface DecisionAnswer {
  status?: unknown;
  message?: string;
}

export const putDecision = (id: Id, form: FormParts, signal: AbortSignal) =>
  lookUp(`${REQUEST_AND_NOVELTY}admin/${id}/`, {
    form,
    replaces: true,
    take: recordOf<DecisionAnswer>,
    changes: RouteNames.PERMISSIONS,
    signal,
  });
