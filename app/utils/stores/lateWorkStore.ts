import { create } from '#/utils/createStore';

type LateWork = {
  storeName: string;
  /** How often a gateway gave up on a change at which the server may still have been at work. */
  count: number;
};

export const lateWorkStore = create<LateWork>()(() => ({ storeName: 'lateWork', count: 0 }));
