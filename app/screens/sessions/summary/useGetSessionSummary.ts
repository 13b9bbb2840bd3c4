import { useCallback, useEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { SESSION_LOCATION_TYPE } from '#/config/enumerations';
import { getLocation } from '#/i18n/sessionFormats';
import type { RootState } from '#/redux/rootReducer';
import {
  sessionErrorSelector,
  sessionFetchingSelector,
  sessionSummaryRequest,
  sessionSummarySelector,
} from '#/redux/timelineByDeviceId/slice';
import { isKeyOf } from '#/utils/safeObjectValue';
import { HOME_MODES } from '../modes';
import type { SessionSummary } from '../types';

/** Where a session took place that names no type, its row in the history tells by the mode. */
const getPlaceType = ({ location, mode }: SessionSummary) =>
  location?.type ||
  (isKeyOf(HOME_MODES, mode) ? 'home' : (getLocation(location).type as SESSION_LOCATION_TYPE)) ||
  'other';

/** Fills in what the server has left out of a session. */
export const completeSummary = (sent: SessionSummary): SessionSummary => ({
  ...sent,
  location: { ...sent.location, name: sent.location?.name ?? '', type: getPlaceType(sent) },
  usage: { summary: sent.usage?.summary ?? {} },
});

/** Asks for a session each time that it is opened; what is known of it shows meanwhile. */
export function useGetSessionSummary(sessionId: string) {
  const dispatch = useDispatch();
  const load = useCallback(() => {
    if (sessionId) dispatch(sessionSummaryRequest({ sessionId }));
  }, [dispatch, sessionId]);
  useEffect(load, [load]);
  const sent = useSelector((state: RootState) => sessionSummarySelector(state, sessionId));
  return {
    error: useSelector(sessionErrorSelector),
    isFetching: useSelector(sessionFetchingSelector),
    sessionSummary: useMemo(() => sent && completeSummary(sent), [sent]),
    load,
  };
}
