/*
 * Holds the fetched surveys and the chosen one for the list, the results and whatever else reads
 * them. Fetched pages go through `withPage`, a selection replaces `work_environment`, and
 * `selectedSurvey` turns the initial empty object into undefined by looking for an id.
 */
import type { PageEnvelope } from '@/core/server/http';
import type { SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { emptyList, type PagedList, withPage } from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';

import type { WorkEnvironmentSurvey } from './requests';

interface WorkEnvironmentsState extends PagedList<WorkEnvironmentSurvey> {
  /** The survey that is answered, or whose results are shown; empty before one is chosen. */
  work_environment: Partial<WorkEnvironmentSurvey>;
}

export interface StateWithWorkEnvironments {
  work_environments: WorkEnvironmentsState;
}

export const work_environments = buildReducer<WorkEnvironmentsState>(
  { ...emptyList, work_environment: {} },
  {
    // The action's `data` is the envelope, and the page lies in the envelope's own `data`.
    [ActionTypes.WORK_ENVIRONMENT_GET_REQUEST_SUCCESS]: (
      state,
      { data }: SuccessAction<PageEnvelope<WorkEnvironmentSurvey>>,
    ) => withPage(state, data.data),
    // The spread keeps the list and its pagination; the survey is replaced whole, with nothing
    // merged from the one before.
    [ActionTypes.WORK_ENVIRONMENT_SELECT]: (
      state,
      { work_environment }: { work_environment: WorkEnvironmentSurvey },
    ) => ({ ...state, work_environment }),
  },
);

/** The chosen survey; nothing before one is chosen. */
export const selectedSurvey = ({
  work_environments: { work_environment },
}: StateWithWorkEnvironments) =>
  work_environment.id === undefined ? undefined : (work_environment as WorkEnvironmentSurvey);
