/** Draws QR codes of versions 1 to 5 with error correction level L: up to 106 bytes of text. */
const versions = [
  { data: 19, correction: 7 },
  { data: 34, correction: 10 },
  { data: 55, correction: 15 },
  { data: 80, correction: 20 },
  { data: 108, correction: 26 },
];

/** Level L with mask 0, whose cells with an even sum of row and column are inverted. */
const formatBits = '111011111000100';

/**
 * Powers of two in the field of 256 elements that QR error correction calculates in; the index is
 * the exponent. Every value from 1 to 255 occurs once, so indexOf serves as the logarithm.
 */
const powers: number[] = [];
for (let power = 0, value = 1; power < 255; power += 1) {
  powers.push(value);
  value *= 2;
  // Brings an overflow back into a byte: 128 doubled is 256, which becomes 29.
  if (value > 255) value ^= 0x11d;
}

/**
 * Reads 0 outside the list, which the generator loop relies on when it asks for index -1.
 */
const at = (list: readonly number[], index: number) => list[index] ?? 0;
/**
 * Multiplies by adding exponents: 2 times 128 is 1 + 7 = 8, so 29. Zero has no exponent and is
 * handled first.
 */
const times = (a: number, b: number) =>
  a && b ? at(powers, (powers.indexOf(a) + powers.indexOf(b)) % 255) : 0;

function correctionOf(data: number[], count: number) {
  let generator = [1];
  for (let power = 0; power < count; power += 1) {
    // Multiplies the polynomial by one more factor, where adding is XOR: [1] becomes [1, 1], then
    // [1, 3, 2].
    generator = [...generator, 0].map(
      (value, index) => value ^ times(at(generator, index - 1), at(powers, power)),
    );
  }
  const rest = [...data, ...Array<number>(count).fill(0)];
  for (let index = 0; index < data.length; index += 1) {
    // Must be read before the inner loop, whose first step clears this very cell because the
    // generator starts with 1. What remains behind the data is the correction.
    const lead = at(rest, index);
    generator.forEach((value, place) => {
      rest[index + place] = at(rest, index + place) ^ times(value, lead);
    });
  }
  return rest.slice(data.length);
}

const binary = (value: number, length: number) => value.toString(2).padStart(length, '0');

function codewords(text: string, room: number) {
  const bytes = [...Buffer.from(text)];
  // Mode, length and end mark take 16 bits together, so the result is always whole bytes: the
  // text's length plus 2, the same sum that cellsOf compares with the room.
  let bits = `0100${binary(bytes.length, 8)}${bytes.map((byte) => binary(byte, 8)).join('')}0000`;
  bits = bits.slice(0, room * 8).padEnd(Math.ceil(bits.length / 8) * 8, '0');
  const data = (bits.match(/.{8}/g) ?? []).map((word) => parseInt(word, 2));
  // The comparison of parities makes the filling start with 0xec whatever the length of the data,
  // then alternate.
  while (data.length < room) data.push(data.length % 2 === (bits.length / 8) % 2 ? 0xec : 0x11);
  return data;
}

function cellsOf(text: string) {
  // Bytes, not characters: "ñ" counts as two.
  const length = Buffer.byteLength(text);
  // Takes the smallest version that fits: 17 bytes still go into the first, 18 need the second,
  // with 25 cells a side.
  const index = versions.findIndex(({ data }) => length + 2 <= data);
  const version = versions[index];
  if (!version) throw new RangeError(`A QR text of ${length} bytes is too long`);
  const size = 21 + index * 4;
  // Undefined marks a cell as free. The data loop fills just those, so all fixed patterns must be
  // set before it.
  const cells = Array.from({ length: size }, () =>
    Array<boolean | undefined>(size).fill(undefined),
  );
  // Ignores cells outside the grid, since the light border of the corner squares reaches past the
  // edge.
  const set = (row: number, column: number, dark: boolean) => {
    const line = cells[row];
    if (line && column >= 0 && column < size) line[column] = dark;
  };
  // Draws rings around a centre, dark unless listed as light. Reach 4 with 2 and 4 light gives a
  // dark core, a light ring, a dark ring and the light border.
  const square = (row: number, column: number, reach: number, light: number[]) => {
    for (let down = -reach; down <= reach; down += 1) {
      for (let right = -reach; right <= reach; right += 1) {
        const ring = Math.max(Math.abs(down), Math.abs(right));
        set(row + down, column + right, !light.includes(ring));
      }
    }
  };

  for (let place = 0; place < size; place += 1) {
    set(6, place, place % 2 === 0);
    set(place, 6, place % 2 === 0);
  }
  square(3, 3, 4, [2, 4]);
  square(3, size - 4, 4, [2, 4]);
  square(size - 4, 3, 4, [2, 4]);
  if (index > 0) square(size - 7, size - 7, 2, [1]);
  [...formatBits].forEach((bit, place) => {
    const dark = bit === '1';
    // Once around the upper left square, once beside the two others.
    if (place < 8) set(8, place < 6 ? place : place + 1, dark);
    else set(place < 9 ? 7 : 14 - place, 8, dark);
    // The second copy climbs column 8 from the bottom for seven bits, then runs along row 8 to the
    // right edge.
    if (place < 7) set(size - 1 - place, 8, dark);
    else set(8, size - 15 + place, dark);
  });
  set(size - 8, 8, true);

  const data = codewords(text, version.data);
  const bits = [...data, ...correctionOf(data, version.correction)]
    .map((word) => binary(word, 8))
    .join('');
  let next = 0;
  let upwards = true;
  for (let right = size - 1; right > 0; right -= 2) {
    // Column 6 holds the timing line, so the pairs move one to the left from here on and end with
    // columns 1 and 0.
    if (right === 6) right = 5;
    for (let step = 0; step < size; step += 1) {
      const row = upwards ? size - 1 - step : step;
      for (const column of [right, right - 1]) {
        if (cells[row]?.[column] !== undefined) continue;
        // Cells left over after the last bit count as 0 and are still masked.
        set(row, column, (bits[next] === '1') !== ((row + column) % 2 === 0));
        next += 1;
      }
    }
    upwards = !upwards;
  }
  return cells;
}

export function qrPicture(text: string) {
  const cells = cellsOf(text);
  // Adds the light margin of four cells on each side that scanners need: 21 cells become 29.
  const size = cells.length + 8;
  const dark = cells
    .flatMap((line, row) =>
      line.map((cell, column) => (cell ? `M${column + 4} ${row + 4}h1v1h-1z` : '')),
    )
    .join('');
  return `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="600" viewBox="0 0 ${size} ${size}" shape-rendering="crispEdges"><path fill="#fff" d="M0 0h${size}v${size}H0z"/><path d="${dark}"/></svg>`;
}
