/*
 * Maps a folder and a file name to SVG text. A fixed drawing for the whole path wins, then the
 * painter of the folder, and the general scene is the last resort. The painters keep no state:
 * what varies is computed from the name, so a name gets the same picture on each request. Shapes
 * are concatenated from back to front, so the order of the strings decides what covers what.
 */
import { escaped } from '../tools/text.ts';

import { chosen, circle, colours, drawing, lines, numberOf, path, rect, signs } from './drawing.ts';
import { banner, dish, thing } from './stills.ts';

/**
 * The school's pictures, drawn on demand from their path. A path without a drawing of its own gets
 * a scene whose colours follow from its name, so that any seeded record can have a picture.
 */

const gradient = (id: string, from: string, to: string, through = '') =>
  `<defs><linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${from}"/>${through}<stop offset="1" stop-color="${to}"/></linearGradient></defs>`;

/**
 * Drawn for a field of 100 by 100. The narrow strip in the shield's own colour has to follow the
 * white shape, which it divides in two.
 */
const shield = (fill: string) =>
  path('M50 6 88 18v30c0 24-16 38-38 46C28 86 12 72 12 48V18z', fill) +
  path('M50 34c-8-6-17-7-25-6v34c8-1 17 0 25 6 8-6 17-7 25-6V28c-8-1-17 0-25 6z', '#fff') +
  path('M49 36h2v30h-2z', fill) +
  circle(50, 22, 5, '#F6C177');

const logo = (colour = '#23527C') => drawing(100, 100, shield(colour));
/**
 * The last two hex digits are the opacity: 33 is 51 of 255, a fifth, so the ground behind the icon
 * shows through.
 */
const icon = () => drawing(100, 100, shield('#ffffff33'));

/**
 * The point x, y is not the outer corner: the eaves reach 12 further left, the tower's tip is at y
 * - 64 and the ground line at y + 170. Leave that room when placing it.
 */
const building = (x: number, y: number, wall: string, roof: string, light: string) => {
  // The columns leave out 100 to 184, where the tower stands: the second ends at 60 + 24 = 84 and
  // the third starts at 200.
  const windows = [20, 60, 200, 240]
    .flatMap((left) => [50, 100].map((top) => rect(x + left, y + top, 24, 30, light, 'rx="3"')))
    .join('');
  return (
    rect(x, y + 30, 284, 140, wall) +
    path(`M${x - 12} ${y + 30}h308l-22-26H${x + 10}z`, roof) +
    rect(x + 100, y - 20, 84, 190, wall) +
    path(`M${x + 90} ${y - 20}h104l-52-44z`, roof) +
    circle(x + 142, y + 14, 16, light) +
    windows +
    path(`M${x + 122} ${y + 170}v-52a20 20 0 0 1 40 0v52z`, roof)
  );
};

/**
 * The point x, y is the foot of the trunk. The crown reaches up to 1.09 times the size, so a tree
 * of 190 standing at 560 ends near 353.
 */
const tree = (x: number, y: number, size: number, leaves: string) =>
  rect(x - size / 14, y - size / 2, size / 7, size / 2, '#6B4A3A') +
  circle(x, y - size * 0.75, size * 0.34, leaves) +
  circle(x - size * 0.2, y - size * 0.55, size * 0.24, leaves) +
  circle(x + size * 0.2, y - size * 0.55, size * 0.24, leaves);

/** Behind the sign-in form: an evening whose lower half is dark enough for white text. */
const cover = () =>
  drawing(
    800,
    1400,
    gradient('sky', '#F2A56B', '#23395B', '<stop offset=".34" stop-color="#C9655A"/>') +
      rect(0, 0, 800, 1400, 'url(#sky)') +
      circle(560, 300, 84, '#FFE0B2', 'opacity=".85"') +
      path('M0 470q140-120 300-40t260-30 240 40v960H0z', '#7D4A62') +
      building(250, 440, '#4A3A5E', '#34294A', '#FFD18A') +
      path('M0 600q200-50 420 0t380-10v810H0z', '#2C2A48') +
      tree(110, 640, 150, '#3B3A5C') +
      tree(690, 630, 180, '#3B3A5C') +
      path('M0 760q260-70 480 0t320 0v640H0z', '#1E2038') +
      path('M0 980q240-60 440 0t360-20v440H0z', '#171930'),
  );

