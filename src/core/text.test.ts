/*
 * Checks the text helpers on accents, HTML entities and emoji made of several code points.
 */
import { initials } from './person';
import { serializeToGetParams, plainText, shorten, textCapitalize, textCapitalizeV2 } from './text';

test('capitals follow accents, hyphens and spaces', () => {
  expect(textCapitalize("maría-josé pérez o'neil")).toBe("María-José Pérez O'Neil");
  expect(textCapitalizeV2('élan  de-vie')).toBe('Élan  De-vie');
  expect(serializeToGetParams({ word: 'dos más', id: 3 })).toBe('word=dos%20m%C3%A1s&id=3');
});

test('a fragment of HTML becomes a line of text', () => {
  // `&#191;` is turned into its character by number, while `&mdash;` has no entry among the named
  // entities and stays as written.
  expect(plainText('<p>Ana &amp; Luis</p><p>&#191;Van?&nbsp;&mdash;</p>')).toBe(
    'Ana & Luis ¿Van? &mdash;',
  );
});

test('an emoji is not cut', () => {
  // The family is three code points joined into one character, so two characters are the family
  // and one 🎉.
  expect(shorten('👩‍👧🎉🎉', 2)).toBe('👩‍👧🎉...');
  expect(initials({ first_name: '🦊 ana', last_name: 'ruiz' })).toBe('🦊R');
});
