/*
 * Draws SVG pictures as text, without any image files. `picture` takes the folder and name from a
 * path and looks for a drawing of its own in `drawings`; failing that it draws a portrait for the
 * folder 'people' and a landscape for any other. Both turn the name into a number and pick colours
 * and positions with it, so the same path gives the same picture every time. The small helpers
 * return pieces of markup that are joined in painting order, where later pieces cover earlier
 * ones.
 */
import { escaped } from './text.ts';

/**
 * The school's pictures, drawn on demand from their path. A path without a drawing of its own gets
 * a scene whose colours follow from its name, so that any seeded record can have a picture.
 */

const drawing = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/**
 * `more` takes further attributes as they are, here and in the other shapes. Nothing is escaped,
 * so only fixed text belongs in it.
 */
const rect = (x: number, y: number, width: number, height: number, fill: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}" ${more}/>`;
const circle = (x: number, y: number, radius: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" ${more}/>`;
const path = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;

/**
 * A small hash: 'a' gives 7 * 31 + 97 = 314, and 'ab' 314 * 31 + 98 = 9832. The remainder at each
 * step keeps it below 1,000,003, so the arithmetic stays exact and the result fits the 32-bit
 * shifts used on it later.
 */
function numberOf(name: string) {
  let number = 7;
  for (const letter of name) number = (number * 31 + letter.charCodeAt(0)) % 1_000_003;
  return number;
}

/**
 * Wraps around the list, so any whole number from 0 up will do: 314 on four items picks the one at
 * index 2. The list must not be empty.
 */
const chosen = <Item>(items: readonly Item[], number: number) =>
  items[number % items.length] as Item;

/**
 * Runs from top to bottom. The shape to be filled refers to it by id, as in `url(#sky)`; `through`
 * takes extra stops between the two colours.
 */
const gradient = (id: string, from: string, to: string, through = '') =>
  `<defs><linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${from}"/>${through}<stop offset="1" stop-color="${to}"/></linearGradient></defs>`;

const shield = (fill: string) =>
  path('M50 6 88 18v30c0 24-16 38-38 46C28 86 12 72 12 48V18z', fill) +
  path('M50 34c-8-6-17-7-25-6v34c8-1 17 0 25 6 8-6 17-7 25-6V28c-8-1-17 0-25 6z', '#fff') +
  path('M49 36h2v30h-2z', fill) +
  circle(50, 22, 5, '#F6C177');

const logo = (colour = '#23527C') => drawing(100, 100, shield(colour));
/**
 * The last two digits of the colour are its opacity, 33 being a fifth, so the shield is a faint
 * white behind the solid white book.
 */
const icon = () => drawing(100, 100, shield('#ffffff33'));

const building = (x: number, y: number, wall: string, roof: string, light: string) => {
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
 * `x` and `y` mark the foot of the trunk, so a tree is placed by where it stands. The other
 * measures follow from `size`.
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

const skins = ['#F1C9A5', '#D9A07A', '#B97A56', '#8A5A3C'] as const;
const hairs = ['#2B1D1A', '#4A2F23', '#6E4A2F', '#1C1C28', '#A8763E'] as const;
const clothes = ['#ED6E3A', '#23527C', '#2A9D8F', '#C8553D', '#7A5C9E', '#D9902F'] as const;
const walls = ['#FCE8DC', '#DCE8F2', '#DDF1EE', '#F4E3DF', '#EAE3F2', '#FAEED9'] as const;

function person(name: string) {
  // The shifts below take different bits of the one number, so that skin, hair, wall and clothes
  // don't all change together.
  const seed = numberOf(name);
  const skin = chosen(skins, seed);
  const hair = chosen(hairs, seed >> 2);
  // Tests the part of the name before the first dot: 'mama.svg' and 'beatriz.nunez.svg' get long
  // hair, 'mateo.ruiz.svg' doesn't.
  const long = /^(\w*a|estudiante|beatriz|salome)(\.|$)/.test(name);
  // Painted from back to front: long hair lies behind the body, and the short hair over the face.
  return drawing(
    200,
    200,
    rect(0, 0, 200, 200, chosen(walls, seed >> 4)) +
      (long ? path('M54 92a46 50 0 0 1 92 0v56H54z', hair) : '') +
      path('M24 200c0-36 34-52 76-52s76 16 76 52z', chosen(clothes, seed >> 5)) +
      path('M84 120h32v32a16 14 0 0 1-32 0z', skin) +
      `<ellipse cx="100" cy="94" rx="35" ry="41" fill="${skin}"/>` +
      path('M62 92c-4-40 22-54 40-54s42 16 36 54c-6-18-18-26-32-28-12 12-30 14-44 28z', hair) +
      circle(87, 96, 3.5, '#2B2B33') +
      circle(113, 96, 3.5, '#2B2B33') +
      '<path d="M88 113q12 10 24 0" fill="none" stroke="#2B2B33" stroke-width="3" stroke-linecap="round"/>',
  );
}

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
  // Neighbouring indexes give neighbouring colours. There are six, so the five people are dressed
  // differently; the roof takes index 1 and matches the second person.
  const clothesAt = (index: number) => chosen(clothes, (seed >> 2) + index);
  const people = [0, 1, 2, 3, 4]
    .map((index) => {
      // Steps of 165 keep the people apart, and up to 39 shifts the whole row. The last centre is
      // at 939 at most, well inside the width of 1200.
      const x = 240 + index * 165 + (seed % 40);
      // One of three heights: 610, 632 or 654. The body ends 130 lower, at 784 at most, which is
      // still inside the 800 of the picture.
      const y = 610 + ((seed >> index) % 3) * 22;
      return (
        path(`M${x - 38} ${y + 130}v-70a38 38 0 0 1 76 0v70z`, clothesAt(index)) +
        circle(x, y, 30, chosen(skins, seed + index)) +
        path(`M${x - 31} ${y}a31 31 0 0 1 62 0q-30-16-62 0z`, chosen(hairs, seed + index * 3))
      );
    })
    .join('');
  // From back to front: sky, sun, far hill, building, trees, near field, people. The near field
  // comes after the trees so that it covers the feet of the trunks.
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

/** One line drawing of 24 by 24 for each kind of menu item. */
const signs: Record<string, string> = {
  home: 'M4 11 12 4l8 7v9h-5v-6H9v6H4z',
  news: 'M4 5h13v14H6a2 2 0 0 1-2-2zM17 9h3v8a2 2 0 0 1-3 2M7 9h7M7 12h7M7 15h4',
  calendar: 'M4 6h16v14H4zM4 10h16M8 3v5M16 3v5M8 14h3M14 14h2',
  chat: 'M4 5h16v11H10l-5 4v-4H4zM8 9h8M8 12h5',
  circular: 'M6 3h9l4 4v14H6zM14 3v5h5M9 12h7M9 15h7M9 18h4',
  bell: 'M6 17v-6a6 6 0 0 1 12 0v6l2 1H4zM10 20a2 2 0 0 0 4 0M12 5V3',
  gallery: 'M3 5h18v14H3zM3 16l5-5 5 5 3-3 5 5M15 9h1',
  grades: 'M2 9l10-5 10 5-10 5zM6 11v5c3 3 9 3 12 0v-5M22 9v6',
  bus: 'M5 4h14v13H5zM5 11h14M8 17v3M16 17v3M8 14h1M15 14h1M3 8v3M21 8v3',
  poll: 'M5 20V10h3v10M11 20V4h3v16M17 20v-7h3v7M3 20h19',
  reservation: 'M4 6h16v14H4zM4 10h16M8 3v5M16 3v5M9 15l2 2 4-4',
  directory:
    'M5 3h14v18H5zM12 8v0M9 16a3 3 0 0 1 6 0zM10 10a2 2 0 1 0 4 0 2 2 0 0 0-4 0M3 8h3M3 12h3M3 16h3',
  'coffee-shop':
    'M5 9h12v6a5 5 0 0 1-5 5h-2a5 5 0 0 1-5-5zM17 11h2a2 2 0 0 1 0 5h-2M8 3v3M11 3v3M14 3v3',
  cutlery: 'M7 3v18M4 3v5a3 3 0 0 0 6 0V3M17 21V3c-3 2-3 8 0 10',
  store: 'M4 9l2-5h12l2 5a3 3 0 0 1-5 0 3 3 0 0 1-6 0 3 3 0 0 1-5 0zM5 12v8h14v-8M10 20v-5h4v5',
  email: 'M3 6h18v12H3zM3 7l9 7 9-7',
  link: 'M10 14a4 4 0 0 0 6 0l3-3a4 4 0 0 0-6-6l-1 1M14 10a4 4 0 0 0-6 0l-3 3a4 4 0 0 0 6 6l1-1',
  book: 'M12 6C9 4 6 4 3 5v13c3-1 6-1 9 1 3-2 6-2 9-1V5c-3-1-6-1-9 1zM12 6v13',
  star: 'M12 3l3 6 6 1-4.5 4.5 1 6.500L12 18l-5.5 3 1-6.500L3 10l6-1z',
  'clipboard-list': 'M6 5h12v16H6zM9 3h6v4H9zM9 11h6M9 14h6M9 17h4',
  certificate: 'M4 4h16v11H4zM8 8h8M8 11h4M14 13a2 2 0 1 0 4 0 2 2 0 0 0-4 0M14 15v6l2-1 2 1v-6',
  share:
    'M15 6a3 3 0 1 0 6 0 3 3 0 0 0-6 0M3 12a3 3 0 1 0 6 0 3 3 0 0 0-6 0M15 18a3 3 0 1 0 6 0 3 3 0 0 0-6 0M9 11l6-4M9 13l6 4',
  profile: 'M8 8a4 4 0 1 0 8 0 4 4 0 0 0-8 0M4 21a8 7 0 0 1 16 0z',
};

/** A sign or another line drawing of 24 by 24, in white. */
const lines = (d: string | undefined, x: number, y: number, scale: number, width: number) =>
  `<g transform="translate(${x} ${y}) scale(${scale})" fill="none" stroke="#fff" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"><path d="${d}"/></g>`;

/**
 * The one helper that takes free text, so it escapes it; a title with '&' or '<' would otherwise
 * break the SVG.
 */
const lettering = (text: string, x: number, y: number, size: number, more = '') =>
  `<text x="${x}" y="${y}" fill="#fff" font-size="${size}" font-family="Roboto, 'Segoe UI', Helvetica, Arial, sans-serif" ${more}>${escaped(text)}</text>`;

/** The cover of a menu tile; sign and title share one line, which stays in view on any tile. */
export function menuCover(title: string, icon: string, colour: string) {
  // Up to 11 letters keep the full size of 32; longer titles shrink, 20 letters to 18.5.
  const size = Math.min(32, 370 / Math.max(title.length, 1));
  // An estimate, as text can't be measured here: 44 for the sign, 14 for the gap and 0.54 of the
  // size for each letter. Twenty letters make 58 + 199.8 = 257.8, so the line starts at 51.1 and
  // is centred on the tile of 360.
  const width = 44 + 14 + title.length * size * 0.54;
  const left = (360 - width) / 2;
  return drawing(
    360,
    220,
    rect(0, 0, 360, 220, colour) +
      circle(330, 30, 110, '#fff', 'opacity=".09"') +
      circle(20, 210, 90, '#000', 'opacity=".08"') +
      lines(signs[icon] ?? signs.star, left, 88, 1.83, 1.6) +
      lettering(title, left + 58, 110 + size * 0.35, size, 'font-weight="600"'),
  );
}

/**
 * On the same grid of 24 as the signs but kept out of them, so no menu item can choose it.
 */
const flask = 'M9 3h6M10 3v6l-5 10a1.5 1.5 0 0 0 1.5 2h11a1.5 1.5 0 0 0 1.5-2L14 9V3M7.5 14h9';

/**
 * Enlarged 13.5 times, the flask measures 324 and sits about the middle of the circle. The line
 * width is scaled along with it, so 1.2 is drawn as 16.2.
 */
const poster = (title: string, line: string, colour: string) =>
  drawing(
    660,
    1120,
    rect(0, 0, 660, 1120, colour) +
      circle(330, 470, 250, '#fff', 'opacity=".12"') +
      lines(flask, 170, 310, 13.5, 1.2) +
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
 * The sign grows to 360 by 360 from 220, 440, which puts its middle at 400, 620, the centre of the
 * circle.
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
 * Keyed by folder and file name, extension included. The values are functions, so nothing is drawn
 * until it is asked for. 'headquarters/campestre.svg' has no entry and therefore gets a scene.
 */
const drawings: Record<string, () => string> = {
  'school/logo.svg': logo,
  'school/icon.svg': icon,
  'school/cover.svg': cover,
  'school/video.svg': video,
  'headquarters/norte.svg': () => logo('#8C3A1A'),
  'headquarters/sur.svg': () => logo('#123F48'),
  'popups/feria.svg': () => poster('Feria de la ciencia', '14 de marzo, en el coliseo', '#23527C'),
  'intro/1.svg': () => intro('#ED6E3A', 'news', 'Todo el colegio en tu mano'),
  'intro/2.svg': () => intro('#23527C', 'chat', 'Habla con los profesores'),
  'intro/3.svg': () => intro('#2A9D8F', 'calendar', 'No te pierdas ningún evento'),
};

/** The picture at a path under "/media/". */
export function picture(folder: string, name: string) {
  const own = drawings[`${folder}/${name}`];
  if (own) return own();
  return folder === 'people' ? person(name) : scene(name);
}
