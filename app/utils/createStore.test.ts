/*
 * Checks that a reset takes stores back to their first state, and that the one named `onboarding`
 * can be left out of it.
 */
import { create, resetAllStores } from './createStore';

type Counter = { storeName: string; count: number; more: () => void; note?: string };

const makeCounter = (storeName: string) =>
  create<Counter>()((set) => ({
    storeName,
    count: 0,
    more: () => set(({ count }) => ({ count: count + 1 })),
  }));

test('a reset brings back the first state whole, and the actions still work', () => {
  const store = makeCounter('counter');
  store.getState().more();
  // A field the first state lacks: merging that state back would leave it, so only a full
  // replacement passes.
  store.setState({ note: 'added later' });

  resetAllStores();
  expect(store.getState()).toEqual({ storeName: 'counter', count: 0, more: expect.any(Function) });

  store.getState().more();
  expect(store.getState().count).toBe(1);
});

test('only the onboarding store can be kept', () => {
  const stores = [makeCounter('onboarding'), makeCounter('other')];
  const counts = () => stores.map((store) => store.getState().count);
  for (const store of stores) store.getState().more();

  resetAllStores(true);
  // The flag spares by name, for that call alone.
  expect(counts()).toEqual([1, 0]);
  resetAllStores();
  expect(counts()).toEqual([0, 0]);
});
