/*
 * Runs the gallery's actions against a store with its slice, with prepared server answers, and
 * checks the state that results. The first two tests follow uploads through refusals, a second
 * attempt and a lost answer. The next two cover pages that arrive late or overlap, and the last
 * one how likes, bookmarks and deletions reach both lists that hold the same item.
 */
import { postInteractionSocialGallery } from '@/core/publications/reactions';
import { answering, serving } from '@/core/testing';
import { page, withSlice } from '@/core/testing/feature';

import {
  albumMediaAdd,
  albumMediaSelected,
  albumMediaUpdate,
  deleteMedia,
  getGallery,
  getGalleryAlbumDetailMedia,
  getGalleryMedia,
  likeMedia,
} from './requests';
import { gallery, inAlbum } from './slice';
import { postGalleryAlbumAddMediaExecute } from './upload';

// Puts the file's type into the form in place of the file, so that the tests can recognise an
// upload by a text such as 'image/png'.
jest.mock('@/platform/upload', () => ({
  appendFile: (form: FormData, field: string, { type }: { type: string }) =>
    form.append(field, type),
}));

const tag = (id: number) => ({ id, name: `Ana ${id}`, locationX: 40, locationY: 20.5 });

// Covers a file refused outright and a file that was accepted but lost one of its two tags; both
// have to stay in the waiting list.
test('only what the server refused of an upload is sent again', async () => {
  const store = withSlice(gallery);
  const files = ['uno.jpg', 'dos.png', 'tres.mp4'];
  files.forEach((uri) => store.dispatch(albumMediaAdd({ uri, size: 1 })));
  const [first, second] = store.slice().album_media_new;
  store.dispatch(albumMediaUpdate(first!.key, { tags: [tag(8), tag(9)] }));
  store.dispatch(albumMediaUpdate(second!.key, { description: 'El patio' }));

  // While false, the server refuses the PNG and the tag of user 9; everything else succeeds.
  let works = false;
  // A request is counted before it is answered, so the first upload of a round gets id 71.
  const asked = serving(({ parts }) => {
    const { file, user } = Object.fromEntries(parts);
    if (!works && (file === 'image/png' || user === '9')) return { status: 500, body: {} };
    return { body: { id: 70 + asked.length } };
  });
  const send = async () => {
    // Emptied in place, because the handler above reads the length of this same array; each round
    // then lists only its own requests.
    asked.length = 0;
    // Read again for every round, so the second one passes on only what the first left behind.
    const { album_media_new } = store.slice();
    const { status } = await store.dispatch(postGalleryAlbumAddMediaExecute(5, album_media_new));
    // The last form part tells the requests apart: the file's type for an upload, the user's id
    // for a tag.
    const sent = asked.map(({ address, parts }) => [
      address.split('/galleries/')[1],
      String(parts.at(-1)![1]),
    ]);
    return { status, sent, left: store.slice().album_media_new.map(({ uri }) => uri) };
  };

  // All three files go first, then the tags of the one that became media 71. The JPEG stays in the
  // list only because tag 9 was refused; the video is done and gone.
  expect(await send()).toEqual({
    status: 'fail',
    sent: [
      ['album/5/media/', 'image/jpeg'],
      ['album/5/media/', 'image/png'],
      ['album/5/media/', 'video/mp4'],
      ['media/71/tags/', '8'],
      ['media/71/tags/', '9'],
    ],
    left: ['uno.jpg', 'dos.png'],
  });
  works = true;
  // The JPEG is not uploaded twice: its missing tag goes to media 71, the id from the first round.
  // Tag 8 is not repeated either.
  expect(await send()).toEqual({
    status: 'success',
    sent: [
      ['media/71/tags/', '9'],
      ['album/5/media/', 'image/png'],
    ],
    left: [],
  });
  // The second request is the PNG, whose description has outlived the refusal.
  expect(Object.fromEntries(asked[1]!.parts).description).toBe('El patio');
});

