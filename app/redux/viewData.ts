import { createSelector } from '@reduxjs/toolkit';
import { APP_CONFIG, getTermsAndConditionsURL } from '#/config/appConfig';
import { demoStore } from '#/demo/demoStore';
import type { Country } from '#/i18n/countries';
import { getMonthFrom, inZone } from '#/i18n/dates';
import { formatKWh } from '#/i18n/formats';
import {
  getBillCreditsAmount,
  getCarbonIntensity,
  getSessionSummaryCost,
  getTimelineCO2Info,
  getTimelineRewardPointsInfo,
  readTime,
} from '#/i18n/sessionFormats';
import { translate } from '#/i18n/translator';
import { push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getDeviceCountryCode } from '#/platform/locales';
import type { SessionSummary } from '#/screens/sessions/types';
import { readPriceThreshold, updateChargingSettingsRequest } from './chargingSettings/slice';
import type { ChargingSettings } from './chargingSettings/types';
import type { LocationSuggestion } from './locationSearch/types';
import { getStatus } from './oauth/slice';
import type { RootState } from './rootReducer';
import { isSaving } from './saving';
import { selectors } from './selectors';
import { getCarStatusById as getCarStatus } from './statusByCarId/slice';
import {
  countriesSelector,
  getLegalCountry,
  getUserTimezoneName,
  updateUserTimezone,
  userProfileCountryCodeSelector,
} from './userProfile/slice';

/** What is known of the current car's state; an empty record while nothing is. */
export const getCarStatusById = ({ carsById, statusByCarId }: RootState) =>
  getCarStatus(statusByCarId, carsById.selectedCarById);

export const getTimelineByDeviceId = (state: RootState) => state.timelineByDeviceId;

export const getForgotPassword = (state: RootState) => getStatus(state.oauth);

export const getLogin = (state: RootState) => ({
  ...getStatus(state.oauth),
  termsAndConditionsURL: getTermsAndConditionsURL(getLegalCountry(state) ?? undefined),
});

/** How the price limit, the ready-by time and the switches stand. */
export function getChargingSettingsFromCarStatus(settings?: Partial<ChargingSettings>) {
  if (!settings) return {};
  return {
    chargedBy: settings.required_charge_time ? readTime(settings.required_charge_time) : null,
    dynamicChargingEnabled: settings.dynamic_charging_enabled,
    keepBatteryWarm: settings.keep_battery_warm,
    priceThreshold: readPriceThreshold(settings.price_threshold),
    readyByTime: settings.required_charge_time,
    target_charge_level: settings.target_charge_level,
  };
}

/** The selected car's charging settings, with the tariff and the user's time zone beside them. */
export function getChargingSettings(state: RootState) {
  const { carsById, chargingSettings, timezonesById, userProfile } = state;
  const { settings = {} } = chargingSettings;
  const { tariff } = settings;
  const { legal_country, timezone } = userProfile.profile;
  // A reload keeps nobody waiting.
  const isLoading = chargingSettings.fetching && !chargingSettings.settings;
  return {
    carId: carsById.selectedCarById,
    currency: tariff?.currency,
    error: chargingSettings.error ?? userProfile.error,
    hasTariff: Boolean(tariff),
    isBusy: isLoading || isSaving(updateChargingSettingsRequest, updateUserTimezone)(state),
    isFlatTariff: Boolean(tariff?.is_flat_rate),
    isVariableTariff: Boolean(tariff && !tariff.is_flat_rate),
    isSmartCar: settings.is_controlable,
    teslaAuthenticated: settings.is_monitorable,
    isTesla: selectors.isTesla(state),
    legalCountry: legal_country,
    maxChargePercent: getCarStatusById(state).target_charge_level_percentage,
    offPeakMax: selectors.getOffPeakMax(state),
    offPeakMin: selectors.getOffPeakMin(state),
    requiredChargeTime: settings.required_charge_time,
    success: chargingSettings.success,
    timezones: timezonesById.timezones,
    userTimezone: timezone ? timezonesById[timezone] : null,
    ...getChargingSettingsFromCarStatus(settings),
  };
}

export const getCountrySearchProps = (state: RootState) => ({
  countryCode: userProfileCountryCodeSelector(state) ?? getDeviceCountryCode(),
  data: countriesSelector(state),
  getItemTitle: ({ code }: Country) => translate(`country.${code}`),
  searchDelay: 0,
  searchPlaceholder: translate('createAccount.searchPlaceholder'),
  searching: false,
  showSelectFromMapItem: false,
});

const getLocationTitle = ({ address }: LocationSuggestion) => address?.label ?? '';
const setLocationFromMap = (scene = 'onboarding') =>
  push(AppStackRouteNames.ConfirmLocation, { scene, showSearchButton: false });

