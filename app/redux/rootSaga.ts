import { all, call } from 'typed-redux-saga';
import { timezonesByIdSaga } from './timezonesById/sagas';

/** Every watcher of the app; they start in this order. */
const WATCHERS = [timezonesByIdSaga];

export function* rootSaga() {
  yield* all(WATCHERS.map((watcher) => call(watcher)));
}
