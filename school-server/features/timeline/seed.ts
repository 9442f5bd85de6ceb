import { type Account, idOf } from '../../people/people.ts';

/** Who celebrates today, with the years at the school where it is an anniversary. */
const people: [string, number?][] = [['camilo.ortiz'], ['diana.salazar'], ['julian.mora', 5]];

export const seed = (everybody: Account[]) => ({
  celebrations: people.map(([username, year_count], index) => ({
    id: 8001 + index,
    person: idOf(everybody, username),
    year_count,
  })),
  /** The entries that a user has seen: "user key id". */
  seenEntries: new Set<string>(),
});
