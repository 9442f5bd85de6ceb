/*
 * Keeps who is signed in, at which headquarter, and what the session remembers between screens. A
 * login starts from a blank state with a token, the profile answer fills in the person, and a
 * chosen membership then decides which roles count and which headquarter sessionOf hands to the
 * requests. Later profile answers refresh that membership but choose none where there is none. A
 * second small reducer holds whose profile is being shown.
 */
import type { Id } from '../server/http';
import type { SuccessAction } from '../server/request';
import { ActionTypes } from '../store/actionTypes';
import { sameId } from '../store/lists';
import { buildReducer } from '../store/reducer';

import type { Child, Membership, ModuleInstance, SchoolPopup, UserProfile } from './types';

export interface UserState {
  token: string;
  logged: boolean;
  /** The server answers that it no longer knows the token. */
  expired: boolean;
  profile: UserProfile;
  /**
   * Null from the login until a headquarter is chosen; isMember needs both this and logged.
   */
  member: Membership | null;
  qr_token: Record<string, unknown> | null;
  /**
   * Null until the pop-ups are answered, and again after a change of headquarter.
   */
  popups: SchoolPopup[] | null;
  /** The tab on which the own profile opens next: "Awards", "Childs" or its default one. */
  active_awards: string | boolean;
  from_covid_report: boolean;
  news_instance: ModuleInstance;
  coffeeshop_instance: ModuleInstance;
  reservations_instance: ModuleInstance;
  work_offer_instance: ModuleInstance;
  mailshot_instance: ModuleInstance;
}

/**
 * Its member is not null although nobody is signed in, so a check of member alone does not tell a
 * visitor. That headquarter has no id, and sessionOf gives null for it.
 */
const nobody: UserState = {
  token: '',
  logged: false,
  expired: false,
  profile: { member: [], profile: { avatar: '' }, childrens: [] },
  // Lets the screens that draw the school's picture work before anybody has signed in.
  member: { headquarters: { school: { avatar: '' } }, roles: [] },
  qr_token: null,
  popups: null,
  active_awards: false,
  from_covid_report: false,
  news_instance: null,
  coffeeshop_instance: null,
  reservations_instance: null,
  work_offer_instance: null,
  mailshot_instance: null,
};

/** The headquarter stays selected as long as the user belongs to it. */
function reselected(member: Membership | null, memberships: Membership[] = []) {
  const selected = member?.headquarters;
  if (!selected) return member;
  // With 3 selected, an answer listing 2 and '3' gives the entry for '3' with its fresh roles; one
  // listing 5 and 6 gives 5. An empty or absent list keeps the old membership.
  const same = memberships.find(({ headquarters }) => sameId(headquarters?.id, selected.id));
  return same ?? memberships[0] ?? member;
}

/**
 * Typing value as never lets one helper serve fields of different types, so the compiler does not
 * check that an action's value suits its field.
 */
const keepValue =
  (field: keyof UserState) =>
  (state: UserState, { value }: { value: never }): UserState => ({ ...state, [field]: value });

/**
 * changeHeadquarter also runs this reducer over actions that are not dispatched yet, so the
 * handlers must neither change the given state nor have side effects.
 */
export const user = buildReducer<UserState>(nobody, {
  // Builds on nobody and not on the old state, so instances, pop-ups and the QR token of an
  // earlier user are gone.
  [ActionTypes.LOGIN_REQUEST_SUCCESS]: (_, { data }: SuccessAction<{ token: string }>) => ({
    ...nobody,
    token: data.data.token,
    logged: true,
    profile: {},
    member: null,
  }),
  [ActionTypes.SESSION_EXPIRED]: (state, { expired }: Pick<UserState, 'expired'>) => ({
    ...state,
    expired,
  }),
  [ActionTypes.PROFILE_REQUEST_SUCCESS]: (state, { data }: SuccessAction<UserProfile>) => ({
    ...state,
    profile: data.data,
    member: reselected(state.member, data.data.member),
  }),
  // Leaves member alone: roles in this answer do not count until the profile is requested again.
  [ActionTypes.PROFILE_UPDATE_REQUEST_SUCCESS]: (state, { data }: SuccessAction<UserProfile>) => ({
    ...state,
    profile: data.data,
  }),
  // Takes only the avatar from the answer and keeps the rest of the child as it was listed.
  [ActionTypes.PROFILE_CHILDREN_UPDATE_REQUEST_SUCCESS]: (
    state,
    { data }: SuccessAction<Child>,
  ) => ({
    ...state,
    profile: {
      ...state.profile,
      childrens: state.profile.childrens?.map((child) =>
        sameId(child.id, data.data.id)
          ? { ...child, profile: { ...child.profile, avatar: data.data.profile?.avatar } }
          : child,
      ),
    },
  }),
  [ActionTypes.PROFILE_UPDATE_LAST_LOGIN]: (state, { data }: { data: { last_login: string } }) => ({
    ...state,
    profile: { ...state.profile, last_login: data.last_login },
  }),
  // Pop-ups go with the headquarter they were loaded for.
  [ActionTypes.PROFILE_CHANGE_HEADQUARTER]: (
    state,
    { member }: { member?: Membership | null },
  ) => ({
    ...state,
    member: member ?? null,
    popups: null,
  }),
  [ActionTypes.QR_PROFILE_REQUEST_SUCCESS]: (
    state,
    { data }: SuccessAction<Record<string, unknown>>,
  ) => ({ ...state, qr_token: data.data }),
  [ActionTypes.POPUPS_REQUEST_SUCCESS]: (state, { data }: SuccessAction<SchoolPopup[]>) => ({
    ...state,
    popups: data.data,
  }),
  // Counts one view locally, from 0 to 1 for instance. Without loaded pop-ups the optional chain
  // gives undefined, which is turned back into null.
  [ActionTypes.POPUPS_REDUCE_VIEW]: (state, { popup_id }: { popup_id: Id }) => ({
    ...state,
    popups:
      state.popups?.map((popup) =>
        sameId(popup.id, popup_id) ? { ...popup, views: popup.views + 1 } : popup,
      ) ?? null,
  }),
  [ActionTypes.PROFILE_ESTUDENT_AWARDS]: (
    state,
    { active_awards }: Pick<UserState, 'active_awards'>,
  ) => ({ ...state, active_awards }),
  [ActionTypes.VERIFY_QR_SET_FROM_REPORT_COVID]: keepValue('from_covid_report'),
  [ActionTypes.SET_NEWS_INSTANCE]: keepValue('news_instance'),
  [ActionTypes.SET_COFFEESHOP_INSTANCE]: keepValue('coffeeshop_instance'),
  [ActionTypes.SET_RESERVATION_INSTANCE]: keepValue('reservations_instance'),
  [ActionTypes.SET_WORK_OFFER_INSTANCE]: keepValue('work_offer_instance'),
  [ActionTypes.SET_MAILSHOT_INSTANCE]: keepValue('mailshot_instance'),
});

interface PublicUserState {
  user_id: Id | null;
}

/** The person whose profile the profile screens show. */
export const user_public = buildReducer<PublicUserState>(
  { user_id: null },
  {
    [ActionTypes.PROFILE_PUBLIC_SELECTED]: (_, { user_id }: PublicUserState) => ({ user_id }),
  },
);

/** What the requests of a signed-in user carry. */
export interface Session {
  token: string;
  headquarter: Id | null;
}

/**
 * An id of 0 would be kept, as only null and undefined fall back to null.
 */
export const sessionOf = ({ user: { token, member } }: { user: UserState }): Session => ({
  token,
  headquarter: member?.headquarters?.id ?? null,
});
