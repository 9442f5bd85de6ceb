/*
 * Keeps the transport data of the store: the children with their routes and addresses, the
 * notices, the notes, the staff's routes with their passengers, and the check list questions. Each
 * handler answers one success action and returns a new state. List answers replace what was held,
 * while creating, deleting and choosing a main address edit the held list. A child's routes and
 * addresses live inside the child, and a route's passengers inside the route, so these handlers
 * find their target by the id that the action carries.
 */
import type { Id } from '@/core/server/http';
import type { SuccessAction } from '@/core/server/request';
import type { Child } from '@/core/session/types';
import { ActionTypes } from '@/core/store/actionTypes';
import { sameId, withItem, without } from '@/core/store/lists';
import { buildReducer } from '@/core/store/reducer';

import type {
  CheckListQuestion,
  TransportAddress,
  TransportChild,
  TransportChildRoute,
  TransportNote,
  TransportNotice,
  TransportPassenger,
  TransportRoute,
} from './types';

interface Held<Item> {
  data: Item[];
}

interface TransportState {
  childrens: Held<TransportChild>;
  notices: Held<TransportNotice>;
  notes: Held<TransportNote>;
  /** The routes that the user looks after. */
  routes: Held<TransportRoute>;
  questions: Held<CheckListQuestion>;
}

/**
 * The selectors look for the state under this key, so the reducer has to be mounted as transport.
 */
export interface StateWithTransport {
  transport: TransportState;
}

/**
 * The user_id travels on the action beside the data and says which child the answer is for.
 */
type OfChild<Data> = SuccessAction<Data, { user_id: Id }>;

const findChild = ({ childrens }: TransportState, user_id?: Id) =>
  childrens.data.find(({ id }) => sameId(id, user_id));

/**
 * The change is given the child as it is held and returns only the fields to replace.
 */
const withChild = (
  state: TransportState,
  user_id: Id,
  change: (child: TransportChild) => Partial<TransportChild>,
) => ({ ...state, childrens: { data: withItem(state.childrens.data, user_id, change) } });

/** The list with what was created, if the server has told what that is. */
const withNew = <Item>({ data }: Held<Item>, created: Item | null) => ({
  data: created ? [...data, created] : data,
});

/**
 * All five lists start as this one object, which fits each type because never is assignable to any
 * item. Since it is shared, handlers must build new objects and not push into it.
 */
const nothing: Held<never> = { data: [] };

