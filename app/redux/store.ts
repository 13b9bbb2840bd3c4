import { configureStore, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { connectClient } from '#/utils/rest/client';
import { crashReportMiddleware } from './crashReportMiddleware';
import { rootReducer } from './rootReducer';
import { rootSaga } from './rootSaga';

const sagas = createSagaMiddleware();

export const store = configureStore({
  reducer: rootReducer,
  devTools: false,
  // Payloads carry callbacks, so the checks for plain values stay off.
  middleware: () => new Tuple(sagas, crashReportMiddleware),
});

export type AppDispatch = typeof store.dispatch;

connectClient(store.dispatch);
sagas.run(rootSaga);
