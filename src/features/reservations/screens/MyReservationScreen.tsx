/*
 * Shows one booking with its participants and a calendar button, and lets its owner edit the
 * repetition or cancel. The booking is fetched by its id, and the copy that came with the route
 * fills the page until the answer is there. After an edit is answered, the booking and its other
 * days are both read again. Cancelling asks first, then deletes, and leaves the screen if that
 * went well.
 */
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { showAlert, succeeded } from '@/core/alerts';
import { dayjs, today } from '@/core/dates';
import { navigateToBack, type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { PillButton } from '@/ui/base/PillButton';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useBusy } from '@/ui/hooks/useBusy';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useMounted } from '@/ui/hooks/useMounted';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { NoticeWindow } from '@/ui/windows/NoticeWindow';

import * as BookingActions from '../bookingRequests';
import { BookingFacts } from '../components/BookingFacts';
import { CalendarButton } from '../components/CalendarButton';
import { OtherDays } from '../components/OtherDays';
import { Participants } from '../components/Participants';
import { RepetitionEditor } from '../components/RepetitionEditor';
import type { MyReservation } from '../requests';

const { RESERVATIONS, RESERVATIONS_DETAIL_MY_RESERVATION } = RouteNames;

/** One booking of the user, or one to which he is invited. */
export function MyReservationScreen() {
  // With the id as key, another booking gets a fresh component when the parameters change in
  // place. Without it, an open editor or question would carry over from the booking before.
  const opened = useParams(RESERVATIONS_DETAIL_MY_RESERVATION);
  return <OpenedReservation key={opened.reserved_id} {...opened} />;
}

type Opened = ParamsOf<typeof RESERVATIONS_DETAIL_MY_RESERVATION>;

function OpenedReservation({ reserved_id, reservation: listed }: Opened) {
  const { getMyReservation } = useActions(BookingActions);
  // Stays the same function between renders for one id, so useAnswer is not handed a new one each
  // time.
  const ask = useCallback(() => getMyReservation(reserved_id), [getMyReservation, reserved_id]);
  const { data, loading, failed, reload } = useAnswer(ask);
  // The fetched booking wins over the list's copy. The error view needs both to be missing, so a
  // failed fetch goes unnoticed while the listed copy is on show.
  const reservation = data ?? listed;
  useHardwareBack(navigateToBack);
  return (
    <InnerPage title="Tu reserva" onPressLeft={navigateToBack}>
      {reservation ? (
        <Reservation reservation={reservation} onChanged={reload} />
      ) : (
        <ConnectionErrorView loading={loading} show={failed} action={reload} />
      )}
    </InnerPage>
  );
}

interface Props {
  reservation: MyReservation;
  onChanged: () => Promise<unknown>;
}

function Reservation({ reservation, onChanged }: Props) {
  const { id, user, user_id, reservation_data, recurrence } = reservation;
  const { name_plural, name_singular } = useMenuNames(RESERVATIONS);
  // Opens inviting, editing and cancelling; an invited user sees the booking without them.
  const isOwner = useSelector((state: CoreState) => sameId(state.user.profile.id, user_id));
  const [isEditing, setEditing] = useState(false);
  const [showsOthers, setShowsOthers] = useState(false);

  const { getOtherOccupations } = useActions(BookingActions);
  const askOthers = useCallback(() => getOtherOccupations(id), [getOtherOccupations, id]);
  // Empty until the days arrive, and so the buttons that depend on other days stay hidden while
  // they load or if that fails.
  const { data: others = [], reload: reloadOthers } = useAnswer(askOthers);

  // Says that the resource permits repetition, whereas recurrence says that this booking repeats.
  // "EDITAR" needs both, "VER OTRAS OCUPACIONES" just this one and some other days.
  const mayRepeat = reservation_data?.allow_recurrence;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <BookingFacts reservation={reservation} isEditing={isEditing} />
      <Participants
        reserved_id={id}
        title={reservation_data?.title ?? ''}
        name_plural={name_plural}
        host={user}
        takesGuests={reservation_data?.allow_invite_attendees}
        mayInvite={isOwner}
        form={{ search_text: '', end_date: reservation.end_date || today() }}
      />
      <CalendarButton
        reservation={reservation}
        name_plural={name_plural}
        name_singular={name_singular}
      />
      {isEditing && (
        <RepetitionEditor
          reservation={reservation}
          name_plural={name_plural}
          onAnswered={(isSaved) => {
            // A save that failed keeps the editor open, but the two reloads below run in either
            // case.
            if (isSaved) setEditing(false);
            // Neither reload is awaited, so they run side by side.
            void onChanged();
            void reloadOthers();
          }}
        />
      )}
      {isOwner && recurrence && mayRepeat && !isEditing && (
        <PillButton outlined label="EDITAR" onPress={() => setEditing(true)} />
      )}
      {mayRepeat && others.length > 0 && (
        <PillButton outlined label="VER OTRAS OCUPACIONES" onPress={() => setShowsOthers(true)} />
      )}
      {isOwner && (
        <Cancellation
          reservation={reservation}
          name_plural={name_plural}
          hasOthers={others.length > 0}
        />
      )}
      <OtherDays
        visible={showsOthers}
        days={others}
        name_plural={name_plural}
        mayCancel={isOwner}
        reload={reloadOthers}
        onClose={() => setShowsOthers(false)}
      />
    </ScrollView>
  );
}

