/*
 * Serves the circulars: listing, reading, writing, deleting, sharing and the lists of who viewed
 * or read them, together with the folder handlers. Reads start from `mailshotsOf`, which keeps
 * what the user may see and puts the newest first, and `listedMailshot` shapes the rows. Creating
 * and updating both take their texts and audience from `written`, so a new form field belongs
 * there. Receipts are not stored as lists: `peopleWho` derives them on each request from the
 * accounts, the circular and the recorded interactions.
 */
import type { BadgeCounter } from '../../people/people.ts';
import { type Permissions, staff } from '../../people/permissions.ts';
import { share, shareForm } from '../../tools/content.ts';
import { moment } from '../../tools/days.ts';
import { interacted, keyOf } from '../../tools/interactions.ts';
import {
  absolute,
  absoluteBody,
  allows,
  announce,
  audienceOf,
  audienceParts,
  countsOpened,
  drafted,
  insist,
  kept,
  mayEdit,
  visible,
} from '../../tools/publications.ts';
import {
  type Answers,
  type Ask,
  created,
  deleted,
  form,
  found,
  headquarter,
  json,
  nextId,
  page,
  token,
} from '../../tools/table.ts';
import { matches } from '../../tools/text.ts';

import { folderAnswers, isIn } from './folders.ts';
import type { Mailshot } from './seed.ts';

export { seed } from './seed.ts';

const notes = '/es/api/v1/notes/';
const base = `${notes}mailshot/`;
/**
 * Shared by `announce` and `countsOpened`, so that announcing a circular and counting it as opened
 * refer to the same path, receiver and counter.
 */
const board = { path: base, receiver: 'note', counter: 'mailshots' };

export const counters: BadgeCounter[] = [{ model: 'mailshots', instance: 1, dcount: 1 }];

export const permissions: Permissions = {
  add_mailshots: staff,
  add_note_to_folder: staff,
  can_share_outside_mailshot: staff,
  delete_mailshots: ['rector'],
  share_note: [...staff, 'parent'],
};

export const opened = { note: countsOpened(board, ({ mailshots }) => mailshots) };

/**
 * A positive result puts `other` first, which happens when its date is the later one.
 */
const newestFirst = (one: Mailshot, other: Mailshot) =>
  Date.parse(other.date) - Date.parse(one.date);

const mailshotsOf = (ask: Ask) => visible(ask, ask.school.mailshots).sort(newestFirst);

/** Which of its receivers have done something with a circular. */
const peopleWho =
  (interaction: 'VIEWED' | 'READ') =>
  ({ school }: Ask, { id, headquarters, audience, created_by, seen, readers }: Mailshot) =>
    school.accounts
      .filter(({ profile: { member, ...profile } }) => {
        // A null audience means everyone but the author. With a list, membership alone decides:
        // `includes` gives false for an outsider, and `??` lets that false stand because it
        // replaces only null and undefined. The account must also belong to one of the circular's
        // headquarters.
        const receives = audience?.includes(profile.id) ?? profile.id !== created_by;
        return receives && member.some((one) => headquarters.includes(one.headquarters.id));
      })
      .filter(
        (user) =>
          (interaction === 'VIEWED' ? seen : readers.includes(user.profile.id)) ||
          school.interactions.has(keyOf(user, interaction, 'note', id)),
      )
      .map(({ profile }) => profile);

/**
 * For views, `seen` is a flag of the whole circular, so when it is true every receiver counts as a
 * viewer. For reads, `readers` names people one by one. Interactions recorded since then add to
 * either.
 */
const viewersOf = peopleWho('VIEWED');
const readersOf = peopleWho('READ');

const listedMailshot = (ask: Ask) => (item: Mailshot) => ({
  id: item.id,
  title: item.title,
  body: absoluteBody(ask, item.body),
  date: item.date,
  created_date: item.created_date,
  created_by: { id: item.created_by },
  viewed: item.seen || interacted(ask, 'VIEWED', 'note', item.id),
  highlighted: interacted(ask, 'HIGHLIGHTED', 'note', item.id),
  url: `https://colegio.example/circulares/${item.id}`,
  document: item.document,
  folder_note: item.folder_note,
});

/**
 * Gives every circular the user sees, not just the highlighted ones; the `highlighted` field of
 * each row tells them apart.
 */
export const favorites = (ask: Ask) =>
  mailshotsOf(ask).map((item) => ({ ...listedMailshot(ask)(item), model: 'mailshot' }));

function detailed(ask: Ask, item: Mailshot) {
  // The two lists come back in the order of the calls, viewers and then readers, so the names on
  // the left must keep that order. Each person is reduced to an id and a full name.
  const [viewed, read] = [viewersOf(ask, item), readersOf(ask, item)].map((all) =>
    all.map(({ id, first_name, last_name }) => ({ id, name: `${first_name} ${last_name}` })),
  );
  return {
    ...listedMailshot(ask)(item),
    ...item.sent,
    download_pdf: item.download_pdf,
    mark_as_read: item.mark_as_read,
    viewed,
    viewed_last_3: viewed?.slice(0, 3),
    read,
    read_last_3: read?.slice(0, 3),
  };
}

