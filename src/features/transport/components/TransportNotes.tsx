/*
 * Shows the notes held in the transport slice and lets the user delete one or go on to write a new
 * one. The list runs from the request through the store to the board, while useFreshBoard gets the
 * same pages under the TRANSPORT name, which is also the name that creating and deleting a note
 * give as changed.
 */
import { useSelector } from 'react-redux';

import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { fullName } from '@/core/person';
import { useActions } from '@/core/store/actions';
import { BoardList } from '@/ui/board/BoardList';
import { CreateButton } from '@/ui/board/CreateButton';
import { useFreshBoard } from '@/ui/board/useBoard';
import { useWholeList } from '@/ui/hooks/useWholeList';

import { momentOf } from '../moments';
import * as TransportActions from '../requests';
import type { StateWithTransport } from '../slice';
import type { TransportNote } from '../types';

import { ReportRow } from './ReportRow';

const { TRANSPORT, TRANSPORT_NOTES_CREATE } = RouteNames;

/** What the user has told the staff of the routes about single days. */
export function TransportNotes() {
  const { getTransportParentNote } = useActions(TransportActions);
  const notes = useSelector(({ transport }: StateWithTransport) => transport.notes.data);
  const pages = useWholeList(getTransportParentNote, notes);
  useFreshBoard(TRANSPORT, pages);
  return (
    <>
      <BoardList
        pages={pages}
        items={notes}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => <NoteRow note={item} />}
      />
      <CreateButton label="Crear nota" onPress={() => navigateTo(TRANSPORT_NOTES_CREATE)} />
    </>
  );
}

/**
 * A deletion is addressed by route and passenger, so a note that lacks either gets no remove
 * function. With route 7, passenger 3 and note 12, removing calls deleteTransportNote(7, 3, 12).
 */
function NoteRow({ note: { id, note, date, route, passenger } }: { note: TransportNote }) {
  const { deleteTransportNote } = useActions(TransportActions);
  return (
    <ReportRow
      text={note}
      facts={{ Estudiante: fullName(passenger), Fecha: momentOf(date), Ruta: route?.name }}
      remove={route && passenger && (() => deleteTransportNote(route.id, passenger.id, id))}
      messages={['Notas', 'Nota eliminada correctamente', 'No se ha podido eliminar esta nota']}
    />
  );
}
