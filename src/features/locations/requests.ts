import { pageOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id, PageEnvelope } from '@/core/server/http';
import { lookUp, type Outcome } from '@/core/server/request';
import { sessionOf } from '@/core/session/slice';
import type { Step } from '@/core/store/store';

/** A place of the school. */
export interface LocationRecord {
  id: Id;
  title?: string;
  description?: string;
  /** The postal address. */
  address?: string;
  phone?: string;
  latitude?: number | null;
  longitude?: number | null;
  /** Opens on iOS in place of the search for the address. */
  url_open_ios?: string;
  /** Whom to ask about it. */
  user?: { id: Id } | null;
}

export const getLocation =
  (
    search = '',
    page = 1,
    signal?: AbortSignal,
  ): Step<Promise<Outcome<PageEnvelope<LocationRecord>>>> =>
  (dispatch, getState) => {
    const { headquarter } = sessionOf(getState());
    const path =
      `${APIRoutes.HEADQUARTERS_V2}${headquarter}/location/?page=${page}&` +
      (search && `search_text=${encodeURIComponent(search)}`);
    return dispatch(lookUp(path, { take: pageOf<LocationRecord>, signal }));
  };
