import { useSelector } from 'react-redux';
import { APP_CONFIG, isHallixApp, isHallixNYApp } from '#/config/appConfig';
import { useDemoMode } from '#/demo/useDemoMode';
import { chargingSettingsDynamicChargingEnabledSelector } from '#/redux/chargingSettings/slice';
import type { RootState } from '#/redux/rootReducer';
import { selectors } from '#/redux/selectors';
import { getLegalCountry } from '#/redux/userProfile/slice';
import { getChargingSettings } from '#/redux/viewData';
import { useGetSolarSettings, useGetUserTariffInfo } from '../energy/queries';
import { getVisibleCards, getVisibleSettings, type SmartFacts } from './visibility';

/** Everything the Smart tab knows: the car's settings, the user's tariff and the panels. */
export function useSmartData() {
  const { isDemoMode } = useDemoMode();
  const isOn = useSelector(chargingSettingsDynamicChargingEnabledSelector);
  const isUnknown = useSelector((state: RootState) => !state.chargingSettings.settings);
  const isBusy = useSelector((state: RootState) => getChargingSettings(state).isBusy);
  const error = useSelector((state: RootState) => getChargingSettings(state).error);
  const info = useGetUserTariffInfo(!isDemoMode);
  const solar = useGetSolarSettings(!isDemoMode);
  const { tariff, userProfile } = info;

  const facts: SmartFacts = {
    isOn: Boolean(isOn),
    isDemoMode,
    isUtilityEdition: isHallixApp(),
    hasFixedTariff: isHallixNYApp(),
    hasChargerLock: Boolean(APP_CONFIG.CHARGER_LOCK),
    hasTrickleCharge: Boolean(APP_CONFIG.TRICKLE_CHARGE),
    hasCharger: Boolean(useSelector(selectors.getCharger)),
    canTrickleCharge: Boolean(useSelector(selectors.canTrickleCharge)),
    isSolarOnly: Boolean(solar.data?.solar_only_enabled),
    priceThreshold: useSelector(selectors.getPriceThreshold),
    tariffType: tariff ? (tariff.type ?? null) : undefined,
    // The profile names the tariff even when it can't be loaded. Until the profile is there,
    // nobody is asked to add one.
    hasTariff: userProfile ? Boolean(tariff?.id ?? userProfile.tariff_data?.id) : info.isLoading,
    legalCountry: useSelector(getLegalCountry),
  };
  const visibleSettings = getVisibleSettings(facts);
  return {
    ...facts,
    /** Nothing is known of the car yet. */
    isUnknown,
    isBusy: isBusy || info.isLoading,
    isTariffLoaded: info.isTariffSuccess && info.isUserSuccess,
    /** Whether the user has a tariff is known. */
    isTariffSettled: info.isTariffSuccess || (info.isUserSuccess && !userProfile?.tariff_data?.id),
    error,
    visibleSettings,
    visibleCards: getVisibleCards(facts, visibleSettings),
  };
}

export type SmartData = ReturnType<typeof useSmartData>;
