import { handleMutationSuccess, useExclusiveMutation, useQueuedMutation } from '#/utils/queries';
import { queryClient } from '#/utils/queryClient';
import { apiService } from '#/utils/rest/apiService';
import { bodyOf } from '#/utils/rest/errors';
import { userQuery } from '../../account/queries';
import { SolarDetailFilters, solarKeys, useGetSolarSettings } from '../queries';
import type { SolarSettingsRecord } from '../types';

type SolarChanges = Partial<
  Pick<SolarSettingsRecord, 'capacity' | 'use_solar' | 'solar_only_enabled'>
>;

type Callbacks = {
  onSuccess: (settings: SolarSettingsRecord, changes: SolarChanges) => void;
  onError: (failure: unknown) => void;
};

const settingsKey = solarKeys.detail(SolarDetailFilters.SolarSettings);

/** For a user who has had no panels so far. */
export const usePostSolarSettings = ({ onSuccess, onError }: Callbacks) =>
  useExclusiveMutation({
    mutationKey: settingsKey,
    mutationFn: async (changes: SolarChanges) =>
      bodyOf(await apiService.postSolarSettings(changes)),
    onSuccess: (settings, changes) => {
      onSuccess(settings, changes);
      return handleMutationSuccess(settingsKey, settings);
    },
    onError,
  });

/** Of two changes that follow each other quickly, both are saved. */
export function usePatchSolarSettings({ onSuccess, onError }: Callbacks) {
  const { data: known } = useGetSolarSettings();
  return useQueuedMutation({
    mutationKey: settingsKey,
    mutationFn: async (changes: SolarChanges) => {
      if (!known) throw new Error('There are no solar settings to change');
      const { id: userprofile } = await queryClient.ensureQueryData(userQuery);
      const settings = { ...changes, userprofile };
      return bodyOf(await apiService.patchSolarSettings({ settings, settingsId: known.id }));
    },
    onSuccess,
    onError,
  });
}
