import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { API_CONFIG } from '#/config/apiConfig';
import { isSaving } from '#/redux/saving';
import {
  getUserPaymentDetailRequest,
  getUserPaymentDetailSelector,
  patchUserPaymentDetailRequest,
} from '#/redux/userPaymentDetail/slice';
import type { PaymentDetail } from '#/redux/userPaymentDetail/types';
import { useLoadWhenShown } from '#/utils/hooks/useLoadWhenShown';
import { useQuery } from '#/utils/hooks/useQuery';
import { getBody } from '#/utils/queries';
import { LOADED_ELSEWHERE } from '#/utils/queryClient';
import type {
  IncentivesEarnedDetails,
  IncentiveTotal,
  MonthlyIncentive,
  SentIncentives,
} from './types';

const IncentiveDetailFilters = { MonthlyIncentives: 'monthly_incentives', Total: 'total' } as const;

type Filter = (typeof IncentiveDetailFilters)[keyof typeof IncentiveDetailFilters];

export const incentiveKeys = {
  all: ['incentives'] as const,
  details: () => ['incentives', 'detail'] as const,
  detail: (filter: Filter) => ['incentives', 'detail', filter] as const,
  perChargingSession: (chargingSessionId: string) =>
    ['incentives', 'perChargingSession', chargingSessionId] as const,
};

export const useIncentivesMonthlyQuery = () =>
  useQuery({
    queryKey: incentiveKeys.detail(IncentiveDetailFilters.MonthlyIncentives),
    queryFn: async () => {
      const query = '?include_scheme_display_names=true&include_payout_status=true';
      const endpoint = `${API_CONFIG.INCENTIVES_MONTHLY_ENDPOINT}${query}`;
      return getBody<MonthlyIncentive[]>({ endpoint });
    },
    meta: LOADED_ELSEWHERE,
  });

/** A list of which only the first item counts. */
export const useIncentivesTotalQuery = () =>
  useQuery({
    queryKey: incentiveKeys.detail(IncentiveDetailFilters.Total),
    queryFn: () => getBody<IncentiveTotal[]>({ endpoint: API_CONFIG.INCENTIVES_TOTAL_ENDPOINT }),
    meta: LOADED_ELSEWHERE,
  });

export const incentivesEarnedDetailsMapper = (sent: SentIncentives): IncentivesEarnedDetails => ({
  chargingSessionId: sent.chargingSessionId,
  interval: sent.interval,
  energyUsage: (sent.energyUsage ?? []).map((item) => ({
    datetime: item.datetime,
    energyDelivered: item.energyDelivered,
    incentiveCurrency: item.incentive_currency,
    incentiveEarned: item.incentive_earned,
    incentivePrice: item.incentive_price,
  })),
});

export const useIncentivesPerChargingSession = (chargingSessionId: string) =>
  useQuery({
    queryKey: incentiveKeys.perChargingSession(chargingSessionId),
    queryFn: async () => {
      const endpoint = API_CONFIG.getIncentivesPerChargingSessionEndpoint(chargingSessionId);
      return incentivesEarnedDetailsMapper(await getBody<SentIncentives>({ endpoint }));
    },
  });

/** How the user is paid, for a screen: the store keeps it. */
export function useIncentivesPaymentDetailQuery() {
  const dispatch = useDispatch();
  const { data, error } = useSelector(getUserPaymentDetailSelector);
  const refetch = useCallback(() => dispatch(getUserPaymentDetailRequest()), [dispatch]);
  const isError = Boolean(error);
  useLoadWhenShown(refetch, isError);
  return { data, error, isError, isLoading: !data && !isError, refetch };
}

type Callbacks = { onSuccess?: () => void; onError?: (failure: unknown) => void };

export function useUpdateIncentivesPaymentDetail(callbacks: Callbacks) {
  const dispatch = useDispatch();
  return {
    isPending: useSelector(isSaving(patchUserPaymentDetailRequest)),
    mutate: (changes: PaymentDetail) =>
      dispatch(patchUserPaymentDetailRequest({ changes, ...callbacks })),
  };
}
