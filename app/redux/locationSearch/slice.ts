import { createAction, createReducer } from '@reduxjs/toolkit';
import { createErrorAction, type Failure } from '../createErrorAction';
import type { RootState } from '../rootReducer';
import type { LocationSuggestion, SearchedLocation } from './types';

type LocationSearchState = {
  error: Failure | null;
  fetching: boolean;
  success: boolean;
  locations: LocationSuggestion[];
  /** Outlives the search's screen: the map shows it, and the save names its address. */
  location?: SearchedLocation;
};

export const searchLocationRequest = createAction<{ location: string }>('SEARCH_LOCATION_REQUEST');
export const searchLocationSuccess = createAction<{ locations?: LocationSuggestion[] }>(
  'SEARCH_LOCATION_SUCCESS',
);
export const searchLocationFailure = createErrorAction('SEARCH_LOCATION_FAILURE');
export const searchLocationUnmount = createAction('SEARCH_LOCATION_UNMOUNT');
export const getLocationSuccess = createAction<{ location: SearchedLocation }>(
  'GET_HERE_LOCATION_SUCCESS',
);

const initialState: LocationSearchState = {
  error: null,
  fetching: false,
  locations: [],
  success: false,
};

export const searchLocationReducer = createReducer(initialState, (builder) =>
  builder
    // What was found before stays in sight meanwhile.
    .addCase(searchLocationRequest, (state) => ({ ...state, fetching: true }))
    .addCase(searchLocationSuccess, (state, { payload: { locations = [] } }) => ({
      ...state,
      error: null,
      fetching: false,
      locations,
      success: true,
    }))
    .addCase(searchLocationFailure, (state, { payload: { error } }) => ({
      ...state,
      error,
      fetching: false,
      success: false,
    }))
    .addCase(getLocationSuccess, (state, { payload: { location } }) => ({
      ...state,
      fetching: false,
      location,
      success: true,
    }))
    .addCase(searchLocationUnmount, () => initialState),
);

export const getSearchedLocation = (state: RootState) => state.locationSearch.location;
