/*
 * Serves the profile's extras: the weekdays, the vaccine choices, the user's vaccination
 * certificate and whether a password change is still open. Creating and replacing a certificate
 * both go through keepCertificate, which writes to the signed-in user's own profile, so a user has
 * at most one.
 */
import { everybody, type Permissions } from '../../people/permissions.ts';
import {
  type Answers,
  type Ask,
  created,
  form,
  headquarter,
  keep,
  Refusal,
  token,
} from '../../tools/table.ts';

export const seed = () => ({
  /** Who has changed the password today: the companies' schools allow that once. */
  passwordsChanged: new Set<number>(),
});

export const permissions: Permissions = {
  show_option_license: everybody,
  cad_edit_identification_id: ['rector'],
};

/**
 * The order matters: the answer numbers the days by position, so monday is 1 and sunday 7.
 */
const days = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'];

/**
 * Both checks come before keep, so a refused request stores no file and leaves the old certificate
 * as it was.
 */
function keepCertificate({ school, user: { profile }, params, form: sent }: Ask) {
  if (sent.text('profile') !== String(profile.profile.id)) {
    throw new Refusal(403, 'The certificate belongs to somebody else');
  }
  const upload = sent.file('photo');
  const now = profile.vaccine_covid;
  // A POST has no id and skips this. With an id but no certificate yet, the comparison is with
  // "undefined", so a numeric id is refused.
  if (params.id && params.id !== String(now?.id)) throw new Refusal(404, 'No certificate');
  // The id survives a replacement; a first one is derived from the user, so user 12 gets 2012.
  // Without a new upload the old photo stays.
  profile.vaccine_covid = {
    id: now?.id ?? 2000 + profile.id,
    profile: profile.profile.id,
    photo: upload ? keep(school, upload) : (now?.photo ?? ''),
  };
  return profile.vaccine_covid;
}

export const answers: Answers = {
  'GET /es/api/v1/accounts/days_week/': token(() =>
    days.map((name, index) => ({ id: index + 1, name })),
  ),
  'GET /es/api/v1/accounts/vaccines_list/': token(() => [
    { id: 1, name: 'Dos dosis', nro_dose: 2 },
    { id: 2, name: 'Una dosis', nro_dose: 1 },
  ]),
  'POST /es/api/v1/accounts/user_vaccine/crud/': headquarter(form('profile', 'photo@'), (ask) =>
    created(keepCertificate(ask)),
  ),
  'PUT /es/api/v1/accounts/user_vaccine/crud/:id/': headquarter(
    form('profile', 'photo@?'),
    keepCertificate,
  ),
  'GET /es/api/v1/accounts/validate_password_reset/': token(({ school, user }) => ({
    status: !school.passwordsChanged.has(user.profile.id),
  })),
};