/**
 * Keep these from light to dark: person treats the first two as light when it picks the hair.
 */
const skins = ['#F1C9A5', '#D9A07A', '#B97A56', '#8A5A3C'] as const;
const hairs = ['#2B1D1A', '#4A2F23', '#6E4A2F', '#1C1C28', '#A8763E'] as const;
/** Those that stand out from the darker skins. */
const darkHairs = ['#2B1D1A', '#1C1C28'] as const;
const walls = ['#FCE8DC', '#DCE8F2', '#DDF1EE', '#F4E3DF', '#EAE3F2', '#FAEED9'] as const;

function person(name: string) {
  const seed = numberOf(name);
  const skin = chosen(skins, seed);
  // The skin uses the lowest two bits of the seed, so the shift by 2 lets the hair vary
  // independently of it. Seed 314 gives 314 % 4 = 2, a darker skin, then 314 >> 2 = 78 and 78 % 2
  // = 0, the first dark hair.
  const hair = chosen(skins.indexOf(skin) < 2 ? hairs : darkHairs, seed >> 2);
  // Long hair goes to names whose first part ends in "a", and to three listed ones that do not.
  // The part must be followed by a dot or the end: "ana.svg" matches, "ana-2.svg" does not.
  const long = /^(\w*a|estudiante|beatriz|salome)(\.|$)/.test(name);
  // Long hair comes before shoulders, neck and face so that it hangs behind them; the fringe comes
  // after the face so that it covers the forehead.
  return drawing(
    200,
    200,
    rect(0, 0, 200, 200, chosen(walls, seed >> 4)) +
      (long ? path('M54 92a46 50 0 0 1 92 0v56H54z', hair) : '') +
      path('M24 200c0-36 34-52 76-52s76 16 76 52z', chosen(colours, seed >> 5)) +
      path('M84 120h32v32a16 14 0 0 1-32 0z', skin) +
      `<ellipse cx="100" cy="94" rx="35" ry="41" fill="${skin}"/>` +
      path('M62 92c-4-40 22-54 40-54s42 16 36 54c-6-18-18-26-32-28-12 12-30 14-44 28z', hair) +
      circle(87, 96, 3.5, '#2B2B33') +
      circle(113, 96, 3.5, '#2B2B33') +
      '<path d="M88 113q12 10 24 0" fill="none" stroke="#2B2B33" stroke-width="3" stroke-linecap="round"/>',
  );
}

/**
 * Each pair runs from the top of the sky to the horizon, the order in which gradient takes its
 * stops.
 */
const skies = [
  ['#BFE3F0', '#FDF3E1'],
  ['#F7C59F', '#FFF1DC'],
  ['#A9D6C9', '#F3F7E4'],
  ['#C6CBEA', '#FBEAEF'],
] as const;
const fields = ['#7FB069', '#4F9D8B', '#8FAE5D', '#6C9A8B'] as const;

