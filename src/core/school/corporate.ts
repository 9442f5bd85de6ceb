import { SchoolBuildConfig } from '../server/config';
import type { Id } from '../server/http';

/** The schools whose staff belong to one company, with its Microsoft accounts and its own rules. */
export const isCorporate = (school?: Id | null) => [168, 35].includes(Number(school));

/** Whether the name is an account of the company, which only Microsoft signs in. */
export const hasCorporateEmail = (username: string) =>
  SchoolBuildConfig.school.CORPORATE_EMAIL_DOMAINS.some((domain) => username.includes(domain));
