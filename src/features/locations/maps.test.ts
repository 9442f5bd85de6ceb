/*
 * Checks which address a place opens on each platform and when a map picture exists.
 */
import { Platform } from 'react-native';

import { mapOf, mapPictureOf } from './maps';

/**
 * The address holds `#` and `&` on purpose: unencoded, they would cut the query short. They must
 * come out as `%23` and `%26`.
 */
const place = { id: 1, address: 'Calle 31 # 20 & 15', url_open_ios: 'https://mapas.example/a' };
const search = 'maps/search/?api=1&query=Calle%2031%20%23%2020%20%26%2015';

// An empty iOS address counts as none, and Android ignores a filled one.
test.each([
  ['ios', place, 'https://mapas.example/a'],
  ['ios', { ...place, url_open_ios: '' }, `https://mapas.example/${search}`],
  ['android', place, `https://mapas.example/${search}`],
])('on %s a place opens by its own address or the search for it', (os, location, address) => {
  jest.replaceProperty(Platform, 'OS', os as never);
  expect(mapOf(location)).toBe(address);
});

test('only a place with both degrees has a picture', () => {
  expect(mapPictureOf({ id: 1, latitude: 4.5, longitude: -74 })).toMatch(
    /&center=4.5,-74&size=640x400&zoom=13&markers=4.5,-74$/,
  );
  // No degrees, one degree, and a latitude of 0 must each give undefined.
  for (const degrees of [{}, { latitude: 4.5 }, { latitude: 0, longitude: -74 }])
    expect(mapPictureOf({ id: 1, ...degrees })).toBeUndefined();
});
