import { CanceledError, isCancel } from 'axios';
import { LOOK_PAUSE, LOOKS } from '#/config/constants';
import { create } from './createStore';
import { isFromGateway } from './rest/client';
import { isUnanswered, KnownFailure, OutcomeUnknown } from './rest/errors';

/** What there was before an attempt that got no answer, by the kind of thing asked for. */
const doubts = create<{ storeName: string; before: Record<string, unknown> }>()(() => ({
  storeName: 'doubts',
  before: {},
}));

const remember = (kind: string, known: unknown) =>
  doubts.setState(({ before }) => ({ before: { ...before, [kind]: known } }));

type Search<Known, Thing> = {
  kind: string;
  load: () => Promise<Known>;
  /** The thing that was asked for, if it is there now and wasn't before. */
  find: (now: Known, before: Known) => Thing | null | undefined;
};

/** Looks for what an earlier attempt without an answer may have created; else there is nothing. */
export async function findCreated<Known, Thing>({ kind, load, find }: Search<Known, Thing>) {
  const before = doubts.getState().before[kind] as Known | undefined;
  if (!before) return undefined;
  const now = await load().catch((failure) => {
    throw isCancel(failure) ? failure : new OutcomeUnknown();
  });
  const thing = find(now, before);
  if (thing) remember(kind, undefined);
  return thing;
}

/** Looks for a while: what the server is still at work on comes later. */
async function awaitCreated<Known, Thing>(search: Search<Known, Thing>) {
  const getDoubt = () => doubts.getState().before[search.kind];
  const doubt = getDoubt();
  for (let looks = 1; ; looks += 1) {
    const thing = await findCreated(search);
    if (thing) return thing;
    if (looks === LOOKS) throw new OutcomeUnknown();
    await new Promise((resolve) => setTimeout(resolve, LOOK_PAUSE));
    // Whoever asked has signed out meanwhile: what there is now belongs to somebody else.
    if (getDoubt() !== doubt) throw new CanceledError();
  }
}

/** Looks for what the app doesn't know of yet. A failed look keeps nobody from asking. */
async function findNewer<Known, Thing>({ load, find }: Search<Known, Thing>, known: Known) {
  const now = await load().catch((failure) => {
    if (isCancel(failure)) throw failure;
    return known;
  });
  return find(now, known);
}

type Creation<Known, Thing> = Search<Known, Thing> & {
  /** What there is, as far as the app knows. Without it, it is loaded first. */
  known?: Known | null;
  /**
   * What has come since the app learnt what there is, is taken for the thing: another phone has asked
   * for it, or this one before it was ended.
   */
  looksFirst?: boolean;
  ask: () => Promise<Thing>;
};

/**
 * Asks for something that may happen only once. Without an answer nobody knows whether it has: then
 * the app looks for a while, and the next attempt looks again before it asks. The server's answer
 * ends the doubt.
 */
export async function createOnce<Known, Thing>(creation: Creation<Known, Thing>): Promise<Thing> {
  const { kind, known, load, looksFirst, ask } = creation;
  const created =
    (await findCreated(creation)) ?? (looksFirst && known && (await findNewer(creation, known)));
  if (created) return created;
  remember(kind, doubts.getState().before[kind] ?? known ?? (await load()));
  try {
    const thing = await ask();
    remember(kind, undefined);
    return thing;
  } catch (failure) {
    if (isUnanswered(failure) || isFromGateway(failure)) return awaitCreated(creation);
    // An answer without a body is none, but the work has ended with it.
    if (!(failure instanceof KnownFailure)) remember(kind, undefined);
    const thing = await findCreated(creation);
    if (!thing) throw failure;
    return thing;
  }
}
