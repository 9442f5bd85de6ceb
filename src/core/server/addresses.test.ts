/*
 * Tells paths to be completed from addresses that stay as they are; the last case runs 50,001
 * characters through the pattern, where runaway backtracking would show.
 */
import { cdn } from './addresses';
import { APIRoutes } from './config';

test.each([
  ['/media/foto.jpg', true],
  ['media/foto (1).jpg', true],
  ['https://escuela.example/foto (1).jpg', false],
  ['HTTP://escuela.example/é.png', false],
  ['files.escuela.example:8080/a/b.png?x=1#top', false],
  ['10.0.0.7/a.png', false],
  ['-bad.example/a.png', true],
  [`${'a'.repeat(50_000)}!`, true],
])('the address of a file %#', (path, isCompleted) => {
  expect(cdn(path)).toBe(isCompleted ? APIRoutes.CDN + path : path);
});
