import { RouteNames as R } from '@/core/navigation/routeNames';

import type { Celebrant } from './requests';

const numbered = (years?: number) => (years === undefined ? '' : ` #${years}`);

/** Birthdays; their screens are those of the anniversaries with other words. */
export const birthdays = {
  topic: 'birthday',
  icon: 'birthday-cake',
  detail: R.ANNIVERSARY_DETAIL,
  board: R.ANNIVERSARY_BIRTHDAY,
  like: 'birth_date_like',
  /** What the server is told about a like on the day, and on another one. */
  likeNotices: ['birth_date_current_like', 'birth_date_month_like'],
  dateOf: ({ profile }: Pick<Celebrant, 'profile'>) => profile?.birth_date,
  today: { path: 'user_birth_date_now/' },
  passed: { path: 'date_seven_year/' },
  monthOf: (word: string) => ({ path: `user_birth_date_${word}/` }),
  /** The server gives whole months; of the present one only what lies ahead is shown. */
  onlyToCome: true,
  /** What is passed has its place also when there is nothing. */
  alwaysPassed: false,
  texts: {
    name: 'Cumpleaños',
    ownToday: 'Hoy es tu cumpleaños, Ver mensajes',
    own: 'Ver mensajes de tu cumpleaños',
    mine: 'Mi cumpleaños',
    todayAtHome: 'Hoy es el cumpleaños de',
    nobodyToday:
      'Hoy nadie esta de cumpleaños, clic aquí para ver los proximos cumpleaños del mes.',
    today: 'Hoy',
    toCome: 'Próximos cumpleaños del mes',
    passed: 'Cumpleaños que ya pasaron',
    noMore: 'No hay mas cumpleaños disponibles',
    onTheDay: () => 'Hoy es su cumpleaños',
    inTheMonth: () => 'Este mes cumplió años',
  },
} as const;

/** The anniversaries of the days on which people joined the school. */
export const anniversaries = {
  topic: 'anniversary',
  icon: 'award',
  detail: R.ANNIVERSARY_DETAIL_ANNIVERSARY,
  board: R.ANNIVERSARY_BIRTHDAY_FIVE_YEAR,
  like: 'aniversary_like',
  likeNotices: ['aniversary_like_current', 'aniversary_like_month'],
  dateOf: ({ date_admission }: Pick<Celebrant, 'date_admission'>) => date_admission,
  today: { path: 'aniversary_current/', anyStatus: true },
  passed: { path: 'date_seven_days_aniversary/' },
  monthOf: (word: string) => ({ path: `aniversary_${word}/` }),
  onlyToCome: false,
  alwaysPassed: true,
  texts: {
    name: 'Aniversarios',
    ownToday: 'Hoy es tu Aniversario, Ver mensajes',
    own: 'Ver mensajes de tu aniversario',
    mine: 'Mi aniversario',
    todayAtHome: 'Hoy es el Aniversario de',
    nobodyToday:
      'Hoy nadie esta de aniversario, clic aquí para ver los proximos aniversarios del mes',
    today: 'Aniversarios Hoy',
    toCome: 'Próximos Aniversarios del mes',
    passed: 'Aniversarios que ya pasaron',
    noMore: 'No hay mas aniversarios disponibles',
    onTheDay: (years?: number) => `Hoy es su aniversario${numbered(years)}`,
    inTheMonth: (years?: number) => `Este mes es su aniversario${numbered(years)}`,
  },
} as const;

export type Kind = typeof birthdays | typeof anniversaries;
