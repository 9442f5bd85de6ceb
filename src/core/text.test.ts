import { initials } from './person';
import { serializeToGetParams, shorten, textCapitalize, textCapitalizeV2 } from './text';

test('capitals follow accents, hyphens and spaces', () => {
  expect(textCapitalize("maría-josé pérez o'neil")).toBe("María-José Pérez O'Neil");
  expect(textCapitalizeV2('élan  de-vie')).toBe('Élan  De-vie');
  expect(serializeToGetParams({ word: 'dos más', id: 3 })).toBe('word=dos%20m%C3%A1s&id=3');
});

test('an emoji is not cut', () => {
  expect(shorten('👩‍👧🎉🎉', 2)).toBe('👩‍👧🎉...');
  expect(initials({ first_name: '🦊 ana', last_name: 'ruiz' })).toBe('🦊R');
});
