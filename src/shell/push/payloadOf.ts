import type { Payload } from '@/core/navigation/targets';

const VALUES = [
  'id',
  'notification_id',
  'instance',
  'comment',
  'user_receiver',
  'album_id',
  'id_student',
  'group_id',
];

function valueOf(text: unknown) {
  try {
    return typeof text === 'string' ? JSON.parse(text) : text;
  } catch {
    return text;
  }
}

/** A notification can bring everything as texts; the screens take numbers and records. */
export const payloadOf = (data: object): Payload =>
  Object.fromEntries(
    Object.entries(data).map(([key, value]) => [
      key,
      VALUES.includes(key) ? valueOf(value) : value,
    ]),
  );
