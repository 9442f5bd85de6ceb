export const LARGEST = 5;
export const DOUBLE_TAP = 2.5;

/** How far enlarged content may stand from the middle, so that it still fills its place. */
export function inSight(distance: number, length: number, scale: number) {
  'worklet';
  const most = Math.max(0, (length * (scale - 1)) / 2);
  return Math.max(-most, Math.min(distance, most));
}
