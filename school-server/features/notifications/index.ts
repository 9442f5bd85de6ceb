/*
 * Lists, shows, sends and deletes notifications, and reports the badge counters. Listing, reading
 * and deleting go through `own`, so a scheduled notification stays out of reach until its time.
 * `publish` turns one form into a record for each receiver and date and raises the counters of
 * those who can see theirs at once; `opened` lowers the counter at the first viewing. The routes
 * requests offer the places a notification can open, and `targetOf` reads the chosen one back from
 * the form.
 */
import type { BadgeCounter } from '../../people/people.ts';
import { type Permissions, staff } from '../../people/permissions.ts';
import { profileOf } from '../../tools/accounts.ts';
import { receiversOf } from '../../tools/audience.ts';
import { isFuture, moment } from '../../tools/days.ts';
import { count } from '../../tools/interactions.ts';
import {
  type Answers,
  type Ask,
  created,
  form,
  found,
  headquarter,
  keep,
  nextId,
  page,
  remove,
  token,
} from '../../tools/table.ts';
import { matches } from '../../tools/text.ts';

import type { Notification } from './seed.ts';

/** A scheduled notification reaches its receiver when its moment has come. */
const own = ({ school, user }: Ask) =>
  school.notifications
    .filter(({ receiver }) => receiver === user.profile.id)
    .filter(({ publication_date }) => !isFuture(publication_date));

/**
 * Adds the sender's public details and the kind of the attached file, read from the end of its
 * path: 'feria.svg' gives 'PNG' and 'circular.pdf' gives 'PDF'. Without a file the pattern finds
 * nothing and `extension` is null.
 */
function detailed(notification: Notification, { school }: Ask) {
  const { file, created_by } = notification;
  const sender = profileOf(school, created_by);
  return {
    ...notification,
    // The app knows drawn pictures only under the name of a photo's kind.
    extension: /\.(\w+)$/.exec(file)?.[1]?.toUpperCase().replace('SVG', 'PNG') ?? null,
    created_by_info: sender && {
      id: sender.id,
      username: sender.username,
      first_name: sender.first_name,
      last_name: sender.last_name,
      email: sender.email,
    },
  };
}

/** What a new notification can open. */
const targets = [
  { name: 'Noticia', route: 'news.detail', instance: 1, content_type_name: 'news' },
  { name: 'Cafetería', route: 'coffeeshops.detail', instance: 1, content_type_name: 'coffeeshop' },
  { name: 'Galería', route: 'gallery', content_type_name: 'None' },
  {
    name: 'Página web',
    route: 'url',
    content_type_name: 'None',
    data_aditional: [
      { key: 'url', label: 'Dirección', placeholder: 'https://', type: 'string', value: '' },
    ],
  },
  {
    name: 'facebook',
    route: 'url',
    content_type_name: 'None',
    social_link: 1,
    url: 'https://facebook.example/',
  },
].map((target) => ({ social_link: 0, data_aditional: [], url: '', ...target }));

/** What the author has chosen to open; a page of a social network gets its name. */
function targetOf(text: string) {
  // An empty field is read as an empty object, since `JSON.parse` throws on an empty string.
  const chosen = JSON.parse(text || '{}');
  // `social_link` has to be tested before the address: the other targets have an empty `url`, and
  // every string starts with that. A choice without a `url` becomes the text 'undefined', which
  // matches no network.
  const network = targets.find(
    ({ social_link, url }) => social_link && String(chosen.url).startsWith(url),
  );
  return network ? { ...chosen, name: network.name } : chosen;
}

/**
 * Receivers and dates are multiplied: two dates and three receivers make six records, each with
 * its own `viewed` mark. The answer carries the first id and the number made.
 */
