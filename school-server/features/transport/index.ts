/*
 * Handles the school buses for two sides: parents, with their children's addresses, notices and
 * notes, and those who look after routes, with passengers, attendance and check lists. The
 * school's lists hold ids; `report`, `sentNotice` and `sentRoute` put people, routes and addresses
 * in their place on the way out, leaving the stored items as they are. Parents' listings go
 * through `children`, `child` or `isOwn`, and the admin answers find routes through `routesOf`.
 * Each answer is wrapped by `success`.
 */
import type { School } from '../../school.ts';
import { personOf } from '../../tools/content.ts';
import { day } from '../../tools/days.ts';
import { insist, isRector } from '../../tools/publications.ts';
import { type Answers, type Ask, found, headquarter, json, nextId } from '../../tools/table.ts';

import type { BusNote, BusNotice, BusRoute } from './seed.ts';

export { seed } from './seed.ts';

const base = '/es/api/v1/transports/';

/**
 * Without an argument `data` is an empty object, so the field is there even when there is nothing
 * to tell.
 */
const success = (data: unknown = {}) => ({ status: 'success', data });

const children = ({ user }: Ask) => user.profile.childrens;
/**
 * Searches the user's own children only and gives the stored id, which the strict comparisons
 * below need, as the address brings text.
 */
const child = (ask: Ask, id: unknown) => found(children(ask), id).id;
const isOwn = (ask: Ask, { passenger }: { passenger: number }) =>
  children(ask).some(({ id }) => id === passenger);

/**
 * Undefined when the child has no address marked as default.
 */
const addressOf = ({ childAddresses }: School, id: number) =>
  childAddresses.find((one) => one.child === id && one.default);

/** An item as the parent gets it: with what it is about in place of the ids. */
function report<Item extends BusNotice | BusNote>({ school }: Ask, item: Item) {
  const { id, name } = found(school.busRoutes, item.route);
  // The copy comes first, so the fuller route and passenger replace the ids of the same name.
  return { ...item, route: { id, name }, passenger: personOf(school, item.passenger) };
}
const sentNotice = (ask: Ask, notice: BusNotice) => ({
  ...report(ask, notice),
  address: ask.school.childAddresses.find(({ id }) => id === notice.address),
});

/** The routes that the user looks after; a rector looks after all of them. */
const routesOf = (ask: Ask) =>
  ask.school.busRoutes.filter(
    ({ assistant }) => isRector(ask) || assistant === ask.user.profile.id,
  );

/**
 * The lists of students and of those present are taken out here so that `route` goes out without
 * them.
 */
const sentRoute = ({ school }: Ask, { students, present, assistant, ...route }: BusRoute) => ({
  ...route,
  assistant: personOf(school, assistant),
});

/**
 * Compares the first ten characters as text, which puts year-month-day dates in the right order.
 * Both ends count, so a notice that starts and ends today is current.
 */
const isNow = ({ date_start, date_end }: BusNotice) =>
  date_start.slice(0, 10) <= day() && date_end.slice(0, 10) >= day();

function passengers(ask: Ask) {
  const { school } = ask;
  const route = found(routesOf(ask), ask.params.route);
  return route.students.map((id) => {
    // If several notices are current, the first in the list is the one shown.
    const notice = school.busNotices.find((one) => one.passenger === id && isNow(one));
    // The id joins route and child: route 4 and child 27 give 4027. It stays distinct as long as
    // child ids are below 1000. In the notice below, `route` is set back to the plain id that
    // `report` had replaced.
    return {
      id: route.id * 1000 + id,
      user: personOf(school, id),
      address: addressOf(school, id),
      attend: route.present.includes(id),
      has_notice: Boolean(notice),
      notices: notice ? { ...sentNotice(ask, notice), route: notice.route } : {},
      notes: school.busNotes.filter((note) => note.passenger === id && note.route === route.id),
    };
  });
}

/** What a parent sends about a child on a route; the address names both too. */
function ride({ params, json: sent, school }: Ask) {
  // The address brings text and the body may bring numbers, so both are compared as text.
  insist(params.route === String(sent.route_id) && params.child === String(sent.passenger_id));
  const route = found(school.busRoutes, params.route);
  // The list holds numbers, hence the conversion; the child must be a student of this very route.
  insist(route.students.includes(Number(params.child)));
  return { route: route.id, passenger: Number(params.child) };
}

/** Deletions are confirmed with a record. */
function removeOwn<Item extends BusNotice | BusNote>(ask: Ask, items: Item[], id: unknown) {
  const own = items.filter((item) => isOwn(ask, item));
  // The item is found among the user's own but removed from the full list, which works because
  // filtering keeps the same objects. `found` has to come before the removal: an index of -1 would
  // make `splice` take the last item.
  items.splice(items.indexOf(found(own, id)), 1);
  return success({ id });
}

