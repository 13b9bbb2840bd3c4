import { usePreventRemove } from '@react-navigation/native';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { ErrorMessage } from '#/components/Molecules/ErrorMessage/ErrorMessage';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { Slider } from '#/components/Molecules/Slider/Slider';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { formatPercent } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { useIsRemoved, useLeaveRemovedCar } from '#/screens/carSettings/useLeaveRemovedCar';
import { useLoadWhenShown } from '#/utils/hooks/useLoadWhenShown';
import { useModal } from '#/utils/hooks/useModal';
import { ChargeLimitInfoModal, ChargeLimitUnsavedChangesModal } from './ChargeLimitModals';
import { useMaxChargeLimitSettings } from './useMaxChargeLimitSettings';

const SLIDER_MIN_VALUE = 50;
const SLIDER_MAX_VALUE = 100;

type LimitProps = { limit: number; onChange: (limit: number) => void };

const Limit = ({ limit, onChange }: LimitProps) => (
  <Box px="16" gap="16">
    <Text variant="title.md" accessibilityRole="header">
      {translate('chargeLimits.title')}
    </Text>
    <Box>
      <Text variant="body.semibold">{translate('chargeLimits.subtitle')}</Text>
      <Text variant="body.regular">{translate('chargeLimits.bodyText')}</Text>
    </Box>
    <Text variant="title.lg" textAlign="center">
      {formatPercent(limit)}
    </Text>
    <Slider
      accessibilityLabel={translate('chargeLimits.subtitle')}
      value={limit}
      minValue={SLIDER_MIN_VALUE}
      maxValue={SLIDER_MAX_VALUE}
      step={1}
      format={formatPercent}
      onValueChange={onChange}
      testID="charge-limit-slider"
    />
  </Box>
);

/** Sets the battery level at which the car stops charging. */
export function ChargeLimit() {
  const navigation = useAppStackNavigation();
  const { vehicleId } = useAppRoute<'ChargeLimit'>().params;
  const {
    settings,
    maxLimit,
    unsavedChanges,
    hasFailed,
    isLoading,
    handleValueChange,
    updateMaxChargeLimit,
  } = useMaxChargeLimitSettings({ vehicleId });
  const info = useModal();
  const isRemoved = useIsRemoved(vehicleId);
  // The limit may have been changed on another phone.
  useLoadWhenShown(vehicleId ? settings.refetch : undefined);

  // However the user leaves, by a link to another screen as well. What is being saved can't be taken
  // back by an answer.
  usePreventRemove(unsavedChanges && !isLoading && !isRemoved, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    // The end of the session asks nobody.
    if (action.type === 'RESET') return leave();
    const answer = (act: () => void) => () => {
      BottomModalProvider.hide();
      act();
    };
    BottomModalProvider.show({
      children: (
        <ChargeLimitUnsavedChangesModal
          onPressSave={answer(updateMaxChargeLimit)}
          onPressCancel={answer(leave)}
        />
      ),
    });
  });
  useLeaveRemovedCar(vehicleId);

  return (
    <ScreenFrame>
      <NavBar
        hasBackButton
        testIDBackButton="navbar-back-btn"
        onRightIconPress={info.openModal}
        testIDRightIcon="navbar-help-btn"
      />
      <Box flex={1}>
        {settings.isLoadingError && (
          <LoadFailure error={settings.error} onRetry={settings.refetch} />
        )}
        {settings.data !== undefined && (
          <Limit limit={maxLimit ?? SLIDER_MAX_VALUE} onChange={handleValueChange} />
        )}
        <LoadingOverlay visible={settings.isLoading} testID="loading-overlay" />
      </Box>
      <StickyBottomNav withShadow={false}>
        <ErrorMessage
          message={hasFailed ? translate('snackbarMessages.errorMaxChargeLimit') : undefined}
          onPress={updateMaxChargeLimit}
        />
        <Button
          variant="filled"
          action="primary"
          label={translate(isLoading ? 'chargeLimits.buttonSaving' : 'chargeLimits.button')}
          loading={isLoading}
          inactive={!unsavedChanges}
          onPress={updateMaxChargeLimit}
          testID="save-charge-limit-button"
        />
      </StickyBottomNav>
      <ChargeLimitInfoModal visible={info.visible} closeModal={info.closeModal} />
    </ScreenFrame>
  );
}
