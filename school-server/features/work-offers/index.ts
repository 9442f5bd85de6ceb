/*
 * Publishes work offers: lists them, takes new ones and edits, and manages their pictures. Offers
 * live in school.offers, the newest first. What a user enters passes through written, which also
 * decides whether the offer is accepted at once or waits for review; what goes out as an offer
 * passes through sentOffer, which fits it to the person asking. Visitors can read, while changes
 * depend on insist and the permissions.
 */
import type { Banner, BadgeCounter } from '../../people/people.ts';
import { type Permissions, staff } from '../../people/permissions.ts';
import { personOf } from '../../tools/content.ts';
import {
  absolute,
  allows,
  announce,
  audienceOf,
  audienceParts,
  choice,
  countsOpened,
  drafted,
  entered,
  insist,
  isRector,
  kept,
  listed,
  mayEdit,
  newestFirst,
  openToVisitors,
  outletParts,
  personal,
  visible,
} from '../../tools/publications.ts';
import {
  type Answers,
  type Ask,
  created,
  deleted,
  form,
  found,
  headquarter,
  keep,
  nextId,
  remove,
  visitorOrMember,
} from '../../tools/table.ts';

import { type Offer, review } from './seed.ts';

export { seed } from './seed.ts';

const base = '/es/api/v1/news/work-offers/';
/** The app treats an offer as news, wherever it likes, comments or opens it. */
const board = { path: '/es/api/v1/news/', receiver: 'news', counter: 'workoffers' };

export const counters: BadgeCounter[] = [{ model: 'workoffers', instance: 1, dcount: 2 }];

export const banners: Banner[] = [
  { screen: 'workoffers', instance: 1, image: '/media/banners/store.svg' },
];

export const permissions: Permissions = {
  add_workoffer: [...staff, 'parent'],
  can_share_outside_Workoffer: staff,
  share_workoffer: [...staff, 'parent'],
};

/**
 * An offer without a contact gives null, and so does id 0.
 */
function contactOf({ school }: Ask, id: number | null) {
  if (!id) return null;
  const { first_name, last_name } = personOf(school, id);
  return { pk: id, first_name, last_name };
}

/**
 * Takes the request first and the offer second, so that the result can be handed to a list as a
 * mapper. The contact is split off to keep the bare id out of the answer, where
 * user_receiving_message holds the person instead.
 */
const sentOffer = (ask: Ask) => (offer: Offer) => {
  const { contact, ...item } = offer;
  return {
    ...personal(ask, board, item),
    created_by: personOf(ask.school, item.created_by),
    user_receiving_message: contactOf(ask, contact),
    document: absolute(ask, item.document),
    thumbnail: absolute(ask, item.thumbnail),
    // The app offers to edit whatever has this flag.
    update_app: item.update_app && mayEdit(ask, offer, 'can_be_rector'),
  };
};

/** The offers that the user sees: those in review or rejected only as author or rector. */
const offersOf = (ask: Ask) =>
  visible(ask, ask.school.offers, ({ status }) => status === review.accepted).sort(newestFirst);

export const opened = { news: countsOpened(board, ({ offers }) => offers) };

export const timeline = (ask: Ask) =>
  offersOf(ask).map((item) => ({ ...sentOffer(ask)(item), model: 'workoffer' }));

/**
 * Serves both creating and editing, so the status is set anew each time: when an author who is not
 * a rector edits an accepted offer, it goes back to pending. The tags arrive as JSON text, and
 * malformed text throws.
 */
const written = (ask: Ask) => ({
  ...entered(ask),
  tags: JSON.parse(ask.form.text('tags')) as string[],
  category_id: choice(ask.form.text('category_id')),
  status: isRector(ask) ? review.accepted : review.pending,
  update_app: true,
  ...kept(ask, 'cover_image', 'document', 'thumbnail'),
});

const texts = [
  'receiver*',
  'title',
  'tags',
  'description',
  'category_id',
  'publication_date',
  'body',
  'published',
  ...outletParts,
];
const files = ['cover_image@?', 'document@?', 'thumbnail@?'];

export const answers: Answers = {
  [`GET ${base}?page&search_text?&work_offer_instance?`]: visitorOrMember(
    openToVisitors((ask) =>
      listed(offersOf(ask), ask, ask.query.work_offer_instance, sentOffer(ask)),
    ),
  ),
  [`GET ${base}:id/`]: visitorOrMember(
    openToVisitors((ask) => sentOffer(ask)(found(offersOf(ask), ask.params.id))),
  ),
  [`POST ${base}`]: headquarter(
    form(...texts, ...audienceParts, 'work_offer_instance?', 'update_app', ...files),
    (ask) => {
      // Comes before the id counter moves and the offer is stored.
      insist(allows(ask, 'add_workoffer'));
      const { school, form: sent } = ask;
      // The order of the spreads matters: the blank files come before written, so that any file it
      // brings replaces them.
      const offer: Offer = {
        ...drafted(ask, school.nextNewsId++, sent.text('work_offer_instance')),
        cover_image: '',
        thumbnail: '',
        document: '',
        media: [],
        contact: null,
        ...written(ask),
      };
      school.offers.unshift(offer);
      // The last argument is true only for an accepted offer, so one by an author who is not a
      // rector is passed on as not yet accepted.
      announce(ask, board, offer, offer.status === review.accepted);
      return created(sentOffer(ask)(offer));
    },
  ),
  [`PUT ${base}:id/`]: headquarter(
    form(...texts, 'update_app', ...audienceParts, 'work_offer_instance?', ...files),
    (ask) => {
      const offer = found(ask.school.offers, ask.params.id);
      insist(mayEdit(ask, offer, 'can_be_rector'));
      // The form starts without the audience, so that an empty one is no choice.
      const audience = audienceOf(ask) ?? offer.audience;
      // Changes the stored offer in place, so fields that the form does not bring, such as contact
      // and media, stay. The audience comes last to win over whatever written holds.
      return sentOffer(ask)(Object.assign(offer, written(ask), { audience }));
    },
  ),
  // The pictures of an offer, which come one by one.
  'POST /es/api/v1/news/media/': headquarter(form('news', 'file@'), (ask) => {
    const { school, form: sent } = ask;
    const offer = found(school.offers, sent.text('news'));
    const upload = sent.file('file');
    insist(mayEdit(ask, offer, 'can_be_rector'));
    // A missing file ends here too, as undefined is negated to true; the answer is then status 0
    // rather than an error.
    if (!upload?.type.startsWith('image/')) return { status: 0 };
    // The id is drawn from the pictures of all offers, not just this one, because deleting names a
    // picture without its offer.
    const media = {
      id: nextId(school.offers.flatMap((one) => one.media)),
      file: keep(school, upload),
    };
    offer.media.push(media);
    return { status: 1, ...media };
  }),
  'DELETE /es/api/v1/news/media/:media/': headquarter((ask) => {
    const { school, params } = ask;
    const { id } = found(
      school.offers.flatMap(({ media }) => media),
      params.media,
    );
    // Finds the offer that owns the picture, since the right to delete it is the right to edit
    // that offer.
    const offer = school.offers.find(({ media }) => media.some((one) => one.id === id));
    insist(Boolean(offer && mayEdit(ask, offer, 'can_be_rector')));
    return offer ? remove(offer.media, id) : deleted;
  }),
};
