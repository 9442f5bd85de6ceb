/*
 * Makes the calls and actions by which a session begins, changes and ends. Most calls are
 * described to request, and the user slice takes up the answers to the login, the profile and the
 * QR code. Two use TimedApiClient directly: the repeated password check, which must not start a
 * new session, and the logout, which is handed its token. The creators at the end ask no server;
 * their actions go straight to the reducers.
 */
import { itemOf, recordOf, recordWith, takeFrom, textOf } from '../server/answers';
import { APIRoutes } from '../server/config';
import { type Id, TimedApiClient } from '../server/http';
import { failure, lookUp, request, type ResultEnvelope, success } from '../server/request';
import { ActionTypes } from '../store/actionTypes';
import type { Step } from '../store/store';

import { sessionOf } from './slice';
import type { Membership, ModuleInstance, UserProfile } from './types';

export * from './profileRequests';

export interface LoginAnswer {
  token: string;
  username: string;
}

/**
 * The two forms are not tied to the variant of postLogin, so the caller has to pair them.
 */
type Credentials = { username: string; password: string } | { access_token: string };

const loginAnswer = recordWith<LoginAnswer>({ token: textOf });

/**
 * The variant changes only the address; the credentials are posted as given. A success makes the
 * user slice start over from a blank state with the new token.
 */
export const postLogin = request(
  'LOGIN',
  (credentials: Credentials, variant: 'default' | 'azure' = 'default') => ({
    post: variant === 'azure' ? APIRoutes.LOGIN_AZURE : APIRoutes.LOGIN_DEFAULT,
    json: credentials,
    timed: true,
    as: 'anyone',
    take: loginAnswer,
  }),
);

/** Checks the password of the signed-in user again; the session stays as it is. */
export const postLoginConfirmation =
  (credentials: {
    username: string;
    password: string;
  }): Step<Promise<ResultEnvelope<LoginAnswer>>> =>
  async (dispatch) => {
    // Shares its start with a real login but ends with types of its own: LOGIN_REQUEST_SUCCESS
    // would reset the user slice and drop the selected membership.
    dispatch({ type: ActionTypes.LOGIN_REQUEST });
    const answer = await TimedApiClient.post(APIRoutes.LOGIN_DEFAULT, credentials);
    // An answer without an error can still lack a usable token; login is then undefined and the
    // check counts as failed.
    const login = answer.isError ? undefined : takeFrom(answer.data, loginAnswer);
    if (login) {
      const data = success(login);
      dispatch({ type: ActionTypes.LOGIN_REQUEST_SUCCESS_CONFIRMATION, data });
      return data;
    }
    // Either the failed result itself or, when the call went through, the body that was no login.
    const status = failure(answer.isError ? answer : answer.data);
    dispatch({ type: ActionTypes.LOGIN_REQUEST_FAILURE_CONFIRMATION, status });
    return status;
  };

/**
 * Its answer also refreshes the selected membership, so changed roles take effect with it.
 */
export const getProfile = request('PROFILE', () => ({
  get: APIRoutes.PROFILE,
  timed: true,
  as: 'user',
  take: itemOf<UserProfile & { id: Id }>,
}));

export interface RegistrationForm {
  password: string;
  first_name: string;
  last_name: string;
  email: string;
  is_user_zunda: boolean;
  username_zunda: string;
  password_user_zunda: string;
}

export interface RegistrationAnswer {
  /**
   * A refused registration is told here, in the body, so callers must read it even when the call
   * succeeds.
   */
  status: 'success' | 'cannot create user' | 'invalid email';
  activated?: boolean;
  message?: string;
  detail?: string;
}

/**
 * The email serves as the username too.
 */