/**
 * A booking without a start hour counts until the end of its day: one for 2026-03-04 has begun
 * after 23:59:59, one that starts at 10:00 right after 10:00. The clock is read while rendering,
 * so "CANCELAR" disappears with the next render and not at the minute itself.
 */
const hasBegun = ({ reserved_day_current: day, start_hour }: MyReservation) =>
  dayjs().isAfter(dayjs(`${day} ${start_hour || '23:59:59'}`));

interface CancellationProps {
  reservation: MyReservation;
  name_plural: string;
  /** The booking has other days, which can be cancelled with this one. */
  hasOthers: boolean;
}

function Cancellation({ reservation, name_plural, hasOthers }: CancellationProps) {
  const { deleteReservation } = useActions(BookingActions);
  const leave = useWayBack();
  const mounted = useMounted();
  // Which cancellation the user is being asked about; undefined means no question is open. It
  // stays set during the request, because it also tells which of the two buttons shows as busy.
  const [asked, setAsked] = useState<'one' | 'all'>();

  const close = () => setAsked(undefined);
  const [busy, cancel] = useBusy(async () => {
    // The second argument is true when all days are to go. The question is closed after the answer
    // and not before; meanwhile busy hides the window.
    const answer = await deleteReservation(reservation.id, asked === 'all');
    close();
    // A failure ends here with the user still on the page, where he can ask again.
    if (!succeeded(answer, name_plural, 'Error al cancelar')) return;
    // Comes before the check for mounted, so a user who has already left still learns that it
    // worked.
    showAlert(name_plural, 'Reserva cancelada');
    // A notification can have put another booking in this one's place.
    if (mounted.current) leave();
  });
  // The two buttons have separate conditions: once this day has begun "CANCELAR" goes, while
  // "CANCELAR TODAS" stays as long as there are other days. Both are disabled during a request, so
  // a second one cannot start from here.
  return (
    <>
      {!hasBegun(reservation) && (
        <PillButton
          outlined
          label="CANCELAR"
          color={ThemeColors.red_2}
          busy={busy && asked === 'one'}
          disabled={busy}
          onPress={() => setAsked('one')}
        />
      )}
      {hasOthers && (
        <PillButton
          outlined
          label="CANCELAR TODAS"
          color={ThemeColors.red_2}
          busy={busy && asked === 'all'}
          disabled={busy}
          onPress={() => setAsked('all')}
        />
      )}
      <NoticeWindow
        visible={asked !== undefined && !busy}
        text="¿Estas seguro de querer borrar tu reserva?"
        buttons={[
          { text: 'NO', onPress: close },
          { text: 'SI', onPress: cancel },
        ]}
        onClose={close}
      />
    </>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, padding: 20, paddingBottom: 40 } });
