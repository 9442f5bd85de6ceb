/*
 * Leads the user through booking one resource: its own page, the choice of a day, a summary and at
 * last the finished booking. `page` says which of these is drawn, and one `choice` object gathers
 * the answers and is handed to the pages that ask for them. The occupancy views lie over a page
 * without changing `page`, so closing them shows the same step again. Confirming the summary first
 * opens a question; its CONFIRMAR button starts `book`, and `finish` then moves on to the last
 * page.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { showAlert } from '@/core/alerts';
import { today } from '@/core/dates';
import { navigateToBack, type ParamsOf, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { Id } from '@/core/server/http';
import { useActions } from '@/core/store/actions';
import { Standstill } from '@/ui/base/Standstill';
import { InnerPage } from '@/ui/frame/InnerPage';
import { useHardwareBack } from '@/ui/hooks/useHardwareBack';
import { useIsGiven } from '@/ui/hooks/useIsGiven';
import { useMenuNames } from '@/ui/hooks/useModuleNames';
import { useNewDay } from '@/ui/hooks/useNewDay';
import { useOpenForm } from '@/ui/hooks/useOpenForm';
import { NoticeWindow } from '@/ui/windows/NoticeWindow';

import {
  type ChangeChoice,
  type Choice,
  hasOneDate,
  isOver,
  isSingleDay,
  newChoice,
  onlyDate,
  rulesOf,
} from '../booking';
import { Cover } from '../components/Cover';
import { DayPage, NO_DATE, NO_PLACES } from '../components/DayPage';
import { DonePage } from '../components/DonePage';
import { Heading } from '../components/Facts';
import { OccupancyDetail, OccupancyList } from '../components/OccupancyPage';
import { PlacesLeft } from '../components/PlacesCounter';
import { ResourcePage } from '../components/ResourcePage';
import { StepIndicator } from '../components/StepIndicator';
import { SummaryPage } from '../components/SummaryPage';
import * as ReservationsActions from '../requests';
import type { Occupancy } from '../requests';
import { useAvailability } from '../useAvailability';
import { useBooking } from '../useBooking';

const { RESERVATIONS, RESERVATIONS_DETAIL } = RouteNames;

type Opened = ParamsOf<typeof RESERVATIONS_DETAIL>;

/** Books a resource, page by page. */
export function ReservationDetailScreen() {
  const opened = useParams(RESERVATIONS_DETAIL);
  const isGiven = useIsGiven(opened.reservation);
  // The key ties all state below to one resource: with another id the wizard mounts anew, so no
  // page, choice or finished booking is carried over.
  return isGiven && <Wizard key={opened.reservation.id} {...opened} />;
}

/**
 * The numbers must stay in this order: going back subtracts one, `page < SUMMARY` means the first
 * two pages, and the step indicator gets the number itself.
 */
const RESOURCE = 0;
const DAY = 1;
const SUMMARY = 2;
const DONE = 3;

