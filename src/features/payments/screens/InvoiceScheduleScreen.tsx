/*
 * Takes the entries of the form before it, adds the dates and creates the bill. Sending goes
 * through two steps in a fixed order: prepare looks for an earlier try of the same bill and may
 * ask the user, then postInvoice sends. Success is reported back through onSent, so both pages
 * stop counting as open.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { dayjs, today } from '@/core/dates';
import { useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { PillButton } from '@/ui/base/PillButton';
import { TickRow } from '@/ui/fields/TickRow';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { DayField } from '@/ui/publishing/DayField';
import { FormPage } from '@/ui/publishing/FormPage';
import { TimeField } from '@/ui/publishing/TimeField';
import { useSending } from '@/ui/publishing/useSending';

import * as InvoicesActions from '../requests';
import { useEarlierTry } from '../useEarlierTry';

/** The last step of a new bill: when it is sent, and when it expires. */
export function InvoiceScheduleScreen() {
  const { form, onSent } = useParams(RouteNames.PAYMENT_METHODS_CREATE_DATES);
  const { name_plural } = useModuleNames(RouteNames.PAYMENT_METHODS);
  const { postInvoice } = useActions(InvoicesActions);
  const sender = useSelector(({ user }: CoreState) => user.profile.id);
  const [expires, setExpires] = useState(false);
  // The day is kept apart from the tick: unticking does not lose it, and ticking again brings it
  // back.
  const [expiration_date, setExpiration] = useState(today);
  const [shipping_date, setDay] = useState(today);
  // Read once, when the page opens: opened at 14:05 and sent at 14:20, the bill still carries
  // 14:05 unless the user picks another hour.
  const [shipping_hour, setHour] = useState(() => dayjs().format('HH:mm'));

  const [isSent, setSent] = useState(false);
  const prepare = useEarlierTry(name_plural);
  const sending = useSending(async (signal) => {
    // Must come before the post, since it compares with what was sent earlier. Nothing comes back
    // when the user declines, or when the sending was aborted; otherwise the result goes along to
    // postInvoice, as the mark by which a later try tells newer bills from older ones.
    const newest = await prepare(form, signal);
    if (!newest) return;
    // The field shows a day even without the tick, so the tick decides: unticked, the bill gets
    // null and no expiry.
    const dates = {
      expiration_date: expires ? expiration_date : null,
      shipping_date,
      shipping_hour,
    };
    const answer = await postInvoice(form, dates, sender, signal, newest);
    // After a failure the page stays open with its dates, and pressing again runs prepare anew,
    // which then takes the failed try into account if the store still holds it.
    if (!succeeded(answer, name_plural)) return;
    setSent(true);
    onSent();
    showAlert(name_plural, 'Recibo creado exitosamente');
  });

  return (
    <FormPage title={name_plural} closes={false} sending={sending} isOpen={!isSent}>
      <View style={[GlobalStyles.fd_row, { alignItems: 'flex-end', gap: 15 }]}>
        <View style={GlobalStyles.container}>
          <DayField
            label="Fecha de vencimiento(Opcional)"
            day={expiration_date}
            onPick={setExpiration}
          />
        </View>
        <View style={{ width: 60 }}>
          <TickRow label="Si" checked={expires} onPress={() => setExpires(!expires)} />
        </View>
      </View>
      <DayField label="Programar envío" day={shipping_date} onPick={setDay} />
      <TimeField label="Hora" time={shipping_hour} onPick={setHour} />
      <PillButton label="CREAR RECIBO" busy={sending.busy} onPress={sending.start} />
    </FormPage>
  );
}
