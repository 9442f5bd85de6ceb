/*
 * Lets users file complaints, follow their state and exchange comments on them. Two helpers decide
 * access: `ownOf` gives what the user filed, and `one` looks up a single complaint there, or among
 * all of them for a rector. Complaints and comments are kept in two separate arrays of the school,
 * joined by the complaint's id. The answers leave the author's id out, and comments carry
 * `is_owner` instead.
 */
import type { BadgeCounter } from '../../people/people.ts';
import { isRector } from '../../tools/publications.ts';
import {
  type Answers,
  type Ask,
  created,
  form,
  found,
  headquarter,
  json,
  keep,
  nextId,
  page,
  token,
} from '../../tools/table.ts';

import { type Complaint, type ComplaintComment, states } from './seed.ts';

export { seed } from './seed.ts';

export const counters: BadgeCounter[] = [{ model: 'complaints_status', instance: null, dcount: 1 }];

const base = '/es/api/v1/complaints/';

/**
 * Filtering keeps the stored order, and new complaints are put at the front, so the user's list
 * starts with the newest.
 */
const ownOf = ({ school, user }: Ask) =>
  school.complaints.filter(({ author }) => author === user.profile.id);

/** A complaint that the user has filed, or any of them for those who answer them. */
const one = (ask: Ask) => found(isRector(ask) ? ask.school.complaints : ownOf(ask), ask.params.id);

/**
 * Only the number of the state is stored; its name is looked up here. State 5 is sent as id 5 with
 * the name "Cerrado".
 */
const listed = ({ id, title, created_on, state }: Complaint) => ({
  id,
  title,
  created_on,
  status_choices: { id: state, name: states[state] },
});

/**
 * `author` and `complaint` are taken out of the comment just to keep them from being sent.
 * `is_owner` depends on who asks, so it is worked out per request and not stored.
 */
const sentComment = (
  { user }: Ask,
  { author, complaint: _complaint, ...comment }: ComplaintComment,
) => ({ ...comment, is_owner: author === user.profile.id });

export const answers: Answers = {
  [`GET ${base}me/?page`]: headquarter((ask) => {
    const { results, ...rest } = page(ownOf(ask), ask.query);
    return { data: { ...rest, results: results.map(listed) } };
  }),
  [`GET ${base}me/:id/?detail`]: headquarter((ask) => {
    const complaint = one(ask);
    // The origin is put straight before the path, so stored paths have to begin with a slash.
    const documents = complaint.documents.map((path) => ({ document: ask.origin + path }));
    return { ...listed(complaint), description: complaint.description, documents };
  }),
  [`POST ${base}me/`]: headquarter(
    form('title', 'description', 'location', 'date', 'time', 'anonymous', 'documents_file@*'),
    (ask) => {
      const { school, user, form: sent } = ask;
      // A new complaint starts in state 1, "Recibido". The form's parts mix texts and files:
      // `flatMap` drops the parts without a file and stores the others, keeping their order.
      const complaint: Complaint = {
        id: nextId(school.complaints),
        author: user.profile.id,
        title: sent.text('title'),
        description: sent.text('description'),
        created_on: new Date().toISOString(),
        state: 1,
        documents: sent.parts.flatMap(({ file }) => (file ? [keep(school, file)] : [])),
      };
      school.complaints.unshift(complaint);
      return created(listed(complaint));
    },
  ),
  [`GET ${base}message/`]: token(() => [
    { body: 'Recibimos tu queja. Te responderemos en máximo tres días hábiles.' },
  ]),
  [`GET ${base}:id/comments/`]: headquarter((ask) => {
    const { id } = one(ask);
    // The thread keeps the order of the array, which is oldest first because comments are
    // appended.
    const thread = ask.school.complaintComments.filter(({ complaint }) => complaint === id);
    return { data: { results: thread.map((comment) => sentComment(ask, comment)) } };
  }),
  [`POST ${base}:id/comments/`]: headquarter(json('body', 'require_response'), (ask) => {
    const { complaintComments } = ask.school;
    // Going through `one` for the id applies the same access rule as reading the thread.
    // `require_response` becomes true only for the number 1; a JSON `true` or "1" gives false.
    const comment: ComplaintComment = {
      id: nextId(complaintComments),
      complaint: one(ask).id,
      author: ask.user.profile.id,
      body: String(ask.json.body),
      file: null,
      created_date: new Date().toISOString(),
      require_response: ask.json.require_response === 1,
    };
    complaintComments.push(comment);
    return created(sentComment(ask, comment));
  }),
};
