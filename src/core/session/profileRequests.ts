/*
 * Turns the edited profile of a user, or the new picture of a child, into a form of named parts
 * for the server. Texts go as they are, attention hours as one JSON text, and pictures as uploads.
 * Parts wrapped in when go along only if their condition holds, so an untouched password or
 * picture is not sent.
 */
import { dayjs } from '../dates';
import { itemOf } from '../server/answers';
import { APIRoutes } from '../server/config';
import { uploadOf } from '../server/files';
import type { Id } from '../server/http';
import { request, when } from '../server/request';

import type { Child, UserProfile } from './types';

/** An attention window while it is edited; a new one has no ids yet. */
export interface AttentionHours {
  /**
   * Left undefined in a new window, and JSON.stringify then drops the key.
   */
  id?: Id;
  profile?: Id;
  start: Date;
  end: Date;
  avaliability_days: Id[];
}

export interface ProfileForm {
  identification_id?: string;
  username?: string;
  password?: string;
  first_name?: string;
  last_name?: string;
  email?: string;
  /**
   * Goes out twice, as "profile.bio" and as "bio".
   */
  biography?: string;
  user_bio?: string;
  birth_date?: string;
  location?: string;
  extension?: string;
  twitter?: string;
  facebook?: string;
  pinterest?: string;
  instagram?: string;
  linkedin?: string;
  accept_messages?: boolean;
  is_user_zunda?: boolean;
  username_zunda?: string;
  password_user_zunda?: string;
  alternation_poll_covid?: boolean;
  scheduler?: AttentionHours[];
  avatar?: string;
  /**
   * An avatar without this flag is not sent; cover_image depends on cover_image_add in the same
   * way.
   */
  avatar_change?: boolean;
  cover_image?: string;
  cover_image_add?: boolean;
}

/**
 * A birth date with exactly this text is left out of the update, like an empty one.
 */
const INVALID_DATE = 'Fecha inválida';

/**
 * Keeps only the time of day: a start at 8:05 on whatever date becomes "08:05". Without a
 * scheduler the result is an empty list, so the update still carries "[]" for the attention hours.
 */
const attentionHours = (scheduler: ProfileForm['scheduler'] = []) =>
  scheduler.map(({ id, profile, start, end, avaliability_days }) => ({
    id,
    profile,
    time_start: dayjs(start).format('HH:mm'),
    time_end: dayjs(end).format('HH:mm'),
    avaliability_days,
  }));

/**
 * The arguments of when are worked out before it decides, so uploadOf runs even for a picture that
 * is not sent; the empty text stands in for a missing one.
 */
export const putProfileUpdate = request(
  'PROFILE_UPDATE',
  (id: Id, form: ProfileForm, signal?: AbortSignal) => ({
    put: `${APIRoutes.PROFILE}${id}/`,
    signal,
    form: [
      ['identification_id', form.identification_id],
      ['username', form.username],
      ...when(form.password, ['password', form.password]),
      ['first_name', form.first_name],
      ['last_name', form.last_name],
      ['email', form.email],
      ['profile.bio', form.biography],
      ['user_bio', form.user_bio],
      ...when(form.birth_date && form.birth_date !== INVALID_DATE, [
        'profile.birth_date',
        form.birth_date,
      ]),
      ['bio', form.biography],
      ['profile.location', form.location],
      ['profile.extension', form.extension],
      ['profile.twitter', form.twitter],
      ['profile.facebook', form.facebook],
      ['profile.pinterest', form.pinterest],
      ['profile.instagram', form.instagram],
      ['profile.linkedin', form.linkedin],
      ['accept_messages', form.accept_messages],
      ['is_user_zunda', form.is_user_zunda],
      ['username_zunda', form.username_zunda],
      ['password_user_zunda', form.password_user_zunda],
      ['profile.alternation_poll_covid', form.alternation_poll_covid],
      ['profile.scheduleAttention', JSON.stringify(attentionHours(form.scheduler))],
      ...when(form.avatar_change && form.avatar, ['profile.avatar', uploadOf(form.avatar ?? '')]),
      ...when(form.cover_image_add && form.cover_image, [
        'profile.cover_image',
        uploadOf(form.cover_image ?? ''),
      ]),
    ],
    as: 'user',
    take: itemOf<UserProfile & { id: Id }>,
  }),
);

/**
 * With avatar_change false the form has no picture. From the answer the user slice copies just the
 * avatar into the matching child.
 */
export const putChildrenProfileUpdate = request(
  'PROFILE_CHILDREN_UPDATE',
  (child: Id, { avatar, avatar_change }: { avatar: string; avatar_change: boolean }) => ({
    patch: `${APIRoutes.PROFILE}${child}/`,
    form: when(avatar_change, ['profile.avatar', uploadOf(avatar)]),
    as: 'user',
    take: itemOf<Child>,
  }),
);
