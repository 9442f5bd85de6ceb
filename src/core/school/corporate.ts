import { SchoolBuildConfig } from '../server/config';
import type { Id } from '../server/http';

/** The schools whose staff belong to one company, with its Microsoft accounts and its own rules. */
export const isCorporate = (school?: Id | null) => [168, 35].includes(Number(school));

/** The school that gets its people's data from the company: most of it is not theirs to change. */
export const hasCompanyData = (school?: Id | null) => Number(school) === 168;

/** Whether the name is an account of the company, which only Microsoft signs in. */
export const hasCorporateEmail = (username: string) =>
  SchoolBuildConfig.school.CORPORATE_EMAIL_DOMAINS.some((domain) => username.includes(domain));
