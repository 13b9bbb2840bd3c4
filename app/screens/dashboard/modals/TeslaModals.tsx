/*
 * Draws four Tesla dialogs with one shared layout, which builds its texts from a translation
 * prefix and runs the action that the wrapper hands it. Two of them lead to the list of car
 * settings, one records that it has been seen, and one opens the connection screen for a Tesla.
 * Pressing the main button doesn't close the dialog by itself, so each action calls closeModal.
 */
import { Image } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import {
  type CenterModalProps,
  CenterModal as LegacyCenterModal,
} from '#/components/legacy/CenterModal/CenterModal';
import { images } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { carsSelector } from '#/redux/carsById/slice';
import { modalsSeenOnceSelector, updateAppDataRequest } from '#/redux/userProfile/slice';
import { useToggleFeature } from '#/redux/userProfile/useToggleFeature';
import { LegacyColors } from '#/theme/legacyColors';

/**
 * The prefix needs the entries title, body and buttonTitle, because the layout joins them to it:
 * 'teslaReauthModal' gives 'teslaReauthModal.title'.
 */
type TeslaModalProps = CenterModalProps & {
  /** Where its texts are. */
  texts:
    | 'teslaKeyPairModal'
    | 'teslaKeyPairSmartChargingOffModal'
    | 'teslaKeyPairSmartChargingOnModal'
    | 'teslaReauthModal';
  onPress: () => void;
  /**
   * Left out or false, no close icon is drawn.
   */
  isDismissable?: boolean;
};

const TeslaModal = ({ texts, onPress, isDismissable, ...props }: TeslaModalProps) => (
  <LegacyCenterModal {...props}>
    {isDismissable && (
      <IconButton
        alignSelf="flex-end"
        onPress={props.closeModal}
        label={translate('Close')}
        testID="close-icon"
      >
        <Icon set="regular" name="Xmark" />
      </IconButton>
    )}
    <Box alignItems="center" gap="20">
      <Image source={images.connectTesla} style={{ width: 80, height: 80 }} resizeMode="contain" />
      <Text variant="title.sm" textAlign="center" accessibilityRole="header">
        {translate(`${texts}.title`)}
      </Text>
      <Text variant="body.regular" color={LegacyColors.DARK_GREY} textAlign="center">
        {translate(`${texts}.body`)}
      </Text>
      <Box width="100%">
        <Button
          variant="filled"
          action="primary"
          label={translate(`${texts}.buttonTitle`)}
          onPress={onPress}
        />
      </Box>
    </Box>
  </LegacyCenterModal>
);

/** The next screen must be on its way before the dialog is gone. */
function useOpenCars(closeModal: () => void) {
  // This is a hook, so useOpenCars has to run while the dialog renders, as it does in the onPress
  // props below. Only the function it returns may wait for the press.
  const navigation = useAppStackNavigation();
  return () => {
    navigation.navigate(AppStackRouteNames.CarSettingsList);
    closeModal();
  };
}

/** A car can't be steered until it has our key. */
export const TeslaKeyPairModal = (props: CenterModalProps) => (
  <TeslaModal texts="teslaKeyPairModal" onPress={useOpenCars(props.closeModal)} {...props} />
);

export const TeslaKeyPairSmartChargingOffModal = (props: CenterModalProps) => (
  <TeslaModal
    texts="teslaKeyPairSmartChargingOffModal"
    onPress={useOpenCars(props.closeModal)}
    {...props}
  />
);

/**
 * Told once: the button adds this dialog's key to the modals seen, and chooseTeslaModal passes
 * over the dialog when it finds the key there.
 */
export function TeslaKeyPairSmartChargingOnModal(props: CenterModalProps) {
  const dispatch = useDispatch();
  const seen = useSelector(modalsSeenOnceSelector);
  const done = () => {
    props.closeModal();
    // The new list carries the earlier entries along, so ['A'] becomes ['A',
    // 'TESLA_KEY_PAIR_SC_ON']. The string has to match the one that chooseTeslaModal looks for, or
    // the dialog would come back.
    const modalsSeenOnce = [...seen, 'TESLA_KEY_PAIR_SC_ON'];
    dispatch(updateAppDataRequest({ mobileAppSettings: { modalsSeenOnce } }));
  };
  return <TeslaModal texts="teslaKeyPairSmartChargingOnModal" onPress={done} {...props} />;
}

/** The user must sign in to the maker's account again. */
export function TeslaReauthModal(props: CenterModalProps) {
  const navigation = useAppStackNavigation();
  const cars = useSelector(carsSelector);
  // One flag governs both the close icon here and the back button of the screen that follows.
  const isDismissable = useToggleFeature('TESLA_REAUTH_MODAL_DISMISSABLE');
  const reconnect = () => {
    // Takes the first Tesla in the list. A car whose trim, model or make is missing just doesn't
    // match, and without a match or a list the screen opens with both ids undefined.
    const car = cars?.find(({ trim }) => trim?.model?.make?.make === 'Tesla');
    navigation.navigate(AppStackRouteNames.CarApiInfo, {
      carId: car?.id,
      trimId: car?.trim.id,
      carMakeName: 'Tesla',
      hideSkip: true,
      reconnectVehicle: true,
      secureCredentialService: false,
      showBackButton: isDismissable,
    });
    props.closeModal();
  };
  return (
    <TeslaModal
      texts="teslaReauthModal"
      onPress={reconnect}
      isDismissable={isDismissable}
      {...props}
    />
  );
}
