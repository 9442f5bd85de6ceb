/*
 * Checks which codes typesAt yields, in order, for several schools, for an id given as text and
 * for no school.
 */
import { typesAt } from './reportTypes';

test.each([
  [186, [1, 2, 3, 4, 5]],
  [35, [2, 3, 4, 5, 6]],
  [178, [2, 4]],
  ['146', [4, 6]],
  [129, [2]],
  [undefined, [2]],
])('the school %s takes reports of the kinds %j', (school, codes) => {
  expect(typesAt(school).map(({ code }) => code)).toEqual(codes);
});