/** The audience that the form brings; an update can leave it as it is. */
function chosen(ask: Ask) {
  // What counts is whether a field was sent, not whether it has a value: an audience field sent
  // empty still replaces the stored audience.
  const parts = audienceParts.filter((name) => ask.form.parts.some((part) => part.name === name));
  const sent = parts.map((name) => [
    name === 'routes' ? 'routes_transport' : name,
    ask.form.text(name),
  ]);
  // The empty object matters for updates. Spread into `written` and then assigned to the stored
  // circular, it adds no keys, so the previous `audience` and `sent` survive.
  return parts.length ? { audience: audienceOf(ask), sent: Object.fromEntries(sent) } : {};
}

const written = (ask: Ask) => ({
  title: ask.form.text('title'),
  body: ask.form.text('body'),
  date: moment(ask.form.text('date')),
  ...chosen(ask),
});

function list(ask: Ask) {
  // An `id` wins over the other cases: `id=5201&search=mapa` looks for the text in folder 5201
  // alone. With only a search all folders count, and with neither just the circulars outside
  // folders remain.
  const { id, search } = ask.query;
  // A search finds what lies in the folders too.
  const wanted = mailshotsOf(ask).filter(
    (item) =>
      isIn(item, ask) &&
      (id ? String(item.folder_note) === id : search || item.folder_note === null) &&
      matches(item.title, search),
  );
  const { results, ...rest } = page(wanted, ask.query);
  return { data: { ...rest, results: results.map(listedMailshot(ask)) } };
}

const receipts = (peopleOf: typeof viewersOf) =>
  token((ask) => {
    const all = peopleOf(ask, found(ask.school.mailshots, ask.params.id));
    // The page is cut before the people are shaped, so avatars are made absolute only for those
    // sent.
    const { results, ...rest } = page(all, ask.query);
    const interactors = results.map(({ first_name, last_name, username, profile, bio }) => ({
      interactor: {
        first_name,
        last_name,
        username,
        profile: { avatar: absolute(ask, profile.avatar), occupation: bio },
      },
    }));
    return { data: { ...rest, results: interactors } };
  });

const texts = ['title', 'body', 'date'];

export const answers: Answers = {
  ...folderAnswers,
  [`GET ${base}?page&search?&mailshot_instance?&paginated&id?`]: headquarter(list),
  [`GET ${base}:id/`]: headquarter((ask) => detailed(ask, found(mailshotsOf(ask), ask.params.id))),
  [`POST ${base}`]: headquarter(
    form(...texts, 'folder_note', 'document@?', ...audienceParts, 'mailshot_instance?'),
    (ask) => {
      insist(allows(ask, 'add_mailshots'));
      const { school, form: sent } = ask;
      // Order matters in this literal: the defaults come first, and `written` and the kept
      // document after them, so that what the form brings replaces the empty values. A blank
      // `folder_note` becomes 0 through `Number` and then null, which means no folder.
      const item: Mailshot = {
        ...drafted(ask, nextId(school.mailshots), sent.text('mailshot_instance')),
        document: '',
        download_pdf: true,
        mark_as_read: true,
        readers: [],
        folder_note: Number(sent.text('folder_note')) || null,
        sent: {},
        ...written(ask),
        ...kept(ask, 'document'),
      };
      school.mailshots.unshift(item);
      announce(ask, board, item);
      return created(listedMailshot(ask)(item));
    },
  ),
  [`PUT ${base}:id/`]: headquarter(
    form(...texts, ...audienceParts.map((name) => `${name}?`)),
    (ask) => {
      const item = found(ask.school.mailshots, ask.params.id);
      insist(mayEdit(ask, item, 'can_be_rector'));
      // Changes the stored object in place. `written` brings title, body, date and perhaps the
      // audience, so the id, folder, document and readers stay as they were.
      return listedMailshot(ask)(Object.assign(item, written(ask)));
    },
  ),
  [`DELETE ${base}`]: headquarter(json('notes'), (ask) => {
    insist(allows(ask, 'delete_mailshots'));
    // `includes` compares strictly, so the ids must arrive as JSON numbers: 5001 removes a
    // circular, while "5001" matches none.
    const ids = ask.json.notes as unknown[];
    ask.school.mailshots = ask.school.mailshots.filter(({ id }) => !ids.includes(id));
    return deleted;
  }),
  [`GET ${notes}viewed/:id/?page`]: receipts(viewersOf),
  [`GET ${notes}read/:id/?page`]: receipts(readersOf),
  [`POST ${notes}:id/share/`]: headquarter(shareForm, share),
};
