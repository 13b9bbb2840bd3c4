import {
  getOnly,
  handleMutationSuccess,
  useExclusiveMutation,
  useQueuedMutation,
} from '#/utils/queries';
import { queryClient } from '#/utils/queryClient';
import { apiService } from '#/utils/rest/apiService';
import { bodyOf, changeOf } from '#/utils/rest/errors';
import { userQuery } from '../../account/queries';
import { createFirst, solarSettings, useGetSolarSettings } from '../queries';
import type { SolarSettingsRecord } from '../types';

type SolarChanges = Partial<
  Pick<SolarSettingsRecord, 'capacity' | 'use_solar' | 'solar_only_enabled'>
>;

type Callbacks = {
  onSuccess: (settings: SolarSettingsRecord | undefined, changes: SolarChanges) => void;
  onError: (failure: unknown) => void;
};

async function patchSettings(settingsId: number, changes: SolarChanges) {
  const { id: userprofile } = await queryClient.ensureQueryData(userQuery);
  const settings = { ...changes, userprofile };
  return changeOf(await apiService.patchSolarSettings({ settings, settingsId }));
}

const hasCapacity = (settings: SolarSettingsRecord | null) =>
  typeof settings?.capacity === 'number';

/** A first attempt whose answer was lost may have saved another size. */
export async function saveFirstSettings(changes: SolarChanges) {
  const known = await getOnly(solarSettings, hasCapacity);
  if (known && hasCapacity(known)) return patchSettings(known.id, changes);
  const ask = async () => bodyOf(await apiService.postSolarSettings(changes));
  return createFirst(solarSettings, ask, hasCapacity);
}

/** For a user who has had no panels so far. */
export const usePostSolarSettings = ({ onSuccess, onError }: Callbacks) =>
  useExclusiveMutation({
    mutationKey: solarSettings.queryKey,
    mutationFn: saveFirstSettings,
    onSuccess: (settings, changes) => {
      onSuccess(settings, changes);
      return handleMutationSuccess(solarSettings.queryKey, settings);
    },
    onError,
  });

/** Of two changes that follow each other quickly, both are saved. */
export function usePatchSolarSettings({ onSuccess, onError }: Callbacks) {
  const { data: known } = useGetSolarSettings();
  return useQueuedMutation({
    query: solarSettings,
    mutationFn: async (changes: SolarChanges) => {
      if (!known) throw new Error('There are no solar settings to change');
      return patchSettings(known.id, changes);
    },
    onSuccess,
    onError,
  });
}
