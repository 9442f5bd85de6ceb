import { emit } from '../announcements';
import { navigateToDashoard } from '../navigation';
import { getLayoutMenus, getSchools } from '../school/requests';
import { school } from '../school/slice';
import { SchoolBuildConfig } from '../server/config';
import type { StoreAction } from '../store/reducer';
import type { CoreState, Dispatch, Step } from '../store/store';

import { changePrimaryHeadquarter, recordLastLogin } from './requests';
import { user } from './slice';
import type { Membership } from './types';

/**
 * Goes on at another headquarter, in a new dashboard. Its settings and menus come first: until all
 * of them are there the app stays where it is, and it stays there when one fails. False then.
 */
export const changeHeadquarter =
  (member: Membership, signal: AbortSignal): Step<Promise<boolean>> =>
  async (dispatch, getState) => {
    const changes: StoreAction[] = [changePrimaryHeadquarter(member)];
    const changed = (): CoreState => {
      const now = getState();
      return {
        ...now,
        user: changes.reduce(user, now.user),
        school: changes.reduce(school, now.school),
      };
    };
    // The requests are made as they will be there, and what they tell the store waits.
    const prepare = ((made: Step<unknown> | StoreAction) =>
      typeof made === 'function' ? made(prepare, changed) : changes.push(made)) as Dispatch;

    const settings = await prepare(getSchools(SchoolBuildConfig.school.id));
    const isReady = settings.status === 'success' && (await prepare(getLayoutMenus()));
    if (!isReady || signal.aborted) return false;

    changes.forEach((change) => dispatch(change));
    void dispatch(recordLastLogin());
    emit('changeHeadquarterIsRunning', true);
    navigateToDashoard();
    return true;
  };
