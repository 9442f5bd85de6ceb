import { useSelector, useStore } from 'react-redux';

import { choose, tellFailure } from '@/core/alerts';
import { findInPages } from '@/core/server/findInPages';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { sameText } from '@/core/text';

import type { Invoice } from './invoice';
import * as InvoicesActions from './requests';
import type { StateWithPayments } from './slice';

function doubtAbout(arrived?: Invoice) {
  if (!arrived) return 'No sabemos si este recibo ya se creó. ¿Quieres crearlo de nuevo?';
  const { id, user_receiver_full_name: name } = arrived;
  return `El colegio ya tiene este recibo: ID ${id}${name ? `, para ${name}` : ''}. ¿Quieres crear otro?`;
}

/**
 * Tells whether a new bill is to be sent. When an earlier try got no answer, the school can have it all
 * the same, and its families would be billed twice: its author then decides.
 */
export function useEarlierTry(name_plural: string) {
  const { getNewestInvoices } = useActions(InvoicesActions);
  const { getState } = useStore<StateWithPayments>();
  const ownId = useSelector(({ user }: CoreState) => user.profile.id);

  const findArrived = (title: string, after: number, signal: AbortSignal) => {
    const isNew = ({ id }: Invoice) => Number(id) > after;
    return findInPages(
      (page) => getNewestInvoices(page, signal),
      (bill) => isNew(bill) && sameId(bill.sender, ownId) && sameText(bill.title, title),
      (bills) => bills.every(isNew),
    );
  };

  return async (title: string, signal: AbortSignal) => {
    const tries = getState().payments.sent.filter((one) => one.title === title);
    if (tries.length === 0) return true;
    const after = Math.min(...tries.map((one) => one.after));
    const earlier = await findArrived(title, after, signal);
    if (earlier.status === 'late') return false;
    if (earlier.status === 'success' && !earlier.data) return true;
    if (earlier.status === 'fail' && earlier.cause === 'expired') {
      tellFailure(earlier, name_plural);
      return false;
    }
    return choose(name_plural, doubtAbout(earlier.data), ['Cancel', false], ['OK', true]);
  };
}
