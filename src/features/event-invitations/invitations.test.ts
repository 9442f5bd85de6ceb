/*
 * Checks that a list of events, once loaded, survives later loads that bring nothing usable, and
 * that an admission still goes through afterwards.
 */
import { answering } from '@/core/testing';
import { withSlice } from '@/core/testing/feature';

import { getEventsInvitation, putRegisterAssistance } from './requests';
import { eventsInvitation } from './slice';

test('the organiser at the door keeps the list while the server does not answer', async () => {
  const store = withSlice(eventsInvitation);
  // Used up in this order: a good list, no connection, a body that is no list, and the answer to
  // the admission.
  answering(
    { body: [{ id: 1 }] },
    { status: 0 },
    { body: {} },
    { body: { message: 'Bienvenida' } },
  );
  // Three loads take the first three answers; the event of the first must still be there at the
  // end.
  for (let load = 0; load < 3; load++) await store.dispatch(getEventsInvitation());
  const answer = await store.dispatch(putRegisterAssistance(1, { code: 'qr-101' }));
  expect(answer).toMatchObject({ status: 'success', data: { message: 'Bienvenida' } });
  expect(store.slice().data).toEqual([{ id: 1 }]);
});
