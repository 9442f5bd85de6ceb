/*
 * Sums up a booking before it is made, lets the user change the places and the repetition, and
 * calls onConfirm once the last checks pass. The choice lives in the parent. The counter and the
 * rule for months send their changes straight to onChange, while the repetition fields go through
 * a filter that holds back an end day beyond the last one that can be booked.
 */
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/alerts';
import { dayjs } from '@/core/dates';
import { PillButton } from '@/ui/base/PillButton';
import { MenuTools } from '@/ui/menu/MenuTools';
import { FieldCaption } from '@/ui/publishing/FieldCaption';

import {
  type ChangeChoice,
  type Choice,
  countsPlaces,
  hoursOf,
  mostPlaces,
  rulesOf,
  weekdayOrdinal,
} from '../booking';
import { shownDay, shownHours } from '../hours';
import type { ReservableResource } from '../requests';

import { Cover } from './Cover';
import { NO_PLACES } from './DayPage';
import { Facts, Heading } from './Facts';
import { PlacesCounter } from './PlacesCounter';
import { RepetitionFields } from './RepetitionFields';

interface Props {
  resource: ReservableResource;
  name_plural: string;
  choice: Choice;
  /** The last day that can be booked, when it is known. */
  lastDay?: string | null;
  busy: boolean;
  onChange: ChangeChoice;
  onConfirm: () => void;
}

/** Shows what is about to be booked, and lets the user repeat it. */
export function SummaryPage(props: Props) {
  const { resource, name_plural, choice, lastDay, busy, onChange, onConfirm } = props;
  const { date, places, free, slot } = choice;
  // Governs both the counter of people and the repetition: without it neither is drawn.
  const { reservation_interval } = rulesOf(resource);

  // Compares the days as text, which follows the calendar for a form such as YYYY-MM-DD. With a
  // lastDay of 2026-03-31, the end day 2026-04-01 is refused and 2026-03-31 is accepted. A refused
  // change never reaches the parent, so the old day stays; without a lastDay there is no limit.
  const change: ChangeChoice = (changed) => {
    if (changed.end_date && lastDay && lastDay < changed.end_date)
      return showAlert(
        name_plural,
        `La fecha seleccionada para que se termine la reserva debe ser inferior a ${lastDay}`,
      );
    onChange(changed);
  };
  // The first check that fails shows its alert and ends the attempt. A weekly repetition of
  // 2026-03-04 that also ends on 2026-03-04 stops at the first one, as the end must be a later
  // day.
  const confirm = () => {
    // The school would book the one day and say that all went well.
    if (choice.repeats && choice.every && choice.end_date <= date)
      return showAlert(
        name_plural,
        `La fecha seleccionada para que se termine la reserva debe ser posterior a ${date}`,
      );
    if (countsPlaces(resource) && places < 1) return showAlert('Reservaciones', NO_PLACES);
    // Concerns hours that the user set himself, with no slot chosen. They are compared as "HH:mm"
    // text, which works because of the leading zero: "10:00" to "09:30" is stopped.
    if (!slot && resource.open_hour && free.init_time > free.end_time)
      return showAlert(name_plural, 'La hora de inicio no puede ser mayor a la hora de fin');
    onConfirm();
  };

  return (
    <>
      <Heading>Resumen de tu reserva</Heading>
      <Cover resource={resource} style={styles.cover} />
      <Heading>{resource.title}</Heading>
      <Facts
        facts={[
          ['Día:', shownDay(date)],
          ['Hora:', shownHours(hoursOf(resource, choice))],
        ]}
      />
      {reservation_interval && (
        <PlacesCounter
          label="Número de personas"
          places={places}
          most={choice.most ?? mostPlaces(resource)}
          onChange={(number) => onChange({ places: number })}
        />
      )}
      {reservation_interval && resource.allow_recurrence && (
        <RepetitionFields {...choice} kinds={['day', 'week', 'month', 'year']} onChange={change}>
          {choice.every === 'month' && <MonthRule choice={choice} onChange={onChange} />}
        </RepetitionFields>
      )}
      <Facts facts={[['No. Cupos:', countsPlaces(resource) && places]]} />
      <PillButton label="CONFIRMAR RESERVA" busy={busy} onPress={confirm} />
    </>
  );
}

/**
 * Drawn as a child of RepetitionFields, so it shows while the booking repeats and the kind is
 * 'month'.
 */
const MonthRule = ({
  choice: { date, day_select },
  onChange,
}: Pick<Props, 'choice' | 'onChange'>) => (
  <View style={styles.rule}>
    <View style={styles.caption}>
      <FieldCaption>Día</FieldCaption>
    </View>
    <MenuTools
      dropdown
      select={day_select}
      items={[
        {
          title: `Cada mes el ${weekdayOrdinal(date)} ${dayjs(date).format('dddd')}`,
          // 1 repeats by weekday: 2026-03-04 is the first Wednesday of its month.
          onPress: () => onChange({ day_select: 1 }),
        },
        {
          title: `Cada mes el día ${dayjs(date).format('DD')}`,
          // 2 repeats by the number of the day: the same date reads "04", as DD fills up to two
          // digits.
          onPress: () => onChange({ day_select: 2 }),
        },
      ]}
    />
  </View>
);

/**
 * The caption's margin of 15 cancels the rule's -15, so the shift moves the menu alone.
 */
const styles = StyleSheet.create({
  cover: { borderRadius: 10 },
  // The menu's button has room of its own around it.
  rule: { alignItems: 'flex-start', marginLeft: -15 },
  caption: { marginLeft: 15 },
});
