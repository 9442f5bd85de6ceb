/*
 * Shows the notices held in the transport slice, with their first and last moment and the address
 * that applies meanwhile. The request fills the store, the board reads from there, and
 * useFreshBoard gets the pages under TRANSPORT, the name that creating and deleting a notice give
 * as changed. Each row carries its own deletion, and the button below the board opens the form for
 * a new notice.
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
import type { TransportNotice } from '../types';

import { ReportRow } from './ReportRow';

const { TRANSPORT, TRANSPORT_NOTICES_CREATE } = RouteNames;

/** When the user's children get on and off elsewhere. */
export function TransportNotices() {
  const { getTransportParentNotice } = useActions(TransportActions);
  const notices = useSelector(({ transport }: StateWithTransport) => transport.notices.data);
  const pages = useWholeList(getTransportParentNotice, notices);
  useFreshBoard(TRANSPORT, pages);
  return (
    <>
      <BoardList
        pages={pages}
        items={notices}
        keyOf={({ id }) => String(id)}
        renderItem={({ item }) => <NoticeRow notice={item} />}
      />
      <CreateButton label="Crear novedad" onPress={() => navigateTo(TRANSPORT_NOTICES_CREATE)} />
    </>
  );
}

/**
 * A notice without a route or a passenger gets no remove function, because both ids are part of
 * the address of the deletion. A missing is_received counts as not received, since Boolean turns
 * undefined into false.
 */
function NoticeRow({ notice }: { notice: TransportNotice }) {
  const { id, description, date_start, date_end, address, route, passenger } = notice;
  const { deleteTransportNotice } = useActions(TransportActions);
  return (
    <ReportRow
      text={description}
      facts={{
        Estudiante: fullName(passenger),
        'Fecha Inicial': momentOf(date_start),
        'Fecha Final': momentOf(date_end),
        'Dirección temporal': address?.address,
        Ruta: route?.name,
      }}
      received={Boolean(notice.is_received)}
      remove={route && passenger && (() => deleteTransportNotice(route.id, passenger.id, id))}
      messages={[
        'Novedades',
        'Noevedad eliminada correctamente',
        'No se ha podido eliminar esta novedad',
      ]}
    />
  );
}
