/*
 * Holds the edited copy of a saved note and sends it to the server. The fields change only the
 * local copy; the request takes that copy, and its success leads through an alert back to the
 * board.
 */
import { type ReactNode, useState } from 'react';

import { showAlert, succeeded } from '@/core/alerts';
import { dayjs } from '@/core/dates';
import { useActions } from '@/core/store/actions';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { FormPage } from '@/ui/publishing/FormPage';
import { MOMENT } from '@/ui/publishing/HeadingFields';
import { useSending } from '@/ui/publishing/useSending';

import * as NotesActions from '../requests';
import type { Note } from '../requests';

import { NoteFields } from './NoteFields';

interface Props {
  note: Note;
  name_plural: string;
  /** The button that highlights the note. */
  star: ReactNode;
}

/**
 * Taking `id` out keeps it apart from the form, since the request wants it as an argument of its
 * own.
 */
export function NoteEditing({ note: { id, ...saved }, name_plural, star }: Props) {
  const { putNotesUpdate } = useActions(NotesActions);
  const backToBoard = useBackToBoard();
  // The initialiser runs only on mount, so a new `note` prop does not overwrite what has been
  // typed.
  const [note, setNote] = useState(() => ({
    title: saved.title ?? '',
    body: saved.body ?? '',
    date: dayjs(saved.date).format(MOMENT),
  }));

  // `backToBoard` is given to the alert, so the page is left after the message and not before it.
  const sending = useSending(async (signal) => {
    const answer = await putNotesUpdate(id, note, signal);
    if (succeeded(answer, name_plural, 'No se ha podido modificar la nota'))
      showAlert(name_plural, 'Nota ha sido modificado correctamente', backToBoard);
  });

  return (
    <FormPage title={name_plural} done="Hecho" onDone={sending.start} sending={sending}>
      <NoteFields note={note} change={setNote} control={star} />
    </FormPage>
  );
}
