/*
 * Describes the calls to the server for both sides of the transport feature: the families with
 * their children, addresses, notices and notes, and the staff with routes, attendance and the
 * check list. Each function given to request returns a plain description with the method and
 * address, the body if there is one, and a take function that reads the answer. Readings use
 * successOf, and writings use doneWith and name in changes the route whose lists they alter.
 * Screens give those same names to useFreshBoard and useSavedElsewhere, so a write with the wrong
 * name would not match the lists it concerns.
 */
import { RouteNames } from '@/core/navigation/routeNames';
import {
  doneWith,
  idOf,
  itemOf,
  listOf,
  listWith,
  recordOf,
  successOf,
} from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { request } from '@/core/server/request';
import type { Child } from '@/core/session/types';

import type { CheckListBody } from './checkList';
import type {
  CheckListQuestion,
  TransportAddress,
  TransportChildRoute,
  TransportNote,
  TransportNotice,
  TransportPassenger,
  TransportRoute,
} from './types';

const { PROFILE, TRANSPORT } = APIRoutes;

/** The parents' lists, the addresses of one child, and the routes of the staff. */
const {
  TRANSPORT: FAMILY,
  TRANSPORT_CHILDRENS_ADDRESS: ADDRESSES,
  TRANSPORT_ADMIN: STAFF,
} = RouteNames;

/**
 * Reading the passengers and saving their attendance share this address and differ in the method
 * alone. Route 7 gives the path admin/7/passengers/ after the base.
 */
const passengersOf = (route_id: Id) => `${TRANSPORT}admin/${route_id}/passengers/`;
/**
 * The end picks what is meant of the child: childAt(5, 'routes') ends in
 * parent/childrens/5/routes/. The closing slash is added here, so the end is passed without one.
 */
const childAt = (user_id: Id, end: string) => `${TRANSPORT}parent/childrens/${user_id}/${end}/`;
/**
 * Route and passenger together make a ride: rideAt(7, 3, 'note') ends in
 * parent/7/passengers/3/note/. The order of the two ids matters, and as both are of type Id, the
 * compiler does not notice when they are swapped.
 */
const rideAt = (route_id: Id, passenger_id: Id, end: string) =>
  `${TRANSPORT}parent/${route_id}/passengers/${passenger_id}/${end}/`;

/** The routes that the user looks after. */
export const getTransportRoutes = request('TRANSPORTS_ROUTES', (signal?: AbortSignal) => ({
  get: `${TRANSPORT}admin/`,
  take: successOf(listOf<Omit<TransportRoute, 'passengers'>>),
  signal,
}));

/**
 * Turns attend into a real boolean for each passenger, so that a missing or null value reads as
 * absent. The attendance screen relies on this when it flips the value and when it sends it back.
 */
export const getTransportRoutesPassenger = request(
  'TRANSPORTS_ROUTES_PASSENGERS',
  (route_id: Id, signal?: AbortSignal) => ({
    get: passengersOf(route_id),
    take: successOf(
      listWith<TransportPassenger>((passenger) => ({
        ...passenger,
        attend: Boolean(passenger.attend),
      })),
    ),
    context: { route_id },
    signal,
  }),
);

/**
 * Names the person by the id of the user and not by the id of the passenger; the attendance screen
 * holds both and has to pick user.id.
 */
export interface Attendance {
  user_id: Id;
  attend: boolean;
}

/**
 * The screen passes the attendance of the whole list here, not just the marks that changed.
 */
export const putTransportRoutesAttendances = request(
  'TRANSPORTS_ROUTES_ATTENDANCES',
  (route_id: Id, passengers: Attendance[], signal?: AbortSignal) => ({
    put: passengersOf(route_id),
    changes: STAFF,
    json: { passengers },
    take: doneWith(recordOf),
    signal,
  }),
);

export const getTransportQuestions = request('TRANSPORTS_QUESTION', (signal?: AbortSignal) => ({
  get: `${TRANSPORT}questions/`,
  take: successOf(listOf<CheckListQuestion>),
  signal,
}));

/**
 * Names STAFF as changed because the list of routes carries have_checklist, which decides whether
 * a route still offers its check list.
 */
export const postTransportCheckListAnswers = request(
  'TRANSPORTS_QUESTION_SAVE',
  (json: CheckListBody, signal?: AbortSignal) => ({
    post: `${TRANSPORT}questions/answer-check/`,
    changes: STAFF,
    json,
    take: doneWith(recordOf),
    signal,
  }),
);

/** The children of the user. */
export const getTransportChildrens = request('TRANSPORTS_CHILDRENS', (signal?: AbortSignal) => ({
  get: `${PROFILE}childrens/`,
  take: successOf(listOf<Child>),
  signal,
}));

