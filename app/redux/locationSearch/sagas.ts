import { call, put, race, take } from 'typed-redux-saga';
import { apiService } from '#/utils/rest/apiService';
import { bodyOf } from '#/utils/rest/errors';
import { latest } from '../workers';
import {
  searchLocationFailure,
  searchLocationRequest,
  searchLocationSuccess,
  searchLocationUnmount,
} from './slice';
import type { LocationSuggestion, SentSuggestion } from './types';

const hasPlace = (item: SentSuggestion): item is LocationSuggestion => Boolean(item.position);

function* searchLocation({ payload }: ReturnType<typeof searchLocationRequest>) {
  // Who has closed the search or emptied its field wants no answer any more.
  const { response } = yield* race({
    response: call(apiService.searchLocationAutocomplete, payload.location),
    closed: take(searchLocationUnmount),
  });
  if (!response) return;
  const items = bodyOf(response).items ?? [];
  yield* put(searchLocationSuccess({ locations: items.filter(hasPlace) }));
}

export function* searchLocationSaga() {
  yield* latest(searchLocationRequest, searchLocation, { failure: searchLocationFailure });
}
