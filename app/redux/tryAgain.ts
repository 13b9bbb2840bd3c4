import { isCancel } from 'axios';
import { call, delay, put } from 'typed-redux-saga';
import { RETRY_PAUSE } from '#/config/constants';
import { isRefusal } from '#/utils/rest/client';
import { isSessionGone } from '#/utils/rest/errors';
import { oauthLogout } from './oauth/slice';

const LONGEST_PAUSE = 16 * RETRY_PAUSE;

/** After an outage a million phones would otherwise come back in the same second. */
const byChance = (pause: number) => pause * (0.75 + Math.random() / 2);

/**
 * Tries again, quietly, what has failed like this, until it throws no more. The pause doubles each
 * time. A refusal ends it; a logout does so too, as with all that a worker does.
 */
export function* tryAgain(attempt: () => Generator<unknown, void, any>, failure?: unknown) {
  let last = failure;
  for (let pause = RETRY_PAUSE; !isRefusal(last) && !isCancel(last); pause *= 2) {
    yield* delay(byChance(Math.min(pause, LONGEST_PAUSE)));
    try {
      yield* call(attempt);
      return;
    } catch (error) {
      last = error;
      if (isSessionGone(error)) yield* put(oauthLogout());
    }
  }
}
