/*
 * Admits people to special events by the code they show, and lists who has entered. Arrivals are
 * kept in the invitation's own assistance list, which the list of events leaves out.
 */
import { type Answers, form, found, headquarter, token } from '../../tools/table.ts';

import { holderOf } from './guests.ts';

const base = '/es/api/v1/events_invitation/';

/** Events to which people are admitted by their codes. */
export const invitationAnswers: Answers = {
  [`GET ${base}events/`]: headquarter(({ school }) =>
    school.invitations.map(({ assistance, ...invitation }) => invitation),
  ),
  [`PUT ${base}:id/assisted/`]: headquarter(form('code'), (ask) => {
    const { assistance } = found(ask.school.invitations, ask.params.id);
    const { id, first_name, last_name } = holderOf(ask, ask.form.text('code'));
    const name = `${first_name} ${last_name}`;
    // A second reading of the same code answers with a message and keeps the first time of entry.
    if (assistance.some(({ user }) => user === id)) {
      return { message: `${name} ya había ingresado.` };
    }
    // Added at the front, which keeps the latest arrival first.
    assistance.unshift({ user: id, name, assisted_at: new Date().toISOString() });
    return { message: `Ingreso registrado: ${name}.` };
  }),
  [`GET ${base}:id/assistence_list/`]: token(({ school, params }) =>
    found(school.invitations, params.id).assistance.map(({ user, ...entry }) => entry),
  ),
};
