/*
 * Pins down which menu item and which pop-up are picked from their lists.
 */
import { getMenuId, getPopUpInfo } from './menu';

test('menu items are found by route and exact instance', () => {
  const menu = [
    { id: 1, route: 'News', instance: 3 },
    { id: 2, route: 'News', instance: null },
    { id: 3, route: 'Events' },
  ];
  expect(getMenuId(menu, 'News', null)).toBe(2);
  // The comparison is strict: the text '3' does not match the number 3.
  expect(getMenuId(menu, 'News', '3')).toBeNull();
  expect(getMenuId(menu, 'Events', null)).toBe(3);
});

test('a pop-up is shown only as often as it may', () => {
  const show = { route: 'News' };
  const popups = [
    { id: 3, show: null, views: 0, impact: 1 },
    { id: 1, show, views: 2, impact: 2 },
    { id: 2, show, views: 0, impact: 1 },
  ];
  // Pop-up 3 names no screen and 1 has had its 2 of 2 views, which leaves 2.
  expect(getPopUpInfo(popups, 'News')?.id).toBe(2);
  expect(getPopUpInfo(popups, 'Events')).toBeUndefined();
});
