/*
 * Renders the step of a booking where the user picks a day in a month calendar and then, as far as
 * the resource's rules ask for them, places and hours. The choice itself belongs to the caller:
 * edits go out through onChange and come back as a prop. The days come with the availability
 * object, while the places left and the offered hours are requested for the chosen day. Confirming
 * checks the day and the places, writes the capped places back and only then calls onDone.
 */
import { useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { showAlert } from '@/core/alerts';
import { dayjs } from '@/core/dates';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { ConnectionErrorView } from '@/ui/base/ConnectionErrorView';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { NoContent } from '@/ui/base/NoContent';
import { PillButton } from '@/ui/base/PillButton';
import { MonthCalendar } from '@/ui/fields/MonthCalendar';
import { nothingAsked, useAnswer } from '@/ui/hooks/useLoad';
import { useSwipe } from '@/ui/hooks/useSwipe';
import { TimeField } from '@/ui/publishing/TimeField';

import {
  type ChangeChoice,
  type Choice,
  countsPlaces,
  isOffered,
  isSingleDay,
  mostPlaces,
  rulesOf,
} from '../booking';
import { hourFrom, stillToCome } from '../hours';
import * as ReservationsActions from '../requests';
import type { ReservableResource } from '../requests';
import type { Availability } from '../useAvailability';

import { Attachment } from './Attachment';
import { PlacesCounter, PlacesLeft } from './PlacesCounter';

interface Props {
  resource: ReservableResource;
  name_plural: string;
  availability: Availability;
  choice: Choice;
  /**
   * Takes just the fields that change. Choosing a day also sends an undefined slot, because a slot
   * of one day says nothing about another.
   */
  onChange: ChangeChoice;
  onOccupancy: () => void;
  onDone: () => void;
}

export const NO_DATE = 'Debes seleccionar una fecha disponible';
export const NO_PLACES = 'El número de cupos debe ser mayor a 0';

/** Chooses the day of a booking, and then its hours and places. */
export function DayPage(props: Props) {
  const { resource, name_plural, availability, choice, onChange, onOccupancy, onDone } = props;
  const { month, turnTo, days, loading, failed, reload } = availability;
  const { date, slot } = choice;
  // Decides whether hours are part of the booking at all. If they are, open_hour picks between a
  // freely chosen start and end and the slots that the server lists.
  const { reservation_interval } = rulesOf(resource);
  const offered = days.filter((day) => isOffered(resource, day));
  // A date that is not among the offered days counts as not chosen: the calendar marks no
  // selection, the counter and the hours disappear, and confirming is refused.
  const isOpen = offered.includes(date);
  const left = useMissingPlaces(resource, date, isOpen);
  // Another day can have fewer places than were chosen.
  const most = Math.min(mostPlaces(resource), left ?? Infinity);
  // The capped number is what is shown and confirmed, not the stored one. With 5 places chosen, 3
  // left and a resource limit of 10, most is 3 and places becomes 3. Until the number left is
  // known it counts as Infinity, so only the resource's own limit applies.
  const places = Math.min(choice.places, most);

  // Moves by whole months and lets dayjs carry the year, so a step of 1 from December lands on
  // January of the next year.
  const swipe = useSwipe((step) => turnTo(dayjs(month).add(step, 'month').format('YYYY-MM')));
  // Only colours the confirm button. Without an interval an open day is enough, with open_hour
  // too, and otherwise a slot must have been picked. The button can be pressed in either colour.
  const isComplete = isOpen && (!reservation_interval || resource.open_hour || slot);
  // Zero places are refused only where the resource counts places, which includes a day with none
  // left. The capped number is stored together with its limit before onDone, so that the next step
  // works with what was shown here and not with an older, larger choice.
  const confirm = () => {
    if (!isOpen) return showAlert(name_plural, NO_DATE);
    if (countsPlaces(resource) && places < 1) return showAlert(name_plural, NO_PLACES);
    onChange({ places, most });
    onDone();
  };

  return (
    <>
      <Text style={styles.text}>Selecciona la fecha y la hora de tu reserva.</Text>
      <View {...swipe}>
        <MonthCalendar
          turns
          month={month}
          onMonthChange={turnTo}
          filled={Object.fromEntries(
            offered.map((day) => [day, day === date ? ThemeColors.accent : ThemeColors.grayLight7]),
          )}
          markName="disponible"
          selected={isOpen ? date : undefined}
          onDayPress={(day) => onChange({ date: day, slot: undefined })}
        />
      </View>
      <ConnectionErrorView loading={loading} show={failed} action={reload} />
      <Attachment resource={resource} />
      {Boolean(resource.places) && <PlacesLeft places={left} />}
      {isOpen && countsPlaces(resource) && (
        <PlacesCounter
          label="Selecciona el número de cupos"
          places={places}
          most={most}
          onChange={(number) => onChange({ places: number })}
        />
      )}
      {isOpen && reservation_interval && (
        <View style={styles.section}>
          <Text accessibilityRole="header" style={styles.heading}>
            Horario
          </Text>
          {resource.allow_see_occupancy && (
            <PillButton outlined label="VER OCUPACIÓN DE HORARIOS" onPress={onOccupancy} />
          )}
          {resource.open_hour ? (
            <FreeHours choice={choice} onChange={onChange} />
          ) : (
            <Slots key={date} resource={resource} choice={choice} onChange={onChange} />
          )}
        </View>
      )}
      <PillButton
        label="CONFIRMAR RESERVA"
        color={isComplete ? ThemeColors.accent : ThemeColors.grayDark7}
        onPress={confirm}
      />
    </>
  );
}

/** How many places are free on the chosen day; the only day of a resource is known without asking. */
function useMissingPlaces(resource: ReservableResource, date: string, isOpen: boolean) {
  const { getMissingPlaces } = useActions(ReservationsActions);
  const { id } = resource;
  // Memoised so that a mere render does not hand useAnswer a new question, while another day or
  // resource does.
  const ask = useCallback(() => getMissingPlaces(id, date), [date, getMissingPlaces, id]);
  // The places are asked for only on an open day of a resource that limits reservations and has
  // more than one day. A hook may not be skipped, so nothingAsked takes the place of the request
  // in the other cases.
  const asks = isOpen && rulesOf(resource).reservation_limit && !isSingleDay(resource);
  return useAnswer(asks ? ask : nothingAsked).data?.missing_places;
}

type HoursProps = Pick<Props, 'choice' | 'onChange'>;

/**
 * Picking the start replaces the whole free value with what hourFrom makes of it, so the end has
 * to follow the start. Picking the end keeps the start and changes end_time alone.
 */
const FreeHours = ({ choice: { free }, onChange }: HoursProps) => (
  <>
    <TimeField
      label="Hora Inicio"
      time={free.init_time}
      pattern="h:mm A"
      onPick={(time) => onChange({ free: hourFrom(time) })}
    />
    <TimeField
      label="Hora fin"
      time={free.end_time}
      pattern="h:mm A"
      onPick={(end_time) => onChange({ free: { ...free, end_time } })}
    />
  </>
);

/** The hours that the school offers on the chosen day. */
function Slots({ resource: { id }, choice, onChange }: HoursProps & Pick<Props, 'resource'>) {
  // The parent keys this component by date, so another day mounts it afresh and cannot show the
  // hours of the day before.
  const { getHours } = useActions(ReservationsActions);
  const { date, slot: chosen } = choice;
  const ask = useCallback(() => getHours(id, date), [date, getHours, id]);
  const { data, loading, failed, reload } = useAnswer(ask);
  // The filter can empty a list that the server had filled, and NoContent covers that case as
  // well. It waits for data, so it does not appear before an answer.
  const slots = stillToCome(data?.hours ?? [], date);
  return (
    <>
      <ConnectionErrorView loading={loading} show={failed} action={reload} />
      {data && slots.length === 0 && <NoContent />}
      <View accessibilityRole="radiogroup" accessibilityLabel="Horario" style={styles.slots}>
        {slots.map((slot) => {
          // Compared by start and end, not by reference, because hours that are loaded again are
          // new objects and the chosen one must still be recognised.
          const isChosen =
            slot.init_time === chosen?.init_time && slot.end_time === chosen.end_time;
          return (
            <PillButton
              key={slot.init_time + slot.end_time}
              outlined
              label={`${slot.init_time} a ${slot.end_time}`}
              checked={isChosen}
              color={isChosen ? ThemeColors.accent : ThemeColors.grayDark7}
              onPress={() => onChange({ slot })}
              style={styles.slot}
            />
          );
        })}
      </View>
    </>
  );
}

const text = { ...GlobalStyles.ff_roboto, color: ThemeColors.grayDark2 };

const styles = StyleSheet.create({
  text: { ...text, ...GlobalStyles.fz_14 },
  section: { gap: 12 },
  heading: { ...text, ...GlobalStyles.fz_16, ...GlobalStyles.fw_bold },
  slots: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  slot: { flexBasis: '45%', flexGrow: 1, marginHorizontal: 0 },
});
