/** A text as it stands in the markup of a page or a picture. */
export const escaped = (text: string) =>
  text.replace(/[<>&"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** Whether a text holds the searched one, whatever the case and the accents. */
export function matches(text: string, search: unknown) {
  const plain = (value: string) =>
    value
      .normalize('NFD')
      .replace(/\p{Diacritic}/gu, '')
      .toLowerCase();
  return plain(text).includes(plain(String(search ?? '').trim()));
}
