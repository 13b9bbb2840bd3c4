import { useDispatch, useSelector, useStore } from 'react-redux';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListHeader } from '#/components/Molecules/ListItem/ListHeader';
import { ListItem, ListItemChevron } from '#/components/Molecules/ListItem/ListItem';
import { ListItemButton } from '#/components/Molecules/ListItem/ListItemButton';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { RadioButton } from '#/components/Molecules/RadioButton/RadioButton';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { SNACKBAR_CONFIG } from '#/components/Molecules/Snackbar/messages';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { Toggle } from '#/components/Molecules/Toggle/Toggle';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { openTab } from '#/navigation/navigationService';
import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import { useScreenBack } from '#/navigation/useScreenBack';
import { getSelectedCarById } from '#/redux/carsById/slice';
import type { RootState } from '#/redux/rootReducer';
import { selectors } from '#/redux/selectors';
import { statusByCarIdRequest } from '#/redux/statusByCarId/slice';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { useModal } from '#/utils/hooks/useModal';
import { useToday } from '#/utils/hooks/useToday';
import { refetchFailures } from '#/utils/queryClient';
import { isUnanswered } from '#/utils/rest/errors';
import { useGetHomeBattery } from '../battery/queries';
import { formatLastUpdated } from '../formatLastUpdated';
import { useSolar } from '../queries';
import { SolarInverterCard } from '../SolarInverterCard';
import type { SolarSettingsRecord } from '../types';
import { AboutSolarSettingsModal } from './AboutSolarSettingsModal';
import { formatCapacity } from './capacity';
import { usePatchSolarSettings } from './queries';

const canChooseMode = ({ supported_solar_modes: modes }: SolarSettingsRecord) =>
  Boolean(modes?.includes('SOLAR_ONLY') && modes.includes('SOLAR_SMART'));

/** Saves a change and says how it went. */
function useSave() {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const priceLimit = useSelector(selectors.getPriceThreshold);
  // The user may have left the screen, and the car.
  const loadStatus = () => {
    const carId = getSelectedCarById(getState());
    if (carId) dispatch(statusByCarIdRequest({ carId }));
  };
  const { mutate, unsaved } = usePatchSolarSettings({
    onSuccess: (_, { solar_only_enabled }) => {
      // A price limit means nothing to a car that charges from the sun alone.
      const isLimitIdle = solar_only_enabled && priceLimit !== null;
      const { SUCCESS_GENERIC, SUCCESS_SOLAR_ONLY_GRID_DISABLED } = SNACKBAR_CONFIG;
      SnackbarProvider.show(isLimitIdle ? SUCCESS_SOLAR_ONLY_GRID_DISABLED : SUCCESS_GENERIC);
      loadStatus();
    },
    onError: (failure) => {
      SnackbarProvider.showFailure(failure);
      // Without an answer nobody knows whether it was saved.
      if (isUnanswered(failure)) loadStatus();
    },
  });
  const save: typeof mutate = (changes) => {
    SnackbarProvider.hide();
    mutate(changes);
  };
  return { save, isSaving: unsaved.length > 0, unsaved: Object.assign({}, ...unsaved) };
}

type ModesProps = { settings: SolarSettingsRecord; onChange: (isSolarOnly: boolean) => void };

/** How the car charges from the sun; some have no choice. */
function SolarModes({ settings, onChange }: ModesProps) {
  if (!canChooseMode(settings)) {
    return (
      <CardList>
        <ListItem
          title={translate('solarSettings.solarAndGridTitle')}
          subtitle={translate('solarSettings.solarAndGridSubtitle')}
        />
      </CardList>
    );
  }
  const isSolarOnly = settings.solar_only_enabled === true;
  const row = (value: boolean, title: string, subtitle: string) => {
    const choose = () => isSolarOnly !== value && onChange(value);
    return (
      <ListItem
        title={title}
        subtitle={subtitle}
        repeatsControl
        onPress={choose}
        trailingComponent={
          <RadioButton
            accessibilityLabel={title}
            selected={isSolarOnly === value}
            onPress={choose}
            testID={value ? 'solar-only-mode' : 'solar-smart-mode'}
          />
        }
      />
    );
  };
  return (
    <CardList accessibilityRole="radiogroup">
      {row(
        false,
        translate('solarSettings.smartSolar'),
        translate('solarSettings.smartSolarSubtitle'),
      )}
      {row(
        true,
        translate('solarSettings.titleSolarOnly'),
        translate('solarSettings.solarOnlySubtitle'),
      )}
    </CardList>
  );
}

