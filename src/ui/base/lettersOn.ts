import { ThemeColors } from '@/core/themeColors';

const light = (part: string) => {
  const share = parseInt(part, 16) / 255;
  return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
};

/** Letters that can be read on a colour that somebody chose, such as "#70c1b3". */
export function lettersOn(color: string) {
  const [red = 0, green = 0, blue = 0] = (color.match(/[\da-f]{2}/gi) ?? []).map(light);
  const brightness = 0.2126 * red + 0.7152 * green + 0.0722 * blue;
  // As far from white as from black.
  return brightness > 0.179 ? ThemeColors.black : ThemeColors.white;
}
