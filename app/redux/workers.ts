import type { Action } from '@reduxjs/toolkit';
import {
  call,
  put,
  race,
  select,
  take,
  takeEvery,
  takeLatest,
  takeLeading,
} from 'typed-redux-saga';
import { rememberScreen, untilLeft } from '#/navigation/navigationService';
import { logError } from '#/utils/crashReporting';
import { handleApiRequestFailure, isSessionGone, KnownFailure } from '#/utils/rest/errors';
import { getSelectedCarById } from './carsById/slice';
import type { ErrorActionCreator } from './createErrorAction';
import { oauthLogout } from './oauth/slice';
import { type RootState, resetStore } from './rootReducer';
import { endOf, isReplaced, isSaving, isWantedAlready, savingBegan, savingEnded } from './saving';
import { tryAgain } from './tryAgain';

/** What ends a user's time in the store: nothing that still runs may reach the next user. */
const USER_LEAVES = [oauthLogout.type, resetStore.type];

type Worker<A> = (action: A) => Generator<unknown, void, any>;
type ActionOf<A> = { type: string; match: (action: Action) => action is A & Action };

type Options = {
  /** Ends the request when the worker throws. Without it the error is reported, nothing more. */
  failure?: ErrorActionCreator;
  /**
   * What stores a change of the data that is being loaded. An answer on its way may be older than
   * the change, so it is dropped, and the load begins anew.
   */
  overtakenBy?: { type: string }[];
  /** Only the session's own workers outlive a logout. */
  survivesLogout?: boolean;
  /**
   * For a load that the session can't do without, or whose failure stays on its screen as a message.
   * The failure stands until a later try succeeds.
   */
  triesAgain?: boolean;
};

/** Runs the worker for each action; a newer one cancels the worker that still runs. */
export const latest = <A>({ type }: ActionOf<A>, worker: Worker<A>, options?: Options) =>
  takeLatest(type, request(worker, options) as any);

/** Runs a worker of its own for each action. */
export const every = <A>({ type }: ActionOf<A>, worker: Worker<A>, options?: Options) =>
  takeEvery(type, request(worker, options) as any);

/** Runs the worker for the first action; what comes while it runs is its own to take. */
export const leading = <A>({ type }: ActionOf<A>, worker: Worker<A>) =>
  takeLeading(type, request(worker) as any);

/**
 * Lets a question go with the screen on which it was asked: whoever has left hears nothing more of
 * it, and no other screen waits for it. The action ends its request.
 */
export const whileThere = <A>(worker: Worker<A>, leave: () => Action): Worker<A> =>
  function* (action) {
    const { left } = yield* race({ done: call(worker, action), left: call(untilLeft) });
    if (left) yield* put(leave());
  };

/** How things stood when the user asked for a change. It may have waited or taken its time. */
export type Asked = {
  state: RootState;
  /** Whether the user is still on the same screen. An answer moves nobody who has left it. */
  isStillThere: () => boolean;
};

type Write<A> = (action: A, asked: Asked) => Generator<unknown, void, any>;

type WriteOptions<A> = Options & {
  /** What `getUnsaved` tells the screens of it until it is stored. */
  getChanges?: (action: A) => object;
  /** What each request creates anew. It isn't asked for twice at a time. */
  getWanted?: (action: A, state: RootState) => string | number | undefined;
};

/**
 * Makes the queue for a domain's writes: each waits until the one before it has ended. None is
 * dropped, except for one whose changes the user has changed again before its turn, and for one that
 * asks again for what is being created.
 */
export function createWriter() {
  let last = Promise.resolve();
  return <A>({ type }: ActionOf<A>, worker: Write<A>, options: WriteOptions<A> = {}) =>
    takeEvery(type, function* (action: any) {
      const state = yield* select((current: RootState) => current);
      const wanted = options.getWanted?.(action, state);
      if (isWantedAlready({ type }, wanted)(state)) return;
      const previous = last;
      let end = () => {};
      last = new Promise((resolve) => {
        end = resolve;
      });
      const isStillThere = rememberScreen();
      const write = function* () {
        yield* call(() => previous);
        if (yield* select(isReplaced({ type }))) return;
        yield* call(worker, action, { state, isStillThere });
      };
      const changes = options.getChanges?.(action);
      yield* put(savingBegan({ type, changes, wanted, carId: getSelectedCarById(state) }));
      yield* call(request(write, options), action);
      yield* put(savingEnded({ type }));
      end();
    });
}

/** Runs the load until no change has overtaken it. */
const untilCurrent = <A>(load: Worker<A>, overtakenBy: { type: string }[]): Worker<A> =>
  function* (action) {
    const changes = overtakenBy.map(({ type }) => type);
    let isOvertaken = true;
    while (isOvertaken) {
      const { change } = yield* race({ done: call(load, action), change: take(changes) });
      isOvertaken = Boolean(change);
    }
  };

/** Drops the work when its user leaves. */
export const whileSignedIn = <A>(worker: Worker<A>, action: A) =>
  race({ done: call(worker, action), signedOut: take(USER_LEAVES) });

/** A worker that ends its request itself, also when another saga calls it. */
export function request<A>(
  worker: Worker<A>,
  { failure, overtakenBy, survivesLogout = false, triesAgain = false }: Options = {},
) {
  const work = overtakenBy ? untilCurrent(worker, overtakenBy) : worker;
  return function* guarded(action: A) {
    try {
      if (survivesLogout) yield* call(work, action);
      else yield* whileSignedIn(work, action);
    } catch (error) {
      yield* endRequest(error, failure);
      if (triesAgain) yield* whileSignedIn(() => tryAgain(() => work(action), error), action);
    }
  };
}

/** Asks, and waits for the answer, well or not: not for what others ask for meanwhile. */
export function* ask(request: Action, ends: { type: string }[]) {
  yield* put(request);
  return yield* take<Action>(ends.map(({ type }) => type));
}

/** Asks for a write, which waits for its turn, until it has ended. Gives its failure, if any. */
export function* askForWrite(request: Action, failure: ErrorActionCreator) {
  yield* put(request);
  const end = yield* take<Action>([endOf(request), failure.match]);
  if (!failure.match(end)) return undefined;
  yield* take(endOf(request));
  return end.payload.error;
}

/** Waits until a load that may be under way has ended, well or not, and tells how. */
export function* untilLoaded<Load extends { fetching: boolean }>(
  selector: (state: RootState) => Load,
) {
  let load = yield* select(selector);
  while (load.fetching) {
    yield* take('*');
    load = yield* select(selector);
  }
  return load;
}

/** Waits until the writes of this kind that run or wait for their turn have ended, well or not. */
export function* untilSaved(request: { type: string }) {
  while (yield* select(isSaving(request))) yield* take(endOf(request));
}

/** For a worker that goes on after its request has failed. */
export function* endRequest(error: unknown, failure?: ErrorActionCreator) {
  if (!failure) {
    logError(error as Error);
  } else if (error instanceof KnownFailure) {
    yield* put(failure({ error: { message: error.message } }));
  } else {
    if (isSessionGone(error)) yield* put(oauthLogout());
    yield* call(handleApiRequestFailure, failure, error);
  }
}
