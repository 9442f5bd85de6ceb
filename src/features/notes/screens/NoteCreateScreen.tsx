/*
 * Shows an empty note form, checks it and posts it. The fields write into local state, which the
 * sending callback reads when the user is done; a successful post returns straight to the board
 * without a message.
 */
import { useState } from 'react';

import { showAlert, succeeded } from '@/core/alerts';
import { dayjs } from '@/core/dates';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { useBackToBoard } from '@/ui/hooks/useBackToBoard';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { FormPage } from '@/ui/publishing/FormPage';
import { MOMENT } from '@/ui/publishing/HeadingFields';
import { useSending } from '@/ui/publishing/useSending';

import { NoteFields } from '../components/NoteFields';
import * as NotesActions from '../requests';

export function NoteCreateScreen() {
  const { name_plural, name_singular } = useModuleNames(RouteNames.NOTES);
  const { postNotesNew } = useActions(NotesActions);
  const backToBoard = useBackToBoard();
  // The function form fixes the date at the moment the screen is mounted; later renders do not
  // move it.
  const [note, setNote] = useState(() => ({ title: '', body: '', date: dayjs().format(MOMENT) }));

  const sending = useSending(async (signal) => {
    // Returning here ends the attempt before any request. The title is checked first, so when both
    // fields are empty only its message appears, and the text typed so far stays in the form.
    if (!note.title) return showAlert(name_singular, 'Titulo es requerido');
    if (!note.body) return showAlert(name_singular, 'Descripción es requerida');
    if (succeeded(await postNotesNew(note, signal), name_plural)) backToBoard();
  });

  return (
    <FormPage title={name_plural} done="Hecho" onDone={sending.start} sending={sending}>
      <NoteFields note={note} change={setNote} pattern="dddd DD [de] MMMM / YYYY" />
    </FormPage>
  );
}
