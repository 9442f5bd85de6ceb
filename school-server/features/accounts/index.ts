/*
 * Handles accounts: reading and changing the profile, children's pictures, push devices, signing
 * up and asking for a new password. Changes go straight into the school's account objects, so
 * later requests see them. The seed adds the state that only these features need, such as the
 * devices and the count of password requests, and the answers about codes are merged in from their
 * own module.
 */
import { type BadgeCounter, newAccount } from '../../people/people.ts';
import { sentProfile } from '../../tools/profiles.ts';
import {
  anyone,
  type Answers,
  type Ask,
  Denial,
  form,
  found,
  headquarter,
  keep,
  nextId,
  token,
} from '../../tools/table.ts';

import { codeAnswers } from './codes.ts';

/**
 * Fields directly on the profile, copied under the same name. The "bio" here and the one in the
 * nested list are two separate values, sent as "bio" and "profile.bio".
 */
const own = [
  'first_name',
  'last_name',
  'email',
  'identification_id',
  'username',
  'user_bio',
  'bio',
  'username_zunda',
  'password_user_zunda',
] as const;

/**
 * Fields of the inner profile object; the form sends them with "profile." in front.
 */
const nested = ['bio', 'location', 'extension', 'alternation_poll_covid'] as const;

const networks = ['twitter', 'facebook', 'pinterest', 'instagram', 'linkedin'] as const;

/** A name at a social network is kept as the address of its page. */
const pageAt = (network: string, name: string) =>
  name && !name.startsWith('https://') ? `https://${network}.example/${name}` : name;

function updateProfile({ school, user, params, form: sent }: Ask) {
  // The search list holds just the user's own profile, so the id of somebody else is not found.
  const profile = found([user.profile], params.id);
  const username = sent.text('username');
  // The user is left out of the comparison, or saving without a new user name would be refused.
  // The check runs before the first assignment, so a taken name leaves the profile as it was.
  const taken = school.accounts.some(
    (other) => other !== user && other.profile.username === username,
  );
  if (taken) throw new Denial(400, 'Ya existe una cuenta con ese usuario.');
  for (const name of own) profile[name] = sent.text(name);
  for (const name of nested) profile.profile[name] = sent.text(`profile.${name}`);
  // A bare name becomes an address. Empty text stays empty, which clears the entry, and a full
  // address is left alone, so saving twice does not prefix it twice.
  for (const name of networks) profile.profile[name] = pageAt(name, sent.text(`profile.${name}`));
  // An empty date keeps the one already stored.
  profile.profile.birth_date = sent.text('profile.birth_date') || profile.profile.birth_date;
  profile.accept_messages = sent.text('accept_messages') === 'true';
  profile.is_user_zunda = sent.text('is_user_zunda') === 'true';
  profile.profile.scheduleAttention = JSON.parse(sent.text('profile.scheduleAttention'));
  // An empty password means no change; a new one is also noted by profile id.
  if (sent.text('password')) {
    user.password = sent.text('password');
    school.passwordsChanged.add(profile.id);
  }
  for (const name of ['avatar', 'cover_image'] as const) {
    const picture = sent.file(`profile.${name}`);
    // Without a new file the old picture stays.
    if (picture) profile.profile[name] = keep(school, picture);
  }
  return sentProfile(school, profile);
}

export const counters: BadgeCounter[] = [{ model: 'accounts', instance: null, dcount: 0 }];

/**
 * A function rather than a constant, so that each call starts with its own empty maps.
 */
export const seed = () => ({
  /** Whether a new account can sign in at once or waits for the school. */
  activatesSignups: true,
  /** Push devices by subscription id. */
  devices: new Map<string, number>(),
  /** How often a new password was asked for, by user name. */
  passwordRequests: new Map<string, number>(),
});

export const answers: Answers = {
  'GET /es/api/v1/accounts/profile/?verify?': token(({ school, user, query }) =>
    query.verify ? { message: 'ok' } : sentProfile(school, user.profile),
  ),
  'PUT /es/api/v1/accounts/profile/:id/': token(
    form(
      'identification_id',
      'username',
      'password?',
      'first_name',
      'last_name',
      'email',
      'profile.bio',
      'user_bio',
      'profile.birth_date?',
      'bio',
      'profile.location',
      'profile.extension',
      'profile.twitter',
      'profile.facebook',
      'profile.pinterest',
      'profile.instagram',
      'profile.linkedin',
      'accept_messages',
      'is_user_zunda',
      'username_zunda',
      'password_user_zunda',
      'profile.alternation_poll_covid',
      'profile.scheduleAttention',
      'profile.avatar@?',
      'profile.cover_image@?',
    ),
    updateProfile,
  ),
  'PATCH /es/api/v1/accounts/profile/:id/': token(
    form('profile.avatar@?'),
    ({ school, user, params, form: sent }) => {
      // Looks only among the user's own children, so other profiles cannot be changed here.
      const child = found(user.profile.childrens, params.id);
      const picture = sent.file('profile.avatar');
      if (picture) child.profile.avatar = keep(school, picture);
      return child;
    },
  ),
  ...codeAnswers,
  'POST /es/notifications/devices/': headquarter(form('token'), ({ school, user, form: sent }) => {
    // The device is the key: when another user registers the same one, it passes to that user,
    // while one user can have several devices.
    school.devices.set(sent.text('token'), user.profile.id);
    return { status: 'success', token: sent.text('token') };
  }),
  'POST /es/api/v2/accounts/signup/': anyone(
    form(
      'username',
      'password',
      'first_name',
      'last_name',
      'email',
      'is_user_zunda',
      'username_zunda',
      'password_user_zunda',
    ),
    ({ school, form: sent }) => {
      const email = sent.text('email');
      const activated = school.activatesSignups;
      if (!/^\S+@\S+\.\S+$/.test(email)) {
        return { status: 'invalid email', activated: false, detail: 'invalid email' };
      }
      // The address must be free both as an email and as a user name.
      const taken = school.accounts.some(({ profile: { username, email: known } }) =>
        [username, known].includes(email),
      );
      if (taken) {
        const detail = 'username already exist';
        return { status: 'cannot create user', activated: false, detail };
      }
      const id = nextId(school.accounts.map(({ profile }) => profile));
      const names = [sent.text('first_name'), sent.text('last_name')] as const;
      const account = newAccount(school, id, email, ...names, 'parent', [1]);
      const isZunda = sent.text('is_user_zunda') === 'true';
      // These values are set after the account is made and so replace its defaults; the account
      // joins the school's list once it is complete.
      Object.assign(account, { active: activated, password: sent.text('password') });
      Object.assign(account.profile, { email, last_login: null, is_user_zunda: isZunda });
      school.accounts.push(account);
      return { status: 'success', activated };
    },
  ),
  'POST /es/api/v2/accounts/profile/forgot-password/': anyone(
    form('username', 'email'),
    ({ school, form: sent }) => {
      const name = sent.text('username');
      // Counted before the name is looked up, so requests for unknown names count as well. The
      // first one gives 0 + 1 = 1.
      school.passwordRequests.set(name, (school.passwordRequests.get(name) ?? 0) + 1);
      // People may enter their user name, email or identification number in the same field.
      const known = school.accounts.some(({ profile }) =>
        [profile.username, profile.email, profile.identification_id].includes(name),
      );
      return { status: known ? 'success' : 'user_not_found' };
    },
  ),
};
