const RATES = [
  96000, 88200, 64000, 48000, 44100, 32000, 24000, 22050, 16000, 12000, 11025, 8000, 7350,
];
const SAMPLES = 1024;
const HEADER = 7;

/** The seconds that a plain AAC file plays. It nowhere says so itself: its frames are counted. */
export function aacLength(file: Uint8Array) {
  const byte = (at: number) => file[at] ?? 0;
  let seconds = 0;
  let frame = 0;
  while (byte(frame) === 0xff && (byte(frame + 1) & 0xf6) === 0xf0) {
    const rate = RATES[(byte(frame + 2) >> 2) & 0xf];
    const size = ((byte(frame + 3) & 3) << 11) | (byte(frame + 4) << 3) | (byte(frame + 5) >> 5);
    if (!rate || size < HEADER) break;
    seconds += SAMPLES / rate;
    frame += size;
  }
  return seconds;
}
