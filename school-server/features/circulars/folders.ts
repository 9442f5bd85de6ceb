/*
 * Builds the request handlers for the folders that hold circulars. The listing handlers pick
 * folders with a predicate; `listFolders` first narrows them to what the user may see, then cuts a
 * page and shapes its rows with `sentFolder`. Creating a folder and filing a circular change the
 * school's shared data in place, so the next listing shows new counts. Nesting lives in a folder's
 * `parent`, and a circular's place in its own `folder_note`.
 */
import {
  allows,
  audienceOf,
  drafted,
  insist,
  type Publication,
  visible,
} from '../../tools/publications.ts';
import {
  type Answers,
  type Ask,
  created,
  form,
  found,
  headquarter,
  json,
  nextId,
  page,
  token,
} from '../../tools/table.ts';
import { matches } from '../../tools/text.ts';

import type { MailshotFolder } from './seed.ts';

const base = '/es/api/v2/notes/mailshot_folders/';

/** Whether it belongs to the module that the request names. */
export const isIn = ({ instance }: Publication, { query }: Ask) =>
  instance === (Number(query.mailshot_instance) || null);

/** Few, so that the circulars below them come into view. */
const PAGE = 4;

/**
 * Both counts are worked out anew from the school's arrays, so no stored total has to follow when
 * a circular moves. Despite its name, `parent_folder` lists the ids of the folders inside this
 * one.
 */
const sentFolder = (ask: Ask) => (folder: MailshotFolder) => {
  const inside = ask.school.mailshotFolders.filter(({ parent }) => parent === folder.id);
  return {
    id: folder.id,
    name: folder.title,
    created_by: { id: folder.created_by },
    count_folder: inside.length,
    count_circulars: ask.school.mailshots.filter(({ folder_note }) => folder_note === folder.id)
      .length,
    parent_folder: inside.map(({ id }) => id),
  };
};

function listFolders(ask: Ask, wanted: (folder: MailshotFolder) => boolean) {
  const all = visible(ask, ask.school.mailshotFolders).filter(wanted);
  // Paging comes before shaping, so the counting scans run only for the rows of one page.
  const { results, ...rest } = page(all, ask.query, PAGE);
  return { data: { ...rest, results: results.map(sentFolder(ask)) } };
}

function createFolder(ask: Ask) {
  insist(allows(ask, 'add_mailshots'));
  const { school, form: sent, query } = ask;
  const folder: MailshotFolder = {
    ...drafted(ask, nextId(school.mailshotFolders), sent.text('mailshot_instance')),
    title: sent.text('name'),
    audience: audienceOf(ask, undefined, audienceParts),
    parent: query.folder ? found(school.mailshotFolders, query.folder).id : null,
  };
  school.mailshotFolders.unshift(folder);
  return created(sentFolder(ask)(folder));
}

/**
 * `folderAnswers` spreads this list while the module loads, so it has to stay above that constant.
 */
const audienceParts = [
  'globals_receiver',
  'groups',
  'routes_receiver',
  'groups_free_asociation_receiver',
];

export const folderAnswers: Answers = {
  [`GET ${base}?page&search?&mailshot_instance?`]: headquarter((ask) => {
    // A request with neither parameter gets the top-level folders of all modules. An empty
    // `search=` without a module matches only folders whose instance is null, and a search with
    // text also reaches nested folders.
    const { search, mailshot_instance } = ask.query;
    return listFolders(
      ask,
      (folder) =>
        (Boolean(search) || folder.parent === null) &&
        // The choice of a folder for a circular asks for those of every module.
        (isIn(folder, ask) || (search === undefined && !mailshot_instance)) &&
        matches(folder.title, search),
    );
  }),
  [`GET ${base}:id/`]: token((ask) =>
    sentFolder(ask)(found(ask.school.mailshotFolders, ask.params.id)),
  ),
  [`POST ${base}?folder?`]: headquarter(
    form(
      'name',
      'receiver*',
      'description',
      'location',
      'publication_date',
      'published',
      ...audienceParts,
      'mailshot_instance?',
    ),
    createFolder,
  ),
  'GET /es/api/v2/notes/mailshot_folders2/?page&paginated&id': headquarter((ask) =>
    listFolders(ask, ({ parent }) => String(parent) === ask.query.id),
  ),
  'POST /es/api/v1/notes/added_folder_to_note/?folder&note': headquarter(json(), (ask) => {
    const { school, query } = ask;
    const folder = found(school.mailshotFolders, query.folder);
    found(school.mailshots, query.note).folder_note = folder.id;
    return { status: 'success' };
  }),
};
