import { useSelector } from 'react-redux';
import { APP_CONFIG, isHallixApp, isHallixNYApp } from '#/config/appConfig';
import { useDemoMode } from '#/demo/useDemoMode';
import {
  chargingSettingsDynamicChargingEnabledSelector,
  chargingSettingsFetchingSelector,
} from '#/redux/chargingSettings/slice';
import type { RootState } from '#/redux/rootReducer';
import { selectors } from '#/redux/selectors';
import {
  getLegalCountry,
  profileErrorSelector,
  profileFetchingSelector,
} from '#/redux/userProfile/slice';
import { useGetSolarSettings, useGetUserTariffInfo } from '../energy/queries';
import { getVisibleCards, getVisibleSettings, type SmartFacts } from './visibility';

const isFetching = (state: RootState) =>
  chargingSettingsFetchingSelector(state) ||
  profileFetchingSelector(state) ||
  state.timezonesById.fetching;

/** Everything the Smart tab knows: the car's settings, the user's tariff and the panels. */
export function useSmartData() {
  const { isDemoMode } = useDemoMode();
  const isOn = useSelector(chargingSettingsDynamicChargingEnabledSelector);
  const settings = useSelector((state: RootState) => state.chargingSettings);
  const profileError = useSelector(profileErrorSelector);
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
    hasTariff: userProfile ? Boolean(tariff?.id ?? userProfile.tariff_data?.id) : info.isFetching,
    legalCountry: useSelector(getLegalCountry),
  };
  const visibleSettings = getVisibleSettings(facts);
  return {
    ...facts,
    /** Nothing is known of the car yet. */
    isUnknown: !settings.settings,
    isBusy: useSelector(isFetching) || info.isFetching,
    isTariffLoaded: info.isTariffSuccess && info.isUserSuccess,
    /** Whether the user has a tariff is known. */
    isTariffSettled: info.isTariffSuccess || (info.isUserSuccess && !userProfile?.tariff_data?.id),
    error: settings.error ?? profileError,
    visibleSettings,
    visibleCards: getVisibleCards(facts, visibleSettings),
  };
}

export type SmartData = ReturnType<typeof useSmartData>;