test('a file whose answer was lost is marked, as the album can have it', async () => {
  const store = withSlice(gallery);
  ['uno.jpg', 'dos.png'].forEach((uri) => store.dispatch(albumMediaAdd({ uri, size: 1 })));
  // Status 0 plays the lost answer for the PNG, while 413 is a clear refusal of the JPEG. Only the
  // first leaves it open whether the album has the file.
  serving(({ parts }) => ({ status: Object.fromEntries(parts).file === 'image/png' ? 0 : 413 }));
  const waiting = () => store.slice().album_media_new;
  const end = await store.dispatch(postGalleryAlbumAddMediaExecute(5, waiting()));
  expect(end).toMatchObject({ status: 'fail', cause: 'unsure' });
  expect(waiting().map(({ unsure }) => unsure)).toEqual([false, true]);
});

test('a late page of one album does not show in another', async () => {
  const store = withSlice(gallery);
  const asked = answering(page(1, 1), page(1, 2), page(2, 3));
  // Not awaited, so that album 6 is opened while the request for album 5 is still under way.
  const first = store.dispatch(getGalleryAlbumDetailMedia(5));
  await store.dispatch(getGalleryAlbumDetailMedia(6, 1, 2));
  // The id is given as a text here and as a number before; both must mean the same album, or its
  // second page would not be added to the first.
  await Promise.all([first, store.dispatch(getGalleryAlbumDetailMedia('6', 2, 2))]);
  // Item 1 was delivered for album 5, but album 6 had been opened by then.
  expect(inAlbum(store.slice(), 5).data).toEqual([]);
  expect(inAlbum(store.slice(), 6).data).toEqual([{ id: 2 }, { id: 3 }]);
  expect(asked.map(({ address }) => address.split('/album/')[1])).toEqual([
    '5/media/?page=1',
    '6/media/?page=1&first_media=2',
    '6/media/?page=2&first_media=2',
  ]);
});

test('what was added meanwhile stands once, and the newest can stand first', async () => {
  const store = withSlice(gallery);
  const pageOf = (pageCurrent: number, ...days: number[]) => ({
    body: {
      data: {
        results: days.map((id) => ({ id, created_date: `2026-03-0${id}T10:00:00` })),
        pageCurrent,
        hasNextPage: false,
        count: 3,
      },
    },
  });
  // The pages bring 1, 3 and then 3, 2. Item 3 is kept once, and sorting by date, newest first,
  // gives 3, 2, 1.
  answering(pageOf(1, 1, 3), pageOf(2, 3, 2));
  await store.dispatch(getGalleryAlbumDetailMedia(5));
  await store.dispatch(getGalleryAlbumDetailMedia(5, 2));
  store.dispatch(albumMediaSelected());
  expect(inAlbum(store.slice(), 5).data.map(({ id }) => id)).toEqual([3, 2, 1]);
});

// Each row holds a name, the action, the server's answer and the items expected afterwards in both
// lists.
test.each([
  ['a like', likeMedia(2, true), { body: { media: 2 } }, [{ id: 1 }, { id: 2, liked: true }]],
  [
    'a bookmark',
    postInteractionSocialGallery(2, 'HIGHLIGHTED', 'media'),
    { body: { value: true } },
    [{ id: 1 }, { id: 2, highlighted: true }],
  ],
  [
    'the bookmark of an album with the same id',
    postInteractionSocialGallery(2, 'HIGHLIGHTED'),
    { body: { value: true } },
    [{ id: 1 }, { id: 2 }],
  ],
  ['a deletion', deleteMedia(2), { status: 204 }, [{ id: 1 }]],
  ['a refused deletion', deleteMedia(2), { status: 403, body: {} }, [{ id: 1 }, { id: 2 }]],
])('an album and the photos of the children follow %s', async (_, step, answer, items) => {
  const store = withSlice(gallery);
  // The answers are used in the order of the dispatches below. The album has id 2, like one of the
  // media, which is what the row about the album's bookmark relies on.
  answering(page(1, 2), page(1, 1, 2), { body: [{ id: 1 }, { id: 2 }] }, answer);
  await store.dispatch(getGallery());
  await store.dispatch(getGalleryAlbumDetailMedia(5));
  await store.dispatch(getGalleryMedia());
  // The rows hold actions of different types, which the cast lets through to `dispatch`.
  await store.dispatch(step as never);
  expect(store.slice()).toMatchObject({ media: { data: items }, gallery_childs: items });
});
