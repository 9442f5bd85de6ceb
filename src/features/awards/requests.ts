/*
 * Describes the calls for listing, creating, reading and granting awards, and two plain actions
 * that only change the store. Each request pairs an action name with a function that turns its
 * arguments into the description of one call; take says how the body is read.
 */
import type { ReceiversForm } from '@/core/audience';
import type { Award } from '@/core/awards';
import { RouteNames } from '@/core/navigation/routeNames';
import { pickedPart } from '@/core/publications/requests';
import { itemOf, listOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { request } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import type { MediaFile } from '@/platform/gallery';

const { AWARDS, AWARDS_ASSIGN_STUDENTS } = APIRoutes;

export interface AwardForm {
  name: string;
  description: string;
  image: MediaFile | null;
}

/** Students of a group; other people, with a message; or groups, roles and routes without one. */
type Grantees =
  { users: Id[] } | { receivers: Id[]; body: string } | Omit<ReceiversForm, 'receivers'>;

/**
 * One grant can carry several awards, and its other fields depend on who gets them: { badges: [1],
 * users: [8] } for students of a group, receivers with a body for other people.
 */
export type AwardGrant = { badges: Id[] } & Grantees;

/**
 * A body that is not a list makes the load fail, even when the status is good.
 */
export const getAwards = request('AWARDS', (signal?: AbortSignal) => ({
  get: AWARDS,
  take: listOf<Award>,
  signal,
}));

/**
 * Goes out as form parts because a picture can come with the two texts; the created award is read
 * from the answer.
 */
export const postAwardsNew = request(
  'AWARDS_NEW',
  ({ name, description, image }: AwardForm, signal?: AbortSignal) => ({
    post: AWARDS,
    changes: RouteNames.AWARDS,
    form: [['name', name], ['description', description], ...pickedPart('image', image, true)],
    take: itemOf<Award>,
    signal,
  }),
);

export const getAwardsDetail = request('AWARDS_DETAIL', (id: Id) => ({
  get: `${AWARDS}${id}/`,
  as: 'user',
  take: itemOf<Award>,
  latest: true,
}));

/**
 * Without a take the outcome rests on the status alone, so an answer with no body can still be a
 * success.
 */
export const postAwardsAssignStudent = request(
  'AWARDS_ASSIGN_STUDENTS',
  (grant: AwardGrant, signal?: AbortSignal) => ({
    post: AWARDS_ASSIGN_STUDENTS,
    json: grant,
    timed: true,
    signal,
  }),
);

export const enabledSearchAwards = (enabled: boolean) => ({
  type: ActionTypes.AWARDS_ENABLED_SEARCH,
  enabled,
});

/** Chooses the group whose students get an award. */
export const awardsSelectedGroup = (group_id: Id) => ({
  type: ActionTypes.AWARDS_SELECTED_GROUP,
  group_id,
});
