import { APIRoutes } from '@/core/config';
import { TimedApiClient } from '@/core/http';
import { lookUp } from '@/core/request';

const { ACCOUNTS, HEADQUARTERS } = APIRoutes;

/** Tells the server that the user is in the app. */
export const recordLastLogin = () => lookUp(`${ACCOUNTS}last_login_app/`);

const ofUser = (path: string) => (username: string) =>
  lookUp(`${ACCOUNTS}${path}/?username=${encodeURIComponent(username)}`);

export const acceptTerms = ofUser('accept_terms_and_conditions');
export const acceptPolicy = ofUser('accept_policy_accept');
export const validateFirstLogin = ofUser('validate_user_login');
export const validateWebPassword = ofUser('login_validate_change_password_web');

export interface IntroSlide {
  id: number;
}

export const getIntro = () => TimedApiClient.get<IntroSlide[]>(`${HEADQUARTERS}intro/`);

export interface LegalDocument {
  title?: string;
  body: string;
}

/** Answers with an error when the school has no privacy policy. */
export const getPrivacyPolicy = () =>
  TimedApiClient.get<LegalDocument>(`${HEADQUARTERS}privacy_policies/`);

export const getTermsAndConditions = () =>
  TimedApiClient.get<LegalDocument>(`${HEADQUARTERS}terms_and_conditions/`);
