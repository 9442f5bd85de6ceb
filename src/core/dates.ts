import dayjs from 'dayjs';
import 'dayjs/locale/es';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.locale('es');
dayjs.extend(relativeTime);

/** Dates with Spanish names. */
export { dayjs };

/** The present day of this place, as the server writes days. */
export const today = () => dayjs().format('YYYY-MM-DD');

/** The first and the last day of the present week, which begins on Monday. */
export const thisWeek = () =>
  [dayjs().startOf('week'), dayjs().endOf('week')].map((day) => day.format('YYYY-MM-DD')) as [
    string,
    string,
  ];

/** Whether a moment of the server lies ahead; what has none does not. */
export const isToCome = (moment?: string | null) =>
  Boolean(moment) && dayjs(moment).isAfter(dayjs());

/** A moment of the server in the words of a page; empty when the server does not tell it. */
export function dateText(moment: string | null | undefined, pattern: string) {
  const date = dayjs(moment ?? '');
  return date.isValid() ? date.format(pattern) : '';
}

/** How long ago it was, such as "2 horas". */
export function elapsedSince(date?: string | Date | null) {
  const moment = dayjs(date ?? '');
  return moment.isValid() ? moment.fromNow(true) : '';
}

interface Dated {
  created_date?: string | null;
}

const madeAt = (made?: Dated) => dayjs(made?.created_date ?? '').valueOf();

/** Sorts what the school's server has dated. */
export const newestFirst = (one?: Dated, other?: Dated) => madeAt(other) - madeAt(one) || 0;

const MINUTES = 'HH:mm'.length;
const NOON = '12:00';

/** A time of day as the server writes it, without its seconds: "14:30 pm". */
export function timeOfDay(time: string) {
  const shown = time.slice(0, MINUTES);
  return `${shown} ${shown < NOON ? 'am' : 'pm'}`;
}

/** The same as a clock shows it: "02:30 pm". */
export const clockTime = (time: string, pattern = 'hh:mm a') =>
  dateText(`${today()} ${time}`, pattern);

type Time = string | null | undefined;

/** From when to when: "02:30 pm - 03:30 pm". What the server does not tell is left out. */
export const hoursText = (
  start: Time,
  end: Time,
  write: (time: string) => string = clockTime,
  between = ' - ',
) => (start ? [start, end].flatMap((time) => (time ? [write(time)] : [])).join(between) : '');

/** The length of a recording: 75 seconds are "01:15". */
export const minutesAndSeconds = (seconds: number) =>
  [seconds / 60, seconds % 60].map((part) => String(Math.floor(part)).padStart(2, '0')).join(':');

/** Spanish names for the month calendars; the weeks begin on Sunday. */
export const locales = {
  es: {
    monthNames: [
      'Enero',
      'Febrero',
      'Marzo',
      'Abril',
      'Mayo',
      'Junio',
      'Julio',
      'Agosto',
      'Septiembre',
      'Octubre',
      'Noviembre',
      'Diciembre',
    ],
    monthNamesShort: [
      'Ene.',
      'Feb.',
      'Mar.',
      'Abr.',
      'May.',
      'Jun.',
      'Jul.',
      'Ago.',
      'Sep.',
      'Oct.',
      'Nov.',
      'Dic.',
    ],
    dayNames: ['Domingo', 'Lunes', 'Martes', 'Miercoles', 'Jueves', 'Viernes', 'Sabado'],
    dayNamesShort: ['Dom.', 'Lun.', 'Mar.', 'Mie.', 'Jue.', 'Vie.', 'Sab.'],
  },
};

const WEEK_DAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];

/** The Spanish name of a weekday that the server names in English; another text stays as it is. */
export const weekDayName = (name: string) => locales.es.dayNames[WEEK_DAYS.indexOf(name)] ?? name;
