import { useSelector, useStore } from 'react-redux';
import { API_CONFIG_V2, type PathV2 } from '#/config/apiConfig';
import { APP_CONFIG, getIsCoreApp } from '#/config/appConfig';
import { getDemoSessions } from '#/demo/sessions';
import { updateCurrency } from '#/demo/updateCurrency';
import { useDemoMode } from '#/demo/useDemoMode';
import { getSelectedCarById } from '#/redux/carsById/slice';
import type { RootState } from '#/redux/rootReducer';
import { nextChargeSummarySelector } from '#/redux/userProfile/slice';
import { useQuery } from '#/utils/hooks/useQuery';
import {
  chargeHistoryKeys,
  getSessions,
  joinPages,
  LARGE_PAGE,
  type SessionsPage,
} from '../sessions/queries';
import type { ChargingSubSession } from '../sessions/types';
import { isSummaryDay } from './modals/chooseModal';
import { coversLastMonth } from './modals/smartCharges';

const SHOWN = 3;

type Recent = {
  /** The newest first. */
  sessions: ChargingSubSession[];
  /** Whether they reach back far enough to count the month's smart charges. */
  isWholeMonth: boolean;
};

async function loadMonth(carId: number): Promise<Recent> {
  const pages: SessionsPage[] = [];
  let next: PathV2 | undefined = API_CONFIG_V2.getChargeHistoryEndpoint(carId, LARGE_PAGE);
  while (next && !coversLastMonth(joinPages(pages))) {
    const page: SessionsPage = await getSessions(next);
    pages.push(page);
    next = page.links.next;
  }
  return { sessions: joinPages(pages), isWholeMonth: true };
}

async function loadLast(carId: number): Promise<Recent> {
  const endpoint = API_CONFIG_V2.getChargeHistoryEndpoint(carId, SHOWN);
  return { sessions: (await getSessions(endpoint)).chargeHistory, isWholeMonth: false };
}

const getDemo = (): Recent => ({
  sessions: updateCurrency(getDemoSessions(), APP_CONFIG.CURRENCY),
  isWholeMonth: false,
});

/**
 * The current car's last sessions, asked for once by all that needs them: those that show, or all of
 * the month on a day on which its summary may come.
 */
export function useRecentSessions() {
  const { getState } = useStore<RootState>();
  const { isDemoMode } = useDemoMode();
  const carId = useSelector(getSelectedCarById);
  const { data, error, isFetching, isLoading, refetch } = useQuery({
    queryKey: chargeHistoryKeys.list(`${carId}-recent`),
    queryFn: async () => {
      if (isDemoMode) return getDemo();
      const summaryNextVisible = nextChargeSummarySelector(getState());
      const isCounted = isSummaryDay({ isCoreApp: Boolean(getIsCoreApp()), summaryNextVisible });
      return isCounted ? loadMonth(carId ?? 0) : loadLast(carId ?? 0);
    },
    enabled: Boolean(carId),
  });
  return {
    shown: data?.sessions.slice(0, SHOWN),
    month: data?.isWholeMonth ? data.sessions : undefined,
    error,
    isFetching,
    isLoading,
    refetch,
  };
}
