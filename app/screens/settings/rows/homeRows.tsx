import { useDispatch, useSelector } from 'react-redux';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import {
  AddressCaptureSettingsRouteNames,
  AppStackRouteNames,
  TabRouteNames,
} from '#/navigation/routeNames';
import { useIsSmartTabEnabled } from '#/navigation/tabs/useTabBarConfig';
import { linkAccountUnmount } from '#/redux/accountLink/slice';
import { carsByIdSelector } from '#/redux/carsById/slice';
import { evSetupStart } from '#/redux/evSetup/slice';
import {
  areChargersOffered,
  areEVSEsKnown,
  getEVSE,
  getEVSEError,
  isFetchingEVSEs,
  showFirmwareSettingsIndicatorSelector,
} from '#/redux/evses/slice';
import { searchLocationUnmount } from '#/redux/locationSearch/slice';
import { carStatusByIdSelector } from '#/redux/statusByCarId/slice';
import { useToggleFeature } from '#/redux/userProfile/useToggleFeature';
import { useGetUserAddress } from '#/screens/account/queries';
import { useGetChargingLocations } from '#/screens/chargingLocation/queries';
import { useGetSolarSettings, useGetUserTariffInfo } from '#/screens/energy/queries';
import { tariffStore } from '#/utils/stores/tariffStore';
import { isSetUp, SetUpRow } from './SetUpRow';

export function CarSettingsItemRow() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const { cars, error, fetching } = useSelector(carsByIdSelector);
  const isFetchingChargers = useSelector(isFetchingEVSEs);
  const status = useSelector(carStatusByIdSelector);
  const { CarSettings, CarSettingsList } = AppStackRouteNames;
  const needsKey = cars?.some(({ virtual_key: key }) => key?.has_virtual_key === false);
  const hasSeveral = APP_CONFIG.MULTIPLE_CARS_ENABLED && (cars?.length ?? 0) > 1;
  return (
    <SetUpRow
      iconName="CarSideBolt"
      title={translate(
        hasSeveral ? 'accountScreen.carSettingsTitlePlural' : 'accountScreen.carSettingsTitle',
      )}
      thing={{
        isThere: Boolean(cars?.length || status) || (cars ? false : undefined),
        isLoading: fetching || isFetchingChargers,
        error,
      }}
      notice={
        needsKey && { label: translate('accountScreen.pairingKeyRequired'), action: 'caution' }
      }
      onOpen={() => {
        dispatch(linkAccountUnmount());
        navigation.navigate(APP_CONFIG.MULTIPLE_CARS_ENABLED ? CarSettingsList : CarSettings);
      }}
      onSetUp={() => dispatch(evSetupStart({ triggeredFrom: TabRouteNames.Settings }))}
      testID="vehicles"
    />
  );
}

export function ChargerSettingsItemRow() {
  const navigation = useAppStackNavigation();
  const isFetchingCars = useSelector(carsByIdSelector).fetching;
  const isFetching = useSelector(isFetchingEVSEs);
  const charger = useSelector(getEVSE);
  const isKnown = useSelector(areEVSEsKnown);
  const error = useSelector(getEVSEError);
  const isOffered = useSelector(areChargersOffered);
  const hasNewFirmware = useSelector(showFirmwareSettingsIndicatorSelector);
  const thing = {
    isThere: charger ? true : isKnown ? false : undefined,
    isLoading: isFetching || isFetchingCars,
    error,
  };
  if (!isOffered && !isSetUp(thing)) return null;
  return (
    <SetUpRow
      iconName="Plug"
      title={translate('accountScreen.charger')}
      thing={thing}
      notice={hasNewFirmware && { label: translate('Update') }}
      onOpen={() => navigation.navigate(AppStackRouteNames.ChargerDetails)}
      onSetUp={() => navigation.navigate(AppStackRouteNames.HowYouChargeAtHome)}
      testID="home-charger"
    />
  );
}

/** The older editions know only where the charger stands. */
function useKnownHome() {
  const isNewCapture = APP_CONFIG.SHOW_NEW_ADDRESS_CAPTURE;
  const address = useGetUserAddress(isNewCapture);
  const locations = useGetChargingLocations(!isNewCapture);
  const { error, isFetching } = isNewCapture ? address : locations;
  const home = isNewCapture ? address.data : locations.data?.homeLocation;
  return { isThere: home === undefined ? undefined : home !== null, isLoading: isFetching, error };
}

export function UserAddressRow() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const { AddressCaptureSettings, ChargingLocations, LocationSearch } = AppStackRouteNames;
  const { ChargingAddresses, Intro } = AddressCaptureSettingsRouteNames;
  const isNewCapture = APP_CONFIG.SHOW_NEW_ADDRESS_CAPTURE;
  return (
    <SetUpRow
      iconName="LocationDot"
      title={translate('accountScreen.chargingLocation')}
      thing={useKnownHome()}
      onOpen={() => {
        dispatch(searchLocationUnmount());
        if (!isNewCapture) return navigation.navigate(ChargingLocations);
        navigation.navigate(AddressCaptureSettings, { screen: ChargingAddresses });
      }}
      onSetUp={() =>
        isNewCapture
          ? navigation.navigate(AddressCaptureSettings, { screen: Intro })
          : navigation.navigate(LocationSearch, { scene: 'Settings' })
      }
      testID="charging-location"
    />
  );
}

export function TariffSettingsItemRow() {
  const navigation = useAppStackNavigation();
  const { hasTariff, isLoading, error } = useGetUserTariffInfo();
  const open = (route: 'SetupTariffIntro' | 'TariffDetails') => () => {
    tariffStore.getState().setTariffRequestOrigin(AppStackRouteNames.Settings);
    navigation.navigate(route);
  };
  return (
    <SetUpRow
      iconName="FileInvoice"
      title={translate('smartTab.titleTariff')}
      thing={{ isThere: hasTariff, isLoading, error }}
      onOpen={open(AppStackRouteNames.TariffDetails)}
      onSetUp={open(AppStackRouteNames.SetupTariffIntro)}
      testID="tariff-settings"
    />
  );
}

export function SolarSettingsItemRow() {
  const navigation = useAppStackNavigation();
  const hasSmartTab = useIsSmartTabEnabled();
  const isHidden = useToggleFeature('HIDE_SOLAR');
  const isShown = hasSmartTab && !isHidden;
  const { data, error, isFetching } = useGetSolarSettings(isShown);
  if (!isShown) return null;
  return (
    <SetUpRow
      iconName="Sun"
      title={translate('solarSettings.title')}
      thing={{
        isThere: data === undefined ? undefined : Boolean(data?.capacity),
        isLoading: isFetching,
        error,
      }}
      setUpLabel={translate('SetUp')}
      onOpen={() => navigation.navigate(AppStackRouteNames.SolarSettings)}
      onSetUp={() => navigation.navigate(AppStackRouteNames.SolarSetup)}
      testID="solar-settings"
    />
  );
}
