import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { API_CONFIG } from '#/config/apiConfig';
import { APP_CONFIG } from '#/config/appConfig';
import { chargeHistorySummaryDemo } from '#/demo/sessions';
import { updateCurrency } from '#/demo/updateCurrency';
import { get } from '#/utils/rest/client';
import { getHeaderPageLinks } from '../account/queries';
import type { ChargingSubSession } from './types';

export const chargeHistoryKeys = {
  all: ['charge-history'] as const,
  lists: () => [...chargeHistoryKeys.all, 'list'] as const,
  list: (filters: string) => [...chargeHistoryKeys.lists(), { filters }] as const,
};

async function getPage(endpoint: string) {
  const { data, headers } = await get<ChargingSubSession[]>({ endpoint, apiVersion: 2 });
  return { chargeHistory: data ?? [], links: getHeaderPageLinks(headers.link) };
}

/** All finished sessions of a car, page by page. */
export const useInfiniteChargeHistoryQuery = (carId?: number) =>
  useInfiniteQuery({
    queryKey: chargeHistoryKeys.list(String(carId)),
    queryFn: ({ pageParam }) =>
      getPage(pageParam || API_CONFIG.getChargeHistoryEndpoint(carId ?? '')),
    initialPageParam: '',
    getNextPageParam: ({ links }) => links.next,
    enabled: Boolean(carId),
  });

const SUMMARY_SIZE = 3;

type SummaryOptions = { isDemoMode: boolean; vehicleId?: number };

/** The last three sessions of a car. */
export const useGetChargeHistorySummaryQuery = ({ isDemoMode, vehicleId }: SummaryOptions) =>
  useQuery({
    queryKey: chargeHistoryKeys.list(`${vehicleId}-${SUMMARY_SIZE}`),
    queryFn: async () => {
      if (isDemoMode) return updateCurrency(chargeHistorySummaryDemo, APP_CONFIG.CURRENCY);
      const endpoint = API_CONFIG.getChargeHistoryEndpoint(vehicleId ?? '');
      const page = await getPage(`${endpoint}&page=1&page_size=${SUMMARY_SIZE}`);
      return page.chargeHistory;
    },
    enabled: Boolean(vehicleId),
  });
