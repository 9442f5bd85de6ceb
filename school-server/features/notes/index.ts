/*
 * Answers the notepad's requests to list, read, add, change and delete notes. `ownNotes` limits
 * each of them to notes the asking user created, `written` reads the form for both adding and
 * changing, and `sentNote` shapes what goes back.
 */
import { moment } from '../../tools/days.ts';
import { interacted } from '../../tools/interactions.ts';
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
} from '../../tools/table.ts';

import type { Note } from './seed.ts';

export { seed } from './seed.ts';

const base = '/es/api/v1/notes/notepad/';

const ownNotes = ({ school, user }: Ask) =>
  school.notes.filter(({ created_by }) => created_by === user.profile.id);

/**
 * The stored author is a bare id, but the answer wraps it in an object. `highlighted` is not
 * stored in the note; it is looked up for the asking user each time.
 */
const sentNote = (ask: Ask, { created_by, ...note }: Note) => ({
  ...note,
  created_by: { id: created_by },
  highlighted: interacted(ask, 'HIGHLIGHTED', 'note', note.id),
});

export const favorites = (ask: Ask) =>
  ownNotes(ask).map((note) => ({
    ...sentNote(ask, note),
    created_date: note.date,
    model: 'note',
  }));

const written = ({ form: sent }: Ask) => ({
  title: sent.text('title'),
  body: sent.text('body'),
  date: moment(sent.text('date')),
});

const noteForm = form('title', 'body', 'date');

export const answers: Answers = {
  [`GET ${base}`]: headquarter((ask) => ownNotes(ask).map((note) => sentNote(ask, note))),
  [`GET ${base}:id/`]: headquarter((ask) => sentNote(ask, found(ownNotes(ask), ask.params.id))),
  [`POST ${base}`]: headquarter(noteForm, (ask) => {
    const { school, user } = ask;
    const note = { id: nextId(school.notes), created_by: user.profile.id, ...written(ask) };
    // Added at the front, so a new note leads the list.
    school.notes.unshift(note);
    return created(sentNote(ask, note));
  }),
  [`PUT ${base}:id/`]: headquarter(noteForm, (ask) =>
    sentNote(ask, Object.assign(found(ownNotes(ask), ask.params.id), written(ask))),
  ),
  [`DELETE ${base}`]: headquarter(json('notes'), (ask) => {
    const ids = ask.json.notes as unknown[];
    // Ids of other people's notes are skipped without an error. `includes` compares strictly, so
    // the ids must arrive as numbers.
    const gone = ownNotes(ask).filter(({ id }) => ids.includes(id));
    ask.school.notes = ask.school.notes.filter((note) => !gone.includes(note));
    return deleted;
  }),
};
