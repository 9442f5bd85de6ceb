/*
 * Turns the type, the dates and the counts of a survey into what its results display: the name of
 * a period, the address of the chart and a number of users. In that address the options follow one
 * another as repeated option, name and color groups, with the "#" taken off the colour.
 */
import { dayjs } from '@/core/dates';
import { APIRoutes } from '@/core/server/config';

import { type OptionCount, SurveyTypes } from './requests';

/** What a period of a survey is called, by its first day. */
export function periodName(type_poll: number | undefined, date: string) {
  const day = dayjs(date);
  switch (type_poll) {
    case SurveyTypes.daily:
      return day.format('D MMMM');
    case SurveyTypes.weekly:
      return `Semana del ${day.format('D MMMM')}`;
    case SurveyTypes.monthly:
      return day.format('MMMM');
    default:
      return 'Semnada del';
  }
}

/** The school's server draws the chart. */
export const chartOf = (options: OptionCount[]) =>
  `${APIRoutes.ROOT}/es/working_environment/pie_chart/?` +
  options
    .map(({ count, name, color = '' }) =>
      Object.entries({ option: count, name, color: color.replace('#', '') })
        .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
        .join('&'),
    )
    .join('&');

/**
 * Counts of 3 and 4 give 7; the starting 0 makes an empty list give 0, where reduce would
 * otherwise throw.
 */
export const usersIn = (options: OptionCount[]) =>
  options.reduce((sum, { count }) => sum + count, 0);
