import { SNACKBAR_CONFIG } from '#/components/Molecules/Snackbar/messages';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { API_CONFIG } from '#/config/apiConfig';
import { useQuery } from '#/utils/hooks/useQuery';
import { createKeys, getBody, useQueuedMutation } from '#/utils/queries';
import { put } from '#/utils/rest/client';
import { bodyOf } from '#/utils/rest/errors';

/** The groups of push notifications, as the server names them. */
export const PushNotificationGroup = {
  ChargingIssues: 'charging_issues',
  ChargingFlow: 'charging_flow',
  ChargingOptimisation: 'charging_optimisation',
  DealsAndOffers: 'deals_and_offers',
  PowerSupply: 'power_supply_notifications',
} as const;
export type PushNotificationGroup =
  (typeof PushNotificationGroup)[keyof typeof PushNotificationGroup];

/** Those that are switched on; there may be more than the app knows. */
type Preferences = { groups: string[] | null };

export const notificationSettingsKeys = createKeys('notification-settings');

const endpoint = API_CONFIG.PUSH_NOTIFICATIONS_SETTINGS_ENDPOINT;

const loadGroups = async () => (await getBody<Preferences>({ endpoint })).groups ?? [];

const pushGroups = { queryKey: notificationSettingsKeys.all, queryFn: loadGroups };

export const useGetNotificationSettings = () => useQuery(pushGroups);

type Switch = { group: PushNotificationGroup; isOn: boolean };

/** Each save replaces the whole set, in which another phone may have switched something since. */
async function saveGroup({ group, isOn }: Switch) {
  const others = (await loadGroups()).filter((one) => one !== group);
  const body: Preferences = { groups: isOn ? [...others, group] : others };
  return bodyOf(await put<Preferences>({ endpoint, body })).groups ?? undefined;
}

/** Switches one group; further switches wait until it is saved. */
export const useSwitchGroup = () =>
  useQueuedMutation({
    query: pushGroups,
    mutationFn: saveGroup,
    onSuccess: () => SnackbarProvider.show(SNACKBAR_CONFIG.SUCCESS_GENERIC),
    onError: SnackbarProvider.showFailure,
  });
