/*
 * Checks the core's small pure helpers and tables: action types, file addresses and names,
 * capitals, menu items and pop-ups. The tests share no state and need no store.
 */
import { ActionTypes, type ActionType } from './actionTypes';
import { cdn } from './addresses';
import { APIRoutes } from './config';
import { fileName, getExtUpper, isVideo } from './files';
import { getMenuId, getPopUpInfo } from './school/menu';
import { serializeToGetParams, textCapitalize, textCapitalizeV2 } from './text';

test('every action type is there once, under its own name', () => {
  const names = Object.keys(ActionTypes) as ActionType[];
  // A new or removed action type must change this number too. The next check catches a value that
  // differs from its key, and so two keys with one value.
  expect(names).toHaveLength(745);
  expect(names.every((name) => ActionTypes[name] === name)).toBe(true);
});

// `true` means that the CDN's address is put in front, `false` that the path already names a host
// and stays as it is. The title shows only the case's index, which keeps the path of 50,001
// characters out of it.
test.each([
  ['/media/foto.jpg', true],
  ['media/foto (1).jpg', true],
  ['https://escuela.example/foto (1).jpg', false],
  ['HTTP://escuela.example/é.png', false],
  ['files.escuela.example:8080/a/b.png?x=1#top', false],
  ['10.0.0.7/a.png', false],
  ['-bad.example/a.png', true],
  [`${'a'.repeat(50_000)}!`, true],
])('the address of a file %#', (path, isCompleted) => {
  expect(cdn(path)).toBe(isCompleted ? APIRoutes.CDN + path : path);
});

test('names of files', () => {
  // Only a dot in the last part of the path counts, and not one that begins it: `a.b/plain` and
  // `.hidden` have no extension.
  expect(['a/b.tar.pdf', 'a.b/plain', '.hidden'].map(getExtUpper)).toEqual(['.PDF', '', '']);
  expect(['a.MP4', 'a.mov', 'a.pdf', 'mp4'].map(isVideo)).toEqual([true, true, false, false]);
  expect(fileName('x/photo.JPG')).toMatch(/^\d{14,15}\.JPG$/);
  expect(fileName('photo')).toMatch(/^\d{13}$/);
});

test('capitals follow accents, hyphens and spaces', () => {
  expect(textCapitalize("maría-josé pérez o'neil")).toBe("María-José Pérez O'Neil");
  expect(textCapitalizeV2('élan  de-vie')).toBe('Élan  De-vie');
  expect(serializeToGetParams({ word: 'dos más', id: 3 })).toBe('word=dos%20m%C3%A1s&id=3');
});

test('menu items are found by route and exact instance', () => {
  const menu = [
    { id: 1, route: 'News', instance: 3 },
    { id: 2, route: 'News', instance: null },
    { id: 3, route: 'Events' },
  ];
  expect(getMenuId(menu, 'News', null)).toBe(2);
  // The instance is compared with its type, so '3' does not find 3. On the next line, an item
  // without an instance is not one whose instance is null.
  expect(getMenuId(menu, 'News', '3')).toBeNull();
  expect(getMenuId(menu, 'Events', null)).toBeNull();
});

test('a pop-up is shown only as often as it may', () => {
  const show = { route: 'News' };
  const popups = [
    { id: 1, show, views: 2, impact: 2 },
    { id: 2, show, views: 0, impact: 1 },
  ];
  // The first pop-up has had its 2 views of 2, so the second, with 0 of 1, is found.
  expect(getPopUpInfo(popups, 'News')?.id).toBe(2);
  expect(getPopUpInfo(popups, 'Events')).toBeUndefined();
});
