import type { StateCreator, StoreApi, UseBoundStore } from 'zustand';
import { create as createZustandStore } from 'zustand';

type Named = { storeName: string };
type Store<State> = UseBoundStore<StoreApi<State>>;

const resets = new Map<string, () => void>();

/** Makes a small store whose state goes back to its first one on logout. */
export const create =
  <State extends Named>() =>
  (initializer: StateCreator<State>): Store<State> => {
    const store = createZustandStore<State>()(initializer);
    const initial = store.getState();
    resets.set(initial.storeName, () => store.setState(initial, true));
    return store;
  };

/** Leaving the demo keeps what was typed for the registration. */
export function resetAllStores(keepOnboarding = false) {
  for (const [name, reset] of resets) {
    if (!(keepOnboarding && name === 'onboarding')) reset();
  }
}

type Selectors<State> = { [Field in keyof State]: () => State[Field] };

/** Adds a hook per field: `store.use.field()` re-renders only when that field changes. */
export function createSelectors<State extends Named>(store: Store<State>) {
  const hooks = Object.fromEntries(
    Object.keys(store.getState()).map((field) => [
      field,
      () => store((state) => state[field as keyof State]),
    ]),
  );
  return Object.assign(store, { use: hooks as Selectors<State> });
}
