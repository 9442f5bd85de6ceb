import { useCallback, useState } from 'react';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import type { Id } from '@/core/server/http';
import type { Outcome } from '@/core/server/request';
import type { Child } from '@/core/session/types';
import { useActions } from '@/core/store/actions';
import { useLoad } from '@/ui/hooks/useLoad';
import { useMounted } from '@/ui/hooks/useMounted';
import { useStable } from '@/ui/hooks/useStable';

import * as TransportActions from './requests';
import { childOf, type StateWithTransport } from './slice';

/** The child that a form is about. `title` heads the form's messages. */
export function useRider(title: string) {
  const { getTransportChildrens } = useActions(TransportActions);
  const items = useSelector(({ transport }: StateWithTransport) => transport.childrens.data);
  const [chosen, choose] = useState<Child>();
  const mounted = useMounted();

  const load = useStable(async () => {
    const answer = await getTransportChildrens();
    if (mounted.current) succeeded(answer, title, 'No se ha podido cargar los hijos');
    return answer.status === 'success';
  });
  const { loading } = useLoad(load);

  return {
    title,
    // Each pick is a new one, also of the same child: lists that have failed are asked for again.
    field: { items, loading, chosen, onPick: (child: Child) => choose({ ...child }) },
    id: chosen?.id,
    known: useSelector(childOf(chosen?.id)),
    isChosen: () => {
      if (!chosen) showAlert(title, 'Primero debes seleccionar un estudiante');
      return Boolean(chosen);
    },
  };
}

export type Rider = ReturnType<typeof useRider>;

/** Loads one of the lists of the chosen child; tells whether that is under way. */
export function useRiderList(
  { field: { chosen }, title }: Rider,
  ask: (id: Id) => Promise<Outcome<unknown>>,
  failure: string,
) {
  const mounted = useMounted();
  const load = useCallback(async () => {
    if (!chosen) return true;
    const answer = await ask(chosen.id);
    if (mounted.current) succeeded(answer, title, failure);
    return answer.status === 'success';
  }, [ask, chosen, failure, mounted, title]);
  return useLoad(load).loading;
}
