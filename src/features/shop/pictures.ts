/** A drawing on a soft ground; it travels in its own address, so that the store needs no server. */
const drawing = (ground: string, shapes: string) =>
  `data:image/svg+xml;base64,${btoa(
    `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="300" viewBox="0 0 400 300"><rect width="400" height="300" fill="${ground}"/>${shapes}</svg>`,
  )}`;

/**
 * Built once, when the module loads. The shapes use the drawing's own 400 by 300 units, and later
 * ones cover earlier ones: the phone's body spans 150 to 250, centred on 200, with the screen
 * drawn over it. `btoa` throws on characters beyond Latin-1, so the shapes must keep to those.
 */
export const pictures = {
  phone: drawing(
    '#F3E3D8',
    '<rect x="150" y="50" width="100" height="200" rx="16" fill="#4A4A4A"/><rect x="158" y="68" width="84" height="156" fill="#8FB8DE"/><circle cx="200" cy="237" r="7" fill="#DBDBDB"/>',
  ),
  computer: drawing(
    '#E1EAF0',
    '<rect x="100" y="75" width="200" height="130" rx="10" fill="#4A4A4A"/><rect x="112" y="87" width="176" height="106" fill="#A8D5BA"/><path d="M70 215h260l-16 20H86z" fill="#757575"/>',
  ),
  bag: drawing(
    '#F6ECD2',
    '<path d="M165 115V95a35 35 0 0 1 70 0v20" fill="none" stroke="#757575" stroke-width="10"/><path d="M125 110h150l15 130H110z" fill="#ED6E3A"/>',
  ),
  banner: drawing(
    '#23527C',
    '<circle cx="330" cy="60" r="90" fill="#2F6A9E"/><circle cx="70" cy="260" r="110" fill="#1B4263"/>',
  ),
};
