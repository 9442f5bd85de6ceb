/*
 * Lists, shows, creates and edits job offers, which live in the school's offers. Reading goes
 * through the offers visible to the user and then through the conversion into what the app
 * receives. Creating and editing share one reader of the form, so both treat the status, category
 * and files alike. A stored offer refers to people by id; they are looked up when it is sent.
 */
import { personOf } from '../content.ts';
import {
  absolute,
  allows,
  announce,
  audienceOf,
  audienceParts,
  choice,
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
} from '../publications.ts';
import { type Offer, review } from '../seed/offers.ts';
import {
  type Answers,
  type Ask,
  created,
  form,
  found,
  headquarter,
  visitorOrMember,
} from '../table.ts';

const base = '/es/api/v1/news/work-offers/';

/**
 * An offer without a contact person is sent with null, and no person is looked up for it.
 */
function contactOf({ school }: Ask, id: number | null) {
  if (!id) return null;
  const { first_name, last_name } = personOf(school, id);
  return { pk: id, first_name, last_name };
}

export const sentOffer = (ask: Ask) => (offer: Offer) => {
  // The contact is taken out because it goes out under another name, as the person instead of the
  // bare id.
  const { contact, ...item } = offer;
  return {
    ...personal(ask, 'news', item),
    created_by: personOf(ask.school, item.created_by),
    user_receiving_message: contactOf(ask, contact),
    document: absolute(ask, item.document),
    thumbnail: absolute(ask, item.thumbnail),
    // The app offers to edit whatever has this flag.
    update_app: item.update_app && mayEdit(ask, offer, 'can_be_rector'),
  };
};

/** The offers that the user sees: those in review or rejected only as author or rector. */
export const offersOf = (ask: Ask) =>
  visible(ask, ask.school.offers, ({ status }) => status === review.accepted).sort(newestFirst);

/**
 * The status is set anew at every save. When somebody other than a rector edits an accepted offer,
 * it becomes pending again and no longer counts as accepted in the list.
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

export const offers: Answers = {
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
      insist(allows(ask, 'add_workoffer'));
      const { school, form: sent } = ask;
      // The empty pictures, document and contact come first, so that values read from the form
      // replace them.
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
      // The last argument tells whether the offer is already accepted, which a new one is when a
      // rector writes it.
      announce(ask, 'news', 'workoffers', offer, offer.status === review.accepted);
      return created(sentOffer(ask)(offer));
    },
  ),
  [`PUT ${base}:id/`]: headquarter(
    form(...texts, 'update_app', ...audienceParts, 'work_offer_instance?', ...files),
    (ask) => {
      // The search covers the whole store, not just the offers visible to the user; the right to
      // edit is checked on the offer found.
      const offer = found(ask.school.offers, ask.params.id);
      insist(mayEdit(ask, offer, 'can_be_rector'));
      // The form starts without the audience, so that an empty one is no choice.
      const audience = audienceOf(ask) ?? offer.audience;
      // The stored object is changed in place and keeps its position in the list. The audience
      // stands last, so it wins over one that the form reader might bring.
      return sentOffer(ask)(Object.assign(offer, written(ask), { audience }));
    },
  ),
};