export const postUserCreate = request('USER_CREATE', (form: RegistrationForm) => ({
  post: APIRoutes.SIGNUP,
  form: [
    ['username', form.email],
    ['password', form.password],
    ['first_name', form.first_name],
    ['last_name', form.last_name],
    ['email', form.email],
    ['is_user_zunda', form.is_user_zunda],
    ['username_zunda', form.username_zunda],
    ['password_user_zunda', form.password_user_zunda],
  ],
  as: 'anyone',
  take: recordOf<RegistrationAnswer>,
}));

export const getQRProfile = request('QR_PROFILE', () => ({
  get: APIRoutes.TOKEN_QR,
  as: 'user',
  take: recordOf<Record<string, unknown>>,
}));

export interface VerifiedProfile {
  message: string;
  user_info?: UserProfile;
}

export const verifyQRProfile = request('VERIFY_QR_PROFILE', (scanned: string) => ({
  post: APIRoutes.TOKEN_QR,
  form: [['param', scanned]],
  as: 'user',
  repeatable: true,
  take: recordOf<VerifiedProfile>,
}));

export const postTokenOSDevice = request('PROFILE_TOKENOS', (subscription: string) => ({
  post: APIRoutes.PROFILE_TOKENOS,
  form: [['token', subscription]],
  timed: true,
}));

/**
 * Whatever was typed is sent under both names; an unknown user comes back as a status in the body.
 */
export const postForgotPassword = request(
  'PROFILE_FORGOT_PASSWORD',
  ({ username }: { username: string }) => ({
    post: APIRoutes.FORGOT_PASSWORD,
    form: [
      ['username', username],
      ['email', username],
    ],
    as: 'anyone',
    take: recordOf<{ status: 'success' | 'user_not_found' }>,
  }),
);

/** Tells the server that the user is in the app. */
export const recordLastLogin = () => lookUp(`${APIRoutes.ACCOUNTS}last_login_app/`);

/** Settles also when the session has ended here before the server answers. */
export const postLogout =
  (device: { ostoken: string }): Step<Promise<unknown>> =>
  (_, getState) => {
    // Read before the call starts, so a forced logout that stops waiting and clears the store does
    // not take them from it.
    const { token, headquarter } = sessionOf(getState());
    return TimedApiClient.post(APIRoutes.LOGOUT, device, token, headquarter);
  };

/**
 * Without a member the slice stores null, which leaves the user signed in but a visitor to
 * isMember. changeHeadquarter puts this action first, so that its requests already see the new
 * headquarter.
 */
export const changePrimaryHeadquarter = (member?: Membership | null) => ({
  type: ActionTypes.PROFILE_CHANGE_HEADQUARTER,
  member,
});

/**
 * The key must stay "value", since keepValue in the slice reads that one.
 */
const instanceSetter = (type: string) => (value: ModuleInstance) => ({ type, value });

export const setNewsInstance = instanceSetter(ActionTypes.SET_NEWS_INSTANCE);
export const setCoffeeshopInstance = instanceSetter(ActionTypes.SET_COFFEESHOP_INSTANCE);
export const setReservationsInstance = instanceSetter(ActionTypes.SET_RESERVATION_INSTANCE);
export const setWorkOffersInstance = instanceSetter(ActionTypes.SET_WORK_OFFER_INSTANCE);
export const setMailshotsInstance = instanceSetter(ActionTypes.SET_MAILSHOT_INSTANCE);

export const setFormReportCovid = (value: boolean) => ({
  type: ActionTypes.VERIFY_QR_SET_FROM_REPORT_COVID,
  value,
});

export const activeTabAward = (active_awards: string | boolean) => ({
  type: ActionTypes.PROFILE_ESTUDENT_AWARDS,
  active_awards,
});

export const selectedProfilePublic = (user_id: Id) => ({
  type: ActionTypes.PROFILE_PUBLIC_SELECTED,
  user_id,
});

/**
 * Takes an object with a data field, and only last_login in it reaches the profile.
 */
export const updateLastLogin = ({ data }: { data: { last_login: string } }) => ({
  type: ActionTypes.PROFILE_UPDATE_LAST_LOGIN,
  data,
});
