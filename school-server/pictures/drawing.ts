/**
 * Builds SVG as plain strings: shapes are joined into one content string, and the root element
 * around them gets a viewBox equal to its size, so coordinates are pixels of the nominal picture.
 * Variety comes from a name that is hashed to a repeatable number, which then picks entries from
 * lists by remainder. Values go into the markup unescaped, so callers escape free text first. With
 * "slice", a picture fills a frame of another shape and loses its edges instead of leaving bars.
 */
export const drawing = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid slice">${content}</svg>`;

/**
 * Further attributes, such as rx or opacity, go into the tag exactly as given in the last
 * argument.
 */
export const rect = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  more = '',
) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}" ${more}/>`;
export const circle = (x: number, y: number, radius: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" ${more}/>`;
/**
 * Pass "none" as the fill for a line that is only stroked; otherwise SVG also fills the area that
 * the curve encloses.
 */
export const path = (d: string, fill: string, more = '') =>
  `<path d="${d}" fill="${fill}" ${more}/>`;

/** A number that follows from a name, to choose colours and shapes by. */
export function numberOf(name: string) {
  // An empty name keeps this start value, so the result is never missing.
  let number = 7;
  // The remainder is taken at each step, which keeps the value a small whole number that callers
  // can shift with >> without losing bits. The name "a" gives 7 * 31 + 97 = 314.
  for (const letter of name) number = (number * 31 + letter.charCodeAt(0)) % 1_000_003;
  return number;
}

/**
 * Needs a list that is not empty and a whole number from 0 up; the cast hides an undefined result
 * from the type checker otherwise. With 314 and the six colours, 314 % 6 = 2 picks the third.
 */
export const chosen = <Item>(items: readonly Item[], number: number) =>
  items[number % items.length] as Item;

/**
 * Length and order matter: adding or moving a colour changes what existing names get, because the
 * pick is a remainder by the length.
 */
export const colours = ['#ED6E3A', '#23527C', '#2A9D8F', '#C8553D', '#7A5C9E', '#D9902F'] as const;

/** One line drawing of 24 by 24 for each kind of menu item. */
export const signs: Record<string, string> = {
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
  bicycle:
    'M2 16a3.5 3.5 0 1 0 7 0 3.5 3.5 0 0 0-7 0M15 16a3.5 3.5 0 1 0 7 0 3.5 3.5 0 0 0-7 0M5.5 16l4-7h6l-3.5 7zM15 6h2l1.5 10M8 7h3',
  flask: 'M9 3h6M10 3v6l-5 10a1.5 1.5 0 0 0 1.5 2h11a1.5 1.5 0 0 0 1.5-2L14 9V3M7.5 14h9',
  guitar: 'M13 11l7-7M18 3l3 3M13 11a4 4 0 0 0-5 1 3.5 3.5 0 1 0 4 4 4 4 0 0 0 1-5M9.5 14.5h0',
  laptop: 'M5 5h14v10H5zM2 19h20l-3-4H5z',
  shirt: 'M8 4L3 7l2 4 2-1v10h10V10l2 1 2-4-5-3a4 4 0 0 1-8 0z',
  'smile-o': 'M3 12a9 9 0 1 0 18 0 9 9 0 0 0-18 0M9 9v1M15 9v1M8 14q4 4 8 0',
  star: 'M12 3l3 6 6 1-4.5 4.5 1 6.5L12 18l-5.5 3 1-6.5L3 10l6-1z',
  'clipboard-list': 'M6 5h12v16H6zM9 3h6v4H9zM9 11h6M9 14h6M9 17h4',
  certificate: 'M4 4h16v11H4zM8 8h8M8 11h4M14 13a2 2 0 1 0 4 0 2 2 0 0 0-4 0M14 15v6l2-1 2 1v-6',
  share:
    'M15 6a3 3 0 1 0 6 0 3 3 0 0 0-6 0M3 12a3 3 0 1 0 6 0 3 3 0 0 0-6 0M15 18a3 3 0 1 0 6 0 3 3 0 0 0-6 0M9 11l6-4M9 13l6 4',
  notes: 'M5 3h14v18H5zM9 3v18M12 8h4M12 12h4',
  complaint: 'M4 5h16v11H10l-5 4v-4H4zM12 8v3M12 13.5v.1',
  medkit: 'M3 8h18v12H3zM9 8V5h6v3M12 11v6M9 14h6',
  money: 'M3 6h18v12H3zM9.5 12a2.5 2.5 0 1 0 5 0 2.5 2.5 0 0 0-5 0M6 9v.1M18 15v.1',
  vote: 'M4 12h16v8H4zM7 12V4h10v8M9.5 8l2 2 3-4M8 16h8',
  qrcode: 'M4 4h6v6H4zM14 4h6v6h-6zM4 14h6v6H4zM14 14h2v2M20 14v2M14 20h2M18 18h2v2',
  'sign-out': 'M13 4H5v16h8M10 12h11M17 8l4 4-4 4',
  'map-marker':
    'M12 21s-7-6-7-12a7 7 0 0 1 14 0c0 6-7 12-7 12zM9.5 9a2.5 2.5 0 1 0 5 0 2.5 2.5 0 0 0-5 0',
  'birthday-cake':
    'M4 20h16v-8H4zM4 16q2.7-2 5.3 0t5.3 0 5.4 0M8 12V9M12 12V9M16 12V9M8 6v.1M12 6v.1M16 6v.1',
  profile: 'M8 8a4 4 0 1 0 8 0 4 4 0 0 0-8 0M4 21a8 7 0 0 1 16 0z',
};

/** A sign or another line drawing of 24 by 24, in white. */
export const lines = (d: string | undefined, x: number, y: number, scale: number, width: number) =>
  `<g transform="translate(${x} ${y}) scale(${scale})" fill="none" stroke="#fff" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"><path d="${d}"/></g>`;
