import { aacLength } from './aacLength';

/** A frame of 22050 samples a second, as long as it says in its header. */
function frame(size: number) {
  const bytes = new Uint8Array(size);
  bytes.set([0xff, 0xf1, 0x5c, 0x40 | (size >> 11), (size >> 3) & 0xff, (size & 7) << 5, 0xfc]);
  return [...bytes];
}

test('the length of an AAC file is counted in its frames', () => {
  const file = Uint8Array.from([...frame(300), ...frame(17), ...frame(8)]);
  expect(aacLength(file)).toBeCloseTo((3 * 1024) / 22050);
  expect(aacLength(Uint8Array.from([0xff, 0xf1, 0, 0, 0, 0, 0]))).toBe(0);
  expect(aacLength(new Uint8Array())).toBe(0);
});
