/*
 * Runs the yearbook requests against the real reducer with prepared server answers. The tests
 * cover partly refused uploads, late answers for another yearbook, and marks and deletions that
 * must reach the right list. Answers are used in the order of the requests, so moving a dispatch
 * changes which answer it gets.
 */
import { answering, serving } from '@/core/testing';
import { page, withSlice } from '@/core/testing/feature';

import {
  getYearBookDetail,
  getYearBooks,
  getYearBooksMedia,
  postInteractionSocialYearbook,
  postYearbookAlbumAddMediaExecute,
  setYearbooksMediaAdd,
  yearbookMediaUpdateDescription,
} from './requests';
import { yearbooks } from './slice';

// Appends the file's type in place of its content, which lets the fake server below recognise the
// PNG by the value 'image/png'.
jest.mock('@/platform/upload', () => ({
  appendFile: (form: FormData, field: string, { type }: { type: string }) =>
    form.append(field, type),
}));

const select = (yearbook: unknown) => ({ type: 'YEARBOOK_SELECTED', yearbook });
/**
 * Builds the viewer's answer by hand; the receiver tells whether id 2 means an album or a media
 * item.
 */
const bookmark = (receiver: string) => ({
  type: 'GALLERY_INTERACTION_SOCIAL_REQUEST_SUCCESS',
  data: { data: { value: true } },
  params: { interaction: 'HIGHLIGHTED', receiver, receiver_id: 2 },
});

test('only what the server refused of an upload goes on waiting, with its comment', async () => {
  const store = withSlice(yearbooks);
  ['uno.jpg', 'dos.png', 'tres.mp4'].forEach((uri) =>
    store.dispatch(setYearbooksMediaAdd({ uri, size: 1 })),
  );
  const waiting = () => store.slice().album_media_new;
  store.dispatch(yearbookMediaUpdateDescription(waiting()[1]!.key, 'El patio'));
  const send = () => store.dispatch(postYearbookAlbumAddMediaExecute(5, waiting()));

  let works = false;
  // Refuses the PNG with 413 until works is set; the other two files are accepted from the start.
  const asked = serving(({ parts }) =>
    works || !parts.some(([, value]) => value === 'image/png') ? { body: {} } : { status: 413 },
  );
  expect((await send()).status).toBe('fail');
  expect(waiting()).toMatchObject([{ uri: 'dos.png', description: 'El patio' }]);
  works = true;
  expect((await send()).status).toBe('success');
  expect(waiting()).toEqual([]);
  // Three requests in the first round and one in the second: each file travels alone, and accepted
  // ones are not sent again.
  expect(asked).toHaveLength(4);
  expect(asked[3]!.address).toContain('/galleries/yearbook/5/media/');
  expect(Object.fromEntries(asked[3]!.parts).description).toBe('El patio');
});

test('a yearbook never shows the photos of another one', async () => {
  const store = withSlice(yearbooks);
  const shown = () => store.slice().media.data;
  // In order: id 1 for yearbook 5, then id 2 on page 1 and ids 2 and 3 on page 2 for yearbook 6,
  // and last a body that is not JSON and must fail.
  answering(page(1, 1), page(1, 2), page(2, 2, 3), { body: '<html>' });
  store.dispatch(select(5));
  // Not awaited yet, so that yearbook 6 is selected before the answer for 5 is handled.
  const late = store.dispatch(getYearBooksMedia(5));
  store.dispatch(select(6));
  await late;
  expect(shown()).toEqual([]);
  await store.dispatch(getYearBooksMedia(6));
  await store.dispatch(getYearBooksMedia('6', 2));
  expect((await store.dispatch(getYearBooksMedia(6))).status).toBe('fail');
  // The same id as a string must count as the same yearbook and keep the list, which the failed
  // request also left untouched.
  store.dispatch(select('6'));
  expect(shown()).toEqual([{ id: 2 }, { id: 3 }]);
  store.dispatch(select(5));
  expect(shown()).toEqual([]);
});

test('yearbooks and their photos follow what happens to them', async () => {
  const store = withSlice(yearbooks);
  answering(
    { body: { id: 2 } },
    { body: [{ id: 1, photos_in_album: 7 }, { id: 2 }] },
    page(1, 1, 2),
    { body: { value: true } },
    { body: {} },
  );
  // The detail comes before the list, as when a notification opens a yearbook; the full list then
  // replaces it without leaving id 2 twice.
  await store.dispatch(getYearBookDetail(2));
  expect(store.slice().data).toEqual([{ id: 2 }]);
  await store.dispatch(getYearBooks());
  store.dispatch(select(1));
  await store.dispatch(getYearBooksMedia(1));
  await store.dispatch(postInteractionSocialYearbook(2));
  // An answer that does not say what became of the mark changes nothing.
  await store.dispatch(postInteractionSocialYearbook(1));
  // In the gallery an album can have the same id.
  store.dispatch(bookmark('album'));
  expect(store.slice()).toMatchObject({
    data: [{ id: 1 }, { id: 2, liked: true }],
    media: { data: [{ id: 1 }, { id: 2 }] },
  });
  store.dispatch(bookmark('media'));
  store.dispatch({ type: 'GALLERY_MEDIA_DELETE_REQUEST_SUCCESS', id: 1 });
  expect(store.slice().media.data).toEqual([{ id: 2, highlighted: true }]);
  // Seven photos less the one deleted item.
  expect(store.slice().data[0]).toMatchObject({ photos_in_album: 6 });
});
