import type { QueryKey } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { API_CONFIG, API_CONFIG_V2 } from '#/config/apiConfig';
import { isKnown } from '#/i18n/currency';
import { formatKW } from '#/i18n/formats';
import { profileSelector } from '#/redux/userProfile/slice';
import { createOnce } from '#/utils/createOnce';
import { useQuery } from '#/utils/hooks/useQuery';
import { createKeys, getFirst, getPage, getRecord, lookAgain } from '#/utils/queries';
import { useUserQuery } from '../account/queries';
import type {
  InverterRecord,
  SolarChargeForecast,
  SolarSettingsRecord,
  TariffRecord,
} from './types';

export const solarKeys = createKeys('solar');
export const inverterKeys = createKeys('inverters');

const SolarDetailFilters = { SolarSettings: 'solarSettings' } as const;
export const InverterListFilters = { Makes: 'makes' } as const;
const InverterDetailFilters = { Inverter: 'inverter' } as const;

type Only<Thing> = { queryKey: QueryKey; queryFn: () => Promise<Thing | null> };

/** Creates what the user has one of. Whoever is known to have it changes it instead. */
export const createFirst = <Thing>(
  query: Only<Thing>,
  ask: () => Promise<Thing>,
  isThere: (thing: Thing | null) => boolean = Boolean,
) =>
  createOnce<Thing[], Thing>({
    kind: query.queryKey.join(),
    known: [],
    load: async () => [await lookAgain(query)].filter(isThere) as Thing[],
    find: ([thing]) => thing,
    ask,
  });

export const solarSettings = {
  queryKey: solarKeys.detail(SolarDetailFilters.SolarSettings),
  queryFn: () => getFirst<SolarSettingsRecord>(API_CONFIG.SOLAR_SETTINGS_ENDPOINT),
};

export const useGetSolarSettings = (enabled = true) => useQuery({ ...solarSettings, enabled });

/** Whether the car charges from the panels alone. The mode is kept while they aren't used at all. */
export const isSolarOnly = (settings?: SolarSettingsRecord | null) =>
  Boolean(settings?.use_solar && settings.solar_only_enabled);

type ForecastOptions = { vehicleId?: number; enabled?: boolean };

export const useGetSolarChargeForecastQuery = ({ vehicleId, enabled = true }: ForecastOptions) =>
  useQuery({
    queryKey: vehicleId ? solarKeys.detail(vehicleId) : [],
    queryFn: () =>
      getFirst<SolarChargeForecast>(API_CONFIG.getSolarChargeForecastEndpoint(vehicleId ?? '')),
    enabled: enabled && Boolean(vehicleId),
  });

export async function loadInverters() {
  const { items } = await getPage<InverterRecord>(API_CONFIG_V2.GET_INVERTERS_ENDPOINT);
  return items;
}

export const userInverters = {
  queryKey: inverterKeys.detail(InverterDetailFilters.Inverter),
  queryFn: loadInverters,
};

/** The server keeps a list; the app knows one of them. */
export const useGetInverters = (enabled = true) =>
  useQuery({ ...userInverters, select: ([first]) => first ?? null, enabled });

type DetailsOptions = { inverterId?: string; enabled?: boolean };

export const useGetInverterDetails = ({ inverterId, enabled = true }: DetailsOptions) =>
  useQuery({
    queryKey: inverterKeys.detail(inverterId ?? ''),
    queryFn: async () => {
      if (!inverterId) throw new Error('Inverter ID is undefined');
      return getRecord<InverterRecord>(API_CONFIG_V2.getInverterEndpoint(inverterId));
    },
    enabled: enabled && Boolean(inverterId),
  });

/**
 * The solar settings together with the inverter. Its details only add to the waiting. `isLoading`
 * is the first load, here and below: a reload keeps nobody waiting.
 */
export function useSolar(enabled = true) {
  const settings = useGetSolarSettings(enabled);
  const inverter = useGetInverters(enabled);
  const details = useGetInverterDetails({ inverterId: inverter.data?.id });
  return {
    solarSettings: settings.data,
    inverter: inverter.data,
    inverterDetails: details.data,
    isLoading: settings.isLoading || inverter.isLoading || details.isLoading,
    isSuccess: settings.isSuccess && inverter.isSuccess,
    isError: settings.isError || inverter.isError,
    error: settings.error ?? inverter.error,
  };
}

/** What the panels give now. At night an inverter may take a few watts itself. */
export const formatProduction = (watts?: number | null) =>
  formatKW(isKnown(watts) ? Math.max(0, watts) / 1000 : undefined, 2);

export const tariffKeys = createKeys('tariffs');

export const useGetTariffById = (tariffId = '') =>
  useQuery({
    queryKey: tariffKeys.detail(tariffId),
    queryFn: () =>
      tariffId ? getRecord<TariffRecord>(API_CONFIG_V2.getTariffEndpoint(tariffId)) : null,
    enabled: tariffId !== '',
  });

/** The user with the tariff that they have told us. */
export function useGetUserTariffInfo(enabled = true) {
  const user = useUserQuery(enabled);
  const stored = useSelector(profileSelector);
  // What the session began with names the tariff, too.
  const profile = user.data ?? (stored.id ? stored : undefined);
  const tariffId = profile?.tariff_data?.id;
  const tariff = useGetTariffById(enabled ? tariffId : '');
  const supplier = tariff.data?.supplier;
  return {
    /** Undefined until it is known: only a false invites the user to add one. */
    hasTariff: profile && Boolean(tariffId),
    userProfile: user.data,
    tariff: tariff.data,
    supplier: typeof supplier === 'object' ? supplier : undefined,
    isLoading: user.isLoading || tariff.isLoading,
    error: user.error ?? tariff.error,
  };
}
