import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { APP_CONFIG } from '#/config/appConfig';
import { getAnimation } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { LottieView } from '#/platform/LottieView';
import { updateChargingSettingsRequest } from '#/redux/chargingSettings/slice';
import { isSaving } from '#/redux/saving';
import { getCarStatusFetching } from '#/redux/statusByCarId/slice';
import { useGetSolarSettings } from '../queries';

function Picture() {
  const source = APP_CONFIG.IS_CORE_APP && getAnimation('solarSuccess');
  if (source) return <LottieView source={source} loop style={{ width: '100%', height: 150 }} />;
  return (
    <Icon set="regular" name="Sun" size="sizing.96" fill="icon.cards.solarCard.forecast.fill" />
  );
}

export function TurnOnSmartCharging() {
  const dispatch = useDispatch();
  const { data: settings, isLoading } = useGetSolarSettings();
  const isSavingSettings = useSelector(isSaving(updateChargingSettingsRequest));
  const isStatusOnItsWay = useSelector(getCarStatusFetching);
  const hasNoMode = settings?.supported_solar_mode === 'UNAVAILABLE';
  const turnOn = () => {
    SnackbarProvider.hide();
    dispatch(
      updateChargingSettingsRequest({
        chargingSettings: { dynamic_charging_enabled: true },
        onError: SnackbarProvider.showFailure,
      }),
    );
  };
  return (
    <ScreenFrame>
      <NavBar hasBackButton title={translate('smartTab.titleSolar')} />
      <ScrollView contentContainerStyle={{ padding: 24 }}>
        <Box alignItems="center" gap="16">
          <Picture />
          <Text variant="title.sm" textAlign="center" accessibilityRole="header">
            {translate('solarEnableSmartCharging.title')}
          </Text>
          <Text variant="body.regular" textAlign="center">
            {translate(
              hasNoMode
                ? 'solarEnableSmartCharging.subtitle'
                : 'solarEnableSmartCharging.subtitleSolarMode',
            )}
          </Text>
        </Box>
      </ScrollView>
      <StickyBottomNav withShadow={false}>
        <Button
          variant="filled"
          action="primary"
          label={translate('solarEnableSmartCharging.buttonTitle')}
          loading={isSavingSettings || isStatusOnItsWay}
          onPress={turnOn}
          testID="solar-turn-on-smart-charging"
        />
      </StickyBottomNav>
      <LoadingOverlay visible={isLoading} />
    </ScreenFrame>
  );
}