function scene(name: string) {
  const seed = numberOf(name);
  const [from, to] = chosen(skies, seed);
  const field = chosen(fields, seed >> 3);
  // Five neighbouring entries of six colours, so no two people are dressed alike. The building's
  // roof takes the colour of the second person.
  const clothesAt = (index: number) => chosen(colours, (seed >> 2) + index);
  const people = [0, 1, 2, 3, 4]
    .map((index) => {
      // The whole group shifts by up to 39, so the last person stands at 939 at most, well within
      // the width of 1200.
      const x = 240 + index * 165 + (seed % 40);
      // Each person reads the seed from another bit, for an uneven row at height 610, 632 or 654.
      // Seed 314 puts the first at 654 (314 % 3 = 2) and the second at 632 (157 % 3 = 1). Bodies
      // end 130 lower, at 784 at most, inside the picture.
      const y = 610 + ((seed >> index) % 3) * 22;
      return (
        path(`M${x - 38} ${y + 130}v-70a38 38 0 0 1 76 0v70z`, clothesAt(index)) +
        circle(x, y, 30, chosen(skins, seed + index)) +
        path(`M${x - 31} ${y}a31 31 0 0 1 62 0q-30-16-62 0z`, chosen(hairs, seed + index * 3))
      );
    })
    .join('');
  // The people come last because they stand in front of the near field, which in turn covers the
  // feet of building and trees where it overlaps them.
  return drawing(
    1200,
    800,
    gradient('sky', from, to) +
      rect(0, 0, 1200, 800, 'url(#sky)') +
      circle(180 + (seed % 800), 150, 60, '#FFF7E0') +
      path('M0 470q220-150 460-40t420-40 320 60v350H0z', field, 'opacity=".55"') +
      building(150 + (seed % 560), 350, '#FBEBDD', clothesAt(1), '#9CC3D5') +
      tree(90, 560, 190, field) +
      tree(1090, 560, 230, field) +
      path('M0 540q300-50 620-10t580-10v280H0z', field) +
      people,
  );
}

/**
 * The height given is the baseline of the text, not its top. The text passes through escaped,
 * while further attributes are inserted as they are.
 */
const lettering = (text: string, x: number, y: number, size: number, more = '') =>
  `<text x="${x}" y="${y}" fill="#fff" font-size="${size}" font-family="Roboto, 'Segoe UI', Helvetica, Arial, sans-serif" ${more}>${escaped(text)}</text>`;

/** A long title takes two lines. */
function linesOfTitle(title: string) {
  // Looks for the first space from just before the middle. "Calendario escolar" has 18 characters,
  // so the search starts at 8 and cuts at 10. Titles of up to 13 characters, or without a space
  // from there on, stay whole.
  const cut = title.length > 13 ? title.indexOf(' ', title.length / 2 - 1) : -1;
  return cut < 0 ? [title] : [title.slice(0, cut), title.slice(cut + 1)];
}

/** The cover of a menu tile; sign and title stand side by side, in view on any tile. */
export function menuCover(title: string, icon: string, colour: string) {
  const rows = linesOfTitle(title);
  // The 1 keeps an empty title from dividing by zero below.
  const length = Math.max(...rows.map((row) => row.length), 1);
  // Up to 11 characters get the full size of 32; longer rows shrink, so that 20 characters get
  // 18.5.
  const size = Math.min(32, 370 / length);
  // Sign, gap and an estimated 0.54 of the font size per character, as text cannot be measured
  // here. Ten characters give 58 + 172.8 = 230.8, which leaves 64.6 on either side.
  const width = 44 + 14 + length * size * 0.54;
  const left = (360 - width) / 2;
  // The baseline of the first row, raised by half a line when there are two: 121.2 for one row at
  // size 32, or 102 and 140.4 for two, which centres both cases alike.
  const top = 110 + size * 0.35 - (rows.length - 1) * size * 0.6;
  return drawing(
    360,
    220,
    rect(0, 0, 360, 220, colour) +
      circle(330, 30, 110, '#fff', 'opacity=".09"') +
      circle(20, 210, 90, '#000', 'opacity=".08"') +
      lines(signs[icon] ?? signs.star, left, 88, 1.83, 1.6) +
      rows
        .map((row, index) =>
          lettering(row, left + 58, top + index * size * 1.2, size, 'font-weight="600"'),
        )
        .join(''),
  );
}

/**
 * The name has to begin with a number, which picks the colour directly: "7.svg" gives 7 % 6 = 1,
 * the second one.
 */
const award = (name: string) =>
  drawing(
    200,
    200,
    path('M62 96 40 190l32-12 22 22 12-70zM138 96l22 94-32-12-22 22-12-70z', '#23395B') +
      circle(100, 84, 70, chosen(colours, parseInt(name, 10))) +
      circle(100, 84, 54, '#fff', 'opacity=".22"') +
      lines(signs.star, 58, 42, 3.5, 1.4),
  );