/** What the search for the home charger shows, and its way to the map. */
export const mapLocationSearchProps = ({ locationSearch }: RootState) => ({
  data: locationSearch.locations,
  getItemTitle: getLocationTitle,
  hasFailed: locationSearch.error !== null,
  itemKey: 'locationId' as const,
  searchPlaceholder: translate('locationSearchScreen.searchInputPlaceholder'),
  searching: locationSearch.fetching,
  setLocationFromMap,
});

/** The charging session last loaded, in words. Where it took place, the caller knows better. */
export function getSessionSummary(
  state: RootState,
  location?: Partial<SessionSummary['location']>,
) {
  const { sessionError, sessionFetching, sessionSuccess, sessionSummary } =
    getTimelineByDeviceId(state);
  const usage = sessionSummary?.usage.summary;
  const carbon = getTimelineCO2Info(
    usage?.total_carbon,
    usage?.savings_co2,
    usage?.unit_carbon,
    usage?.carbon_classification,
  );
  const isPriced = typeof usage?.total_cost === 'number';
  return {
    addTariff: !state.userProfile.profile.tariff && !isPriced && location?.type === 'home',
    billCredits: getBillCreditsAmount(usage?.bill_credits_amount, usage?.bill_credits_currency),
    carId: state.carsById.selectedCarById,
    carbonIntensity:
      getCarbonIntensity(sessionSummary?.carbon_intensity_classification) ?? undefined,
    carbonPerKWh: carbon.infoSecondary,
    carbonTotal: carbon.infoText,
    chargingCost: getSessionSummaryCost(
      location?.type,
      usage?.total_cost,
      usage?.total_cost_currency,
    ),
    energyTotal: formatKWh(usage?.total_electricity),
    error: sessionError,
    fetching: sessionFetching,
    location,
    locationType: location?.type,
    rewardPoints: getTimelineRewardPointsInfo(usage?.total_points).infoText || translate('None'),
    sessionSummary,
    startDateTime: sessionSummary?.session_start,
    stopDateTime: sessionSummary?.session_stop,
    success: sessionSuccess,
  };
}

/** This month's points, where the edition turns them into credit. */
const getPointsCredit = ({ rewards }: RootState) => {
  const most = APP_CONFIG.MAX_BILL_CREDIT_VALUE_PER_MONTH || Number.POSITIVE_INFINITY;
  return APP_CONFIG.ADD_REWARDS_BALANCE_TO_BILL_CREDITS
    ? Math.min(rewards.balance.points, most)
    : undefined;
};

/** The utility's own, until it has told of any credits. */
const getCreditsCurrency = ({ billCredits }: RootState) =>
  billCredits.billCreditsCurrency ?? APP_CONFIG.CURRENCY;

const getBillCreditYears = createSelector(
  ({ billCredits }: RootState) => billCredits.history,
  getCreditsCurrency,
  getPointsCredit,
  (state: RootState) => inZone(undefined, getUserTimezoneName(state)).startOf('month').format(),
  (history, currency, credit, date) =>
    addSections(
      credit === undefined ? history : [{ date, credit, currency, visible: true }, ...history],
    ),
);
const CASHBACK_ICON = { name: 'cashbackPound', viewBox: '-4 -3 28 28' };

/** The credits that the user has earned on the energy bill, by year. */
export function getBillCredits(state: RootState) {
  const { billCredits, rewards } = state;
  const { billCreditsCurrency, success, totalBillCredits } = billCredits;
  const credits = { ...billCredits, isLoaded: success || billCreditsCurrency !== undefined };
  const loads = APP_CONFIG.ADD_REWARDS_BALANCE_TO_BILL_CREDITS
    ? [credits, rewards.balance]
    : [credits];
  return {
    cashbackIcon: CASHBACK_ICON,
    currency: getCreditsCurrency(state),
    error: loads.find((load) => load.error && !load.success)?.error ?? null,
    fetching: loads.some(({ fetching }) => fetching),
    history: getBillCreditYears(state) ?? [],
    isDemoMode: demoStore.getState().isDemoMode,
    /** Without all of its parts the total would be too low. */
    isLoaded: loads.every(({ isLoaded }) => isLoaded),
    totalBillCredits: totalBillCredits + (getPointsCredit(state) ?? 0),
    variant: 'billCredits' as const,
  };
}

/** Groups items that are dated by their month by its year, the newest first; the others drop out. */
export function addSections<Item extends { date?: string }>(items?: Item[]) {
  if (!Array.isArray(items)) return items;
  const years = new Map<number, Item[]>();
  for (const item of items) {
    const date = item.date ? getMonthFrom(item.date) : undefined;
    if (date?.isValid()) years.set(date.year(), [...(years.get(date.year()) ?? []), item]);
  }
  return [...years].map(([title, data]) => ({ title, data })).sort((a, b) => b.title - a.title);
}
