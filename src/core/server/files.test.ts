/*
 * Checks what the path helpers take for an extension, a video and an upload name, edge cases
 * included.
 */
import { fileName, getExtUpper, isVideo } from './files';

test('names of files', () => {
  expect(['a/b.tar.pdf', 'a.b/plain', '.hidden'].map(getExtUpper)).toEqual(['.PDF', '', '']);
  expect(['a.MP4', 'a.mov', 'a.pdf', 'mp4'].map(isVideo)).toEqual([true, true, false, false]);
  expect(fileName('x/photo.JPG')).toMatch(/^\d{14,15}\.JPG$/);
  expect(fileName('photo')).toMatch(/^\d{13}$/);
});
