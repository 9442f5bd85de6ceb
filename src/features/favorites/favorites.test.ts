/*
 * Checks the favorites list against canned answers, and the translation of saved items into what a
 * card shows. The store tests give items of different models the same id, so a reducer that
 * matched by id alone would change too many of them.
 */
import {
  postInteractionSocialGallery,
  postInteractionSocialMailShot,
} from '@/core/publications/reactions';
import { answering } from '@/core/testing';
import { withSlice } from '@/core/testing/feature';

import { faceOf } from './components/FavoriteCard';
import { getFavorites } from './requests';
import { favorites } from './slice';

const models = ['album', 'media', 'mailshot', 'note'];
const page = {
  data: {
    results: models.map((model) => ({ id: 2, model, highlighted: true })),
    pageCurrent: 1,
    hasNextPage: false,
  },
};

// The answers are used in order: the page, two lost bookmarks, then a failure. Album and note stay
// true while media and mailshot turn false, and the failed reload at the end must leave that list
// as it was.
test('what loses its bookmark stays, and items of other models keep theirs', async () => {
  const store = withSlice(favorites);
  answering(
    { body: page },
    { body: { value: false } },
    { body: { value: false } },
    { status: 500 },
  );
  await store.dispatch(getFavorites());
  await store.dispatch(postInteractionSocialGallery(2, 'HIGHLIGHTED', 'media'));
  // The server calls circulars notes.
  await store.dispatch(postInteractionSocialMailShot(2));
  await store.dispatch(getFavorites());
  expect(store.slice().data.map(({ highlighted }) => highlighted)).toEqual([
    true,
    false,
    false,
    true,
  ]);
});

// The deletion carries the id as text while the items hold the number 2, so this also covers the
// comparison across types. Only the media item may go.
test('a deleted photo is no favorite any more', async () => {
  const store = withSlice(favorites);
  answering({ body: page });
  await store.dispatch(getFavorites());
  store.dispatch({ type: 'GALLERY_MEDIA_DELETE_REQUEST_SUCCESS', id: '2' });
  expect(store.slice().data.map(({ model }) => model)).toEqual(['album', 'mailshot', 'note']);
});

// toMatchObject compares just the listed fields, so each case names only what it is about.
test.each([
  [
    { id: 1, model: 'media', file: '/a/clase.mp4' },
    { title: 'Video', picture: '' },
  ],
  [
    { id: 1, model: 'media', file: '/a/clase.jpg' },
    { title: 'Imagen', picture: '/a/clase.jpg' },
  ],
  [{ id: 1, model: 'mailshot', body: `<p>${'a'.repeat(100)}</p>` }, { text: 'a'.repeat(100) }],
  [{ id: 1, model: 'note', body: 'a'.repeat(101) }, { text: `${'a'.repeat(100)}...` }],
  [{ id: 1, model: 'coffeeshop', instance: '2' }, { icon: 'birthday-cake' }],
] as const)('a saved item shows what it is', (item, face) => {
  expect(faceOf(item)).toMatchObject(face);
});
