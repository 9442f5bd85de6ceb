/*
 * Holds what the user enters for a category and applies the limits on days before they reach the
 * form. Plain values go straight in through change, while first days, last days and licences with
 * a length first ask the server how many days are allowed. An admission month, when known, limits
 * the five-year day without asking the server.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { showAlert } from '@/core/alerts';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { useBusy } from '@/ui/hooks/useBusy';

import { admissionMonth, monthOf } from './categories';
import { daysOf, emptyForm, lastDayFrom, type RequestForm } from './requestForm';
import * as RequestActions from './requests';
import type { Licence } from './requests';

type Change = Partial<RequestForm> | ((form: RequestForm) => Partial<RequestForm>);

/** What the user enters for a category, by the rules that the school has for days. */
export function useRequestForm(category: Id, title: string) {
  const { getDaysRange } = useActions(RequestActions);
  const admission = useSelector(({ user }: CoreState) => user.profile.date_admission);
  const [form, setForm] = useState(emptyForm);
  // Merging into the latest state keeps two changes made before the next render from undoing each
  // other; a function receives that state.
  const change = (update: Change) =>
    setForm((now) => ({ ...now, ...(typeof update === 'function' ? update(now) : update) }));

  // A truthy status or a missing range_days means no limit, given as Infinity so that the
  // comparisons below need no special case. Without data an alert is shown and decide never runs,
  // so the form keeps its former days.
  const [deciding, askRange] = useBusy(async (decide: (most: number) => void) => {
    const { data } = await getDaysRange(category);
    if (data) decide(data.status ? Infinity : (data.range_days ?? Infinity));
    else showAlert(title);
  });
  const refuse = (most: number) => showAlert(title, `Solo puedes solicitar máximo ${most} días`);

  const begin = (init_date: string, licence?: Licence) =>
    askRange((most) => {
      // A new first day can make the old last day invalid, so both are worked out and stored
      // together with the licence.
      const end_date = lastDayFrom(init_date, form.end_date, most, licence);
      change({ init_date, end_date, licence });
      // This only informs, as the days are already stored: with a limit of 3 and a licence of 5
      // days the user is told that 3 is the maximum.
      if ((licence?.day ?? 0) > most) refuse(most);
    });

  return {
    form,
    change,
    /** The school is asked whether the chosen days are allowed. */
    deciding,
    pickDay: (field: keyof RequestForm, day: string) => {
      const month = admissionMonth(admission);
      if (field === 'init_date') void begin(day, form.licence);
      else if (field === 'end_date')
        void askRange((most) => {
          // A last day beyond the limit is refused and the former one stays. With a limit of 2, a
          // span that daysOf counts as 3 is refused and one of 2 is stored.
          if (daysOf(form.init_date, day) > most) refuse(most);
          else change({ end_date: day });
        });
      else if (field === 'date_five_year' && month && monthOf(day) !== month)
        showAlert(title, `La fecha permitida para realizar la solicitud es en el mes de ${month}.`);
      else change({ [field]: day });
    },
    pickLicence: (licence: Licence) => {
      // Only a licence with a length moves the last day, and only once a first day exists;
      // otherwise it is just stored, and begin uses it when the first day is picked.
      if (licence.day && form.init_date) void begin(form.init_date, licence);
      else change({ licence });
    },
  };
}

/** What every field of the form gets. */
export interface FieldProps extends Pick<
  ReturnType<typeof useRequestForm>,
  'form' | 'change' | 'pickDay' | 'pickLicence'
> {
  label: string;
}
