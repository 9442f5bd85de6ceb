import { useSelector, useStore } from 'react-redux';

import { agrees, tellFailure } from '@/core/alerts';
import { findInPages } from '@/core/server/findInPages';
import { sessionOf } from '@/core/session/slice';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { waitAtMost } from '@/platform/wait';

import { type Invoice, sameTitle } from './invoice';
import * as InvoicesActions from './requests';
import { type InvoiceEntries, type NewestBill, receiversOf, type SentInvoice } from './requests';
import type { StateWithPayments } from './slice';

/** For how long a list that does not come may keep a new bill back, in milliseconds. */
const PATIENCE = 5000;

const newestOf = (bills: Invoice[]) => Math.max(0, ...bills.map(({ id }) => Number(id)));

function doubtAbout(arrived?: Invoice) {
  if (!arrived) return 'No sabemos si este recibo ya se creó. ¿Quieres crearlo de nuevo?';
  const { id, user_receiver_full_name: name } = arrived;
  return `El colegio ya tiene este recibo: ID ${id}${name ? `, para ${name}` : ''}. ¿Quieres crear otro?`;
}

/**
 * Comes before a new bill is sent, and gives what its try is to remember; nothing if it is not to be
 * sent. When an earlier try got no answer, the school can have it all the same or still be making it,
 * and its families would be billed twice: its author then decides.
 */
export function useEarlierTry(name_plural: string) {
  const { getNewestInvoices } = useActions(InvoicesActions);
  const { getState } = useStore<StateWithPayments>();
  const ownId = useSelector(({ user }: CoreState) => user.profile.id);
  const headquarter = useSelector((state: CoreState) => sessionOf(state).headquarter);

  const triesOf = (bill: InvoiceEntries) =>
    getState().payments.sent.filter(
      ({ title, passed, receivers }) =>
        sameTitle(title, bill.title) && (!passed || receivers === receiversOf(bill)),
    );

  /** The list on the screen can be narrowed, or old. */
  const askNewest = async (signal: AbortSignal) => {
    let newest: NewestBill | undefined;
    const asking = getNewestInvoices(1, signal).then(({ data }) => {
      if (data) newest = { after: newestOf(data.results), sureAt: headquarter };
    });
    await waitAtMost(PATIENCE, asking);
    return newest;
  };

  const findArrived = (title: string, after: number, signal: AbortSignal) => {
    const isNew = ({ id }: Invoice) => Number(id) > after;
    return findInPages(
      (page) => getNewestInvoices(page, signal),
      (bill) => isNew(bill) && sameId(bill.sender, ownId) && sameTitle(bill.title, title),
      (bills) => bills.every(isNew),
    );
  };

  const sendsAgain = async (title: string, tries: SentInvoice[], signal: AbortSignal) => {
    const earlier = await findArrived(title, Math.min(...tries.map((one) => one.after)), signal);
    if (earlier.status === 'late') return false;
    if (earlier.status === 'fail' && earlier.cause === 'expired') {
      tellFailure(earlier, name_plural);
      return false;
    }
    const bill = earlier.data;
    if (earlier.status === 'success' && !bill && tries.every(({ failed }) => failed)) return true;
    const isNewer = ({ after, sureAt }: SentInvoice) =>
      sameId(sureAt, headquarter) && Number(bill?.id) > after;
    return agrees(name_plural, doubtAbout(tries.some(isNewer) ? bill : undefined));
  };

  return async (bill: InvoiceEntries, signal: AbortSignal): Promise<NewestBill | undefined> => {
    const newest = triesOf(bill).length === 0 ? await askNewest(signal) : undefined;
    // Another tab can have sent it meanwhile.
    const tries = triesOf(bill);
    if (tries.length > 0 && !(await sendsAgain(bill.title, tries, signal))) return undefined;
    if (signal.aborted) return undefined;
    return newest ?? { after: newestOf(getState().payments.data) };
  };
}
