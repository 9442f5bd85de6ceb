import type { Account } from '../../people/people.ts';
import { day } from '../../tools/days.ts';

/** How many days from today each of them celebrates. */
const birthdays = {
  'camilo.ortiz': 0,
  'diana.salazar': 0,
  'tomas.ibarra': 0,
  'beatriz.nunez': -1,
  'felipe.arango': -2,
  'luciana.parra': -4,
  'simon.vargas': -6,
  'ernesto.rojas': 1,
  'carolina.ibarra': 2,
  'gloria.henao': 3,
  'samuel.henao': 5,
};

/** The same, with the years at the school. */
const anniversaries: Record<string, [days: number, years: number]> = {
  'julian.mora': [0, 5],
  'beatriz.nunez': [-2, 12],
  'ernesto.rojas': [-5, 3],
  'camilo.ortiz': [3, 8],
  profesor: [40, 2],
};

/** Gives people days around today; they are part of their profiles. */
export function seed(everybody: Account[]) {
  const named = (username: string) =>
    everybody.find(({ profile }) => profile.username === username)!.profile;
  for (const [username, days] of Object.entries(birthdays)) {
    const { profile } = named(username);
    profile.birth_date = profile.birth_date.slice(0, 5) + day(days).slice(5);
  }
  for (const [username, [days, years]] of Object.entries(anniversaries)) {
    const date = day(days);
    named(username).date_admission = `${Number(date.slice(0, 4)) - years}${date.slice(4)}`;
  }
  return {};
}
