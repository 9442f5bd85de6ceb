/*
 * Builds the requests for the list of vaccines and for the user's certificate. Creating and
 * replacing a certificate share the same form parts and differ in the address and in the replaces
 * flag.
 */
import { listOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import { fileName } from '@/core/server/files';
import type { FormParts, Id } from '@/core/server/http';
import { lookUp } from '@/core/server/request';
import type { VaccineRecord } from '@/core/session/types';
import type { LocalFile } from '@/platform/upload';

const { PROFILE_VACCINE, PROFILE_VACCINES_LIST } = APIRoutes;

/** The vaccines that the school knows. */
export const getVaccines = () =>
  lookUp(PROFILE_VACCINES_LIST, { take: listOf<{ id: Id; nro_dose: number }>, as: 'user' });

/**
 * Without a photo its part is left out altogether, so that only the profile is sent. With one, a
 * copy carries the name that fileName gives, and the caller's object is not altered.
 */
const certificateParts = (profile: Id | undefined, photo?: LocalFile): FormParts => [
  ['profile', profile],
  ...(photo ? [['photo', { ...photo, name: fileName(photo.name) }] as const] : []),
];

/**
 * Here the photo is required, unlike in putCertificate, as there is no earlier file to fall back
 * on.
 */
export const postCertificate = (profile: Id | undefined, photo: LocalFile, signal?: AbortSignal) =>
  lookUp(PROFILE_VACCINE, { form: certificateParts(profile, photo), signal });

/** Without a new file the record stays as it is. */
export const putCertificate = (
  { id, profile }: VaccineRecord,
  photo?: LocalFile,
  signal?: AbortSignal,
) =>
  lookUp(`${PROFILE_VACCINE}${id}/`, {
    form: certificateParts(profile, photo),
    replaces: true,
    signal,
  });
