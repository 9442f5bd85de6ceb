/** Every word begins with a capital; parts of hyphenated names count as words. */
export const textCapitalize = (text: string) =>
  text?.replace(/(?<![\p{L}\p{M}\p{N}_])\p{L}/gu, (first) => first.toUpperCase());

export const capitalizeFirstLetter = (text = '') => text.charAt(0).toUpperCase() + text.slice(1);

/** As `textCapitalize`, but only spaces separate words. */
export const textCapitalizeV2 = (text: string) =>
  text?.split(' ').map(capitalizeFirstLetter).join(' ');

/** "JOSÉ  NÚÑEZ-O'NEIL" is shown as "José Núñez Oneil". */
export const properName = (name = '') =>
  textCapitalizeV2(
    name
      .toLowerCase()
      .normalize()
      .replace(/['’]/g, '')
      .replace(/[^\p{L}\p{N}]+/gu, ' ')
      .trim(),
  );

/** The same without accents: "Jose Nunez Oneil". */
export const plainName = (name = '') => properName(name.normalize('NFD').replace(/\p{M}/gu, ''));

/** The text without some characters. No screen calls it yet. */
export const removeCharacters = (text: string, characters: string) =>
  [...text].filter((character) => !characters.includes(character)).join('');

/** The record's fields as the query of an address, without the question mark. */
export const serializeToGetParams = (record: Record<string, unknown>) =>
  Object.entries(record)
    .map((pair) => pair.map((part) => encodeURIComponent(String(part))).join('='))
    .join('&');

/** A deep copy of plain data. No screen calls it yet. */
export const cloneObject = <Data>(data: Data): Data => JSON.parse(JSON.stringify(data));

const PICTOGRAM = '\\p{Extended_Pictographic}[\\uFE0F\\p{Emoji_Modifier}\\u{E0020}-\\u{E007F}]*';

/** One character as people see it: an emoji is made of many, a flag of two. */
const CHARACTER = new RegExp(
  `\\p{Regional_Indicator}{2}|[\\d#*]\\uFE0F?\\u20E3|${PICTOGRAM}(?:\\u200D${PICTOGRAM})*|[^]`,
  'gu',
);

const charactersOf = (text: string) => text.match(CHARACTER) ?? [];

export const firstCharacter = (text: string) => charactersOf(text)[0] ?? '';

/** The beginning of a longer text, where an emoji counts as one character. */
export function shorten(text = '', most: number) {
  const characters = charactersOf(text);
  return characters.length > most ? `${characters.slice(0, most).join('')}...` : text;
}

const ENTITIES: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', nbsp: ' ' };

/** What an HTML fragment says, in one line. */
export const plainText = (html = '') =>
  html
    .replace(/<[^>]*>/g, ' ')
    .replace(/&(?:#(\d+)|(\w+));/g, (sign, code, name) =>
      code < 0x10ffff ? String.fromCodePoint(code) : (ENTITIES[name] ?? sign),
    )
    .replace(/\s+/g, ' ')
    .trim();

const plain = (text = '') => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** Whether a text holds what the user searches, whatever the accents and capitals. */
export const holds = (text: string | undefined, searched: string) =>
  plain(text).includes(plain(searched.trim()));

/** Whether the school has a text as it was written; servers drop the blanks around it. */
export const sameText = (held = '', written = '') => held.trim() === written.trim();
