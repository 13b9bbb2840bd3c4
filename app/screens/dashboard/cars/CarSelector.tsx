import { useState } from 'react';
import { Path, Svg } from 'react-native-svg';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { shadowTokens } from '#/components/Atoms/Box/shadowTokens';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Illustration } from '#/components/Atoms/Illustration/Illustration';
import { Text } from '#/components/Atoms/Text/Text';
import { OptionalButton } from '#/components/Atoms/Touchable/OptionalButton';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { APP_CONFIG } from '#/config/appConfig';
import { useDemoMode } from '#/demo/useDemoMode';
import { translate } from '#/i18n/translator';
import { carSelector, carsSelector } from '#/redux/carsById/slice';
import { carStatusByIdSelector } from '#/redux/statusByCarId/slice';
import { useTheme } from '#/theme/AppThemeProvider';
import { useMissingCarName } from '../useGetDashboard';
import { getCarPluggedInStatus } from './CarPicker';
import { CarSelectorModal } from './CarSelectorModal';

/** A colour behind the card's corner. */
function FilledBlob() {
  const { colors } = useTheme();
  return (
    <Box position="absolute" top={-46} right={-34} opacity="opacity.15" pointerEvents="none">
      <Svg width={130} height={112} viewBox="0 0 130 112">
        <Path
          d="M66 2c30-6 62 18 62 52s-26 58-62 57S2 92 4 58 36 8 66 2Z"
          fill={colors['controls.vehiclePicker.blob.fill']}
        />
      </Svg>
    </Box>
  );
}

/** The current car; a press opens the list of all. */
export function CarSelector() {
  const cars = useSelector(carsSelector) ?? [];
  const car = useSelector(carSelector);
  const status = useSelector(carStatusByIdSelector);
  const { isDemoMode } = useDemoMode();
  const missingName = useMissingCarName();
  const [isPressed, setIsPressed] = useState(false);

  const state = isPressed ? 'pressed' : 'active';
  const hasChoice = !isDemoMode && cars.length > (APP_CONFIG.ADD_CAR_ENABLED ? 0 : 1);
  const plugged = status?.vehicle_state && getCarPluggedInStatus(status.vehicle_state, isDemoMode);
  const subtitle = [car?.trim?.model?.model, plugged].filter(Boolean).join(' - ');
  const name = car?.description || status?.description;
  const open = () =>
    BottomModalProvider.show({
      children: <CarSelectorModal />,
      options: {
        outsideTapCanDismiss: true,
        withCloseIcon: true,
        title: cars.length > 1 ? translate('dashboardScreen.carSelectorModal.title') : undefined,
      },
    });

  return (
    <Box
      as={OptionalButton}
      onPress={hasChoice ? open : undefined}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      testID="car-selector-button"
      direction="row"
      alignItems="center"
      overflow="hidden"
      gap="controls.vehiclePicker.horizontalGap"
      px="controls.vehiclePicker.horizontalPadding"
      py="controls.vehiclePicker.verticalPadding"
      borderRadius="controls.vehiclePicker.default"
      background={`controls.vehiclePicker.background.${state}.fill`}
      {...shadowTokens(`card.${state}`)}
    >
      <FilledBlob />
      <Illustration name="Plug" width={48} height={48} />
      <Box flex={1}>
        <Text
          variant="body.semibold"
          numberOfLines={name ? 2 : undefined}
          color="text.controls.vehiclePicker.title.fill"
        >
          {name || missingName}
        </Text>
        {subtitle !== '' && (
          <Text variant="footnote.body" color="text.controls.vehiclePicker.subtitle.fill">
            {subtitle}
          </Text>
        )}
      </Box>
      {hasChoice && (
        <Icon
          set="regular"
          name="Swap"
          size="sizing.icon.control.vehiclePicker.20"
          fill="icon.controls.vehiclePicker.default.fill"
        />
      )}
    </Box>
  );
}
