/*
 * Holds the award list, the opened award, the search switch and the group chosen for a grant.
 * Opening an award sets its id and empties the old detail, and a detail that arrives later is
 * stored only if it belongs to that id. `awardOf` joins both sources, looking at the detail before
 * the list.
 */
import type { Award } from '@/core/awards';
import type { Id } from '@/core/server/http';
import type { SuccessAction } from '@/core/server/request';
import { ActionTypes } from '@/core/store/actionTypes';
import { sameId } from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';

interface AwardsState {
  data: Award[];
  search: { enabled: boolean };
  /** The award that the detail shows. */
  award_open_id: Id | null;
  /**
   * Empty from the opening until the detail arrives; in the meantime `awardOf` falls back to the
   * entry in `data`.
   */
  award_open_data: Partial<Award>;
  /** The group whose students get an award. */
  group_selected: Id | null;
}

export interface StateWithAwards {
  awards: AwardsState;
}

export const awards = buildReducer<AwardsState>(
  {
    data: [],
    search: { enabled: false },
    award_open_id: null,
    award_open_data: {},
    group_selected: null,
  },
  {
    // The new list replaces the old one entirely. The outer `data` is the answer, the inner one
    // its content.
    [ActionTypes.AWARDS_REQUEST_SUCCESS]: (state, { data }: SuccessAction<Award[]>) => ({
      ...state,
      data: data.data,
    }),
    // The created award is put in front, so it is there without loading the list again.
    [ActionTypes.AWARDS_NEW_REQUEST_SUCCESS]: (state, { data }: SuccessAction<Award>) => ({
      ...state,
      data: [data.data, ...state.data],
    }),
    [ActionTypes.AWARDS_OPEN]: (state, { award_id = null }: { award_id?: Id | null }) => ({
      ...state,
      award_open_id: award_id,
      award_open_data: {},
    }),
    // If award 3 is opened and then award 5, a late answer for 3 fails the comparison and returns
    // the same state, so it can't replace the detail of 5.
    [ActionTypes.AWARDS_DETAIL_REQUEST_SUCCESS]: (state, { data }: SuccessAction<Award>) =>
      sameId(data.data.id, state.award_open_id) ? { ...state, award_open_data: data.data } : state,
    [ActionTypes.AWARDS_ENABLED_SEARCH]: (state, { enabled }: { enabled: boolean }) => ({
      ...state,
      search: { enabled },
    }),
    [ActionTypes.AWARDS_SELECTED_GROUP]: (state, { group_id }: { group_id: Id }) => ({
      ...state,
      group_selected: group_id,
    }),
  },
);

/** An award as far as it is known: the list already tells what the detail has still to load. */
export const awardOf =
  (id: Id | null | undefined) =>
  ({ awards: { award_open_data, data } }: StateWithAwards): Partial<Award> | undefined =>
    [award_open_data, ...data].find((award) => sameId(award.id, id));
