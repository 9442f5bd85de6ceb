import { useCallback, useRef } from 'react';
import { useSelector } from 'react-redux';

import { showAlert } from '@/core/alerts';
import type { Id } from '@/core/server/http';
import type { Outcome } from '@/core/server/request';
import { useActions } from '@/core/store/actions';
import { useLoad } from '@/ui/hooks/useLoad';
import { useMounted } from '@/ui/hooks/useMounted';
import { useOpenedAgain } from '@/ui/hooks/useOpenedAgain';
import { useStable } from '@/ui/hooks/useStable';

import * as ComplaintsActions from './requests';
import type { StateWithComplaints } from './slice';

/** One complaint and its thread. Without one of them the screen is left, after one word about it. */
export function useComplaint(
  id: Id | null,
  { name_plural, name_singular }: { name_plural: string; name_singular: string },
  leave: () => void,
) {
  const { getComplaintsDetail, getComplaintsComments } = useActions(ComplaintsActions);
  const complaint = useSelector(({ complaints }: StateWithComplaints) => complaints.complaint);
  const comments = useSelector(({ complaints }: StateWithComplaints) => complaints.comments);
  const mounted = useMounted();
  const isTold = useRef(false);

  const tell = useStable(() => {
    if (isTold.current || !mounted.current) return;
    isTold.current = true;
    // Until the names have come the usual text does.
    const message = name_singular && `No se ha podido cargar la ${name_singular.toLowerCase()}`;
    showAlert(name_plural, message || undefined, leave);
  });
  const ask = useCallback(
    async (load: (one: Id) => Promise<Outcome<unknown>>) => {
      const failed = id !== null && (await load(id)).status === 'fail';
      if (failed) tell();
      return !failed;
    },
    [id, tell],
  );
  const record = useLoad(useCallback(() => ask(getComplaintsDetail), [ask, getComplaintsDetail]));
  const thread = useLoad(
    useCallback(() => ask(getComplaintsComments), [ask, getComplaintsComments]),
  );

  // The notification of an answer can open the complaint that is open already. Should the answer not
  // come, what is being written must stay all the same.
  useOpenedAgain(() => {
    if (id === null || record.loading || thread.loading) return;
    void getComplaintsDetail(id);
    void getComplaintsComments(id);
  });

  return {
    complaint,
    comments,
    /** Whichever comes first is shown. */
    loading: record.loading && thread.loading,
    reloadComments: async () => {
      if (mounted.current) await thread.reload();
    },
  };
}
