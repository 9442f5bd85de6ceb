import { createHmac, randomBytes } from 'node:crypto';

import { freeGroups, roleGroups, transportRoutes } from './seed/audience.ts';
import { coffeeshops } from './seed/coffeeshops.ts';
import { comments, likes } from './seed/comments.ts';
import { menus } from './seed/menus.ts';
import { news, newsCategories } from './seed/news.ts';
import { notifications } from './seed/notifications.ts';
import { offers } from './seed/offers.ts';
import { accounts, groups, headquarters } from './seed/people.ts';
import type { Popup } from './seed/popups.ts';
import { intro, privacy, settings, terms } from './seed/settings.ts';
import type { UploadedFile } from './table.ts';

export interface AuthorizationCode {
  userId: number;
  challenge: string;
  clientId: string;
  redirect: string;
}

export type { Comment } from './seed/comments.ts';
export type { Account, Headquarter } from './seed/people.ts';
export { samplePopups } from './seed/popups.ts';
export type School = ReturnType<typeof buildSchool>;

/** Who can sign in, to try the app with. */
export const sampleUsers = [
  { username: 'rectora', password: 'rectora123', who: 'Rectora, ambas sedes' },
  { username: 'profesor', password: 'profesor123', who: 'Profesor de la Sede Norte' },
  { username: 'mama', password: 'mama123', who: 'Mamá de dos estudiantes, ambas sedes' },
  { username: 'estudiante', password: 'estudiante123', who: 'Estudiante de la Sede Norte' },
  { username: 'nueva', password: 'nueva123', who: 'Cuenta sin sede' },
  { username: 'retirado', password: 'retirado123', who: 'Cuenta deshabilitada: no puede entrar' },
];

/** A fresh copy of the school, as it is after every start and every reset. */
export function buildSchool() {
  const people = accounts(sampleUsers);
  return {
    settings: settings(),
    terms: terms(),
    privacy: privacy(),
    intro: intro(),
    headquarters: headquarters(),
    accounts: people,
    groups: groups(people),
    roleGroups: roleGroups(),
    transportRoutes: transportRoutes(people),
    freeGroups: freeGroups(people),
    menus: menus(),
    notifications: notifications(people),
    news: news(people),
    /** News and offers share their ids; a deleted item's is not given again. */
    nextNewsId: 3201,
    newsCategories: newsCategories(),
    offers: offers(people),
    coffeeshops: coffeeshops(people),
    popups: [] as Popup[],
    /** Push devices by subscription id. */
    devices: new Map<string, number>(),
    /** The sign-in of the outside identity platform: its open codes and the owners of its tokens. */
    identity: { codes: new Map<string, AuthorizationCode>(), tokens: new Map<string, number>() },
    /** How often a new password was asked for, by user name. */
    passwordRequests: new Map<string, number>(),
    comments: comments(people),
    likes: likes(people),
    /** Whether a new account can sign in at once or waits for the school. */
    activatesSignups: true,
    /** What users did to items: "user interaction receiver id". */
    interactions: new Set<string>(),
    uploads: new Map<string, UploadedFile>(),
  };
}

export const profileOf = (school: School, id: number | undefined) =>
  school.accounts.find(({ profile }) => profile.id === id)?.profile;

const signed = (text: string) =>
  createHmac('sha256', 'sample school').update(text).digest('base64url');

/** A token that still holds after this server was started anew. */
export function newToken(userId: number) {
  const text = `${userId}.${randomBytes(12).toString('hex')}`;
  return `${text}.${signed(text)}`;
}

export function accountOf(school: School, authorization: string | undefined) {
  const token = /^JWT (\S+)$/.exec(authorization ?? '')?.[1];
  if (!token) return undefined;
  const [id, nonce, signature] = token.split('.');
  if (signature !== signed(`${id}.${nonce}`)) return undefined;
  return school.accounts.find(({ profile, active }) => active && String(profile.id) === id);
}
