/*
 * Lists the Wi-Fi networks that the phone finds and hands the chosen name to the password screen.
 * Once Wi-Fi has been enabled on mount, a first scan runs; the refresh button starts further ones.
 * A scan asks for the location permission, then either replaces the list or sets an error, which
 * is shown in the list's place. A scan refused for coming too soon is the exception: it raises an
 * alert and leaves the list alone.
 */
import { useCallback, useState } from 'react';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Illustration } from '#/components/Atoms/Illustration/Illustration';
import { LiveRegion } from '#/components/Atoms/LiveRegion/LiveRegion';
import { Text } from '#/components/Atoms/Text/Text';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { Note } from '#/components/Molecules/Note/Note';
import { OnboardingStepContainer } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepContainer';
import { OnboardingStepFooter } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepFooter';
import { translate } from '#/i18n/translator';
import { showAlert } from '#/platform/alert';
import { WiFiError } from '#/platform/WiFiError';
import { WiFiUtils } from '#/platform/WiFiUtils';
import { useMount } from '#/utils/hooks/useMount';
import { showHelpCard } from './HelpCard';
import { SmartenItNavigation } from './SmartenItNavigation';
import { WiFiNetwork } from './WiFiNetwork';

const askForPatience = () =>
  showAlert(
    translate('wifiErrors.waitBeforeRefreshingTitle'),
    translate('wifiErrors.waitBeforeRefreshing'),
    [{ text: translate('wifiErrors.ok') }],
  );

/** The networks around. What an earlier scan has found stays until there is something newer. */
function useWiFiScan() {
  const [localNetworks, setLocalNetworks] = useState<string[]>([]);
  const [scanning, setScanning] = useState(false);
  const [scanningError, setScanningError] = useState<WiFiError>();

  // `isFresh` is false for the scan on mount and true for the button. The empty dependency list is
  // enough, because the function uses only state setters and imports and reads no state.
  const scan = useCallback(async (isFresh: boolean) => {
    setScanning(true);
    try {
      const isAllowed = await WiFiUtils.getLocationPermission();
      // Thrown so that a missing permission takes the same path as a failed scan and ends up in
      // `scanningError`.
      if (!isAllowed) throw new WiFiError('LocationPermissionsInvalid');
      setLocalNetworks(await WiFiUtils.getSecure2GHzWiFiNetworks(isFresh));
      setScanningError(undefined);
    } catch (thrown) {
      const error = WiFiError.from(thrown);
      const isThrottled = error.wifiErrorType === 'WaitRequiredBeforeRefreshing';
      // Being throttled also clears an earlier error, so the last list found comes back into view.
      // If that was ['Home'], 'Home' is shown behind the alert.
      setScanningError(isThrottled ? undefined : error);
      if (isThrottled) askForPatience();
    }
    // Reached after a failure as well, since the catch block doesn't rethrow. Otherwise the button
    // would keep loading and the rows would stay disabled.
    setScanning(false);
  }, []);
  // Without Wi-Fi there is nothing to find yet, and the list stays empty.
  useMount(() => {
    WiFiUtils.enableAndroidWiFi()
      .then(() => scan(false))
      .catch(() => {});
  });
  return { localNetworks, scanning, scanningError, refresh: () => scan(true) };
}

type NoDataProps = { title: string; body?: string; action?: { text: string; onPress: () => void } };

/**
 * Serves both the empty list and a failed scan. Only the failure passes a `body`, and with it the
 * text counts as news for the live region.
 */
const WiFiNoDataState = ({ title, body, action }: NoDataProps) => (
  <Box alignItems="center" gap="8">
    <Illustration name="Caution" width={113} height={90} testID="image-empty" />
    <LiveRegion
      text={`${title}. ${body ?? ''}`}
      // Before the first scan the list is empty, too.
      isNews={Boolean(body)}
      alignItems="center"
      gap="8"
    >
      <Text variant="title.xs" textAlign="center">
        {title}
      </Text>
      {body && (
        <Text variant="body.regular" textAlign="center">
          {body}
        </Text>
      )}
    </LiveRegion>
    {action && (
      <Button variant="text" action="primary" label={action.text} onPress={action.onPress} />
    )}
  </Box>
);

const ScanFailure = ({ error }: { error: WiFiError }) => (
  <WiFiNoDataState
    title={translate('smartenIt.selectWiFi.errorTitle')}
    body={error.message}
    action={
      error.isFatal
        ? undefined
        : {
            text: translate('smartenIt.selectWiFi.errorSubtitle'),
            // Goes on without a name, so the password screen begins with the phone's current
            // network or asks for one. A fatal error doesn't offer this way.
            onPress: () => SmartenItNavigation.onWifiNetworkSelected(),
          }
    }
  />
);

/**
 * The name is also the React key, so `names` must not hold duplicates. Rows are disabled during a
 * scan, whose result may replace them.
 */
const Networks = ({ names, disabled }: { names: string[]; disabled: boolean }) =>
  names.length === 0 ? (
    <WiFiNoDataState title={translate('smartenIt.selectWiFi.empty')} />
  ) : (
    <CardList mb="0">
      {names.map((name) => (
        <WiFiNetwork
          key={name}
          ssid={name}
          disabled={disabled}
          onPress={() => SmartenItNavigation.onWifiNetworkSelected(name)}
        />
      ))}
    </CardList>
  );

/** The home's network, which the charger shall join. */
export function SmartenItSelectWiFi() {
  // An error hides the list but doesn't empty it: `localNetworks` keeps its names until a scan
  // succeeds.
  const { localNetworks, scanning, scanningError, refresh } = useWiFiScan();
  return (
    <OnboardingStepContainer
      title={translate('smartenIt.selectWiFi.title')}
      description={translate('smartenIt.selectWiFi.description')}
    >
      <Box gap="16">
        {scanningError ? (
          <ScanFailure error={scanningError} />
        ) : (
          <Networks names={localNetworks} disabled={scanning} />
        )}
        <Note message={translate('smartenIt.selectWiFi.info')} />
      </Box>
      <OnboardingStepFooter>
        <Button
          variant="filled"
          action="primary"
          label={translate('smartenIt.selectWiFi.cta')}
          loading={scanning}
          onPress={refresh}
          testID="button-smartenit-refresh"
        />
        <Button
          variant="text"
          action="primary"
          label={translate('smartenIt.selectWiFi.networkNotFound')}
          onPress={() => showHelpCard('cannotFindNetworkCard')}
        />
      </OnboardingStepFooter>
    </OnboardingStepContainer>
  );
}
