/*
 * Finds places in two steps: a typed text brings suggestions, and the place_id of the chosen one
 * then brings its coordinates. Both answers pass through `taken` with a reader that picks out the
 * expected members, so callers get an outcome and not the service's raw answer.
 */
import { AppConstants } from '../constants';
import { serializeToGetParams } from '../text';

import { listOf, recordOf, recordWith, textOf } from './answers';
import { ServiceSettings } from './config';
import { TimedApiClient } from './http';
import { taken } from './request';

/** A place that somebody has chosen, with its coordinates once they are known. */
export interface ChosenPlace {
  description: string;
  latitude?: number;
  longitude?: number;
}

export interface Suggestion {
  place_id: string;
  description: string;
}

/**
 * The key is spread last, so no member of the query can replace it.
 */
const addressOf = (service: string, query: Record<string, string>) =>
  `${ServiceSettings.places}${service}/json?` +
  serializeToGetParams({ ...query, key: AppConstants.GOOGLE_MAPS_API_KEY });

/**
 * Tests the type and not the truth, because 0 is a valid latitude and longitude.
 */
const numberOf = (answer: unknown) => (typeof answer === 'number' ? answer : undefined);

const suggestionOf = recordWith<Suggestion>({ place_id: textOf, description: textOf });

/** The places that a typed text can mean. */
export async function suggestPlaces(input: string, signal: AbortSignal) {
  // `getOri` sets no time limit; the caller's signal is what breaks this request off.
  const address = addressOf('autocomplete', { input, language: 'es' });
  // Without a list of predictions the reader gives undefined. In a list, entries that
  // `suggestionOf` does not accept are dropped and the others stay.
  return taken(await TimedApiClient.getOri(address, signal), (answer) =>
    listOf<Suggestion>(recordOf<{ predictions?: unknown }>(answer)?.predictions)?.filter(
      suggestionOf,
    ),
  );
}

interface Coordinates {
  lat: number;
  lng: number;
}

interface Details {
  result?: { geometry?: { location?: Coordinates } };
}

/** Where a suggested place lies. */
export async function locatePlace(placeid: string) {
  const answer = await TimedApiClient.getOri(addressOf('details', { placeid }));
  return taken(answer, (details) =>
    recordWith<Coordinates>({ lat: numberOf, lng: numberOf })(
      recordOf<Details>(details)?.result?.geometry?.location,
    ),
  );
}
