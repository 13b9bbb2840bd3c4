import { useSelector } from 'react-redux';
import { APP_CONFIG, isHallixApp, isHallixNYApp } from '#/config/appConfig';
import { useDemoMode } from '#/demo/useDemoMode';
import { chargingSettingsDynamicChargingEnabledSelector } from '#/redux/chargingSettings/slice';
import type { RootState } from '#/redux/rootReducer';
import { selectors } from '#/redux/selectors';
import { getLegalCountry, userProfileIsDualRateSelector } from '#/redux/userProfile/slice';
import { getChargingSettings } from '#/redux/viewData';
import { isSolarOnly, useGetSolarSettings, useGetUserTariffInfo } from '../energy/queries';
import { TariffType } from '../energy/types';
import { getPriceRange } from './settings/priceLimit';
import { getVisibleCards, getVisibleSettings, type SmartFacts } from './visibility';

const hasPriceRange = (state: RootState) => {
  const { lowest, highest } = getPriceRange(
    selectors.getOffPeakMin(state),
    selectors.getOffPeakMax(state),
  );
  return lowest <= highest;
};

/** Null for a tariff of no known type, undefined while nothing tells whether there is one. */
function useTariffType({ hasTariff, tariff }: ReturnType<typeof useGetUserTariffInfo>) {
  const prices = useSelector((state: RootState) => state.chargingSettings.settings?.tariff);
  const isDualRate = useSelector(userProfileIsDualRateSelector);
  if (tariff) return tariff.type ?? null;
  // The car's settings know the prices, also when the tariff itself can't be loaded.
  if (!hasTariff || !prices) return undefined;
  if (prices.is_flat_rate) return TariffType.FLAT_RATE;
  return isDualRate ? TariffType.DUAL_RATE : null;
}

/** Everything the Smart tab knows: the car's settings, the user's tariff and the panels. */
export function useSmartData() {
  const { isDemoMode } = useDemoMode();
  const isOn = useSelector(chargingSettingsDynamicChargingEnabledSelector);
  const isUnknown = useSelector((state: RootState) => !state.chargingSettings.settings);
  const isBusy = useSelector((state: RootState) => getChargingSettings(state).isBusy);
  const error = useSelector((state: RootState) => getChargingSettings(state).error);
  const info = useGetUserTariffInfo(!isDemoMode);
  const solar = useGetSolarSettings(!isDemoMode);
  const tariffType = useTariffType(info);
  const hasTariff = isDemoMode ? false : info.hasTariff;

  const facts: SmartFacts = {
    isOn: Boolean(isOn),
    isDemoMode,
    isUtilityEdition: isHallixApp(),
    hasFixedTariff: isHallixNYApp(),
    hasChargerLock: Boolean(APP_CONFIG.CHARGER_LOCK),
    hasTrickleCharge: Boolean(APP_CONFIG.TRICKLE_CHARGE),
    hasCharger: useSelector(selectors.hasCharger) && !isDemoMode,
    canTrickleCharge: Boolean(useSelector(selectors.canTrickleCharge)),
    isSolarOnly: isSolarOnly(solar.data),
    priceThreshold: useSelector(selectors.getPriceThreshold),
    hasPriceRange: useSelector(hasPriceRange),
    tariffType,
    hasTariff,
    legalCountry: useSelector(getLegalCountry),
  };
  const visibleSettings = getVisibleSettings(facts);
  return {
    ...facts,
    /** Nothing is known of the car yet. */
    isUnknown,
    isBusy,
    /** What fails to load of a tariff that nothing else tells about. */
    tariffError: hasTariff !== false && tariffType === undefined ? info.error : null,
    error,
    visibleSettings,
    visibleCards: getVisibleCards(facts, visibleSettings),
  };
}

export type SmartData = ReturnType<typeof useSmartData>;