function publish(ask: Ask) {
  const { school, user, form: sent, headquarter: place } = ask;
  const receivers = receiversOf(ask, {
    all: sent.text('all_destiners') === 'true',
    globals: sent.text('globals'),
    groups: sent.text('groups'),
    routes: sent.text('routes'),
    free: sent.text('groups_free_asociation'),
    users: sent.all('receivers'),
  });
  const now = new Date().toISOString();
  // The single date and the repeated ones are joined, and empty fields drop out. If no date is
  // left, nothing is made and `count` is 0.
  const dates = [sent.text('publication_date'), ...sent.all('publication_dates')].filter(Boolean);
  const upload = sent.file('file');
  // The upload is kept once, and all the records share its path.
  const file = upload ? keep(school, upload) : '';
  // Read once before the records exist; each then adds its index, so six records take six
  // consecutive ids.
  const firstId = nextId(school.notifications);
  const made = dates
    .flatMap((date) => receivers.map((receiver) => ({ receiver, date: moment(date) })))
    .map(({ receiver, date }, index): Notification => ({
      id: firstId + index,
      receiver,
      title: sent.text('title'),
      body: sent.text('body'),
      publication_date: date,
      created_date: now,
      viewed: false,
      created_by: user.profile.id,
      file,
      extra_parameters: targetOf(sent.text('extra_parameters')),
      validate_send_message: sent.text('validate_send_message') === 'true',
    }));
  school.notifications.unshift(...made);
  for (const { profile, counters } of school.accounts) {
    // Only what is already visible counts. A notification dated for later adds nothing to its
    // receiver's badge here.
    const unseen = made.filter(
      ({ receiver, publication_date }) => receiver === profile.id && !isFuture(publication_date),
    );
    count(counters, 'notification', unseen.length);
  }
  return created({ status: 'success', id: firstId, headquarter: place?.id, count: made.length });
}

export { seed } from './seed.ts';

export const counters: BadgeCounter[] = [{ model: 'notification', instance: null, dcount: 0 }];

export const permissions: Permissions = { add_notification: staff };

export const opened = {
  notification({ school, user }: Ask, id: string) {
    const notification = school.notifications.find((one) => String(one.id) === id);
    if (!notification) return;
    // The mark is tested before it is set, so opening the same notification twice lowers the badge
    // only once.
    if (!notification.viewed) count(user.counters, 'notification', -1);
    notification.viewed = true;
  },
};

export const answers: Answers = {
  'GET /es/api/v1/notifications/?page': headquarter((ask) => ({
    data: page(own(ask), ask.query),
  })),
  'POST /es/api/v1/notifications/': headquarter(
    form(
      'globals',
      'receivers*',
      'publication_date',
      'publication_dates*',
      'title',
      'body',
      'sound',
      'groups',
      'routes',
      'groups_free_asociation',
      'extra_parameters',
      'extra_parameters_json',
      'all_destiners',
      'validate_send_message',
      'file@?',
    ),
    publish,
  ),
  'GET /es/api/v1/notifications/:id/': token((ask) =>
    detailed(found(own(ask), ask.params.id), ask),
  ),
  'DELETE /es/api/v1/notifications/:id/': token((ask) => {
    // `remove` gets the whole school's list and an id, with nothing about the user. This lookup in
    // the user's own list therefore has to come first.
    found(own(ask), ask.params.id);
    return remove(ask.school.notifications, ask.params.id);
  }),
  'GET /es/api/v1/notifications/count/?module?&instance?': headquarter((ask) => {
    const { module, instance } = ask.query;
    // A missing or empty filter matches every counter. The text 'null' for `instance` also means
    // no filter, not only counters whose instance is null.
    const asked = ask.user.counters.filter(
      (counter) =>
        (!module || counter.model === module) &&
        (!instance || instance === 'null' || String(counter.instance) === instance),
    );
    // `seen` is split off because it is input for the calculation and does not belong in the
    // answer.
    const data = asked.map(({ seen = '', ...counter }) => {
      // The first feature with an `unseen` function for this model supplies the number. The stored
      // `dcount` is used when there is no such function; a calculated 0 is kept, because `??`
      // gives way only to null or undefined.
      const count = ask.features.map(({ unseen }) => unseen?.[counter.model]).find(Boolean);
      return { ...counter, dcount: count?.(ask, seen) ?? counter.dcount };
    });
    return { status: 'success', data };
  }),
  'GET /es/api/v1/notifications/routes/': headquarter(() => ({ status: 'success', data: targets })),
  'GET /es/api/v1/notifications/routes/search/?word&content_type&route&instance': headquarter(
    ({ school, query }) => {
      // Only these two kinds can be searched. Any other `content_type` finds no list and gives an
      // empty result instead of an error.
      const contents = { news: school.news, coffeeshop: school.coffeeshops };
      const found = (contents[query.content_type as keyof typeof contents] ?? []).filter(
        ({ title }) => matches(title, query.word),
      );
      return { status: 'success', data: found.map(({ id, title }) => ({ pk: id, name: title })) };
    },
  ),
};
