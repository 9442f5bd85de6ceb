/*
 * Changes the period through a request and shows the wanted one before the answer is there.
 * `asked` holds it meanwhile and wins over the store's `periodo`.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { useActions } from '@/core/store/actions';

import * as ZundaActions from './requests';
import type { StateWithZunda } from './slice';

/** The period whose grades are shown, and the way to another one. */
export function usePeriod() {
  const { choosePeriod } = useActions(ZundaActions);
  const periodo = useSelector(({ zunda }: StateWithZunda) => zunda.evaluation.periodo);
  const [asked, setAsked] = useState<number>();
  const [refused, setRefused] = useState<number>();
  const choose = async (period: number) => {
    if (period === (asked ?? periodo)) return;
    setAsked(period);
    setRefused(undefined);
    const { status } = await choosePeriod(period);
    if (status === 'fail') setRefused(period);
    // Clears only its own request: if 2 and then 3 were asked, the answer for 2 leaves 3 standing.
    setAsked((now) => (now === period ? undefined : now));
  };
  return {
    period: asked ?? periodo,
    loading: asked !== undefined,
    failed: refused !== undefined,
    choose,
    // Needs `failed` to be true, as only then does `refused` hold a period.
    retry: () => void choose(refused!),
  };
}
