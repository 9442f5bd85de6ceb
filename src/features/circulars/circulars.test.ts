/*
 * Runs the requests and the slice of the circulars together in a store, with queued answers in
 * place of a server. The slice holds two lists, that of the module and that of one folder, and the
 * tests follow how pages, marks, deletions and a change of module reach them. The last two look at
 * the form parts that are sent for a new and for a changed circular. Each request takes the next
 * queued answer, so the order of the dispatches matters.
 */
import { selectInstance } from '@/core/navigation/openings';
import { postInteractionSocialMailShot } from '@/core/publications/reactions';
import { setMailshotsInstance } from '@/core/session/requests';
import { answering } from '@/core/testing';
import { page, withSlice } from '@/core/testing/feature';
import type { LocalFile } from '@/platform/upload';

import { deleteMailshots, getMailshots, postMailshotsNew, putMailshotsUpdate } from './requests';
import { inFolder, mailshots } from './slice';

/** A file shows as its type and the ending of its fresh name. */
jest.mock('@/platform/upload', () => ({
  // Cuts a leading run of 13 or more digits, as it would differ at each run: "1234567890123.pdf"
  // becomes ".pdf". A name without such digits would show in full.
  appendFile: (form: FormData, field: string, { name, type }: LocalFile) =>
    form.append(field, `${type} ${name.replace(/^\d{13,}/, '')}`),
}));

const idsOf = (items: { id: unknown }[]) => items.map(({ id }) => id);

test('the circulars of a folder leave those of the module alone', async () => {
  const store = withSlice(mailshots);
  // Used up in this order: 1 and 2, then 3 go to the module's list, 7 and then 8 to folder 30, and
  // 9 to folder 31 further down.
  const asked = answering(page(1, 1, 2), page(1, 3), page(1, 7), page(2, 8), page(1, 9));
  await store.dispatch(getMailshots({ page: 1, search: 'aula & más', instance: 4 }));
  await store.dispatch(getMailshots({ page: 2, search: '', instance: null }));
  await store.dispatch(getMailshots({ page: 1, folder: 30, instance: 4 }));
  await store.dispatch(getMailshots({ page: 2, folder: 30 }));
  // The "&" of the search must be escaped, or it would begin another parameter. A null or absent
  // instance leaves its parameter out, while an empty search is still sent.
  expect(asked.map(({ address }) => address.split('/mailshot/')[1])).toEqual([
    '?page=1&search=aula%20%26%20m%C3%A1s&mailshot_instance=4&paginated=true',
    '?page=2&search=&paginated=true',
    '?page=1&paginated=true&id=30&mailshot_instance=4',
    '?page=2&paginated=true&id=30',
  ]);
  expect(idsOf(store.slice().data)).toEqual([1, 2, 3]);
  // The folder is asked for as text here and was loaded by number; both must find the same list.
  expect(idsOf(inFolder(store.slice(), '30').data)).toEqual([7, 8]);
  // Folder 30 is still the one held, so another folder has to read as empty instead of showing its
  // circulars.
  expect(inFolder(store.slice(), 31).data).toEqual([]);
  await store.dispatch(getMailshots({ page: 1, folder: 31 }));
  expect(idsOf(inFolder(store.slice(), 31).data)).toEqual([9]);

  // Choosing an instance empties both lists, not only the one on show.
  store.dispatch(selectInstance('Mailshots', 5));
  expect(store.slice()).toMatchObject({ data: [], folder: { data: [] }, openings: 1 });
});

test('a notification about another module leaves nothing of the one before', async () => {
  const store = withSlice(mailshots);
  store.dispatch(setMailshotsInstance(4));
  answering(page(1, 1, 2));
  await store.dispatch(getMailshots({ page: 1, instance: 4 }));
  // Setting the same module again must keep what is loaded; only a different number empties the
  // list.
  store.dispatch(setMailshotsInstance(4));
  expect(store.slice().data).toHaveLength(2);
  store.dispatch(setMailshotsInstance(5));
  expect(store.slice().data).toEqual([]);
});