/** Whether the car charges from the sun, and how. */
function SolarUse({ settings }: { settings: SolarSettingsRecord | null }) {
  const { save, isSaving, unsaved } = useSave();
  const chosen = settings && { ...settings, ...unsaved };
  const isSolarUsed = chosen?.use_solar ?? false;
  return (
    <>
      <ListItem
        title={translate('solarSettings.solarSwitchTitle')}
        trailingComponent={
          <Toggle
            accessibilityLabel={translate('solarSettings.solarSwitchTitle')}
            selected={isSolarUsed}
            loading={isSaving}
            onToggle={(use_solar) => save({ use_solar })}
            testID="switch-solar"
          />
        }
      />
      {isSolarUsed && chosen && (
        <SolarModes
          settings={chosen}
          onChange={(solar_only_enabled) => save({ solar_only_enabled })}
        />
      )}
    </>
  );
}

function BatterySettings() {
  const navigation = useAppStackNavigation();
  const { data: battery, isLoading, error, refetch } = useGetHomeBattery();
  const { BatteryDetails, SelectBatteryMake } = AppStackRouteNames;
  if (isLoading) return null;
  if (battery === undefined) return <LoadFailure error={error} onRetry={refetch} />;
  return (
    <ListItem
      title={translate('solarSettings.homeBatteryTitle')}
      onPress={() => navigation.navigate(battery ? BatteryDetails : SelectBatteryMake)}
      trailingComponent={
        battery ? (
          <ListItemChevron />
        ) : (
          <ListItemButton label={translate('solarSettings.homeBatteryAdd')} />
        )
      }
      testID="home-battery"
    />
  );
}

function InverterInfoCard({ lastContact }: { lastContact?: string }) {
  useToday();
  const navigation = useAppStackNavigation();
  return (
    <CardList>
      <ListItem
        title={translate('solarSettings.solarInverterTitle')}
        subtitle={formatLastUpdated(lastContact, useSelector(getUserTimezoneName))}
        trailingComponent={<ListItemChevron />}
        onPress={() => navigation.navigate(AppStackRouteNames.InverterDetails)}
        testID="inverter-card"
      />
    </CardList>
  );
}

/** The user's equipment, as far as it is known. */
function Setup() {
  const navigation = useAppStackNavigation();
  const { solarSettings: settings, inverter, inverterDetails } = useSolar();
  const isSizeKnown = settings !== undefined;
  const hasList = isSizeKnown || APP_CONFIG.INVERTERS_BATTERIES_ENABLED;
  if (!hasList && !inverter) return null;
  return (
    <>
      <ListHeader title={translate('solarSettings.titleSetup')} />
      {hasList && (
        <CardList>
          {isSizeKnown && (
            <ListItem
              title={translate('solarSettings.array')}
              trailingComponent={<ListItemButton label={formatCapacity(settings?.capacity)} />}
              onPress={() => navigation.navigate(AppStackRouteNames.SolarArrayInput)}
              testID="array-size"
            />
          )}
          {APP_CONFIG.INVERTERS_BATTERIES_ENABLED && <BatterySettings />}
        </CardList>
      )}
      {inverter && (
        <InverterInfoCard lastContact={inverterDetails?.latest_status_log?.sampled_at} />
      )}
    </>
  );
}

function useBack() {
  const navigation = useAppStackNavigation();
  const { scene } = useAppRoute<'SolarSettings'>().params;
  const { CreateInverterSuccess } = AppStackRouteNames;
  const goBack = () => {
    // Nothing leads back to what has linked the inverter.
    if (scene !== CreateInverterSuccess) navigation.goBack();
    else openTab(TabRouteNames.Smart);
  };
  useScreenBack(goBack);
  return goBack;
}

/** The user's solar panels, and how the car charges from them. */
export function SolarSettings() {
  const { solarSettings: settings, isLoading, error } = useSolar();
  const about = useModal();
  const goBack = useBack();
  return (
    <ScreenFrame>
      <NavBar
        hasBackButton
        onBackPress={goBack}
        testIDBackButton="back-button"
        title={translate('solarSettings.title')}
        {...(!APP_CONFIG.READ_ONLY && {
          rightIcon: { set: 'solid', name: 'CircleQuestion' },
          onRightIconPress: about.openModal,
          testIDRightIcon: 'nav-help-button',
        })}
      />
      <ScrollView contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 24 }}>
        {settings !== undefined && !APP_CONFIG.READ_ONLY && <SolarUse settings={settings} />}
        {settings === undefined && !isLoading && (
          <LoadFailure error={error} onRetry={refetchFailures} />
        )}
        <SolarInverterCard />
        <Setup />
      </ScrollView>
      <AboutSolarSettingsModal
        visible={about.visible}
        solarModesVisible={settings ? canChooseMode(settings) : false}
        closeModal={about.closeModal}
      />
      <LoadingOverlay visible={isLoading} />
    </ScreenFrame>
  );
}
