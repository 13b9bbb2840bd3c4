import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '#/redux/rootReducer';
import {
  sessionErrorSelector,
  sessionFetchingSelector,
  sessionSummaryRequest,
  sessionSummarySelector,
} from '#/redux/timelineByDeviceId/slice';

/** Asks for a session each time that it is opened; what is known of it shows meanwhile. */
export function useGetSessionSummary(sessionId: string) {
  const dispatch = useDispatch();
  const load = useCallback(() => {
    if (sessionId) dispatch(sessionSummaryRequest({ sessionId }));
  }, [dispatch, sessionId]);
  useEffect(load, [load]);
  return {
    error: useSelector(sessionErrorSelector),
    isFetching: useSelector(sessionFetchingSelector),
    sessionSummary: useSelector((state: RootState) => sessionSummarySelector(state, sessionId)),
    load,
  };
}