test('marks and deletions show in both lists, unless the server refuses them', async () => {
  const store = withSlice(mailshots);
  answering(page(1, 1, 2), page(1, 2, 3));
  await store.dispatch(getMailshots({ page: 1 }));
  await store.dispatch(getMailshots({ page: 1, folder: 30 }));

  const yes = { body: { value: true } };
  // The fourth answer is the refusal, and it meets the mark on circular 1.
  const asked = answering(yes, yes, yes, { status: 500, body: {} });
  // The id comes as text, yet has to find the circular numbered 2 in both lists.
  await store.dispatch(postInteractionSocialMailShot('2', 'VIEWED'));
  await store.dispatch(postInteractionSocialMailShot(2));
  await store.dispatch(postInteractionSocialMailShot(3, 'READ'));
  await store.dispatch(postInteractionSocialMailShot(1));
  expect(asked[0]!.parts.map(([name]) => name)).toEqual([
    'value',
    'interaction',
    'receiver',
    'receiver_id',
  ]);
  const marked = { id: 2, viewed: true, highlighted: true };
  expect(store.slice()).toMatchObject({
    data: [{ id: 1 }, marked],
    folder: { data: [marked, {}] },
  });
  // `toEqual` is needed here, since the looser match above would also pass if the refused mark had
  // been left on the circular.
  expect(store.slice().data[0]).toEqual({ id: 1 });

  // A 200 with an empty body counts as a failure and removes nothing; the 204 after it takes
  // circular 2 out of both lists.
  const refused = answering({ status: 200, body: {} }, { status: 204 });
  expect(await store.dispatch(deleteMailshots([2]))).toMatchObject({ status: 'fail' });
  expect(store.slice().data).toHaveLength(2);
  await store.dispatch(deleteMailshots([2]));
  expect(refused[1]!.body).toBe('{"notes":[2]}');
  expect([store.slice().data, store.slice().folder.data].map(idsOf)).toEqual([[1], [3]]);
});

const texts = { title: 'Salida', body: 'Al museo', date: '2030-01-02 08:30' };
const audience = {
  globals: '[]',
  groups: 'G',
  routes_transport: 'R',
  groups_free_asociation: 'F',
};

test('a new circular carries its attachment, its folder and its module', async () => {
  const store = withSlice(mailshots);
  const document = { uri: 'content://1', name: 'Plan.pdf', type: 'application/pdf' };
  const asked = answering({ body: { id: 5 } }, { body: { id: 6, folder_note: 30 } });
  const form = { ...texts, ...audience, document: null, mailshot_instance: null };
  await store.dispatch(postMailshotsNew(form));
  await store.dispatch(
    postMailshotsNew({ ...form, document, folder_note: 30, mailshot_instance: '7' }),
  );
  const [plain, full] = asked.map(({ parts }) => parts);
  // A null document and a null module send no part, whereas `folder_note` goes along even when the
  // form has none. `routes_transport` travels as `routes`.
  expect(plain!.map(([name]) => name).join()).toBe(
    'title,body,date,folder_note,globals,groups,routes,groups_free_asociation',
  );
  expect(full).toEqual([
    ['title', 'Salida'],
    ['body', 'Al museo'],
    ['date', '2030-01-02 08:30'],
    ['folder_note', '30'],
    ['document', 'application/pdf .pdf'],
    ['globals', '[]'],
    ['groups', 'G'],
    ['routes', 'R'],
    ['groups_free_asociation', 'F'],
    ['mailshot_instance', '7'],
  ]);
  // Circular 6 was answered with a folder, so it stays out of the module's own list.
  expect(idsOf(store.slice().data)).toEqual([5]);
});

test('an update leaves out the audience that the circular came without', async () => {
  const store = withSlice(mailshots);
  const asked = answering(page(1, 1), { body: { id: 1, title: 'Salida' } });
  await store.dispatch(getMailshots({ page: 1 }));
  await store.dispatch(putMailshotsUpdate(1, { ...texts, routes_transport: 'R' }));
  // Only the routes were given, so `globals`, `groups` and `groups_free_asociation` must be
  // absent, not sent empty.
  expect(asked[1]!.parts).toEqual([...Object.entries(texts), ['routes', 'R']]);
  expect(store.slice().data).toEqual([{ id: 1, title: 'Salida' }]);
});
