import type { Id, PageEnvelope } from '@/core/server/http';
import type { SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { emptyList, type PagedList, sameId, withPage } from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';

import type { Complaint, ComplaintComment, OpenComplaint } from './requests';

interface ComplaintsState extends PagedList<Complaint> {
  /** The open complaint and its thread; empty until they have come. */
  complaint: OpenComplaint;
  comments: ComplaintComment[];
  selected: Id | null;
}

export interface StateWithComplaints {
  complaints: ComplaintsState;
}

export const complaints = buildReducer<ComplaintsState>(
  { ...emptyList, complaint: {}, comments: [], selected: null },
  {
    [ActionTypes.COMPLAINTS_REQUEST_SUCCESS]: (
      state,
      { data: { data: page } }: SuccessAction<PageEnvelope<Complaint>>,
    ) =>
      // Another screen has begun the list anew meanwhile: the pages between would be missing.
      page.pageCurrent > state.pagination.page + 1 ? state : withPage(state, page),
    [ActionTypes.COMPLAINTS_SELECTED]: (
      state,
      { complaint_id = null }: { complaint_id?: Id | null },
    ) => ({
      ...state,
      selected: complaint_id,
      // What is known of the complaint stays in view while it is loaded again.
      ...(!sameId(complaint_id, state.selected) && { complaint: {}, comments: [] }),
    }),
    [ActionTypes.COMPLAINTS_DETAIL_REQUEST_SUCCESS]: (
      state,
      { data }: SuccessAction<OpenComplaint>,
    ) => ({ ...state, complaint: data.data }),
    [ActionTypes.COMPLAINTS_COMMENTS_REQUEST_SUCCESS]: (
      state,
      { data, complaint }: SuccessAction<{ results: ComplaintComment[] }, { complaint: Id }>,
    ) =>
      // Those of a complaint that was left can come late.
      sameId(complaint, state.selected) ? { ...state, comments: data.data.results } : state,
  },
);
