/*
 * Checks the coffee shop slice together with its requests, against prepared server answers. Each
 * test dispatches real request actions on a store with this slice, then compares either the state
 * or the addresses and form parts that were asked. The answers are used up in the order in which
 * they are listed, so the order of the dispatches matters.
 */
import { selectInstance } from '@/core/navigation/openings';
import { likeCoffeeShops, postInteractionSocialCoffeshops } from '@/core/publications/reactions';
import { answering } from '@/core/testing';
import { page, withSlice } from '@/core/testing/feature';

import {
  type CoffeeshopRecord,
  getCoffeeshops,
  getCoffeeshopsBoard,
  getCoffeeshopsDetail,
  postCoffeeshopsCreate,
  putCoffeeshopsEdit,
} from './requests';
import { coffeeshops } from './slice';

/**
 * A complete form with both files marked as new; the cases below derive from it what a creation
 * and an edit send.
 */
const form: CoffeeshopRecord = {
  receivers: [7],
  date: '2030-01-02',
  date_end: '2030-01-04',
  title: 'Almuerzo',
  snack: '',
  lunch: '',
  description: 'Corta',
  body: 'Sopa',
  published: true,
  post_on_facebook: true,
  post_on_twitter: false,
  sent_notification: false,
  publication_date: '',
  globals: '[]',
  groups: 'G',
  routes_transport: 'R',
  groups_free_asociation: 'F',
  image: { uri: 'file:///a/new.jpg' },
  image_add: true,
  document: { uri: 'content://documents/12', name: 'Carta.pdf', type: 'application/pdf' },
  document_add: true,
};

test('the slice holds the page that came last, of the board that was chosen', async () => {
  const store = withSlice(coffeeshops);
  // Five answers for five requests: the creation, page 1, page 2, an empty body, and page 1 of the
  // chosen board.
  const asked = answering({ body: { id: 9 } }, page(1, 1), page(2, 2), { body: {} }, page(1, 3));
  await store.dispatch(postCoffeeshopsCreate(form, null));
  // A created menu is not put into the list by its answer.
  expect(store.slice().data).toEqual([]);

  await store.dispatch(getCoffeeshops());
  store.dispatch(selectInstance('Coffeeshops', 4));
  // Choosing a board empties the list at once, before anything of that board has come.
  expect(store.slice().data).toEqual([]);
  await store.dispatch(getCoffeeshopsBoard({ page: 2, instance: 4 }));
  await store.dispatch(getCoffeeshopsBoard({ page: 3, instance: null }));
  // The request for page 3 was answered without a page, so page 2 stays in place.
  expect(store.slice().data).toMatchObject({ results: [{ id: 2 }], pageCurrent: 2 });
  await store.dispatch(getCoffeeshops(true));
  expect(store.slice().data).toMatchObject({ results: [{ id: 3 }] });
  // The creation is skipped by slice(1). The last address names instance 4 although that call was
  // not given one: it comes from the board chosen above. With a null instance the parameter is
  // left out.
  expect(asked.slice(1).map(({ address }) => address.split('/coffee-shops/')[1])).toEqual([
    '?page=1',
    '?coffeeshop_instance=4&paginated=true&page=2',
    '?paginated=true&page=3',
    '?coffeeshop_instance=4&paginated=true&page=1',
  ]);
});

test('the marks of a menu show in its detail and in the list', async () => {
  const store = withSlice(coffeeshops);
  answering(page(1, 1, 2), { body: { id: 1 } }, { body: { id: 2 } });
  await store.dispatch(getCoffeeshops());
  // Both details are asked for, and menu 2 is the one held afterwards, as the final comparison
  // shows.
  await Promise.all([1, 2].map((id) => store.dispatch(getCoffeeshopsDetail(id))));

  // The second like fails with status 500 and must leave the mark of the first in place.
  answering({ body: { coffeeshop: 2 } }, { status: 500, body: {} }, { body: { value: true } });
  await store.dispatch(likeCoffeeShops(2, true));
  await store.dispatch(likeCoffeeShops(2, true));
  await store.dispatch(postInteractionSocialCoffeshops(2, 'HIGHLIGHTED'));
  const marked = { id: 2, liked: true, highlighted: true };
  expect(store.slice()).toMatchObject({
    data: { results: [{ id: 1 }, marked] },
    coffeeshop: marked,
  });
});

/**
 * The parts that a creation and an edit have in common, in the order in which they are sent;
 * toEqual compares the order too.
 */
const texts = [
  ['date', '2030-01-02'],
  ['date_end', '2030-01-04'],
  ['title', 'Almuerzo'],
  ['snack', ''],
  ['lunch', ''],
  ['description', 'Corta'],
  ['body', 'Sopa'],
  ['published', 'true'],
];
/**
 * Only the presence of a file part is checked, not what it contains.
 */
const files = ['image', 'document'].map((name) => [name, expect.anything()]);

// A creation turns receivers [7] into the part receiver with '7', sends routes_transport as routes
// and writes a null instance as the text 'null'. An edit sends none of these. In the last case the
// form still holds both files, but with their flags false neither is sent.
test.each([
  [
    'a new menu',
    postCoffeeshopsCreate(form, null),
    [
      ['receiver', '7'],
      ...texts,
      ['post_on_facebook', 'true'],
      ['post_on_twitter', 'false'],
      ['sent_notification', 'false'],
      ['publication_date', ''],
      ['globals', '[]'],
      ['groups', 'G'],
      ['routes', 'R'],
      ['groups_free_asociation', 'F'],
      ['coffeeshop_instance', 'null'],
      ...files,
    ],
  ],
  ['an edited one', putCoffeeshopsEdit(1, form), [...texts, ['publication_date', ''], ...files]],
  [
    'no new file',
    putCoffeeshopsEdit(1, { ...form, image_add: false, document_add: false }),
    [...texts, ['publication_date', '']],
  ],
])('the parts of the form: %s', async (_, step, parts) => {
  const asked = answering({ body: { id: 1 } });
  await withSlice(coffeeshops).dispatch(step);
  expect(asked[0]!.parts).toEqual(parts);
});
