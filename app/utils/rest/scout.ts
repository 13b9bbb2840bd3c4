/** After so long a silence the session's token may have expired (ms). */
const SILENCE = 600_000;
/** How long the others wait at most (ms): the first may be a slow one. */
const PATIENCE = 1000;

let lastAnswer = Date.now();
let isScoutBack: Promise<void> | undefined;
let callScoutBack = () => {};

/**
 * After a long silence one request goes ahead, and the others wait for it, though not for long: else
 * the server refuses all that a screen asks for, and is asked for all of it again.
 */
export async function letScoutGoFirst() {
  if (Date.now() - lastAnswer < SILENCE) return;
  if (isScoutBack) return isScoutBack;
  isScoutBack = new Promise((resolve) => {
    callScoutBack = resolve;
    // One that is lost is given up: when the network is back, another goes ahead.
    setTimeout(noteEnd, PATIENCE, false);
  });
}

/** A request has ended: with an answer of the server, or without one. */
export function noteEnd(isAnswered: boolean) {
  if (isAnswered) lastAnswer = Date.now();
  isScoutBack = undefined;
  callScoutBack();
}
