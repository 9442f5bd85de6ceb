/*
 * Checks the size calculations with plain numbers, without any picture.
 */
import { fitInside, middleOf } from './pictureSize';

test('pictures are made smaller, never larger, and cut in the middle', () => {
  const box = { width: 700, height: 700 };
  // The width decides: 700 / 4000 = 0.175 is the smallest scale, and 3000 × 0.175 = 525.
  expect(fitInside({ width: 4000, height: 3000 }, box)).toEqual({ width: 700, height: 525 });
  expect(fitInside({ width: 50, height: 90 }, box)).toEqual({ width: 50, height: 90 });
  expect(middleOf({ width: 4000, height: 3000 }, box)).toEqual({
    width: 3000,
    height: 3000,
    originX: 500,
    originY: 0,
  });
});
