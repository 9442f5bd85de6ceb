/*
 * Runs the requests of the offers against prepared answers and a store with the offers' slice,
 * then checks what was asked and what the store holds afterwards. Each test first lays out its
 * answers with answering, then dispatches, so the answers have to stand in the order of the
 * requests. The cases cover searching and paging, opening and marking, the parts of the form that
 * is sent, and the place of a saved offer in the list.
 */
import { selectInstance } from '@/core/navigation/openings';
import { postInteractionSocialWorkOffer, likeWorkOffer } from '@/core/publications/reactions';
import { answering } from '@/core/testing';
import { page, withSlice } from '@/core/testing/feature';
import type { LocalFile } from '@/platform/upload';

import {
  getWorkOffers,
  getWorkOffersDetail,
  postWorkOffersCreate,
  putWorkOffersCreate,
  type WorkOfferRecord,
} from './requests';
import { workoffers } from './slice';

/** A file shows as its type and the ending of its fresh name. */
jest.mock('@/platform/upload', () => ({
  // A leading run of 13 or more digits is cut from the name, so 1234567890123.jpg leaves .jpg and
  // the part reads "image/jpeg .jpg". With the digits left in, the expected parts could not be
  // written down beforehand.
  appendFile: (form: FormData, field: string, { name, type }: LocalFile) =>
    form.append(field, `${type} ${name.replace(/^\d{13,}/, '')}`),
}));

test('a search reaches the server whole, and only the newest one counts', async () => {
  const store = withSlice(workoffers);
  const asked = answering(page(1, 1), page(1, 2), page(2, 3));
  // Both searches are under way together. The second overtakes the first, so the offer with id 1
  // must not turn up in the list.
  await Promise.all([
    store.dispatch(getWorkOffers()),
    store.dispatch(getWorkOffers(1, 'mesa & silla', 4)),
  ]);
  // Page 2 of the same instance is added behind page 1, which gives the ids 2 and 3. Its empty
  // search text leaves search_text out of the address.
  await store.dispatch(getWorkOffers(2, '', 4));
  expect(asked.map(({ address }) => address.split('/work-offers/')[1])).toEqual([
    '?page=1',
    '?page=1&search_text=mesa%20%26%20silla&work_offer_instance=4',
    '?page=2&work_offer_instance=4',
  ]);
  expect(store.slice().data).toEqual([{ id: 2 }, { id: 3 }]);
  // Choosing an instance empties the list, since the offers in it were asked for another choice.
  store.dispatch(selectInstance('WorkOffers', 5));
  expect(store.slice().data).toEqual([]);
});

test('an offer that opens is seen, and its marks show in the list too', async () => {
  const store = withSlice(workoffers);
  answering(page(1, 1, 2), { body: { id: 1 } }, { body: { id: 2 } });
  await store.dispatch(getWorkOffers());
  // Both details are asked for at once, and the one asked for last, 2, stays as the open offer.
  await Promise.all([1, 2].map((id) => store.dispatch(getWorkOffersDetail(id))));
  expect(store.slice()).toMatchObject({
    data: [{ id: 1 }, { viewed: true }],
    workoffer: { id: 2 },
  });

  // The two marks are answered in different shapes, yet each must end as a plain true, both in the
  // row of the list and in the open offer.
  answering({ body: { new: 2 } }, { body: { value: true } });
  await store.dispatch(likeWorkOffer(2, true));
  await store.dispatch(postInteractionSocialWorkOffer(2, 'HIGHLIGHTED'));
  const marks = { id: 2, liked: true, highlighted: true };
  expect(store.slice()).toMatchObject({ data: [{ id: 1 }, marks], workoffer: marks });
});

const form: WorkOfferRecord = {
  receivers: [7, 8],
  title: 'Bicicleta',
  tags: ['usada'],
  description: 'Corta',
  body: 'Larga',
  category_id: 5,
  publication_date: '2030-01-02 08:30',
  published: false,
  post_on_facebook: true,
  post_on_twitter: false,
  sent_notification: true,
  globals: '[]',
  groups: 'G',
  routes_transport: 'R',
  groups_free_asociation: 'F',
  cover_image: { uri: 'file:///a/new.jpg' },
  cover_image_add: true,
  thumbnail: { uri: 'file:///a/small.png' },
  thumbnail_add: true,
  document: { uri: 'content://documents/12', name: 'Plan.pdf', type: 'application/pdf' },
  document_add: true,
  work_offer_instance: 4,
};

const texts = [
  ['receiver', '7'],
  ['receiver', '8'],
  ['title', 'Bicicleta'],
  ['tags', '["usada"]'],
  ['description', 'Corta'],
  ['category_id', '5'],
  ['publication_date', '2030-01-02 08:30'],
  ['body', 'Larga'],
  ['published', 'false'],
  ['post_on_facebook', 'true'],
  ['post_on_twitter', 'false'],
  ['sent_notification', 'true'],
];
const audience = [
  ['globals', '[]'],
  ['groups', 'G'],
  ['routes', 'R'],
  ['groups_free_asociation', 'F'],
];
const instance = ['work_offer_instance', '4'];
const byApp = ['update_app', 'true'];
const files = [
  ['cover_image', 'image/jpeg .jpg'],
  ['document', 'application/pdf .pdf'],
  ['thumbnail', 'image/png .png'],
];
/**
 * Three ways to leave a file or an instance out: a flag that is false although the picture is
 * still there, a document that is null although its flag is true, and an instance given as the
 * text 'null'.
 */
const unchanged = {
  ...form,
  cover_image_add: false,
  thumbnail_add: false,
  document: null,
  work_offer_instance: 'null',
};

// The parts are compared in order. A new offer has update_app after the audience and the instance,
// an edited one has it before them.
test.each([
  ['a new offer', postWorkOffersCreate(form), [...texts, ...audience, instance, byApp, ...files]],
  [
    'an edited one',
    putWorkOffersCreate(1, form),
    [...texts, byApp, ...audience, instance, ...files],
  ],
  ['no new file', postWorkOffersCreate(unchanged), [...texts, ...audience, byApp]],
])('the parts of the form: %s', async (_, step, parts) => {
  const asked = answering({ body: { id: 1 } });
  await withSlice(workoffers).dispatch(step);
  expect(asked[0]!.parts).toEqual(parts);
});

test('a new offer comes first, and an edited one keeps its place', async () => {
  const store = withSlice(workoffers);
  // One answer for each of the four dispatches below. The last one refuses the offer, which must
  // leave the list as it was.
  answering(
    page(1, 1, 2),
    { body: { id: 3 } },
    { body: { id: 2, title: 'Bicicleta' } },
    { status: 400 },
  );
  await store.dispatch(getWorkOffers());
  await store.dispatch(postWorkOffersCreate(form));
  await store.dispatch(putWorkOffersCreate(2, form));
  expect(await store.dispatch(postWorkOffersCreate(form))).toMatchObject({ status: 'fail' });
  expect(store.slice().data).toEqual([{ id: 3 }, { id: 1 }, { id: 2, title: 'Bicicleta' }]);
});
