/*
 * Holds everything a new complaint consists of and sends it. Sending runs in a fixed order: check
 * the texts, post, ask for the school's message, show it, and only when that alert is dismissed
 * empty the form and call onFiled. A failure at the check or the post ends the run early and
 * leaves the entries as they were.
 */
import { useState } from 'react';

import { showAlert, succeeded } from '@/core/alerts';
import { dayjs } from '@/core/dates';
import type { ModuleDisplayName } from '@/core/school/types';
import { useActions } from '@/core/store/actions';
import { sameText } from '@/core/text';
import type { LocalFile } from '@/platform/upload';
import { useNewDay } from '@/ui/hooks/useNewDay';
import { useStable } from '@/ui/hooks/useStable';
import { isComplete } from '@/ui/publishing/isComplete';
import { useSending } from '@/ui/publishing/useSending';
import { useSendOnce } from '@/ui/publishing/useSendOnce';

import * as ComplaintsActions from './requests';

const nothingWritten = { title: '', description: '', location: '', file: null };

interface Entries {
  title: string;
  description: string;
  location: string;
  file: LocalFile | null;
}

/**
 * A complaint that is being written. `onFiled` runs when the user has read that the school has it,
 * and is told whether the school had a message of its own.
 */
export function useComplaintForm(
  { name_plural, name_singular }: ModuleDisplayName,
  onFiled: (hadMessage: boolean) => void,
) {
  const { getComplaints, postComplaintsCreate, getCreationMessages } =
    useActions(ComplaintsActions);
  const [entries, setEntries] = useState<Entries>(nothingWritten);
  // The moment the form was begun, used until the user picks another. A new day moves it on but
  // leaves a picked one alone: with nothing picked, a form opened on the 3rd and still open on the
  // 4th gets the 4th.
  const [begun, setBegun] = useState(() => dayjs());
  const [chosen, setMoment] = useState<typeof begun>();
  const moment = chosen ?? begun;
  useNewDay(() => setBegun(dayjs()));
  const [anonymous, setAnonymous] = useState(false);
  const [isPicking, setPicking] = useState(false);
  const [camera, setCamera] = useState({ open: false, video: false });
  const [percent, setPercent] = useState(0);
  // Clearing the picked moment as well as renewing begun makes the next complaint start from the
  // present time.
  const finish = useStable((hadMessage: boolean) => {
    setEntries(nothingWritten);
    setMoment(undefined);
    setBegun(dayjs());
    onFiled(hadMessage);
  });

  const sendOnce = useSendOnce();
  const sending = useSending(async (signal) => {
    // Read once at the start, so the title that is posted is also the one looked for in the list
    // afterwards.
    const { title, description, location, file } = entries;
    const name = name_singular.toLowerCase();
    const isFilled = isComplete(name_plural, [
      [title !== '', `Escribe un título para la ${name}`],
      [description !== '', `Escribe la ${name}`],
    ]);
    // While isPicking is set the send stops without a word, since the file may still change.
    if (!isFilled || isPicking) return;
    setPercent(0);
    const form = {
      name: title,
      body: description,
      location,
      date: moment.format('YYYY-MM-DD'),
      time: moment.format('HH:mm'),
      anonymous,
      documents: file ? [file] : [],
    };
    // The three parts work together: send posts the form, ask fetches the first page of the user's
    // complaints, and find looks there for one with this title.
    const answer = await sendOnce({
      send: () =>
        postComplaintsCreate(form, signal, (share) => setPercent(Math.floor(share * 100))),
      ask: () => getComplaints(1, signal),
      find: ({ results }) => results.some((one) => sameText(one.title, title)),
    });
    if (!succeeded(answer, name_plural)) return;
    // The complaint is filed, whether or not the message comes.
    const message = (await getCreationMessages(signal)).data?.[0]?.body;
    // Without a message the standard text is shown and finish gets false, which lets the screen
    // close; with one it gets true.
    showAlert(name_plural, message ?? 'Denuncia creada exitosamente.', () =>
      finish(message !== undefined),
    );
  });

  return {
    entries,
    // Merges into the latest state, so two quick changes to different fields both survive.
    change: (change: Partial<Entries>) => setEntries((now) => ({ ...now, ...change })),
    moment,
    setMoment,
    anonymous,
    setAnonymous,
    isPicking,
    setPicking,
    camera,
    setCamera,
    sending,
    /** How much of a file has been sent; there is nothing to wait for without one. */
    percent: entries.file ? percent : undefined,
  };
}

export type WrittenComplaint = ReturnType<typeof useComplaintForm>;
