/*
 * Draws the still pictures: a single object, a board's banner and a laid table. Each builds its
 * SVG from the shared shapes, with a line sign on top of the coloured ground. For objects and
 * dishes the colours follow from the hashed name, while the banner differs just by its sign.
 */
import { chosen, circle, colours, drawing, lines, numberOf, path, rect, signs } from './drawing.ts';

/** A thing on a coloured ground; "bicycle-2.svg" shows the bicycle on another one. */
export function thing(name: string) {
  const seed = numberOf(name);
  // Keeps the lower-case letters up to the first other character, so a number or ending does not
  // affect the sign; an unknown word gets the star.
  const sign = /^[a-z]+/.exec(name)?.[0] ?? '';
  return drawing(
    900,
    600,
    rect(0, 0, 900, 600, chosen(colours, seed % 97)) +
      circle(150 + (seed % 600), 90, 260, '#fff', 'opacity=".1"') +
      circle(450, 300, 220, '#fff', 'opacity=".14"') +
      lines(signs[sign] ?? signs.star, 294, 144, 13, 1.2),
  );
}

/** A wide picture for the top of a board. */
export function banner(name: string) {
  // The whole name without its ending must be a key of signs, so hyphenated signs work too; there
  // is no fallback.
  const sign = signs[name.replace('.svg', '')];
  return drawing(
    1200,
    350,
    rect(0, 0, 1200, 350, '#23527C') +
      path('M0 350V240q300-120 600-30t600-50v190z', '#2A9D8F') +
      [220, 600, 980].map((x) => circle(x, 165, 105, '#fff', 'opacity=".14"')).join('') +
      [220, 600, 980].map((x) => lines(sign, x - 60, 105, 5, 1.3)).join(''),
  );
}

const foods = ['#C8553D', '#7FB069', '#F6C177', '#8A5A3C', '#FBEBDD', '#D9902F'] as const;

/** A laid table from above. */
export function dish(name: string) {
  const seed = numberOf(name);
  // Indexes 0 to 4 are neighbours in a list of six, so the parts of one meal all differ in colour.
  const food = (index: number) => chosen(foods, (seed % 101) + index);
  // Nine pieces at steps of 40 degrees on a ring of radius 42; the first lies at 732, 270.
  const bites = Array.from({ length: 9 }, (_, index) => {
    const angle = (index * 2 * Math.PI) / 9;
    const [x, y] = [690 + 42 * Math.cos(angle), 270 + 42 * Math.sin(angle)].map(Math.round);
    return circle(x ?? 0, y ?? 0, 14, food(2));
  });
  // The three wedges meet at the centre of the plate, and their radius of 150 leaves a rim of 10
  // on the inner disc.
  return drawing(
    1200,
    500,
    rect(0, 0, 1200, 500, chosen(colours, seed % 97)) +
      rect(0, 60, 1200, 380, '#fff', 'opacity=".14"') +
      circle(600, 250, 200, '#fff') +
      circle(600, 250, 160, '#EEF2F0') +
      path('M600 250V100a150 150 0 0 0-130 225z', food(0)) +
      path('M600 250l-130 75a150 150 0 0 0 260 0z', food(1)) +
      path('M600 250l130 75a150 150 0 0 0-130-225z', food(3)) +
      bites.join('') +
      circle(950, 160, 75, '#fff') +
      circle(950, 160, 60, food(4)) +
      lines(signs.cutlery, 160, 120, 11, 1),
  );
}