export const transport = buildReducer<TransportState>(
  {
    childrens: nothing,
    notices: nothing,
    notes: nothing,
    routes: nothing,
    questions: nothing,
  },
  {
    [ActionTypes.TRANSPORTS_CHILDRENS_REQUEST_SUCCESS]: (
      state,
      { data }: SuccessAction<Child[]>,
    ) => ({
      ...state,
      // The lists of a child can have come before this answer.
      childrens: {
        data: data.data.map((child) => {
          // The answer brings plain children without these lists. Taking them from the held child
          // keeps a reload from emptying them: a child held with two routes still has two
          // afterwards, and one not held before starts with none. Children absent from the answer
          // are dropped.
          const { routes = [], address = [] } = findChild(state, child.id) ?? {};
          return { ...child, routes, address };
        }),
      },
    }),
    [ActionTypes.TRANSPORTS_CHILDRENS_ROUTES_REQUEST_SUCCESS]: (
      state,
      { data, user_id }: OfChild<TransportChildRoute[]>,
    ) => withChild(state, user_id, () => ({ routes: data.data })),
    [ActionTypes.TRANSPORTS_CHILDRENS_ADDRESS_REQUEST_SUCCESS]: (
      state,
      { data, user_id }: OfChild<TransportAddress[]>,
    ) => withChild(state, user_id, () => ({ address: data.data })),
    // The address is added at the end; a null answer leaves the list as it is.
    [ActionTypes.TRANSPORTS_CHILDRENS_ADDRESS_CREATE_REQUEST_SUCCESS]: (
      state,
      { data: { data: created }, user_id }: OfChild<TransportAddress | null>,
    ) =>
      withChild(state, user_id, ({ address }) => ({
        address: created ? [...address, created] : address,
      })),
    // The answer is the id of the new main address. With addresses 1, 2 and 3 and the answer 2,
    // the flags become false, true, false, so just one star remains. If the id matches none of
    // them, the list is kept, as mapping it would clear every star.
    [ActionTypes.TRANSPORTS_CHILDRENS_ADDRESS_DEFAULT_REQUEST_SUCCESS]: (
      state,
      { data: { data: main }, user_id }: OfChild<Id | null>,
    ) =>
      withChild(state, user_id, ({ address }) => ({
        address: address.some(({ id }) => sameId(id, main))
          ? address.map((one) => ({ ...one, default: sameId(one.id, main) }))
          : address,
      })),
    [ActionTypes.TRANSPORTS_PARENT_NOTICES_REQUEST_SUCCESS]: (
      state,
      { data }: SuccessAction<TransportNotice[]>,
    ) => ({ ...state, notices: { data: data.data } }),
    [ActionTypes.TRANSPORTS_PARENT_NOTE_REQUEST_SUCCESS]: (
      state,
      { data }: SuccessAction<TransportNote[]>,
    ) => ({ ...state, notes: { data: data.data } }),
    [ActionTypes.TRANSPORTS_NOTICE_CREATE_REQUEST_SUCCESS]: (
      state,
      { data }: SuccessAction<TransportNotice | null>,
    ) => ({ ...state, notices: withNew(state.notices, data.data) }),
    [ActionTypes.TRANSPORTS_NOTE_CREATE_REQUEST_SUCCESS]: (
      state,
      { data }: SuccessAction<TransportNote | null>,
    ) => ({ ...state, notes: withNew(state.notes, data.data) }),
    // The id is read from the action itself and not from an answer's data; without takes a list of
    // ids, hence the brackets.
    [ActionTypes.TRANSPORTS_NOTICE_DELETE_REQUEST_SUCCESS]: (
      state,
      { notice_id }: { notice_id: Id },
    ) => ({ ...state, notices: { data: without(state.notices.data, [notice_id]) } }),
    [ActionTypes.TRANSPORTS_NOTE_DELETE_REQUEST_SUCCESS]: (
      state,
      { note_id }: { note_id: Id },
    ) => ({ ...state, notes: { data: without(state.notes.data, [note_id]) } }),
    // Each route starts with no passengers, also one whose passengers were held before. They have
    // to be asked for after the routes, or this answer wipes them.
    [ActionTypes.TRANSPORTS_ROUTES_REQUEST_SUCCESS]: (
      state,
      { data }: SuccessAction<Omit<TransportRoute, 'passengers'>[]>,
    ) => ({
      ...state,
      routes: { data: data.data.map((route) => ({ ...route, passengers: [] })) },
    }),
    // The new passengers do not depend on the old ones, so withItem gets a plain object here and
    // no function.
    [ActionTypes.TRANSPORTS_ROUTES_PASSENGERS_REQUEST_SUCCESS]: (
      state,
      { data, route_id }: SuccessAction<TransportPassenger[], { route_id: Id }>,
    ) => ({
      ...state,
      routes: { data: withItem(state.routes.data, route_id, { passengers: data.data }) },
    }),
    [ActionTypes.TRANSPORTS_QUESTION_REQUEST_SUCCESS]: (
      state,
      { data }: SuccessAction<CheckListQuestion[]>,
    ) => ({ ...state, questions: { data: data.data } }),
  },
);

/** What is known of a child; nothing while the children are being loaded for the first time. */
export const childOf =
  (id?: Id) =>
  ({ transport }: StateWithTransport): TransportChild | undefined =>
    findChild(transport, id);
