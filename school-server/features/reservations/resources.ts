/*
 * Answers requests about what can be reserved: the list, the categories, open days, free hours,
 * places left and who occupies a day. Nothing here is written; availability is worked out on each
 * request from school.resources and school.occupations. The booking code shares categoryOf,
 * missingPlaces, sentResource, meets and person, so a changed rule in them affects both what is
 * offered and what is accepted.
 */
import { profileOf } from '../../tools/accounts.ts';
import { personOf } from '../../tools/content.ts';
import { absolute } from '../../tools/publications.ts';
import { type Answers, type Ask, form, found, headquarter, page } from '../../tools/table.ts';
import { matches } from '../../tools/text.ts';

import type { Occupation, Resource } from './seed.ts';

const resources = '/es/api/v1/reservation/';

export const categoryOf = ({ school }: Ask, { category }: Resource) =>
  found(school.resourceCategories, category);

/** What is left of a resource's places, on one day or on its only one. */
export const missingPlaces = (
  { school }: Ask,
  { id, places, date_since }: Resource,
  date = date_since,
) =>
  school.occupations
    .filter(
      ({ resource, reserved_day, waits }) => resource === id && reserved_day === date && !waits,
    )
    .reduce((left, { reservation_number }) => left - reservation_number, places);

/**
 * Adds what is computed to the stored fields. missingPlaces gets no date here and so counts on
 * date_since, which for an outing is its single day. An empty pdf_file stays empty instead of
 * becoming an address.
 */
export const sentResource = (ask: Ask, resource: Resource) => ({
  ...resource,
  image: absolute(ask, resource.image),
  image_cover: null,
  pdf_file: resource.pdf_file && absolute(ask, resource.pdf_file),
  missing_places: missingPlaces(ask, resource),
  category_data: categoryOf(ask, resource),
});

/**
 * A filter that was not sent lets everything through. Ids are compared as text because query
 * values are text.
 */
function listed(ask: Ask) {
  const { is_highlight, category_id, search_text = '', reservations_instance } = ask.query;
  const items = ask.school.resources.filter((resource) => {
    const { instance } = categoryOf(ask, resource);
    return (
      (!reservations_instance || String(instance) === reservations_instance) &&
      (!is_highlight || resource.highlighted) &&
      (!category_id || String(resource.category) === category_id) &&
      matches(resource.title, search_text)
    );
  });
  // Just the resources of the requested page are shaped, so places are not counted for the others.
  const { results, ...rest } = page(items, ask.query, 5);
  return { data: { ...rest, results: results.map((resource) => sentResource(ask, resource)) } };
}

const resourceOf = (ask: Ask) => found(ask.school.resources, ask.params.id);

/** The days of the asked month on which the resource is open; nobody works on Sundays. */
function availableDays(ask: Ask) {
  const { date_since, date_until } = resourceOf(ask);
  // Takes year and month and ignores a day: 2028-02-10 gives 2028 and 2.
  const [year = 0, month = 0] = (ask.query.date ?? '').split('-').map(Number);
  // Months count from zero in Date.UTC, so the unshifted month with day 0 is the last day of the
  // asked month: 2028 and 2 give 29.
  const length = new Date(Date.UTC(year, month, 0)).getUTCDate();
  // Built in UTC so that toISOString cannot move a day to its neighbour. Both ends of the opening
  // period are included, and weekday 0 is Sunday.
  const days = Array.from({ length }, (_, index) =>
    new Date(Date.UTC(year, month - 1, index + 1)).toISOString().slice(0, 10),
  ).filter((date) => date >= date_since && date <= date_until && new Date(date).getUTCDay() > 0);
  return { available_days: days, date_until };
}

/**
 * Just the fields that meets needs, so a stored occupation can be compared with an hour that is
 * not booked yet.
 */
type Stay = Pick<Occupation, 'resource' | 'reserved_day' | 'start_hour' | 'end_hour'>;

/**
 * Cuts off the seconds, because stored hours may read 10:00:00 and others 10:00, which as text
 * would not be equal.
 */
const minute = (time: string) => time.slice(0, 'HH:mm'.length);

/** Whether two want the same thing at the same time; without hours it is for the whole day. */
export const meets = (one: Stay, other: Stay) =>
  one.resource === other.resource &&
  one.reserved_day === other.reserved_day &&
  minute(one.start_hour) < minute(other.end_hour || '24:00') &&
  minute(other.start_hour) < minute(one.end_hour || '24:00');

/**
 * Two digits are needed, since the hours are compared as text.
 */
const HOURS = ['08', '10', '12', '14', '16'];

/** What the school offers on a day: the hours that nobody has taken. */
function freeHours(ask: Ask) {
  const { id: resource } = resourceOf(ask);
  const reserved_day = ask.query.date ?? '';
  // An end equal to another's start is no clash. A booking from 14:00 to 16:00 removes 14:00 to
  // 14:50 but leaves 16:00 to 16:50, while one without hours removes all five.
  return HOURS.map((hour) => ({ init_time: `${hour}:00`, end_time: `${hour}:50` })).filter(
    ({ init_time: start_hour, end_time: end_hour }) => {
      const wanted = { resource, reserved_day, start_hour, end_hour };
      return !ask.school.occupations.some((taken) => meets(taken, wanted));
    },
  );
}

/**
 * Takes names and avatar from personOf, and bio and location from the account. For an unknown
 * account those two are undefined, so JSON leaves them out.
 */
export function person(ask: Ask, id: number) {
  const known = profileOf(ask.school, id);
  const { bio, location } = known?.profile ?? {};
  const { profile, ...names } = personOf(ask.school, id);
  return { ...names, profile: { avatar: absolute(ask, profile.avatar), bio, location } };
}

export const resourceAnswers: Answers = {
  [`GET ${resources}reservation/?is_highlight?&page?&category_id?&search_text?&reservations_instance?`]:
    headquarter(listed),
  [`GET ${resources}category/?instance?`]: headquarter(({ school, query }) => ({
    data: page(
      school.resourceCategories.filter(
        ({ instance }) => !query.instance || String(instance) === query.instance,
      ),
      {},
    ),
  })),
  [`GET ${resources}reservation/:id/?date`]: headquarter(availableDays),
  [`GET ${resources}hours_reservation/:id/?date`]: headquarter((ask) => ({
    hours: freeHours(ask),
  })),
  [`GET ${resources}missing_places/:id/?date`]: headquarter((ask) => ({
    missing_places: missingPlaces(ask, resourceOf(ask), ask.query.date),
  })),
  [`GET ${resources}occupancy/:id/?date`]: headquarter((ask) =>
    ask.school.occupations
      .filter(
        ({ resource, reserved_day }) =>
          resource === resourceOf(ask).id && reserved_day === ask.query.date,
      )
      .map(({ id, reserved_day, start_hour, end_hour, user }) => ({
        id,
        reserved_day,
        start_hour,
        end_hour,
        user: person(ask, user),
      })),
  ),
  'POST /es/api/v1/statistics/': headquarter(form('receiver', 'receiver_id'), () => ({
    status: 'success',
  })),
};
