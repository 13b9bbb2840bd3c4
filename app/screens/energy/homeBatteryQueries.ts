import { useQuery } from '@tanstack/react-query';
import { API_CONFIG } from '#/config/apiConfig';
import { createKeys, getFirst } from '#/utils/queries';
import type { HomeBatteryRecord } from './types';

export const homeBatteryKeys = createKeys('home-batteries');

export const HomeBatteryListFilters = { Makes: 'makes', Models: 'models' } as const;
export const HomeBatteryDetailFilters = { Batteries: 'batteries' } as const;

export const useGetHomeBattery = () =>
  useQuery({
    queryKey: homeBatteryKeys.detail(HomeBatteryDetailFilters.Batteries),
    queryFn: () => getFirst<HomeBatteryRecord>(API_CONFIG.HOME_BATTERIES_ENDPOINT),
  });
