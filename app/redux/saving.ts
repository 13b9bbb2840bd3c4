import { type Action, createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from './rootReducer';

type Write = { type: string };
/** What the user wants changed, where the screens show it before it is stored, and of which car. */
type Wish = { changes?: object; carId?: number; wanted?: string | number };

export const savingBegan = createAction<Write & Wish>('SAVING_BEGAN');
export const savingEnded = createAction<Write>('SAVING_ENDED');

/** Finds the end of a write, however it has ended. */
export const endOf =
  ({ type }: Write) =>
  (action: Action) =>
    savingEnded.match(action) && action.payload.type === type;

/** The writes of each kind that run or wait for their turn, in their order. */
export const saving = createReducer<Record<string, Wish[]>>({}, (builder) =>
  builder
    .addCase(savingBegan, (state, { payload: { type, ...wish } }) => ({
      ...state,
      [type]: [...(state[type] ?? []), wish],
    }))
    .addCase(savingEnded, (state, { payload: { type } }) => ({
      ...state,
      [type]: (state[type] ?? []).slice(1),
    })),
);

type State = Pick<RootState, 'saving'>;

/** Whether something that the user has changed by one of these requests is still being saved. */
export const isSaving =
  (...requests: Write[]) =>
  ({ saving }: State) =>
    requests.some(({ type }) => saving[type]?.length > 0);

/** Whether the very same is on its way already: who presses twice wants one. */
export const isWantedAlready =
  ({ type }: Write, wanted?: Wish['wanted']) =>
  ({ saving }: State) =>
    wanted !== undefined && (saving[type] ?? []).some((wish) => wish.wanted === wanted);

const join = (wishes: Wish[]) => Object.assign({}, ...wishes.map(({ changes }) => changes));

/** What the user has changed of the current car by this request, as far as it isn't stored yet. */
export const getUnsaved =
  <Changes extends object>({ type }: Write) =>
  ({ saving, carsById }: RootState): Partial<Changes> =>
    join((saving[type] ?? []).filter(({ carId }) => carId === carsById.selectedCarById));

/** The same of what belongs to no car. */
export const getUnsavedOfUser =
  <Changes extends object>({ type }: Write) =>
  ({ saving }: State): Partial<Changes> =>
    join(saving[type] ?? []);

/** Whether the user has since changed again all that the first of these writes is about. */
export const isReplaced =
  ({ type }: Write) =>
  ({ saving }: State) => {
    const [first, ...later] = saving[type] ?? [];
    const newer = later.filter(({ carId }) => carId === first.carId);
    const keys = Object.keys(first?.changes ?? {});
    return (
      keys.length > 0 &&
      keys.every((key) => newer.some(({ changes = {} }) => Object.hasOwn(changes, key)))
    );
  };
