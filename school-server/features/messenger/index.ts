/*
 * Runs the messages between members of the school: listing threads, reading replies, beginning a
 * thread, answering and deleting. A request works on the threads in `own`, those the user takes
 * part in and has not hidden. `begin` and `answer` both end in `write`, which stores the reply,
 * raises the badges and resets who has viewed or hidden the thread. A thread's `viewed` list and
 * the message badges have to move together, since the badge counts unread threads and not replies.
 */
import type { BadgeCounter } from '../../people/people.ts';
import { type Permissions, staff } from '../../people/permissions.ts';
import { absentOf, receiversOf } from '../../tools/audience.ts';
import { personOf } from '../../tools/content.ts';
import { count } from '../../tools/interactions.ts';
import {
  type Answers,
  type Ask,
  created,
  deleted,
  Denial,
  form,
  found,
  headquarter,
  keep,
  nextId,
  page,
  token,
} from '../../tools/table.ts';

import type { Reply, Thread } from './seed.ts';

export { seed } from './seed.ts';

const base = '/es/api/v1/messenger/';

/**
 * Asks for just these two fields so that `begin` can call it before its thread exists.
 */
const peopleOf = ({ author, receivers }: Pick<Thread, 'author' | 'receivers'>) => [
  author,
  ...receivers,
];

/**
 * Replies are appended, so the last one is the newest. `own` compares these dates as text, which
 * matches their order in time while they share one ISO format. A thread without replies gives ''
 * and sorts last.
 */
const newest = ({ replies }: Thread) => replies.at(-1)?.created_date ?? '';

/** The user's threads, those with the newest replies first. */
const own = ({ school, user }: Ask) =>
  school.threads
    .filter(
      (thread) =>
        peopleOf(thread).includes(user.profile.id) && !thread.hidden.includes(user.profile.id),
    )
    .sort((one, other) => newest(other).localeCompare(newest(one)));

function sentThread(ask: Ask, thread: Thread) {
  const { id, title, author, receivers, created_date, required_response, block_response } = thread;
  const me = ask.user.profile.id;
  // In a talk of two each sees the other one.
  const other = author === me ? receivers[0] : author;
  // With one receiver both sides get a person; with any other number the receiver is the word
  // "Grupo". `has_response` ignores what the author adds, so a second message of one's own is no
  // response.
  return {
    id,
    title,
    user_send: personOf(ask.school, author),
    user_receiver: receivers.length === 1 ? personOf(ask.school, other ?? 0) : 'Grupo',
    last_message: thread.replies.at(-1)?.body,
    created_date,
    required_response,
    has_response: thread.replies.some((reply) => reply.author !== author),
    viewed: thread.viewed.includes(me),
    block_response,
  };
}

const sentReply = ({ school }: Ask, { author, ...reply }: Reply) => ({
  ...reply,
  user_send: personOf(school, author),
});

/** Adds a reply and lets everybody's devices know that there is something new. */
function write(ask: Ask, thread: Thread) {
  const { school, user, form: sent } = ask;
  const file = sent.file('document');
  // Reply ids are counted over the replies of all threads, so they stay unique across the school.
  const reply: Reply = {
    id: nextId(school.threads.flatMap(({ replies }) => replies)),
    author: user.profile.id,
    body: sent.text('body'),
    document: file ? keep(school, file) : '',
    created_date: new Date().toISOString(),
  };
  thread.replies.push(reply);
  // Must run before `viewed` is reset. Who had seen the thread gets 1 more; who had not has it in
  // the badge already, so three unread replies in one thread still count as 1.
  for (const { profile, counters } of school.accounts)
    if (
      profile.id !== reply.author &&
      peopleOf(thread).includes(profile.id) &&
      thread.viewed.includes(profile.id)
    )
      count(counters, 'message', 1);
  // The new reply is unread for everybody but its writer, and it brings the thread back to those
  // who had deleted it.
  thread.viewed = [reply.author];
  thread.hidden = [];
  ask.change(`/schools/${school.settings.id}/last_message`);
  ask.change(`/schools/${school.settings.id}/${thread.id}`);
  return reply;
}

function answer(ask: Ask) {
  const thread = found(own(ask), ask.form.text('main'));
  // With `block_response` the author alone may go on writing. A thread with several receivers
  // takes no further replies, not even from its author.
  const isClosed = thread.block_response && thread.author !== ask.user.profile.id;
  if (isClosed || thread.receivers.length > 1) throw new Denial(403, 'you cannot write here');
  return created(sentReply(ask, write(ask, thread)));
}

function begin(ask: Ask) {
  const { school, user, form: sent } = ask;
  const receivers = receiversOf(ask, {
    users: sent.all('receiver'),
    globals: sent.text('globals'),
    groups: sent.text('groups'),
    routes: sent.text('routes'),
    free: sent.text('groups_free_asociation'),
  });
  const people = { author: user.profile.id, receivers };
  // `viewed` starts with everybody although nobody has read it yet: `write` raises the badge of
  // those on that list and then cuts it down to the author. An empty list here would leave the
  // receivers without a badge.
  const thread: Thread = {
    ...people,
    id: nextId(school.threads),
    title: sent.text('title'),
    created_date: new Date().toISOString(),
    required_response: sent.text('required_response') === 'true',
    block_response: sent.text('block_response') === 'true',
    replies: [],
    viewed: peopleOf(people),
    hidden: [],
  };
  school.threads.push(thread);
  write(ask, thread);
  // Built after `write`, so that `last_message` already holds the first text.
  return created({ ...sentThread(ask, thread), no_in_schedule: absentOf(school, receivers) });
}

export const counters: BadgeCounter[] = [{ model: 'message', instance: null, dcount: 0 }];

export const permissions: Permissions = { block_response_msg: staff };

/**
 * Opening a thread a second time changes nothing, so its badge goes down once per unread thread.
 */
export const opened = {
  message(ask: Ask, id: string) {
    const thread = ask.school.threads.find((one) => String(one.id) === id);
    const { id: me } = ask.user.profile;
    if (!thread || thread.viewed.includes(me)) return;
    thread.viewed.push(me);
    count(ask.user.counters, 'message', -1);
  },
};

export const answers: Answers = {
  [`GET ${base}?page`]: headquarter((ask) => {
    // The threads are paged first, and those on the page alone are then converted for sending.
    const { results, ...rest } = page(own(ask), ask.query);
    return { data: { ...rest, results: results.map((thread) => sentThread(ask, thread)) } };
  }),
  [`GET ${base}:id/?since?`]: headquarter((ask) => {
    const { replies } = found(own(ask), ask.params.id);
    // A missing or unreadable date becomes 0, which lets every reply with a readable date through.
    // A reply from exactly that moment is included.
    const since = Date.parse(ask.query.since ?? '') || 0;
    return replies
      .filter(({ created_date }) => Date.parse(created_date) >= since)
      .map((reply) => sentReply(ask, reply));
  }),
  // A reply names the thread that it belongs to; without that a new one begins.
  [`POST ${base}`]: headquarter(
    form(
      'receiver*',
      'globals?',
      'groups?',
      'routes?',
      'groups_free_asociation?',
      'body',
      'title',
      'main?',
      'required_response?',
      'block_response?',
      'document@?',
      'headquarter?',
    ),
    (ask) => (ask.form.text('main') ? answer(ask) : begin(ask)),
  ),
  [`DELETE ${base}:id/`]: token((ask) => {
    // Deleting hides the thread from this user's list and leaves it to the others; the next reply
    // empties `hidden` again.
    found(own(ask), ask.params.id).hidden.push(ask.user.profile.id);
    return deleted;
  }),
};
