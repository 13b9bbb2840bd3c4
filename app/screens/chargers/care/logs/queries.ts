import { API_CONFIG } from '#/config/apiConfig';
import type { EvseSecurityLog } from '#/redux/evses/types';
import { useQuery } from '#/utils/hooks/useQuery';
import { createKeys, getBody } from '#/utils/queries';
import { isNotFound } from '#/utils/rest/client';

export const evseKeys = createKeys('evses');

export const EvseListFilters = { SecurityLogs: 'security-logs' } as const;

/** The server has no list for a charger that has never reported anything. */
async function loadSecurityLogs() {
  try {
    return await getBody<EvseSecurityLog[]>({ endpoint: API_CONFIG.EVSE_SECURITY_LOGS_ENDPOINT });
  } catch (error) {
    if (isNotFound(error)) return [];
    throw error;
  }
}

/** What the home charger has reported about its security, the latest first. */
export const useGetEvseSecurityLogs = (enabled = true) =>
  useQuery({
    queryKey: evseKeys.list(EvseListFilters.SecurityLogs),
    queryFn: loadSecurityLogs,
    enabled,
  });
