import { API_CONFIG_V2 } from '#/config/apiConfig';
import { useInfiniteQuery, useQuery } from '#/utils/hooks/useQuery';
import { createKeys, getPage, getRecord, PAGING } from '#/utils/queries';
import type { NotificationRecord } from './types';

export const notificationKeys = createKeys('notifications');

export const NotificationListFilters = { Notifications: 'notifications' } as const;

/** The inbox, page by page. */
export const useGetNotifications = () =>
  useInfiniteQuery({
    ...PAGING,
    queryKey: notificationKeys.list(NotificationListFilters.Notifications),
    queryFn: async ({ pageParam }) => {
      const first = API_CONFIG_V2.NOTIFICATIONS_ENDPOINT;
      const { items, links } = await getPage<NotificationRecord>(pageParam || first);
      return { notifications: items, links };
    },
  });

export const useGetNotificationById = (id: string) =>
  useQuery({
    queryKey: notificationKeys.detail(id),
    queryFn: () => getRecord<NotificationRecord>(API_CONFIG_V2.getNotificationEndpoint(id)),
  });
