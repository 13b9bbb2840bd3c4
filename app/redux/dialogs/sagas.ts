import { delay, put, race, select, take } from 'typed-redux-saga';
import type { RootState } from '../rootReducer';
import { latest } from '../workers';
import { canShowIAMAction, dialogClosed, dialogOpen, newIAM } from './slice';

const PAUSE = 3000;

/** An in-app message may show a moment after the last dialog was closed. */
function* allowMessage() {
  const { opened } = yield* race({ waited: delay(PAUSE), opened: take(dialogOpen.type) });
  const isActive = yield* select((state: RootState) => state.dialogs.dialogActive);
  if (!opened && !isActive) yield* put(canShowIAMAction());
}

export function* setupDialogSagas() {
  yield* latest(dialogClosed, allowMessage);
  yield* latest(newIAM, allowMessage);
}
