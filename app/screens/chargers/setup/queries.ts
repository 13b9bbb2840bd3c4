import { skipToken } from '@tanstack/react-query';
import { API_CONFIG } from '#/config/apiConfig';
import { APP_CONFIG } from '#/config/appConfig';
import { useUserQuery } from '#/screens/account/queries';
import { useQuery } from '#/utils/hooks/useQuery';
import { getBody } from '#/utils/queries';
import { post } from '#/utils/rest/client';
import { bodyOf } from '#/utils/rest/errors';
import type { ChargerMake, EvseModel } from './types';

export const evseMakesKeys = {
  all: ['evse-makes'] as const,
  list: (userId?: string) => ['evse-makes', { userId }] as const,
};

export const evseModelsKeys = {
  all: ['evse'] as const,
  list: (makeId?: number) => ['evse', { makeId }] as const,
};

/** The first page holds all that there are. */
const offeredTo = (userId: string) => `available_for_user_id=${userId}&page_size=100`;

type Named = { name: string; display_name: string | null };

/** What has no name of its own to show is called by that of the server. */
const withNames = <Entry extends Named>(entries: Entry[]) =>
  entries.map((entry) => ({ ...entry, display_name: entry.display_name || entry.name }));

/** The makes that this user can set up. */
export function useGetEvseMakes() {
  const user = useUserQuery();
  const userId = user.data?.v2id;
  const makes = useQuery({
    queryKey: evseMakesKeys.list(userId),
    queryFn: userId
      ? async () => {
          const endpoint = `${API_CONFIG.EVSE_MAKES_ENDPOINT_V2}?${offeredTo(userId)}`;
          return withNames(await getBody<ChargerMake[]>({ endpoint }));
        }
      : skipToken,
  });
  const { error, isLoading, refetch } = userId ? makes : user;
  return { data: makes.data, error, isLoading, refetch };
}

/** The make's models, as far as this user can set them up. */
export const useGetEvseModels = (makeId?: number, userId?: string) =>
  useQuery({
    queryKey: evseModelsKeys.list(makeId),
    queryFn:
      makeId && userId
        ? async () => {
            const endpoint = `${API_CONFIG.EVSE_MODELS_ENDPOINT_V2}?make_id=${makeId}&${offeredTo(userId)}&expand=make`;
            return withNames(await getBody<EvseModel[]>({ endpoint }));
          }
        : skipToken,
  });

/** The address of the maker's page on which the owner gives us access to a charger of this model. */
export async function getOnboardingRedirectUrl(modelId: string) {
  const response = await post<{ authorization_url: string }>({
    endpoint: API_CONFIG.EVSE_ONBOARDING,
    body: { model_v2id: modelId, redirect_uri: APP_CONFIG.GENERIC_OCPP_LANDING_URL },
  });
  return bodyOf(response).authorization_url;
}
