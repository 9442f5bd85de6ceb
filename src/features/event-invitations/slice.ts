/*
 * Keeps the events of the invitation list in the store, starting with none. Each success replaces
 * the whole list, so no row of an earlier answer stays behind.
 */
import type { SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { buildReducer } from '@/core/store/reducer';

import type { InvitationEvent } from './requests';

export interface StateWithInvitations {
  eventsInvitation: { data: InvitationEvent[] };
}

export const eventsInvitation = buildReducer<StateWithInvitations['eventsInvitation']>(
  { data: [] },
  {
    [ActionTypes.EVENTS_INVITATION_REQUEST_SUCCESS]: (
      _,
      { data }: SuccessAction<InvitationEvent[]>,
    ) => ({ data: data.data }),
  },
);
