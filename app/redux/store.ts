import { configureStore, type Dispatch, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { connectClient } from '#/utils/rest/client';
import { carNotFound } from './carsById/slice';
import { crashReportMiddleware } from './crashReportMiddleware';
import { oauthLogout } from './oauth/slice';
import { rootReducer } from './rootReducer';
import { rootSaga } from './rootSaga';

const context: { dispatch?: Dispatch } = {};
const sagas = createSagaMiddleware({ context });

export const store = configureStore({
  reducer: rootReducer,
  devTools: false,
  // Payloads carry callbacks, so the checks for plain values stay off.
  middleware: () => new Tuple(sagas, crashReportMiddleware),
});

connectClient({
  onSessionOver: () => store.dispatch(oauthLogout()),
  onCarNotFound: () => store.dispatch(carNotFound()),
});
// What a worker hands to screens as a callback dispatches from there.
sagas.setContext({ dispatch: store.dispatch });
sagas.run(rootSaga);
