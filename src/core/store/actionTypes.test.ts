/*
 * Holds the table of action types to 755 entries, each valued as its own key.
 */
import { ActionTypes, type ActionType } from './actionTypes';

test('every action type is there once, under its own name', () => {
  const names = Object.keys(ActionTypes) as ActionType[];
  expect(names).toHaveLength(755);
  expect(names.every((name) => ActionTypes[name] === name)).toBe(true);
});
