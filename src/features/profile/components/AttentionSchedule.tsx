/*
 * Edits a list of attention hours, each with a start, an end and the days it holds for. The parent
 * owns the list: a row reports a partial change, AttentionSchedule merges it into that entry and
 * passes a whole new list to onChange. The only state kept here is whether a time picker is open.
 * The days offered for ticking come from getWeekDays.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { dayjs, weekDayName } from '@/core/dates';
import type { AttentionHours } from '@/core/session/requests';
import type { WeekDay } from '@/core/session/types';
import { useActions } from '@/core/store/actions';
import { toggled } from '@/core/store/selector';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { PillButton } from '@/ui/base/PillButton';
import { Tap } from '@/ui/base/Tap';
import { ScreenDateTimePicker } from '@/ui/fields/ScreenDateTimePicker';
import { TickIcon } from '@/ui/fields/TickRow';
import { useAnswer } from '@/ui/hooks/useLoad';
import { ChoiceRow } from '@/ui/publishing/ChoiceRow';
import { FieldCaption } from '@/ui/publishing/FieldCaption';

interface Props {
  /**
   * No object may stand in the list twice: entries are matched by reference, so an edit or a
   * deletion would hit both places.
   */
  scheduler: AttentionHours[];
  /**
   * Gets the full new list, also when one field changed; the old array and its entries are left as
   * they were.
   */
  onChange: (scheduler: AttentionHours[]) => void;
}

/**
 * A function, so that each added row gets an object and dates of its own; with a shared constant,
 * two added rows would be the same reference and change together. Start and end both begin at the
 * moment of the press, with no day ticked.
 */
const newHours = (): AttentionHours => ({
  start: new Date(),
  end: new Date(),
  avaliability_days: [],
});

/** When the user can be reached, by days of the week. */
export function AttentionSchedule({ scheduler, onChange }: Props) {
  const { getWeekDays } = useActions();
  // Empty until the weekdays have come; the rows then show their times, but no days to tick.
  const { data: options = [] } = useAnswer(getWeekDays);
  return (
    <View style={styles.list}>
      <FieldCaption>Horarios de atención</FieldCaption>
      {scheduler.map((hours, index) => (
        <Hours
          key={index}
          hours={hours}
          options={options}
          onChange={(change) =>
            onChange(scheduler.map((one) => (one === hours ? { ...hours, ...change } : one)))
          }
          onDelete={() => onChange(scheduler.filter((one) => one !== hours))}
        />
      ))}
      <PillButton
        outlined
        label="Agregar Franja De Horario"
        onPress={() => onChange([...scheduler, newHours()])}
      />
    </View>
  );
}

interface HoursProps {
  hours: AttentionHours;
  options: WeekDay[];
  /**
   * Carries just the fields that changed, such as { start }; the merge in AttentionSchedule keeps
   * the rest of the entry.
   */
  onChange: (change: Partial<AttentionHours>) => void;
  onDelete: () => void;
}

const Hours = ({ hours, options, onChange, onDelete }: HoursProps) => (
  <View style={styles.hours}>
    <View style={styles.times}>
      <TimeField label="Desde" time={hours.start} onPick={(start) => onChange({ start })} />
      <TimeField label="Hasta" time={hours.end} onPick={(end) => onChange({ end })} />
      <Tap onPress={onDelete} style={styles.delete}>
        <Text style={styles.deleteText}>Eliminar</Text>
      </Tap>
    </View>
    <View style={styles.days}>
      {options.map(({ id, name }) => {
        // The entry holds the days as ids, so the tick goes by id and the name serves only for the
        // text.
        const checked = hours.avaliability_days.includes(id);
        return (
          <Tap
            key={id}
            role="checkbox"
            state={{ checked }}
            onPress={() => onChange({ avaliability_days: toggled(hours.avaliability_days, id) })}
            style={styles.day}
          >
            <TickIcon checked={checked} />
            <Text style={styles.text}>{weekDayName(name)}</Text>
          </Tap>
        );
      })}
    </View>
  </View>
);

interface TimeProps {
  label: string;
  time: Date;
  onPick: (time: Date) => void;
}

/**
 * Shows a time and opens the picker on a press. It holds no draft: the picker starts from the
 * parent's time, and a cancel closes it without calling onPick.
 */
function TimeField({ label, time, onPick }: TimeProps) {
  const [isPicking, setPicking] = useState(false);
  // Twelve-hour clock with the half of the day after it, so 15:05 begins with 03:05.
  const text = dayjs(time).format('hh:mm a');
  return (
    <>
      <ChoiceRow
        label={`${label}: ${text}`}
        text={text}
        icon={<FontAwesome name="clock-o" size={20} color={ThemeColors.green} />}
        onPress={() => setPicking(true)}
        style={GlobalStyles.container}
      />
      <ScreenDateTimePicker
        mode="time"
        value={time}
        visible={isPicking}
        onConfirm={(picked) => {
          onPick(picked);
          setPicking(false);
        }}
        onCancel={() => setPicking(false)}
      />
    </>
  );
}

/**
 * The base of both text styles below, which add only a colour.
 */
const text = { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12 };

const styles = StyleSheet.create({
  list: { gap: 10 },
  hours: { ...GlobalStyles.border_bottom, gap: 5, paddingBottom: 10 },
  times: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  delete: { justifyContent: 'center', minHeight: 44 },
  deleteText: { ...text, color: ThemeColors.accent },
  days: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 15 },
  day: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 44 },
  text: { ...text, color: ThemeColors.grayDark2 },
});
