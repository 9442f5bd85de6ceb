import type { DirectoryPerson } from '@/core/person';
import { dataOf, listOf, pageOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { lookUp } from '@/core/server/request';

const { DIRECTORY, NOTIFICATIONS } = APIRoutes;

/** The people of the headquarter; `filters` are the pairs that narrow the list. */
export const getPeople = (search: string, filters: string, page: number, signal: AbortSignal) =>
  lookUp(`${DIRECTORY}?page=${page}&name=${encodeURIComponent(search)}${filters}`, {
    take: pageOf<DirectoryPerson>,
    signal,
  });

/** One of the school's groups outside the academic tree. */
export interface Area {
  id: Id;
  name: string;
}

export const getAreas = (search: string, page: number, signal: AbortSignal) =>
  lookUp(
    `${NOTIFICATIONS}routes_groups_free_asociation/paginated/?page=${page}` +
      `&directory=True&search=${encodeURIComponent(search)}`,
    { take: pageOf<Area>, signal },
  );

export interface DirectoryRole {
  pk: Id;
  name: string;
}

export const getDirectoryRoles = () =>
  lookUp(`${NOTIFICATIONS}roles/?directory=True`, { take: dataOf(listOf<DirectoryRole>) });
