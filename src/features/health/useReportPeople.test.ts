/*
 * Checks that `keyOfPerson` tells apart two people who have neither id nor identification.
 */
import { keyOfPerson } from './useReportPeople';

test('people without an identification do not take each other for one', () => {
  const people = ['Ana', 'Luis'].map((first_name) => ({ first_name, identification_id: '' }));
  expect(new Set(people.map(keyOfPerson)).size).toBe(2);
});
