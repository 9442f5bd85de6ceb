import { useCallback } from 'react';
import { useSelector } from 'react-redux';

import type { ParamsOf } from '@/core/navigation';
import type { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { nothingAsked, useAnswer } from '@/ui/hooks/useLoad';

import * as PeopleActions from './requests';
import type { GrantedAward } from './requests';

export type AwardParams = ParamsOf<typeof RouteNames.DIRECTORY_AWARD>;

/** The award that a page was opened with, in one shape wherever it comes from. */
function givenAward({ award }: AwardParams): Partial<GrantedAward> | undefined {
  return award && 'badge' in award ? { ...award, ...award.badge } : award;
}

/** An award as somebody got it: the record given, completed by what the server knows of it. */
export function useGrantedAward(params: AwardParams) {
  const { award_id_data, award_id, grant_to } = params;
  const ownId = useSelector(({ user }: CoreState) => user.profile.id);
  const { getGrantedAward } = useActions(PeopleActions);
  const id = award_id_data ?? award_id;
  const owner = award_id_data === undefined ? (grant_to ?? ownId) : undefined;
  const ask = useCallback(() => getGrantedAward(id!, owner), [getGrantedAward, id, owner]);
  const { data, loading, failed, reload } = useAnswer(id === undefined ? nothingAsked : ask);

  const given = givenAward(params);
  // The answer can be about the same award as another person got it.
  const isSame = !given?.userbadge_id || sameId(given.userbadge_id, data?.userbadge_id);
  const award = given
    ? { ...(isSame && data), ...given, liked: (isSame ? data?.liked : undefined) ?? given.liked }
    : data;
  return { award, loading: loading && !award, failed: failed && !award, reload };
}
