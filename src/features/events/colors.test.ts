/*
 * Checks that colours survive the way to their parts and back, and that greys and other texts give
 * none.
 */
import { hexOf, hslOf } from './colors';

test.each(['#70c1b3', '#ff0000', '#8a2be2', '#33cc0a', '#c2185b'])('%s keeps its parts', (color) =>
  expect(hexOf(hslOf(color)!)).toBe(color),
);

test('another hue keeps the shade', () =>
  expect(hexOf({ ...hslOf('#cc3333')!, hue: 120 })).toBe('#33cc33'));

test.each(['#808080', '#000000', 'red', ''])('"%s" has no hue', (color) =>
  expect(hslOf(color)).toBeUndefined(),
);