export const answers: Answers = {
  'GET /es/api/v1/accounts/profile/childrens/': headquarter((ask) =>
    success(
      children(ask).map(({ id, email }) => ({
        ...personOf(ask.school, id),
        email,
      })),
    ),
  ),
  [`GET ${base}parent/childrens/:child/routes/`]: headquarter((ask) => {
    const id = child(ask, ask.params.child);
    const { busRoutes, busNotes, busNotices } = ask.school;
    // Counts the notices or notes of this child on one route; both kinds have the two fields it
    // reads.
    const count = (items: (BusNotice | BusNote)[], route: number) =>
      items.filter((item) => item.passenger === id && item.route === route).length;
    return success(
      busRoutes
        .filter(({ students }) => students.includes(id))
        .map(({ id: route, name, description, is_daymorning }) => ({
          id: route * 1000 + id,
          route: { id: route, name, description, is_daymorning },
          address: addressOf(ask.school, id),
          notes: count(busNotes, route),
          notice: count(busNotices, route),
        })),
    );
  }),
  [`GET ${base}parent/childrens/:child/address/`]: headquarter((ask) => {
    const id = child(ask, ask.params.child);
    return success(ask.school.childAddresses.filter((one) => one.child === id));
  }),
  [`POST ${base}parent/childrens/:child/address/`]: headquarter(
    json('name', 'address', 'description', 'default'),
    (ask) => {
      const { childAddresses } = ask.school;
      const id = child(ask, ask.params.child);
      // The id and the child come after the spread, so values of those names in the body can't
      // replace them.
      const made = { ...ask.json, id: nextId(childAddresses), child: id };
      // Clears the child's earlier default and leaves other children's alone: `&&=` touches only
      // addresses that are default now, and for those the comparison gives false just for this
      // child. It runs before the push, or the new address would lose its mark too.
      if (ask.json.default) childAddresses.forEach((one) => (one.default &&= one.child !== id));
      childAddresses.push(made as (typeof childAddresses)[number]);
      return success(made);
    },
  ),
  [`PUT ${base}parent/childrens/:child/address/`]: headquarter(json('address_id'), (ask) => {
    const id = child(ask, ask.params.child);
    const own = ask.school.childAddresses.filter((one) => one.child === id);
    // Looked up among this child's addresses, and before the loop, so that a failed search changes
    // no marks.
    const main = found(own, ask.json.address_id);
    // Leaves exactly one default, which `addressOf` then finds.
    for (const one of own) one.default = one === main;
    return success(main.id);
  }),
  [`GET ${base}parent/notice/`]: headquarter((ask) =>
    success(
      ask.school.busNotices
        .filter((item) => isOwn(ask, item))
        .map((notice) => sentNotice(ask, notice)),
    ),
  ),
  [`GET ${base}parent/note/`]: headquarter((ask) =>
    success(
      ask.school.busNotes.filter((item) => isOwn(ask, item)).map((note) => report(ask, note)),
    ),
  ),
  [`POST ${base}parent/:route/passengers/:child/notice/`]: headquarter(
    json('description', 'date_start', 'date_end', 'address_id', 'passenger_id', 'route_id'),
    (ask) => {
      const { busNotices, childAddresses } = ask.school;
      const { description, date_start, date_end, address_id } = ask.json;
      // Built in full before it is stored: if `ride` or the address lookup throws, the list stays
      // as it was.
      const notice: BusNotice = {
        ...ride(ask),
        id: nextId(busNotices),
        description: String(description),
        date_start: String(date_start),
        date_end: String(date_end),
        address: found(childAddresses, address_id).id,
        type: 1,
        is_received: false,
      };
      busNotices.push(notice);
      return success(sentNotice(ask, notice));
    },
  ),
  [`POST ${base}parent/:route/passengers/:child/note/`]: headquarter(
    json('note', 'date', 'passenger_id', 'route_id'),
    (ask) => {
      const { busNotes } = ask.school;
      const { note: text, date } = ask.json;
      // `ride` supplies the route and passenger as the stored numeric ids, which the counts and
      // passenger lists compare strictly.
      const note: BusNote = {
        ...ride(ask),
        id: nextId(busNotes),
        note: String(text),
        date: String(date),
      };
      busNotes.push(note);
      return success(report(ask, note));
    },
  ),
  [`DELETE ${base}parent/:route/passengers/:child/notice/`]: headquarter(json('notice_id'), (ask) =>
    removeOwn(ask, ask.school.busNotices, ask.json.notice_id),
  ),
  [`DELETE ${base}parent/:route/passengers/:child/note/`]: headquarter(json('note_id'), (ask) =>
    removeOwn(ask, ask.school.busNotes, ask.json.note_id),
  ),
  [`GET ${base}admin/`]: headquarter((ask) =>
    success(routesOf(ask).map((route) => sentRoute(ask, route))),
  ),
  [`GET ${base}admin/:route/passengers/`]: headquarter((ask) => success(passengers(ask))),
  [`PUT ${base}admin/:route/passengers/`]: headquarter(json('passengers'), (ask) => {
    const sent = ask.json.passengers as { user_id: number; attend: boolean }[];
    const route = found(routesOf(ask), ask.params.route);
    // Replaces the whole attendance, so a child left out of the body counts as absent. Sending 5
    // with attend true and 6 with false leaves [5].
    route.present = sent.filter(({ attend }) => attend).map(({ user_id }) => user_id);
    return success();
  }),
  [`GET ${base}questions/`]: headquarter(({ school }) => success(school.checkListQuestions)),
  [`POST ${base}questions/answer-check/`]: headquarter(
    json('bus_id', 'type_day', 'user_id', 'answers'),
    (ask) => {
      ask.school.checkLists.push(ask.json);
      // A check list belongs to a bus, so every route that uses the bus is marked. The comparison
      // is strict: an id of another type marks none, though the list has been stored.
      const routes = ask.school.busRoutes.filter(({ bus }) => bus === ask.json.bus_id);
      for (const route of routes) route.have_checklist = true;
      return success();
    },
  ),
};
