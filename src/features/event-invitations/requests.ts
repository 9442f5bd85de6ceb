import { listOf, recordOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import type { Id } from '@/core/server/http';
import { lookUp, request } from '@/core/server/request';

const { EVENTS_INVITATION } = APIRoutes;

/** An event to which people are admitted by the QR code of their invitation. */
export interface InvitationEvent {
  id: Id;
  name?: string;
  start?: string;
  end?: string | null;
  image?: string | null;
  color?: string;
  viewed?: boolean;
  programmed?: boolean;
}

export const getEventsInvitation = request('EVENTS_INVITATION', () => ({
  get: `${EVENTS_INVITATION}events/`,
  take: listOf<InvitationEvent>,
}));

/** Registers whoever shows this code at the event; the answer says in words how that went. */
export const putRegisterAssistance = request(
  'EVENTS_INVITATION_REGISTER_ASSISTANCE',
  (id: Id, { code }: { code: string }) => ({
    put: `${EVENTS_INVITATION}${id}/assisted/`,
    form: [['code', code]],
    take: recordOf<{ message?: string }>,
  }),
);

/** Who was admitted to an event, and when. */
interface AssistanceEntry {
  name?: string;
  assisted_at?: string | null;
}

export const getAssistance = (id: Id) =>
  lookUp(`${EVENTS_INVITATION}${id}/assistence_list/`, {
    as: 'user',
    take: listOf<AssistanceEntry>,
  });
