import { useFocusEffect, useIsFocused, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';

import { tellFailure } from '@/core/alerts';
import type { ParamsOf } from '@/core/navigation';
import { isForm } from '@/core/navigation/openForms';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { useBoardChanged } from '@/ui/hooks/useBoardChanged';
import { useLoad } from '@/ui/hooks/useLoad';
import { useMounted } from '@/ui/hooks/useMounted';
import { useSavedElsewhere } from '@/ui/hooks/useSavedElsewhere';
import { useStable } from '@/ui/hooks/useStable';
import { useStillHere } from '@/ui/hooks/useStillHere';
import { useWayBack } from '@/ui/hooks/useWayBack';

import type { Invoice } from './invoice';
import * as InvoicesActions from './requests';
import type { StateWithPayments } from './slice';
import { useMissingResults } from './useAwaited';

/** So long ago the user can have been looking at a bill that a notification opens again, in milliseconds. */
const MOMENT = 1500;

/**
 * The bill that a detail was opened for, also when that happens again; nothing until it is there. It
 * stays while another one lies above, and then takes its place in the store again.
 */
export function useInvoice(
  opened: ParamsOf<typeof RouteNames.PAYMENT_METHODS_DETAIL>,
  name_plural: string,
) {
  const { getInvoiceDetail, selectInvoice } = useActions(InvoicesActions);
  const held = useSelector(({ payments }: StateWithPayments) => payments.payment);
  const askMissingResults = useMissingResults();
  const mounted = useMounted();
  const isStillHere = useStillHere();
  const leave = useWayBack();

  const { invoice, invoice_id = invoice?.id } = opened;
  const isHeld = held.id !== undefined && sameId(held.id, invoice_id);
  const [shown, setShown] = useState<Invoice>();
  if (isHeld && shown !== held) setShown(held as Invoice);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && shown && !isHeld) selectInvoice(shown);
  }, [isFocused, isHeld, selectInvoice, shown]);

  const load = useStable(async (id?: Id, isShown = false) => {
    if (id === undefined) return true;
    const answer = await getInvoiceDetail(id);
    // By now the list may have chosen another one.
    if (!mounted.current) return true;
    if (answer.status === 'success') {
      selectInvoice(answer.data);
      askMissingResults([answer.data]);
    }
    // What was written on a bill must not go because its newest state did not come.
    if (answer.status === 'fail' && !isShown) {
      tellFailure(answer, name_plural);
      leave();
    }
    return answer.status !== 'fail';
  });
  const { key } = useRoute();
  const leftAt = useRef(0);
  useFocusEffect(
    useCallback(
      () => () => {
        leftAt.current = Date.now();
      },
      [],
    ),
  );
  // A notification leads for a moment elsewhere, also to the bill that was in view.
  const staysOpen = useStable(
    () => shown !== undefined && (isForm(key) || Date.now() - leftAt.current < MOMENT),
  );
  useLoad(useCallback(() => load(opened.invoice_id, staysOpen()), [load, opened, staysOpen]));
  // The result of a payment can come after the notification that closed the payment page, and what
  // the school refuses has mostly been paid or cancelled by somebody else.
  const renew = () => load(invoice_id, shown !== undefined);
  useBoardChanged(RouteNames.PAYMENT_METHODS, () => isStillHere() && renew());
  useSavedElsewhere(RouteNames.PAYMENT_METHODS, renew);

  return shown;
}
