/*
 * Keeps the polls' part of the store: the list, the one poll that a detail shows, and the id last
 * selected. The list and the open poll are filled by separate answers, and changes to a single
 * poll go through withItem into the list alone. Each handler written out here returns a new state
 * object.
 */
import { seen } from '@/core/publications/marks';
import type { Id } from '@/core/server/http';
import type { SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { withItem } from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';

import type { OpenPoll, Poll } from './requests';

interface PollsState {
  data: Poll[];
  /** The poll that a detail shows; without questions until it has come. */
  poll: Partial<OpenPoll>;
  selected: Id | null;
}

export interface StateWithPolls {
  polls: PollsState;
}

/**
 * Has no id, by which a screen can tell that no poll has come yet.
 */
const noPoll = { questions: [] };

export const polls = buildReducer<PollsState>(
  { data: [], poll: noPoll, selected: null },
  {
    [ActionTypes.POLLS_REQUEST_SUCCESS]: (state, { data }: SuccessAction<Poll[]>) => ({
      ...state,
      data: data.data,
    }),
    // Clears the open poll as the request starts, so the previous one is not shown while the next
    // loads.
    [ActionTypes.POLLS_QUESTIONS_REQUEST]: (state) => ({ ...state, poll: noPoll }),
    [ActionTypes.POLLS_QUESTIONS_REQUEST_SUCCESS]: (state, { data }: SuccessAction<OpenPoll>) => ({
      ...state,
      poll: data.data,
    }),
    // The new poll goes to the front: [B, A] becomes [C, B, A].
    [ActionTypes.POLLS_QUESTIONS_CREATE_REQUEST_SUCCESS]: (
      state,
      { data }: SuccessAction<Poll>,
    ) => ({ ...state, data: [data.data, ...state.data] }),
    // Marks the list entry only; the open poll keeps the user_answered it came with.
    [ActionTypes.POLLS_QUESTIONS_SAVE_REQUEST_SUCCESS]: (state, { poll_id }: { poll_id: Id }) => ({
      ...state,
      data: withItem(state.data, poll_id, { user_answered: true }),
    }),
    [ActionTypes.SOCIAL_INTERACTION_REQUEST_SUCCESS]: seen('poll', (state, id, change) => ({
      ...state,
      data: withItem(state.data, id, change as Partial<Poll>),
    })),
    [ActionTypes.POLLS_SELECTED]: (state, { poll_id }: { poll_id: Id }) => ({
      ...state,
      selected: poll_id,
    }),
  },
);