/** One of several faces, from the saddest to the happiest: "2-5" is the second of five. */
function face(name: string) {
  // Splitting at every non-digit makes "2-5.svg" start with 2 and 5; the empty pieces from the
  // ending are ignored.
  const [place = 1, count = 1] = name.split(/\D/).map(Number);
  // Runs from 0 to 1, so "2-5" gives 1 / 4 = 0.25 and the second colour below. A scale of one step
  // counts as happiest, which also avoids dividing by zero.
  const joy = count > 1 ? (place - 1) / (count - 1) : 1;
  const colour = ['#E9A59B', '#F3C08A', '#F7DC8B', '#C9DD95', '#A5D6A0'][Math.round(joy * 4)] ?? '';
  // The mouth bends with joy: at 0 its corners are at 74 and the control point above them at 50, a
  // frown; at 1 they are at 64 and 90, a smile.
  return drawing(
    100,
    100,
    circle(50, 50, 46, colour) +
      circle(35, 42, 5, '#333') +
      circle(65, 42, 5, '#333') +
      path(
        `M30 ${74 - joy * 10}Q50 ${50 + joy * 40} 70 ${74 - joy * 10}`,
        'none',
        'stroke="#333" stroke-width="5" stroke-linecap="round"',
      ),
  );
}

const poster = (title: string, line: string, colour: string) =>
  drawing(
    660,
    1120,
    rect(0, 0, 660, 1120, colour) +
      circle(330, 470, 250, '#fff', 'opacity=".12"') +
      lines(signs.flask, 170, 310, 13.5, 1.2) +
      lettering(title, 330, 170, 60, 'font-weight="700" text-anchor="middle"') +
      lettering(line, 330, 860, 34, 'text-anchor="middle"'),
  );

const video = () =>
  drawing(
    600,
    400,
    rect(0, 0, 600, 400, '#23395B') +
      circle(300, 200, 70, '#ED6E3A') +
      path('M280 165l55 35-55 35z', '#fff'),
  );

/**
 * The sign must be a key of signs, as there is no fallback here. At scale 15 it is 360 wide, so
 * starting at 220 and 440 centres it on the circle.
 */
const intro = (colour: string, sign: string, line: string) =>
  drawing(
    800,
    1400,
    rect(0, 0, 800, 1400, colour) +
      circle(400, 620, 330, '#fff', 'opacity=".14"') +
      lines(signs[sign], 220, 440, 15, 1.1) +
      lettering(line, 400, 1080, 44, 'font-weight="600" text-anchor="middle"'),
  );

/**
 * The values are functions, so nothing is drawn before a request. They are called without
 * arguments, which gives the plain school logo its default colour.
 */
const drawings: Record<string, () => string> = {
  'school/logo.svg': logo,
  'school/icon.svg': icon,
  'school/cover.svg': cover,
  'school/video.svg': video,
  'headquarters/norte.svg': () => logo('#8C3A1A'),
  'headquarters/sur.svg': () => logo('#123F48'),
  'headquarters/campestre.svg': () => logo('#2F5216'),
  'popups/feria.svg': () => poster('Feria de la ciencia', '14 de marzo, en el coliseo', '#23527C'),
  'intro/1.svg': () => intro('#ED6E3A', 'news', 'Todo el colegio en tu mano'),
  'intro/2.svg': () => intro('#23527C', 'chat', 'Habla con los profesores'),
  'intro/3.svg': () => intro('#2A9D8F', 'calendar', 'No te pierdas ningún evento'),
};

/** How the pictures of a folder are drawn from their names. */
const folders: Record<string, (name: string) => string> = {
  awards: award,
  banners: banner,
  dishes: dish,
  faces: face,
  people: person,
  things: thing,
};

/** The picture at a path under "/media/". */
export function picture(folder: string, name: string) {
  // Checked before the folders, so an entry here overrides the folder's painter for that one name.
  const own = drawings[`${folder}/${name}`];
  if (own) return own();
  return (folders[folder] ?? scene)(name);
}