function Wizard({ reservation: resource, selectMyReservations }: Opened) {
  const { id, title, missing_places } = resource;
  const { name_plural } = useMenuNames(RESERVATIONS);
  const { postResourceView } = useActions(ReservationsActions);
  // `void` keeps the promise from being returned, since React would take a returned value for the
  // clean-up function.
  useEffect(() => void postResourceView(id), [id, postResourceView]);

  const [page, setPage] = useState(RESOURCE);
  useOpenForm(page === DAY || page === SUMMARY);
  const [choice, setChoice] = useState(newChoice);
  // Merges into the newest state, not into the `choice` of this render, so two changes in a row
  // are both kept.
  const change: ChangeChoice = (changed) => setChoice((now) => ({ ...now, ...changed }));
  const availability = useAvailability(id);
  /** Lies over the page: who has the resource on the chosen day, or one of them. */
  const [occupancy, setOccupancy] = useState<'all' | Occupancy>();

  const [isAsking, setAsking] = useState(false);
  const [booked, setBooked] = useState<{ id: Id; choice: Choice }>();
  // Also runs when the user prefers to see a booking that was there already, so the id need not
  // belong to one made just now.
  const finish = (made: Id) => {
    setBooked({ id: made, choice });
    setPage(DONE);
  };
  const [busy, book] = useBooking({ resource, choice, name_plural, onBooked: finish });

  // What was left open with a day that has gone by must not be booked for it.
  useNewDay(() => {
    // Dates are compared as text, year first: when the day turns to 2024-05-11, a choice for
    // 2024-05-10 is dropped and one for 2024-05-11 stays. A booking under way or finished is left
    // alone.
    if (busy || page === DONE || choice.date >= today()) return;
    setAsking(false);
    setOccupancy(undefined);
    setChoice(newChoice());
    setPage(RESOURCE);
  });

  const goBack = () => {
    // What is being booked must stay in view until the school has answered.
    if (busy) return;
    // Each press closes one layer: a single occupancy returns to the list, the list to the page
    // below. Without them the summary goes from 2 to 1, the day page, or straight to 0 when the
    // resource has one date, because `begin` skipped the day page.
    if (occupancy) setOccupancy(occupancy === 'all' ? undefined : 'all');
    else if (page === RESOURCE || page === DONE) navigateToBack();
    else setPage(page === SUMMARY && hasOneDate(resource) ? RESOURCE : page - 1);
  };
  useHardwareBack(goBack);

  const begin = () => {
    // With one date there is no day page to choose on, so the date and the places are checked here
    // before the summary opens.
    if (!hasOneDate(resource)) return setPage(DAY);
    if (isOver(resource)) return showAlert(name_plural, NO_DATE);
    if (choice.places < 1) return showAlert(name_plural, NO_PLACES);
    // The date has to be in `choice` for the summary; React draws both changes together, so the
    // summary does not appear without it.
    change(onlyDate(resource));
    setPage(SUMMARY);
  };

  const shared = { resource, name_plural, choice, onChange: change };
  const showsPlaces =
    page < SUMMARY && isSingleDay(resource) && rulesOf(resource).reservation_limit;
  return (
    <InnerPage title="Reservar" onPressLeft={goBack}>
      {/* Each page begins at its top. */}
      <Standstill value={busy}>
        <ScrollView
          key={occupancy ? 'occupancy' : page}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.page}
        >
          {!occupancy && page < SUMMARY && <Cover resource={resource} style={styles.cover} />}
          {showsPlaces && <PlacesLeft places={missing_places} />}
          {occupancy === 'all' && (
            <OccupancyList resource={id} title={title} date={choice.date} onOpen={setOccupancy} />
          )}
          {occupancy && occupancy !== 'all' && (
            <OccupancyDetail occupancy={occupancy} title={title} />
          )}
          {!occupancy && (
            <>
              {page < SUMMARY && <Heading>{title}</Heading>}
              {page > RESOURCE && <StepIndicator step={page} />}
              {page === RESOURCE && <ResourcePage {...shared} onBook={begin} />}
              {page === DAY && (
                <DayPage
                  {...shared}
                  availability={availability}
                  onOccupancy={() => setOccupancy('all')}
                  onDone={() => setPage(SUMMARY)}
                />
              )}
              {page === SUMMARY && (
                <SummaryPage
                  {...shared}
                  lastDay={availability.lastDay}
                  busy={busy}
                  onConfirm={() => setAsking(true)}
                />
              )}
              {page === DONE && booked && (
                <DonePage
                  resource={resource}
                  name_plural={name_plural}
                  booked={booked}
                  selectMyReservations={selectMyReservations}
                />
              )}
            </>
          )}
        </ScrollView>
      </Standstill>
      <NoticeWindow
        visible={isAsking}
        icon="check-circle"
        text="Estamos a un paso de terminar ¿Estas seguro de confirmar tu reserva?"
        buttons={[
          { text: 'NO', onPress: () => setAsking(false) },
          {
            text: 'CONFIRMAR',
            onPress: () => {
              // The question closes before the booking starts. Nothing waits for `book` here: its
              // outcome comes through `finish` or an alert.
              setAsking(false);
              void book();
            },
          },
        ]}
        onClose={() => setAsking(false)}
      />
    </InnerPage>
  );
}

/**
 * The cover's margins of -20 cancel the page's padding of 20, so the picture reaches the top and
 * both sides.
 */
const styles = StyleSheet.create({
  page: { gap: 16, padding: 20, paddingBottom: 40 },
  cover: { marginTop: -20, marginHorizontal: -20 },
});
