import { isCancel } from 'axios';
import { create } from './createStore';
import { isUnanswered, KnownFailure, OutcomeUnknown } from './rest/errors';

/** What there was before an attempt that got no answer, by the kind of thing asked for. */
const doubts = create<{ storeName: string; before: Record<string, unknown> }>()(() => ({
  storeName: 'doubts',
  before: {},
}));

const remember = (kind: string, known: unknown) =>
  doubts.setState(({ before }) => ({ before: { ...before, [kind]: known } }));

type Creation<Known, Thing> = {
  kind: string;
  /** What there is, as far as the app knows. Without it, it is loaded first. */
  known?: Known | null;
  load: () => Promise<Known>;
  /** The thing that was asked for, if it is there now and wasn't before. */
  find: (now: Known, before: Known) => Thing | null | undefined;
  ask: () => Promise<Thing>;
};

/**
 * Asks for something that may happen only once. Without an answer nobody knows whether it has: then
 * the app looks, and the next attempt looks again before it asks. Any answer ends the doubt.
 */
export async function createOnce<Known, Thing>(creation: Creation<Known, Thing>): Promise<Thing> {
  const { kind, load, find, ask } = creation;
  const doubt = doubts.getState().before[kind] as Known | undefined;
  const before = doubt ?? creation.known ?? (await load());
  const look = async () => {
    const now = await load().catch((failure) => {
      throw isCancel(failure) ? failure : new OutcomeUnknown();
    });
    return find(now, before);
  };
  let thing = doubt && (await look());
  if (!thing) {
    remember(kind, before);
    try {
      thing = await ask();
    } catch (failure) {
      // An answer without a body is none.
      const isLost = isUnanswered(failure) || failure instanceof KnownFailure;
      if (isLost) thing = await look();
      else remember(kind, undefined);
      if (!thing) throw failure;
    }
  }
  remember(kind, undefined);
  return thing;
}
