/*
 * Draws a pie chart as a complete web page from the comma-separated counts and colours of a query.
 * Without any counts the total is 0 and a plain grey disc appears.
 */
import { circle, drawing, path } from '../../pictures/drawing.ts';

const SIZE = 300;
const MIDDLE = SIZE / 2;
const RADIUS = 130;

/** A page with a pie chart; the query brings each value several times, joined by commas. */
export function pieChart({ option = '', color = '' }: Record<string, string>) {
  const counts = option.split(',').map(Number);
  const colours = color.split(',');
  const total = counts.reduce((sum, count) => sum + count, 0);
  // Turns a share of the whole into a point on the rim, clockwise from the top: 0 gives 150 20,
  // and 0.25 gives 280 150.
  const at = (share: number) => {
    const angle = 2 * Math.PI * share - Math.PI / 2;
    return `${MIDDLE + RADIUS * Math.cos(angle)} ${MIDDLE + RADIUS * Math.sin(angle)}`;
  };
  let before = 0;
  const slices = counts.map((count, index) => {
    const colour = `#${colours[index]}`;
    // A slice that is the whole pie needs a circle, since an arc that ends where it starts draws
    // nothing.
    if (count === total && total) return circle(MIDDLE, MIDDLE, RADIUS, colour);
    const [from, to] = [before, (before += count)];
    const large = count * 2 > total ? 1 : 0;
    const arc = `A${RADIUS} ${RADIUS} 0 ${large} 1 ${at(to / total)}`;
    return count ? path(`M${MIDDLE} ${MIDDLE}L${at(from / total)}${arc}z`, colour) : '';
  });
  const chart = total ? slices.join('') : circle(MIDDLE, MIDDLE, RADIUS, '#E5E5E5');
  return `<!doctype html><meta name="viewport" content="width=device-width"><style>body{margin:0}svg{display:block;width:100%;height:100vh}</style>${drawing(SIZE, SIZE, chart).replace(' slice"', ' meet"')}`;
}
