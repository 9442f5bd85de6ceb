/*
 * Lets staff file HR requests and follow them, and lets the rector list and decide them. A POST
 * turns the form into a stored request, with `chosen` replacing the ids of options by their
 * records. `listed` gives the short view for lists and `whole` extends it for details. A decision
 * changes the stored request itself, so its requester sees it on the next reading. The remaining
 * routes serve the options of the forms or give fixed replies.
 */
import { everybody, type Permissions, staff } from '../../people/permissions.ts';
import { profileOf } from '../../tools/accounts.ts';
import { absolute, insist, isRector } from '../../tools/publications.ts';
import {
  type Answers,
  type Ask,
  type BodyRule,
  created,
  Form,
  form,
  found,
  headquarter,
  keep,
  nextId,
  page,
  token,
} from '../../tools/table.ts';
import { matches } from '../../tools/text.ts';

import { offers, requestStates, type StaffRequest } from './seed.ts';

export { seed } from './seed.ts';

export const permissions: Permissions = {
  can_request_family_day: everybody,
  can_request_holydays: staff,
  can_see_requests_and_noveltys: ['rector'],
};

const base = '/es/api/v1/request_and_novelty/';

/**
 * Without a profile for the id, the names and the bio come out as empty strings, so a list can
 * still show the request.
 */
function person({ school }: Ask, id: number) {
  const { first_name = '', last_name = '', bio = '' } = profileOf(school, id) ?? {};
  return { first_name, last_name, bio };
}

const categoryOf = ({ school }: Ask, id: unknown) => found(school.requestCategories, id);

/** A request as the lists show it. */
function listed(ask: Ask, { id, category, wish, state, requester }: StaffRequest) {
  // The form's fields and the requirements are split off only to keep them out of the list;
  // `whole` puts the full category back.
  const { form_components, requirements, ...category_data } = categoryOf(ask, category);
  const { date_to_request, init_date, end_date } = wish;
  return {
    id,
    category_data,
    date_to_request,
    init_date,
    end_date,
    status: { status: state },
    user: person(ask, requester),
  };
}

function whole(ask: Ask, request: StaffRequest) {
  // The order of the spreads below matters. The wish holds the raw texts of the form, `boss` among
  // them, so the stored values have to come after it to win. `status.created_on` gives the time of
  // the decision once there is one, and until then that of the request.
  const { category, wish, state, changed, created_on, text_pending } = request;
  const files = (paths: string[]) => paths.map((path) => ({ attached: absolute(ask, path) }));
  return {
    ...listed(ask, request),
    ...wish,
    category_data: categoryOf(ask, category),
    status: {
      status: state,
      changed_by: changed && person(ask, changed.by),
      created_on: changed?.on ?? created_on,
    },
    created_on,
    boss: request.boss,
    text_pending,
    attached: files(request.attached),
    attached_answer: files(request.attached_answer),
    date_visit: changed?.on,
  };
}

/**
 * The detail route searches only this list, so a user cannot open somebody else's request through
 * it.
 */
const ownOf = ({ school, user }: Ask) =>
  school.staffRequests.filter(({ requester }) => requester === user.profile.id);

/** Those that the user decides on. */
function reviewedBy(ask: Ask) {
  // The check comes before the requests are handed out, so the list and the decision that start
  // from here stop at once for anybody but the rector.
  insist(isRector(ask));
  return ask.school.staffRequests;
}

/**
 * Highest id first. `sort` works in place, but both callers pass an array fresh from `filter`, so
 * the school's own list keeps its order.
 */
const byId = (one: StaffRequest, other: StaffRequest) => other.id - one.id;

/**
 * Items with `requirements` are copied with a full address; the shared `offers` keep their
 * relative paths.
 */
const list = (name: keyof typeof offers) =>
  token((ask) =>
    offers[name].map((item) =>
      'requirements' in item ? { ...item, requirements: absolute(ask, item.requirements) } : item,
    ),
  );

const otherParts = form(
  'category',
  'date_to_request?',
  'birth_date?',
  'date_five_year?',
  'date_marriague?',
  'date_replacement?',
  'init_date?',
  'time_permission?',
  'time_replacement?',
  'end_date?',
  'economic_assistance_type?',
  'license_type?',
  'time?',
  'time_end?',
  'attacheds@*',
  'boss?',
  'another_description?',
  'reason_permission_type?',
  'description?',
  'sizes*',
  'childrens_id?',
  'childrens_id2?',
);

