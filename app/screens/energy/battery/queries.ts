import { queryOptions, useQuery } from '@tanstack/react-query';
import { API_CONFIG } from '#/config/apiConfig';
import {
  createKeys,
  getBody,
  getFirst,
  handleMutationSuccess,
  useExclusiveMutation,
} from '#/utils/queries';
import { queryClient } from '#/utils/queryClient';
import { patch, post } from '#/utils/rest/client';
import type { HomeBatteryMakeRecord, HomeBatteryModelRecord, HomeBatteryRecord } from '../types';

const homeBatteryKeys = createKeys('home-batteries');

const HomeBatteryListFilters = { Makes: 'makes' } as const;
const HomeBatteryDetailFilters = { Batteries: 'batteries' } as const;

const userBattery = queryOptions({
  queryKey: homeBatteryKeys.detail(HomeBatteryDetailFilters.Batteries),
  queryFn: () => getFirst<HomeBatteryRecord>(API_CONFIG.HOME_BATTERIES_ENDPOINT),
});

export const useGetHomeBattery = () => useQuery(userBattery);

export const useGetHomeBatteryMakes = () =>
  useQuery({
    queryKey: homeBatteryKeys.list(HomeBatteryListFilters.Makes),
    queryFn: () =>
      getBody<HomeBatteryMakeRecord[]>({ endpoint: API_CONFIG.HOME_BATTERY_MAKES_ENDPOINT }),
  });

export const useGetHomeBatteryModels = (makeName: string) =>
  useQuery({
    queryKey: homeBatteryKeys.list(makeName),
    queryFn: () =>
      getBody<HomeBatteryModelRecord[]>({
        endpoint: API_CONFIG.getHomeBatteryModelsEndpoint(makeName),
      }),
  });

/** A listed model, a typed one of a listed make, or both typed. */
type BatteryChange =
  | { model: number }
  | { make: number; model_name: string }
  | { make_name: string; model_name: string };

type Callbacks = { onSuccess: () => void; onError: (failure: unknown) => void };

/** Changes the user's battery; only who is known to have none gets a new one. */
export const useSaveHomeBattery = ({ onSuccess, onError }: Callbacks) =>
  useExclusiveMutation({
    mutationKey: userBattery.queryKey,
    mutationFn: async (body: BatteryChange) => {
      const known = await queryClient.ensureQueryData(userBattery);
      const { data } = known
        ? await patch<HomeBatteryRecord>({
            endpoint: API_CONFIG.getHomeBatteryEndpoint(known.id),
            body,
          })
        : await post<HomeBatteryRecord>({ endpoint: API_CONFIG.HOME_BATTERIES_ENDPOINT, body });
      return data;
    },
    onSuccess: (battery) => {
      onSuccess();
      return handleMutationSuccess(userBattery.queryKey, battery);
    },
    onError,
  });
