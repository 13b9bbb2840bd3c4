import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { RadioButton } from '#/components/Molecules/RadioButton/RadioButton';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { SNACKBAR_CONFIG } from '#/components/Molecules/Snackbar/messages';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { Toggle } from '#/components/Molecules/Toggle/Toggle';
import { translate } from '#/i18n/translator';
import {
  evseClearError,
  getEVSEError,
  getEVSEsRequest,
  isFetchingEVSEs,
  updateChargerLockRequest,
} from '#/redux/evses/slice';
import { ChargerLockMode } from '#/redux/evses/types';
import { isSaving } from '#/redux/saving';
import { selectors } from '#/redux/selectors';
import { useAskOnOpening } from '#/redux/useAskOnOpening';
import { useModal } from '#/utils/hooks/useModal';
import { getFailureText } from '#/utils/rest/errors';
import { AboutLockSettingsModal } from './AboutLockSettingsModal';

const LOCKS = [
  { mode: ChargerLockMode.SMART, name: 'SmartLock' },
  { mode: ChargerLockMode.LOCKED, name: 'HolidayLock' },
] as const;

/** What has gone wrong, or may: a charger that can't be reached keeps the lock that it has. */
function useLockMessages() {
  const dispatch = useDispatch();
  const error = useSelector(getEVSEError);
  const isOffline = useSelector(selectors.isChargerOffline);
  useEffect(() => {
    if (error) {
      SnackbarProvider.show({
        type: 'ERROR',
        message: getFailureText(error),
        onClose: () => dispatch(evseClearError()),
      });
    } else if (isOffline) {
      SnackbarProvider.show(SNACKBAR_CONFIG.ERROR_CHARGER_LOCK_OFFLINE);
    }
  }, [dispatch, error, isOffline]);
}

type LockProps = { mode: ChargerLockMode; isSaved: boolean; onSwitch: (isOn: boolean) => void };

function LockSwitch({ mode, isSaved, onSwitch }: LockProps) {
  const title = translate('chargerLockSettings.titleChargerLockSwitch');
  return (
    <ListItem
      title={title}
      trailingComponent={
        <Toggle
          accessibilityLabel={title}
          selected={mode !== 'UNLOCKED'}
          loading={!isSaved}
          onToggle={onSwitch}
          testID="switch-charger-lock"
        />
      }
    />
  );
}

type KindsProps = { current: ChargerLockMode; onChoose: (mode: ChargerLockMode) => void };

const LockKinds = ({ current, onChoose }: KindsProps) =>
  LOCKS.map(({ mode, name }) => {
    const title = translate(`chargerLockSettings.title${name}`);
    const isUnlocked = current === 'UNLOCKED';
    const choose = () => onChoose(mode);
    return (
      <ListItem
        key={mode}
        title={title}
        subtitle={translate(`chargerLockSettings.description${name}`)}
        inactive={isUnlocked}
        repeatsControl
        onPress={choose}
        trailingComponent={
          <RadioButton
            accessibilityLabel={title}
            selected={mode === current}
            inactive={isUnlocked}
            onPress={choose}
            testID={`radio-${mode}`}
          />
        }
      />
    );
  });

/** Keeps others from using the charger. What was pressed last shows at once. */
export function ChargerLock() {
  const dispatch = useDispatch();
  const mode = useSelector(selectors.getChargerLockMode);
  const error = useSelector(getEVSEError);
  const isFetching = useSelector(isFetchingEVSEs);
  const isSaved = !useSelector(isSaving(updateChargerLockRequest));
  const about = useModal();
  useLockMessages();
  useAskOnOpening(getEVSEsRequest(), ({ evses }) => evses);

  const change = (lockMode: ChargerLockMode) => {
    if (lockMode === mode) return;
    const onSuccess = () => SnackbarProvider.show(SNACKBAR_CONFIG.SUCCESS_GENERIC);
    dispatch(updateChargerLockRequest({ lockMode, onSuccess }));
  };

  return (
    <ScreenFrame>
      <NavBar
        hasBackButton
        onRightIconPress={about.openModal}
        testIDRightIcon="button-about-lock"
      />
      <ScrollView contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 24 }}>
        <Box gap="8" px="8" pb="24">
          <Text variant="title.md" accessibilityRole="header">
            {translate('chargerLockSettings.title')}
          </Text>
          <Text variant="body.regular">{translate('chargerLockSettings.description')}</Text>
        </Box>
        {mode && (
          <CardList>
            <LockSwitch
              mode={mode}
              isSaved={isSaved}
              onSwitch={(isOn) => change(isOn ? 'SMART' : 'UNLOCKED')}
            />
            <LockKinds current={mode} onChoose={change} />
          </CardList>
        )}
        {!mode && error && (
          <LoadFailure error={error} onRetry={() => dispatch(getEVSEsRequest())} />
        )}
        <Text variant="footnote.body" textAlign="center">
          {translate('chargerLockSettings.info')}
        </Text>
      </ScrollView>
      <AboutLockSettingsModal visible={about.visible} closeModal={about.closeModal} />
      <LoadingOverlay visible={!mode && isFetching} />
    </ScreenFrame>
  );
}