/** Each supply is followed by its quantity, whose name holds the supply's id. */
const requestForm: BodyRule = {
  kind: 'form',
  // Names such as `supplies_number_quantity[12]` vary with the supply, so no fixed list can hold
  // them. Everything with that prefix is set aside, and `otherParts` checks the remaining parts.
  check: ({ json, form: { parts } }) => {
    const others = parts.filter(({ name }) => !name.startsWith('supplies_number'));
    return otherParts.check({ json, form: new Form(others) });
  },
};

/**
 * Looks up the options behind the posted ids, so that the stored request carries names and not
 * just numbers.
 */
function chosen({ form: sent }: Ask) {
  // Form values are text, so ids are compared as strings. No match gives null.
  const one = <Item extends { id: number }>(items: Item[], name: string) =>
    items.find(({ id }) => String(id) === sent.text(name)) ?? null;
  // A size's id is enough to find its garment: '311' is size M of 'Camisa'.
  const sizes = sent
    .all('sizes')
    .map((size) =>
      offers.clothing
        .flatMap((item) => item.sizes.map((its) => ({ ...its, item: item.name })))
        .find(({ id }) => String(id) === size),
    );
  // Each supply id leads to its own quantity: '12' gives 'Marcadores' with the number under
  // `supplies_number_quantity[12]`. An empty `childrens_id2` is read as an empty list, since
  // `JSON.parse` throws on empty text.
  return {
    license_type_data: one(offers.licences, 'license_type'),
    economic_assistance_type_data: one(offers.assistances, 'economic_assistance_type'),
    reason_permission_data: one(offers.reasons, 'reason_permission_type'),
    supplies_number: sent.all('supplies_number').map((id) => ({
      supply_data: offers.supplies.find((supply) => String(supply.id) === id),
      quantity: Number(sent.text(`supplies_number_quantity[${id}]`)),
    })),
    implements_size: sizes.map((size) => ({
      implement: { implement_type: { name: size?.item }, gender: { name: '' } },
      size: size?.size,
    })),
    childrens2: JSON.parse(sent.text('childrens_id2') || '[]') as unknown,
  };
}

const fine = { status: true, message: '' };

