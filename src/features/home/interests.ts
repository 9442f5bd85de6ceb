import { getMenu } from '@/core/school/requests';
import { recordOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { lookUp } from '@/core/server/request';
import { getProfile, updateLastLogin } from '@/core/session/requests';
import type { Step } from '@/core/store/store';

import { receiveMessages } from './startHome';

/** Brings the user up to date, and goes on receiving messages: also after the screen has closed. */
export const refreshUser =
  (onMessage: () => void): Step<void> =>
  (dispatch) => {
    void dispatch(getMenu());
    dispatch(receiveMessages(onMessage));
    void dispatch(getProfile());
  };

/** Saves the chosen groups; the first time that also counts as the user's first sign-in. */
export const saveInterests =
  (groups: { id: Id; selected: boolean }[], isFirst: boolean): Step<Promise<void>> =>
  async (dispatch) => {
    const answer = await dispatch(
      lookUp(`${APIRoutes.HEADQUARTERS}public_groups/`, {
        json: { groups, update_last_login: isFirst },
        take: recordOf<{ last_login?: string }>,
        as: 'user',
      }),
    );
    const last_login = answer.data?.last_login;
    if (isFirst && last_login) dispatch(updateLastLogin({ data: { last_login } }));
  };
