/*
 * Checks the builders of list lines against small made-up chats, comparing name, detail and what
 * stands in for a picture. Found messages are read in a group, so there the name and picture must
 * be the group's and not the author's.
 */
import { groupLine, messageLine, personLine, unreadLine } from './lines';
import type { ChatMessage } from './types';

const me = { id: 1, first_name: 'Laura', last_name: 'Gómez' };
/**
 * The name is in small letters, which shows that initials come out as capitals ('AR') while the
 * name itself stays as typed.
 */
const ana = { id: '2', first_name: 'ana', last_name: 'ruiz', email: 'ana@colegio.example' };
const single = { id: 7, is_single_chat: true, users: [me, ana], name: 'chat 7' };
const group = { id: 8, name: 'Séptimo A', image: '/aula.png', users: [me, ana] };

const message = (more: Partial<ChatMessage>) => ({
  id: 5,
  group_chat: 7,
  created_at: '',
  created_by: ana,
  ...more,
});

test.each([
  ['a person', personLine(single, 1), 'ana ruiz', ana.email, { initials: 'AR' }],
  ['nobody else', personLine({ ...single, users: [me] }, 1), 'chat 7', '', { initials: '' }],
  ['a group', groupLine(group, 1), 'Séptimo A', '', 'group'],
  ['news', unreadLine({ ...single, last_message: 'Hola' }, 1), 'ana ruiz', 'Hola', 'nobody'],
])('the line of %s', (_, line, name, detail, instead) => {
  expect(line).toMatchObject({ name, detail, instead });
});

// The folder goes before the dots are split, so '/a.b/report.final.pdf' gives 'report.pdf'; an
// empty body falls back on the file just as a missing one does.
test.each([
  [{ body: 'Hola', document: '/a/b.pdf' }, 'Hola'],
  [{ body: '', document: '/a.b/report.final.pdf' }, 'report.pdf'],
  [{ document: '/a/LEEME' }, 'LEEME'],
  [{}, ''],
])('what a found message says: %j', (more, detail) => {
  const line = messageLine(message({ ...more, group_chat_info: group }), 1);
  expect(line).toMatchObject({ name: 'Séptimo A: ', detail, picture: '/aula.png' });
});
