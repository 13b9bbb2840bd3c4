import { useMutation, useQuery } from '@tanstack/react-query';
import { useDispatch } from 'react-redux';
import { API_CONFIG } from '#/config/apiConfig';
import { IncentiveDetailFilters, incentiveKeys } from '#/redux/userPaymentDetail/incentiveKeys';
import { patchUserPaymentDetailSuccess } from '#/redux/userPaymentDetail/slice';
import type { PaymentDetail } from '#/redux/userPaymentDetail/types';
import { getBody, reload } from '#/utils/queries';
import { patch } from '#/utils/rest/client';
import { isUnanswered } from '#/utils/rest/errors';
import type {
  IncentivesEarnedDetails,
  IncentiveTotal,
  MonthlyIncentive,
  SentIncentives,
} from './types';

export const useIncentivesMonthlyQuery = () =>
  useQuery({
    queryKey: incentiveKeys.detail(IncentiveDetailFilters.MonthlyIncentives),
    queryFn: async () => {
      const query = '?include_scheme_display_names=true&include_payout_status=true';
      const endpoint = `${API_CONFIG.INCENTIVES_MONTHLY_ENDPOINT}${query}`;
      return getBody<MonthlyIncentive[]>({ endpoint });
    },
  });

/** A list of which only the first item counts. */
export const useIncentivesTotalQuery = () =>
  useQuery({
    queryKey: incentiveKeys.detail(IncentiveDetailFilters.Total),
    queryFn: () => getBody<IncentiveTotal[]>({ endpoint: API_CONFIG.INCENTIVES_TOTAL_ENDPOINT }),
  });

export const incentivesEarnedDetailsMapper = (sent: SentIncentives): IncentivesEarnedDetails => ({
  chargingSessionId: sent.chargingSessionId,
  interval: sent.interval,
  energyUsage: sent.energyUsage.map((item) => ({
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

/** How the user is paid. The store keeps a copy of its own for claims of rewards. */
export const useIncentivesPaymentDetailQuery = () =>
  useQuery({
    queryKey: incentiveKeys.detail(IncentiveDetailFilters.PaymentDetails),
    queryFn: () =>
      getBody<PaymentDetail>({ endpoint: API_CONFIG.INCENTIVES_PAYMENT_DETAIL_ENDPOINT }),
  });

type Callbacks = {
  onSuccess?: (detail: PaymentDetail) => void;
  onError?: (failure: unknown) => void;
};

export function useUpdateIncentivesPaymentDetail({ onSuccess, onError }: Callbacks) {
  const dispatch = useDispatch();
  return useMutation({
    mutationFn: async (body: Partial<PaymentDetail>) => {
      const endpoint = API_CONFIG.INCENTIVES_PAYMENT_DETAIL_ENDPOINT;
      return (await patch<PaymentDetail>({ endpoint, body })).data;
    },
    onSuccess: (detail) => {
      onSuccess?.(detail);
      dispatch(patchUserPaymentDetailSuccess({ data: detail }));
    },
    onError: (failure) => {
      // Without an answer nobody knows where the money goes.
      if (isUnanswered(failure))
        reload(incentiveKeys.detail(IncentiveDetailFilters.PaymentDetails));
      onError?.(failure);
    },
  });
}
