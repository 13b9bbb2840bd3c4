import { useCallback, useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { LargeChip } from '#/components/Molecules/Chip/Chip';
import { ListFact } from '#/components/Molecules/ListItem/ListFact';
import { ListItem, ListItemChevron } from '#/components/Molecules/ListItem/ListItem';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { readConfig } from '#/config/appConfig';
import { formatEnelXId } from '#/i18n/formats';
import { type TranslationKey, translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { useOpenSettings } from '#/navigation/tabs/useOpenSettings';
import { useScreenBack } from '#/navigation/useScreenBack';
import {
  evseFirmwareSelector,
  getEVSE,
  getEVSEError,
  getEVSEFirmwareRequest,
  isFetchingEVSEs,
  showFirmwareSettingsIndicatorSelector,
} from '#/redux/evses/slice';
import type { EvseRecord } from '#/redux/evses/types';
import type { RootState } from '#/redux/rootReducer';
import { carStatusByIdSelector } from '#/redux/statusByCarId/slice';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { useLoadWhenShown } from '#/utils/hooks/useLoadWhenShown';
import { useModal } from '#/utils/hooks/useModal';
import { useToday } from '#/utils/hooks/useToday';
import { isEnelX } from '../isEnelX';
import { useLoadCharger } from '../useLoadCharger';
import { ChargerOfflineModal } from './ChargerOfflineModal';
import { ChargerFirmware } from './firmware/ChargerFirmware';
import { getLastContact } from './lastContact';
import { PartnerIcon } from './PartnerIcon';

const CHIPS = {
  ONLINE: 'default',
  ONLINE_CHARGING: 'default',
  WAITING: 'warning',
  OFFLINE: 'caution',
} as const;

function getState({ is_online, lifecycle_state }: EvseRecord, isCharging: boolean) {
  if (lifecycle_state === 'PENDING') return 'WAITING';
  if (!is_online) return 'OFFLINE';
  return isCharging ? 'ONLINE_CHARGING' : 'ONLINE';
}

type StatusProps = { charger: EvseRecord; onHelp: () => void };

/** The charger's own record comes first: the car's status may still tell of the one before. */
function StatusRow({ charger, onHelp }: StatusProps) {
  const reported = useSelector(carStatusByIdSelector)?.hardware_state?.charger?.state;
  const state = getState(charger, reported === 'ONLINE_CHARGING');
  return (
    <ListItem
      title={translate('chargerDetails.status')}
      onPress={charger.is_online || isEnelX(charger) ? undefined : onHelp}
      trailingComponent={
        <LargeChip variant={CHIPS[state]}>
          {translate(
            `dashboardScreen.chargingStatusCard.hardwareStateCard.charger.states.${state}`,
          )}
        </LargeChip>
      }
      testID="row-charger-status"
    />
  );
}

function Facts({ charger }: { charger: EvseRecord }) {
  useToday();
  const zone = useSelector(getUserTimezoneName);
  const { make, model, modified_at_externally, serial_number: serial } = charger;
  const facts: [TranslationKey, string | undefined][] = [
    ['chargerDetails.lastContacted', getLastContact(modified_at_externally, zone)],
    ['chargerDetails.manufacturer', make],
    ['chargerDetails.model', model],
    isEnelX(charger)
      ? ['chargerDetails.idNumber', formatEnelXId(serial ?? '')]
      : ['chargerDetails.serialNumber', serial],
  ];
  return facts.map(
    ([key, value]) => value && <ListFact key={key} title={translate(key)} value={value} />,
  );
}

function LogsRow() {
  const navigation = useAppStackNavigation();
  if (!readConfig('CHARGER_SECURITY_LOGS')) return null;
  return (
    <ListItem
      title={translate('chargerLogs.navTitle')}
      onPress={() => navigation.navigate(AppStackRouteNames.ChargerLogs)}
      trailingComponent={<ListItemChevron />}
      testID="row-charger-logs"
    />
  );
}

/** The first answer comes with the charger; what has become of it shows here. */
function useFirmware() {
  const { dispatch, getState } = useStore<RootState>();
  const loadAgain = useCallback(() => {
    const { information, fetching } = evseFirmwareSelector(getState());
    if (information && !fetching) dispatch(getEVSEFirmwareRequest());
  }, [dispatch, getState]);
  useLoadWhenShown(loadAgain);
  return useSelector(evseFirmwareSelector).information;
}

function Charger({ charger }: { charger: EvseRecord }) {
  const information = useFirmware();
  const showIndicator = useSelector(showFirmwareSettingsIndicatorSelector);
  const help = useModal();
  return (
    <ScrollView
      contentContainerStyle={{
        flexGrow: 1,
        justifyContent: 'space-between',
        paddingHorizontal: 16,
      }}
      testID="charger-container"
    >
      <CardList>
        <StatusRow charger={charger} onHelp={help.openModal} />
        <Facts charger={charger} />
        {information && <ChargerFirmware information={information} showIndicator={showIndicator} />}
        <LogsRow />
      </CardList>
      <PartnerIcon testID="partner-icon" />
      <ChargerOfflineModal visible={help.visible} closeModal={help.closeModal} />
    </ScrollView>
  );
}

/** The home charger: how it is, what it is, and its firmware. */
export function ChargerDetails() {
  const load = useLoadCharger();
  const navigation = useAppStackNavigation();
  const openSettings = useOpenSettings();
  const { fromScene } = useAppRoute<'ChargerDetails'>().params;
  const charger = useSelector(getEVSE);
  const error = useSelector(getEVSEError);
  const isFetching = useSelector(isFetchingEVSEs);

  const leave = fromScene === AppStackRouteNames.Dashboard ? navigation.goBack : openSettings;
  useScreenBack(leave);

  useEffect(load, [load]);

  const isNew = fromScene === AppStackRouteNames.ConfirmChargerDetails;
  useEffect(() => {
    if (!isNew) return;
    const message = translate('snackbarMessages.successChargerHomeAdded');
    SnackbarProvider.show({ type: 'SUCCESS', message });
  }, [isNew]);

  return (
    <ScreenFrame>
      <NavBar hasBackButton onBackPress={leave} title={translate('chargerDetails.title')} />
      {charger && <Charger charger={charger} />}
      {!charger && error && <LoadFailure error={error} onRetry={load} />}
      <LoadingOverlay visible={!charger && isFetching} />
    </ScreenFrame>
  );
}
