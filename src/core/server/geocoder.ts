import { AppConstants } from '../constants';
import { ActionTypes } from '../store/actionTypes';
import { buildReducer } from '../store/reducer';
import type { Step } from '../store/store';

import { listOf, recordOf } from './answers';
import { APIRoutes } from './config';
import { ApiClient, TimedApiClient } from './http';
import { failure, type Outcome, success, type SuccessAction, taken } from './request';

/** A place as the geocoding service describes it. */
export type Place = Record<string, unknown>;

interface GeocodingAnswer {
  results: Place[];
  status?: string;
}

interface GeocoderState {
  data: GeocodingAnswer;
  selected: Place;
}

export const google_geocoder = buildReducer<GeocoderState>(
  { data: { results: [] }, selected: {} },
  {
    [ActionTypes.GOOGLE_GEOCODING_REQUEST_SUCCESS]: (
      state,
      { data }: SuccessAction<GeocodingAnswer>,
    ) => ({ ...state, data: data.data }),
    [ActionTypes.GOOGLE_GEOCODING_SELECTED]: (state, { selected }: { selected: Place }) => ({
      ...state,
      selected,
    }),
  },
);

const addressOf = (text: string) =>
  `${APIRoutes.GOOGLE_MAPS_GEOCODER}?key=${AppConstants.GOOGLE_MAPS_API_KEY}` +
  `&address=${encodeURIComponent(text)}`;

/** The service gives a place that it does not know no results, or not even an empty list. */
function places(answer: unknown): GeocodingAnswer | undefined {
  const found = recordOf<Partial<GeocodingAnswer>>(answer);
  return found && { ...found, results: listOf<Place>(found.results) ?? [] };
}

export const geocoderSearch =
  (text: string): Step<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: ActionTypes.GOOGLE_GEOCODING_REQUEST });
    try {
      const answer = places(await ApiClient.xhrOri(addressOf(text), null, 'GET'));
      if (!answer) throw new Error('unexpected answer');
      dispatch({ type: ActionTypes.GOOGLE_GEOCODING_REQUEST_SUCCESS, data: success(answer) });
    } catch (error) {
      dispatch({ type: ActionTypes.GOOGLE_GEOCODING_REQUEST_FAILURE, status: failure(error) });
    }
  };

/** For screens that keep the places themselves. */
export const getGeocoderSearch =
  (text: string, signal?: AbortSignal): Step<Promise<Outcome<GeocodingAnswer>>> =>
  async () =>
    taken(await TimedApiClient.getOri(addressOf(text), signal), places);

/** Keeps the chosen place; `followUp` is the action that hands it to the form that asked. */
export const geocoderSelected =
  (search: string, selected: Place, followUp?: string): Step<void> =>
  (dispatch) => {
    dispatch({ type: ActionTypes.GOOGLE_GEOCODING_SELECTED, selected });
    if (followUp) dispatch({ type: followUp, selected, search });
  };