export const answers: Answers = {
  [`GET ${base}?page`]: headquarter((ask) => {
    // Paging comes first, so only the requests on the page are turned into their listed form.
    const { results, ...rest } = page(ownOf(ask).sort(byId), ask.query);
    return { data: { ...rest, results: results.map((one) => listed(ask, one)) } };
  }),
  [`POST ${base}`]: headquarter(requestForm, (ask) => {
    const { school, user, form: sent } = ask;
    // Parts without a value are left out here; files are gathered separately under `attached`.
    const texts = sent.parts.filter(({ value }) => value !== undefined);
    // `chosen` is spread after the texts because both can hold `supplies_number`, and the list of
    // supplies must replace the raw id. A name sent several times keeps only its last text, so the
    // full set of sizes is found in `implements_size`. An empty or non-numeric boss becomes null.
    // The request starts as pending, state 2, never as a draft.
    const request: StaffRequest = {
      id: nextId(school.staffRequests),
      category: categoryOf(ask, sent.text('category')).id,
      requester: user.profile.id,
      boss: Number(sent.text('boss')) || null,
      wish: {
        ...Object.fromEntries(texts.map(({ name, value }) => [name, value])),
        ...chosen(ask),
      },
      state: 2,
      changed: null,
      created_on: new Date().toISOString(),
      text_pending: '',
      attached: sent.parts.flatMap(({ file }) => (file ? [keep(school, file)] : [])),
      attached_answer: [],
    };
    school.staffRequests.push(request);
    return created(listed(ask, request));
  }),
  [`GET ${base}:id/`]: token((ask) => whole(ask, found(ownOf(ask), ask.params.id))),
  [`GET ${base}category/`]: headquarter(({ school }) => {
    const results = school.requestCategories.map(
      ({ form_components, requirements, ...category }) => category,
    );
    return { data: page(results, {}, results.length) };
  }),
  [`GET ${base}category/five_year/:profile/`]: token(() => ({ status: true })),
  [`GET ${base}week/request/:type/`]: headquarter(() => ({ data: [] })),
  [`GET ${base}ran_category/`]: headquarter(({ school }) =>
    school.requestCategories.map(({ id, name }) => ({ id, name })),
  ),
  [`GET ${base}states/`]: headquarter(() => requestStates),
  [`GET ${base}admin/?page&is_active?&category?&search?`]: headquarter((ask) => {
    // Despite its name, `is_active` carries the id of a state: '2' keeps the pending requests.
    // `category` may list several ids, as in '2,3'. A filter that is absent or empty lets
    // everything through.
    const { is_active, category, search } = ask.query;
    const wanted = reviewedBy(ask).filter((one) => {
      const { first_name, last_name } = person(ask, one.requester);
      return (
        matches(`${first_name} ${last_name}`, search) &&
        (!is_active || one.state === Number(is_active)) &&
        (!category || category.split(',').includes(String(one.category)))
      );
    });
    const { results, ...rest } = page(wanted.sort(byId), ask.query);
    return { data: { ...rest, results: results.map((one) => listed(ask, one)) } };
  }),
  [`GET ${base}admin/:id/`]: token((ask) => {
    const request = found(ask.school.staffRequests, ask.params.id);
    // The detail comes as the single item of an array, and `boss` is a person here, where `whole`
    // gives the id. A null boss stays null.
    return [{ ...whole(ask, request), boss: request.boss && person(ask, request.boss) }];
  }),
  [`PUT ${base}admin/:id/`]: headquarter(
    form('save_status', 'description?', 'attached_file@*'),
    (ask) => {
      const { school, user, form: sent } = ask;
      // The request is looked up before any file is kept, so an unauthorised user's upload leaves
      // nothing behind.
      const request = found(reviewedBy(ask), ask.params.id);
      // Writes into the stored object. Deciding again replaces the earlier text, author, time and
      // files instead of adding to them.
      Object.assign(request, {
        state: Number(sent.text('save_status')),
        text_pending: sent.text('description'),
        changed: { by: user.profile.id, on: new Date().toISOString() },
        attached_answer: sent.parts.flatMap(({ file }) => (file ? [keep(school, file)] : [])),
      });
      return { status: 1, message: '' };
    },
  ),
  [`GET ${base}category/:id/`]: token((ask) => {
    const category = categoryOf(ask, ask.params.id);
    // A copy takes the full address, so the stored category keeps its relative path whatever
    // origin is asked.
    return { ...category, requirements: absolute(ask, category.requirements) };
  }),
  [`GET ${base}reason_permission/`]: list('reasons'),
  [`GET ${base}supplies/`]: list('supplies'),
  [`GET ${base}genders/`]: list('genders'),
  [`GET ${base}licences/`]: list('licences'),
  [`GET ${base}economic_assistance/`]: list('assistances'),
  [`GET ${base}implements/?gender`]: list('clothing'),
  [`GET ${base}bosses/`]: token(({ school }) =>
    school.accounts
      .filter(({ profile }) => ['rectora', 'ernesto.rojas'].includes(profile.username))
      .map(({ profile: { id, first_name, last_name } }) => ({ id, first_name, last_name })),
  ),
  [`GET ${base}children_user/`]: token(({ user }) => [
    {
      childrens: user.profile.childrens.map(({ id, first_name, last_name }) => ({
        id,
        first_name,
        last_name,
        group_info: { name: 'Séptimo A' },
      })),
    },
  ]),
  [`GET ${base}can_fill/?fix_id`]: token(() => ({ result: 1 })),
  [`GET ${base}days_range/:category/`]: token(() => ({ status: false, range_days: 15 })),
  [`GET ${base}category/attach/:category/`]: token(() => fine),
  [`GET ${base}category/not_used/:category/?date_request&date_init&date_end`]: token(() => fine),
  [`GET ${base}date_used/request/:category/?date_request&reason_permission`]: token(() => fine),
  [`GET ${base}birth_date/:category/?date_of_birth`]: token(() => ({ ...fine, status2: 2 })),
  'POST /es/api/v1/certificate/create_certificate/': headquarter(
    form('addressed_to', 'salary'),
    (ask) => ({ pdf: absolute(ask, '/media/documents/certificado-laboral.pdf') }),
  ),
};
