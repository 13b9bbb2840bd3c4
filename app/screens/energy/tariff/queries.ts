import { API_CONFIG_V2 } from '#/config/apiConfig';
import { useInfiniteQuery, useQuery } from '#/utils/hooks/useQuery';
import { getPage, getRecord, PAGING, type PageLinks } from '#/utils/queries';
import { tariffKeys } from '../queries';
import type { SupplierRecord, TariffRecord } from '../types';

export const TariffListFilters = { Suppliers: 'suppliers' } as const;

type TariffPage = { tariffs: TariffRecord[]; links?: PageLinks };

/** A supplier's tariffs, as far as this user can have them. */
export const useGetTariffs = (supplierId = '') =>
  useInfiniteQuery({
    ...PAGING,
    queryKey: tariffKeys.list(supplierId),
    queryFn: async ({ pageParam }): Promise<TariffPage> => {
      if (!supplierId) return { tariffs: [] };
      const first = API_CONFIG_V2.getTariffsEndpoint(supplierId);
      const { items, links } = await getPage<TariffRecord>(pageParam || first);
      return { tariffs: items, links };
    },
    enabled: supplierId !== '',
  });

export const useGetTariffSuppliers = () =>
  useInfiniteQuery({
    ...PAGING,
    queryKey: tariffKeys.list(TariffListFilters.Suppliers),
    queryFn: async ({ pageParam }) => {
      const first = API_CONFIG_V2.TARIFF_SUPPLIERS_ENDPOINT_URL;
      const { items, links } = await getPage<SupplierRecord>(pageParam || first);
      return { suppliers: items, links };
    },
  });

export const useGetTariffSupplierById = (supplierId = '') =>
  useQuery({
    queryKey: tariffKeys.detail(supplierId),
    queryFn: () =>
      supplierId
        ? getRecord<SupplierRecord>(API_CONFIG_V2.getTariffSupplierEndpoint(supplierId))
        : null,
    enabled: supplierId !== '',
  });
