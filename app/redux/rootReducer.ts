import { type Action, combineReducers, createAction } from '@reduxjs/toolkit';
import { auth } from './oauth/slice';
import { timezonesById } from './timezonesById/slice';

const slices = combineReducers({
  oauth: auth,
  timezonesById,
});

export type RootState = ReturnType<typeof slices>;

export const resetStore = createAction('RESET_STORE');

export const rootReducer = (state: RootState | undefined, action: Action): RootState =>
  slices(resetStore.match(action) ? undefined : state, action);
