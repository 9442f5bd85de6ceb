import { dayjs } from '@/core/dates';
import { pictureOf } from '@/core/server/addresses';
import { ServiceSettings } from '@/core/server/config';
import type { AttentionHours, ProfileForm } from '@/core/session/requests';
import type { AttentionWindow, UserProfile } from '@/core/session/types';

const { networkProfiles } = ServiceSettings;

type Network = keyof typeof networkProfiles;

/** The page of a person at a network is kept, and the name there is what the user writes. */
function handleOf(network: Network, page?: string | null) {
  const handle = (page ?? '').replace(networkProfiles[network], '@');
  return handle === 'undefined' ? '' : handle;
}

/** The server makes the page's address of a name, but it wants that of LinkedIn in full. */
function sentHandle(network: Network, handle: string) {
  if (network !== 'linkedin') return handle.replace('@', '');
  return handle && !handle.startsWith('https://')
    ? networkProfiles.linkedin + handle.replace('@', '')
    : handle;
}

/** A time of today. */
function atTime(time = '') {
  const [hour = 0, minute = 0] = time.split(':').map(Number);
  return dayjs().hour(hour).minute(minute).second(0).toDate();
}

const hoursOf = ({ time_start, time_end, ...window }: AttentionWindow): AttentionHours => ({
  ...window,
  start: atTime(time_start),
  end: atTime(time_end),
  avaliability_days: window.avaliability_days ?? [],
});

/** The profile as its owner edits it. What he may not see goes back as it came. */
export const formOf = ({ profile = {}, ...account }: UserProfile) => ({
  identification_id: String(account.identification_id ?? ''),
  username: account.username ?? '',
  first_name: account.first_name ?? '',
  last_name: account.last_name ?? '',
  email: account.email ?? '',
  user_bio: account.user_bio ?? '',
  biography: account.bio ?? '',
  location: profile.location ?? '',
  extension: profile.extension ?? '',
  birth_date: profile.birth_date ?? '',
  password: '',
  password_confirm: '',
  is_user_zunda: account.is_user_zunda ?? false,
  username_zunda: account.username_zunda ?? '',
  password_user_zunda: account.password_user_zunda ?? '',
  twitter: handleOf('twitter', profile.twitter),
  facebook: handleOf('facebook', profile.facebook),
  pinterest: handleOf('pinterest', profile.pinterest),
  instagram: handleOf('instagram', profile.instagram),
  linkedin: handleOf('linkedin', profile.linkedin),
  accept_messages: account.accept_messages,
  alternation_poll_covid: profile.alternation_poll_covid,
  scheduler: (profile.scheduleAttention ?? []).map(hoursOf),
  cover_image: pictureOf(profile.cover_image).uri,
  cover_image_add: false,
  avatar: pictureOf(profile.avatar).uri,
  avatar_change: false,
});

export type ProfileEditForm = ReturnType<typeof formOf>;

/** The form as the server takes it. */
export function sentForm({ password_confirm: _, ...form }: ProfileEditForm): ProfileForm {
  const day = dayjs(form.birth_date);
  const handles = (Object.keys(networkProfiles) as Network[]).map((network) => [
    network,
    sentHandle(network, form[network]),
  ]);
  return {
    ...form,
    ...Object.fromEntries(handles),
    birth_date: day.isValid() ? day.format('YYYY-MM-DD') : '',
  };
}