/**
 * The user here is the child whose routes are wanted, not the parent who is signed in.
 */
export const getTransportChildrensRoutes = request(
  'TRANSPORTS_CHILDRENS_ROUTES',
  (user_id: Id, signal?: AbortSignal) => ({
    get: childAt(user_id, 'routes'),
    take: successOf(listOf<TransportChildRoute>),
    context: { user_id },
    signal,
  }),
);

/**
 * Also serves the form for a new address, which looks in this list for the address it has sent.
 */
export const getTransportChildrensAddress = request(
  'TRANSPORTS_CHILDRENS_ADDRESS',
  (user_id: Id, signal?: AbortSignal) => ({
    get: childAt(user_id, 'address'),
    take: successOf(listOf<TransportAddress>),
    context: { user_id },
    signal,
  }),
);

/**
 * The form has to give every field but the id, even when one is empty. The answer is read as the
 * whole new address, and the id comes with it.
 */
export const postTransportChildrensAddress = request(
  'TRANSPORTS_CHILDRENS_ADDRESS_CREATE',
  (user_id: Id, address: Required<Omit<TransportAddress, 'id'>>, signal?: AbortSignal) => ({
    post: childAt(user_id, 'address'),
    changes: ADDRESSES,
    json: address,
    take: doneWith(itemOf<TransportAddress>),
    context: { user_id },
    signal,
  }),
);

/** Makes one of the child's addresses the main one; the answer names it. */
export const putTransportChildrensAddress = request(
  'TRANSPORTS_CHILDRENS_ADDRESS_DEFAULT',
  (user_id: Id, address_id: Id) => ({
    put: childAt(user_id, 'address'),
    changes: ADDRESSES,
    json: { address_id },
    take: doneWith(idOf),
    context: { user_id },
  }),
);

export const getTransportParentNotice = request(
  'TRANSPORTS_PARENT_NOTICES',
  (signal?: AbortSignal) => ({
    get: `${TRANSPORT}parent/notice/`,
    take: successOf(listOf<TransportNotice>),
    signal,
  }),
);

export const getTransportParentNote = request('TRANSPORTS_PARENT_NOTE', (signal?: AbortSignal) => ({
  get: `${TRANSPORT}parent/note/`,
  take: successOf(listOf<TransportNote>),
  signal,
}));

export interface Ride {
  route_id: Id;
  passenger_id: Id;
}

/**
 * The whole form is sent as the body, so route_id and passenger_id go out twice: in the address
 * and in the JSON.
 */
interface NoticeForm extends Ride {
  description: string;
  /** Moments as "YYYY-MM-DD HH:mm". */
  date_start: string;
  date_end: string;
  /**
   * Refers to an address by its id, so the address has to exist before a notice can name it.
   */
  address_id: Id;
}

export const postTransportNotice = request(
  'TRANSPORTS_NOTICE_CREATE',
  (notice: NoticeForm, signal?: AbortSignal) => ({
    post: rideAt(notice.route_id, notice.passenger_id, 'notice'),
    changes: FAMILY,
    json: notice,
    take: doneWith(itemOf<TransportNotice>),
    signal,
  }),
);

export interface NoteForm extends Ride {
  note: string;
  /** A day as "YYYY-MM-DD". */
  date: string;
}

/**
 * Unlike a notice, a note has one date and no address of its own. The answer is read as the note
 * that was made.
 */
export const postTransportNote = request(
  'TRANSPORTS_NOTE_CREATE',
  (note: NoteForm, signal?: AbortSignal) => ({
    post: rideAt(note.route_id, note.passenger_id, 'note'),
    changes: FAMILY,
    json: note,
    take: doneWith(itemOf<TransportNote>),
    signal,
  }),
);

/** The server confirms both deletions with a record. */
export const deleteTransportNotice = request(
  'TRANSPORTS_NOTICE_DELETE',
  (route_id: Id, passenger_id: Id, notice_id: Id) => ({
    delete: rideAt(route_id, passenger_id, 'notice'),
    changes: FAMILY,
    json: { notice_id },
    take: doneWith(recordOf),
    context: { notice_id },
  }),
);

/**
 * The address names the ride alone, so the note to delete is told apart by note_id in the body.
 * The same id goes into context, as the answer is read as a mere record.
 */
export const deleteTransportNote = request(
  'TRANSPORTS_NOTE_DELETE',
  (route_id: Id, passenger_id: Id, note_id: Id) => ({
    delete: rideAt(route_id, passenger_id, 'note'),
    changes: FAMILY,
    json: { note_id },
    take: doneWith(recordOf),
    context: { note_id },
  }),
);
