/*
 * Shows the main tab of a profile: the person's card, contact data, attention hours and the
 * buttons to reach him. The person arrives complete by props, but the weekday names are asked for
 * separately, so the hours can be drawn before the days have names. Whether the phone may be seen
 * is decided once and governs the text lines as well as the call button.
 */
import { StyleSheet, Text, View } from 'react-native';

import { DirectoryPermissions } from '@/core/constants';
import { dayjs, hoursText, weekDayName } from '@/core/dates';
import type { DirectoryPerson } from '@/core/person';
import type { Id } from '@/core/server/http';
import type { WeekDay } from '@/core/session/types';
import { useActions } from '@/core/store/actions';
import { sameId } from '@/core/store/lists';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { normalizeSize } from '@/ui/base/normalizeSize';
import { PersonCard } from '@/ui/cards/PersonCard';
import { useAnswer } from '@/ui/hooks/useLoad';
import { useMay } from '@/ui/hooks/useMay';

import { PersonButtons } from './PersonButtons';

/** The names of weekdays by their ids; a dash while the school's list is not there. */
function daysText(ids: Id[] = [], days: WeekDay[] = []) {
  // The defaults turn undefined into an empty list, so missing ids and weekdays that are still
  // loading give the same dash.
  if (ids.length === 0 || days.length === 0) return '-';
  // The order of `ids` is kept. An id that is not in `days` passes an empty name to `weekDayName`
  // instead of throwing.
  return ids
    .map((id) => weekDayName(days.find((day) => sameId(day.id, id))?.name ?? ''))
    .join(', ');
}

/**
 * Given to `hoursText` as its last argument; it hands each time back unchanged.
 */
const asWritten = (time: string) => time;

/**
 * The label is nested in the outer Text, so label and value wrap and are selected as one
 * paragraph.
 */
const Line = ({ label, value = '' }: { label: string; value?: string }) => (
  <Text selectable style={styles.text}>
    <Text style={GlobalStyles.fw_bold}>{label}</Text>
    {value}
  </Text>
);

/** Who somebody is, and how and when to reach him. */
export function PersonData({ person }: { person: DirectoryPerson }) {
  const { email, birth_date, phone, extension, scheduleAttention = [] } = person;
  const { getWeekDays } = useActions();
  const { data: days } = useAnswer(getWeekDays);
  // Needs both a number and the absence of the hiding permission. The extension hangs on it too,
  // as it is of no use without the number.
  const seesPhone = !useMay(DirectoryPermissions.HIDE_PHONE_DIRECTORY) && Boolean(phone);
  // The birthday is written without its year. For the hours, `filter(Boolean)` drops an empty part
  // before joining, so that it leaves no blank line.
  return (
    <View style={styles.data}>
      <PersonCard person={person} />
      <Line label="Email: " value={email} />
      {birth_date && (
        <Line label="Fecha de Cumpleaños: " value={dayjs(birth_date).format('MMMM DD')} />
      )}
      {seesPhone && <Line label="Telefono: " value={phone} />}
      {seesPhone && Boolean(extension) && <Line label="Extensión: " value={extension} />}
      {scheduleAttention.length > 0 && (
        <View>
          <Line label="Horario de Atención: " />
          {scheduleAttention.map(({ avaliability_days, time_start, time_end }, index) => (
            <Text key={index} style={styles.text}>
              {[daysText(avaliability_days, days), hoursText(time_start, time_end, asWritten)]
                .filter(Boolean)
                .join('\n')}
            </Text>
          ))}
        </View>
      )}
      <PersonButtons person={person} phone={seesPhone ? phone : undefined} />
    </View>
  );
}

const styles = StyleSheet.create({
  data: { gap: 8 },
  text: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    lineHeight: normalizeSize(20),
    color: ThemeColors.grayDark2,
  },
});
