import { useQuery } from '@tanstack/react-query';
import { SNACKBAR_CONFIG } from '#/components/legacy/Snackbar/messages';
import { SnackbarProvider } from '#/components/legacy/Snackbar/SnackbarProvider';
import { API_CONFIG } from '#/config/apiConfig';
import { createKeys, getBody, useQueuedMutation } from '#/utils/queries';
import { queryClient } from '#/utils/queryClient';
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
type Preferences = { groups: string[] };

export const notificationSettingsKeys = createKeys('notification-settings');

const queryKey = notificationSettingsKeys.all;
const endpoint = API_CONFIG.PUSH_NOTIFICATIONS_SETTINGS_ENDPOINT;

export const useGetNotificationSettings = () =>
  useQuery({ queryKey, queryFn: async () => (await getBody<Preferences>({ endpoint })).groups });

type Switch = { group: PushNotificationGroup; isOn: boolean };

/** Each save replaces the whole set, so it is made of what the one before it has brought. */
async function saveGroup({ group, isOn }: Switch) {
  const known = queryClient.getQueryData<string[]>(queryKey);
  if (!known) throw new Error('The groups of notifications aren’t known.');
  const others = known.filter((one) => one !== group);
  const body: Preferences = { groups: isOn ? [...others, group] : others };
  return bodyOf(await put<Preferences>({ endpoint, body })).groups;
}

/** Switches one group; further switches wait until it is saved. */
export const useSwitchGroup = () =>
  useQueuedMutation({
    mutationKey: queryKey,
    mutationFn: saveGroup,
    onSuccess: () => SnackbarProvider.show(SNACKBAR_CONFIG.SUCCESS_GENERIC),
    onError: SnackbarProvider.showFailure,
  });
