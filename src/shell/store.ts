/*
 * Builds the Redux store that the whole app runs on, from the reducers of all features and the
 * state that the persistor brings back. The order in `openStore` matters: the initial state of
 * each slice comes first, the restored state and the chats are prepared from it, and only then is
 * the store created. What follows the store is attached last, because it needs the live store or
 * its `dispatch`. The function is asynchronous, so a caller has no store until the restoring is
 * done.
 */
import { configureStore } from '@reduxjs/toolkit';

import { outliveExpiry } from '@/core/session/outliveExpiry';
import { persistor } from '@/core/store/persistence';
import { coreReducers } from '@/core/store/store';
import { begunInvoices, zunda } from '@/features/academic/slice';
import { attendances, students_absences } from '@/features/attendance/slice';
import { awards } from '@/features/awards/slice';
import { ownId } from '@/features/chats/people';
import { chats, type ChatsState, keptChats } from '@/features/chats/slice';
import { followUnsent, unsentTexts, withUnsent } from '@/features/chats/unsent';
import { mailshots } from '@/features/circulars/slice';
import { coffeeshops } from '@/features/coffeeshops/slice';
import { complaints } from '@/features/complaints/slice';
import { contents } from '@/features/contents/slice';
import { daily_reports } from '@/features/daily-reports/slice';
import { appointments } from '@/features/directory/appointments/slice';
import { eventsInvitation } from '@/features/event-invitations/slice';
import { events, events_guest } from '@/features/events/slice';
import { student_permission } from '@/features/exit-permissions/slice';
import { favorites } from '@/features/favorites/slice';
import { gallery, preview } from '@/features/gallery/slice';
import { home } from '@/features/home/slice';
import { permissions } from '@/features/hr-requests/slice';
import { links } from '@/features/links/slice';
import { message_open, messages } from '@/features/messenger/slice';
import { news, news_categories, news_home } from '@/features/news/slice';
import { notes } from '@/features/notes/slice';
import { notifications } from '@/features/notifications/slice';
import { payments, unsettledBills } from '@/features/payments/slice';
import { polls } from '@/features/polls/slice';
import { reservations } from '@/features/reservations/slice';
import { events_school_google_calendar } from '@/features/schedule/slice';
import { store as storeSlice } from '@/features/shop/slice';
import { transport } from '@/features/transport/slice';
import { work_environments } from '@/features/work-environment/slice';
import { workoffers } from '@/features/work-offers/slice';
import { yearbooks } from '@/features/yearbook/slice';
import { otherTabs } from '@/platform/otherTabs';

/** Every slice of the app; each feature adds its own. */
const reducers = {
  ...coreReducers,
  home,
  news,
  news_categories,
  news_home,
  workoffers,
  coffeeshops,
  chats,
  messages,
  message_open,
  notifications,
  events,
  events_guest,
  eventsInvitation,
  events_school_google_calendar,
  mailshots,
  gallery,
  preview,
  favorites,
  contents,
  notes,
  yearbooks,
  awards,
  appointments,
  attendances,
  students_absences,
  daily_reports,
  links,
  work_environments,
  polls,
  zunda,
  transport,
  student_permission,
  complaints,
  payments,
  store: storeSlice,
  reservations,
  permissions,
};

/** The store as the app was left; it is kept on the device from now on. */
export async function openStore() {
  // A reducer that gets `undefined` as its state returns its initial one, so this collects the
  // starting state of each slice by name before any store exists.
  const initial = Object.fromEntries(
    Object.entries(reducers).map(([slice, reduce]) => [slice, reduce(undefined, { type: '' })]),
  );
  const restored = await persistor.restore(initial);
  // This needs the restored state twice, for the chats and for the user's own id, so it comes
  // after `restore`. It also has to come before `configureStore`, since from then on the state
  // changes only through actions.
  restored.chats = await withUnsent(restored.chats as ChatsState, ownId(restored as never));
  // The keys of `reducers` become the keys of the state, and `preloadedState` has to use the same
  // ones: a renamed slice would no longer find its restored part.
  const store = configureStore({
    reducer: reducers as never,
    preloadedState: restored,
    // The default middleware stays, thunks included; only the two development checks that walk
    // through the state are off. A reducer that mutates state or a value that cannot be serialized
    // is therefore not reported.
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });
  persistor.follow(store, { chats: keptChats });
  // Only `dispatch` is handed over, so whatever is heard here can change the state solely by way
  // of the reducers.
  otherTabs.hear(store.dispatch);
  followUnsent(store);
  outliveExpiry(store, unsentTexts, unsettledBills, begunInvoices);
  return store;
}
