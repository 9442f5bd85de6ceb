/*
 * Serves a shared library of files: anyone signed in at a headquarter can list it, uploads add to
 * it, and deletion depends on permissions and ownership. The entries live in the school's
 * `contents` array, newest first, and `sentContent` shapes them for both the list and the answer
 * to an upload.
 */
import { everybody, type Permissions } from '../../people/permissions.ts';
import { insist } from '../../tools/publications.ts';
import {
  anyone,
  type Answers,
  type Ask,
  created,
  file,
  form,
  found,
  headquarter,
  json,
  keep,
  nextId,
  remove,
  token,
} from '../../tools/table.ts';

import type { Content } from './seed.ts';

export { seed } from './seed.ts';

const base = '/es/api/v1/contents/';

/**
 * The deletion handler looks for these two names as plain strings, so renaming one here means
 * renaming it there.
 */
export const permissions: Permissions = {
  delete_all_contents: ['rector'],
  delete_me_contents: everybody,
};

/**
 * The extension is what follows the last dot, in lower case: "horario.PDF" gives "pdf". A path
 * without a dot would come back whole.
 */
const sentContent = ({ created_by, ...content }: Content) => ({
  ...content,
  extension: content.file.split('.').at(-1)?.toLowerCase(),
  by: { id: created_by },
});

/** A deletion does not say at which headquarter it is made. */
const allows = ({ user }: Ask, codename: string) =>
  user.profile.member
    .flatMap(({ roles }) => roles)
    .some(({ permissions: granted }) => granted.some((one) => one.codename === codename));

export const answers: Answers = {
  [`GET ${base}`]: headquarter(({ school }) => school.contents.map(sentContent)),
  // Each file gets an entry of its own, all with the same texts.
  [`POST ${base}multiple/`]: headquarter(
    form('title', 'description', 'file@', 'file@*'),
    ({ school, user, form: sent }) => {
      const added = sent.parts.flatMap(({ file: upload }): Content[] => {
        // Text fields are parts too, and they carry no file; the empty array leaves them out of
        // the result.
        if (!upload) return [];
        const content = {
          id: nextId(school.contents),
          title: sent.text('title'),
          description: sent.text('description'),
          file: keep(school, upload),
          created_date: new Date().toISOString(),
          created_by: user.profile.id,
        };
        // Adding inside the loop lets `nextId` take this entry into account for the next file.
        // Files A and B are answered in that order but stored as B, A.
        school.contents.unshift(content);
        return [content];
      });
      return created(added.map(sentContent));
    },
  ),
  [`DELETE ${base}:id/`]: token(json(), (ask) => {
    const { school, user, params } = ask;
    const isOwn = found(school.contents, params.id).created_by === user.profile.id;
    // Either permission is enough, but the second one counts only for the user's own entry. The
    // check has to come before `remove`, which changes the shared array.
    insist(allows(ask, 'delete_all_contents') || (isOwn && allows(ask, 'delete_me_contents')));
    return remove(school.contents, params.id);
  }),
  'GET /media/tables/:name': anyone(() =>
    file('text/csv', 'Materia,Día,Hora\nMatemáticas,martes,15:00\nInglés,jueves,15:00\n'),
  ),
};
