import { type Audience, type ReceiversForm, receiversForm } from '@/core/audience';
import { dayjs } from '@/core/dates';
import { mediaOf } from '@/core/server/addresses';
import type { Id } from '@/core/server/http';
import type { Requirement } from '@/ui/publishing/isComplete';

import type { EventTimes } from './eventTimes';
import type { EventItem, EventRecord } from './requests';

/** A finished event; the publish step adds when it appears. */
export interface PendingEvent extends Omit<
  EventRecord,
  'published' | 'post_on_facebook' | 'post_on_twitter'
> {
  /** The event that is edited. */
  id: Id | null;
}

type WrittenTimes = 'date' | 'end_date' | 'start_time' | 'end_time';

/** What the author has entered so far; the tags are one text, with commas between them. */
export type EventEntries = Omit<PendingEvent, keyof ReceiversForm | WrittenTimes | 'tags'> &
  EventTimes & { tags: string };

const FIRST_COLOR = '#70c1b3';

function timesOf({ date, end_date, start_time, end_time }: Partial<EventItem>): EventTimes {
  const now = dayjs().startOf('minute');
  const start = date ? dayjs(`${date} ${start_time ?? '00:00'}`) : now;
  return {
    start,
    end: end_date ? dayjs(`${end_date} ${end_time ?? '00:00'}`) : start.add(1, 'hour'),
  };
}

/** The entries of an event that is to be edited, or of a new one. */
export const entriesOf = (event: Partial<EventItem> = {}): EventEntries => ({
  id: event.id ?? null,
  title: event.title ?? '',
  ...timesOf(event),
  location: event.location ?? '',
  latitude: event.latitude ?? '',
  longitude: event.longitude ?? '',
  cover_image: mediaOf(event.cover_image),
  cover_image_add: false,
  tags: event.tags?.join(',') ?? '',
  color: event.color ?? FIRST_COLOR,
  body: event.body ?? '',
  publication_date: event.publication_date ?? '',
  sent_notification: event.sent_notification ?? false,
  zoom_meeting: false,
  password_zoom: false,
  meet_google: false,
  meet_teams: false,
});

export const finished = (
  { start, end, ...entries }: EventEntries,
  audience: Audience,
): PendingEvent => ({
  ...entries,
  ...receiversForm(audience),
  date: start.format('YYYY-MM-DD'),
  end_date: end.format('YYYY-MM-DD'),
  start_time: start.format('HH:mm'),
  end_time: end.format('HH:mm'),
  tags: entries.tags ? entries.tags.split(',') : [],
});

/** `name` is what the school calls one event. */
export const requirements = (entries: EventEntries, name: string): Requirement[] => [
  [entries.title, `Título del  ${name} es requerido`],
  [!entries.start.isBefore(dayjs(), 'day'), `Fecha de inicio del ${name} es requerido`],
  [!entries.end.isBefore(dayjs(), 'day'), `Fecha de final del ${name} es requerido`],
  [
    !entries.end.isBefore(entries.start),
    `El ${name} no puede terminar antes de empezar: revisa las fechas y las horas`,
  ],
  [entries.location, `Lugar del ${name} es requerido`],
  [entries.cover_image, `Imagen de portada del ${name} es requerido`],
];
