import { createAction, createReducer } from '@reduxjs/toolkit';

type Write = { type: string };

export const savingBegan = createAction<Write>('SAVING_BEGAN');
export const savingEnded = createAction<Write>('SAVING_ENDED');

const count = (state: Record<string, number>, { type }: Write, change: number) => ({
  ...state,
  [type]: Math.max((state[type] ?? 0) + change, 0),
});

/** How many writes of each kind run or wait for their turn. */
export const saving = createReducer<Record<string, number>>({}, (builder) =>
  builder
    .addCase(savingBegan, (state, { payload }) => count(state, payload, 1))
    .addCase(savingEnded, (state, { payload }) => count(state, payload, -1)),
);

/** Whether something that the user has changed by one of these requests is still being saved. */
export const isSaving =
  (...requests: Write[]) =>
  (state: { saving: Record<string, number> }) =>
    requests.some(({ type }) => state.saving[type] > 0);
