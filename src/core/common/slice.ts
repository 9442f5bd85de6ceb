import type { Id, PageEnvelope } from '../server/http';
import type { SuccessAction } from '../server/request';
import { ActionTypes } from '../store/actionTypes';
import { emptyList, type PagedList, withPage } from '../store/lists';
import { buildReducer } from '../store/reducer';

export interface ReceiverGroup {
  id: Id;
  name: string;
  /** Of the academic tree; the school gives each grade a colour. */
  grade?: { color?: string };
  number_students?: number;
  /** The roll has been called today. */
  attendance_today?: boolean;
  /** The families have been told today who is absent. */
  notification_absence_today?: boolean;
}

export interface Person {
  id: Id;
  first_name?: string;
  last_name?: string;
  email?: string;
  profile?: { avatar?: string | null };
}

export interface PossibleGroups {
  groups: ReceiverGroup[];
}

export interface PossibleReceivers extends PossibleGroups {
  users: Person[];
}

/** What was said about an item, or who likes it, under the key of the screen that asked. */
type ByScreen = Record<string, unknown[]>;

type ScreenAction<Data> = SuccessAction<Data, { screen: string }>;

export const groups = buildReducer<{ data: ReceiverGroup[] }>(
  { data: [] },
  {
    [ActionTypes.GROUPS_REQUEST_SUCCESS]: (_, { data }: SuccessAction<PossibleGroups>) => ({
      data: data.data.groups,
    }),
  },
);

export const students = buildReducer<PagedList<Person>>(emptyList, {
  [ActionTypes.STUDENTS_REQUEST_SUCCESS]: (state, { data }: SuccessAction<PageEnvelope<Person>>) =>
    withPage(state, data.data),
});

export const commons = buildReducer<{ possible_receivers: PossibleReceivers }>(
  { possible_receivers: { groups: [], users: [] } },
  {
    [ActionTypes.COMMON_POSSIBLE_RECEIVERS_REQUEST_SUCCESS]: (
      _,
      { data: { data } }: SuccessAction<Partial<PossibleReceivers>>,
    ) => ({ possible_receivers: { groups: data.groups ?? [], users: data.users ?? [] } }),
  },
);

const listOfScreen = (state: ByScreen, { screen, data }: ScreenAction<unknown[]>) => ({
  ...state,
  [screen]: data.data,
});

/** A new comment on a news item is not added here. Screens show the comments of `useComments`. */
const OWN_COMMENTS = 'News';

export const comments = buildReducer<ByScreen>(
  {},
  {
    [ActionTypes.COMMENTS_REQUEST_SUCCESS]: listOfScreen,
    [ActionTypes.COMMENTS_CREATE_REQUEST_SUCCESS]: (
      state,
      { screen, data }: ScreenAction<unknown>,
    ) =>
      screen === OWN_COMMENTS
        ? state
        : { ...state, [screen]: [data.data, ...(state[screen] ?? [])] },
    [ActionTypes.COFFEESHOPS_CLEAR]: () => ({}),
  },
);

interface Writing {
  about: string;
  text: string;
  /** Only this text is replaced: what was written since stays. */
  instead?: string;
}

export const writeComment = (writing: Writing) => ({
  type: ActionTypes.COMMENTS_WRITE,
  ...writing,
});

/** What the user has begun to say and not published yet, by what it is about. */
export const begun_comments = buildReducer<Record<string, string>>(
  {},
  {
    [ActionTypes.COMMENTS_WRITE]: (texts, { about, text, instead = texts[about] }: Writing) =>
      texts[about] === instead ? { ...texts, [about]: text } : texts,
    [ActionTypes.PROFILE_CHANGE_HEADQUARTER]: (texts) => texts,
  },
);

export const likes = buildReducer<ByScreen>(
  {},
  { [ActionTypes.LIKES_REQUEST_SUCCESS]: listOfScreen },
);
