import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { evseFirmwareSelector, startFirmwareUpdateRequest } from '#/redux/evses/slice';

export type UpdateOutcome = { onSuccess: () => void; onError: () => void };

/** Starts an update, or a failed one again. The outcome of an earlier start tells nobody anything. */
export function useFirmwareUpdate(outcome: UpdateOutcome) {
  const dispatch = useDispatch();
  const { error, fetching, success } = useSelector(evseFirmwareSelector).firmwareUpdateRequest;
  const isOwn = useRef(false);
  const latest = useRef(outcome);
  latest.current = outcome;

  useEffect(() => {
    if (!isOwn.current || !(error || success)) return;
    isOwn.current = false;
    if (success) latest.current.onSuccess();
    else latest.current.onError();
  }, [error, success]);

  const start = () => {
    isOwn.current = true;
    dispatch(startFirmwareUpdateRequest());
  };
  return { start, isStarting: fetching };
}
