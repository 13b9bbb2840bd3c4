import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import {
  SmartChargeEnabledAnimation,
  TurnOffSmartChargeAnimation,
} from '#/components/legacy/Animations/animations';
import {
  BottomModal,
  BottomModalContent,
  BottomModalHeading,
  BottomModalText,
} from '#/components/legacy/BottomModal/BottomModal';
import {
  CenterModal,
  ModalContent,
  ModalHeading,
  ModalText,
} from '#/components/Molecules/CenterModal/CenterModal';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { useHasRewards } from '#/navigation/tabs/useTabBarConfig';
import { pctWidth } from '#/theme/metrics';

type ModalProps = { visible: boolean; closeModal: () => void };

const PICTURE = { width: pctWidth(25), alignSelf: 'center' } as const;

export const SmartChargeEnabledModal = ({ visible, closeModal }: ModalProps) => (
  <BottomModal visible={visible} closeModal={closeModal} testID="modal-smart-charge-enabled">
    <SmartChargeEnabledAnimation style={PICTURE} />
    <BottomModalContent>
      <BottomModalHeading>{translate('chargingSettingsScreen.enableTitle')}</BottomModalHeading>
      <BottomModalText>{translate('chargingSettingsScreen.enableInfo')}</BottomModalText>
    </BottomModalContent>
    <Button
      variant="filled"
      action="primary"
      label={translate('chargingSettingsScreen.enableButtonTitle')}
      onPress={closeModal}
    />
  </BottomModal>
);

function useLosses() {
  const hasRewards = useHasRewards();
  return [
    translate('chargingSettingsScreen.disableBullet1'),
    translate('chargingSettingsScreen.disableBullet2'),
    !APP_CONFIG.HIDE_GREEN && translate('chargingSettingsScreen.disableBullet3'),
    hasRewards && translate('chargingSettingsScreen.disableBullet4'),
  ].filter((loss) => loss !== false);
}

type TurnOffProps = ModalProps & { onPressTurnOff: () => void };

/** Says what is lost before smart charging is turned off. */
export const TurnOffSmartChargeModal = ({ visible, closeModal, onPressTurnOff }: TurnOffProps) => (
  <BottomModal visible={visible} closeModal={closeModal}>
    <TurnOffSmartChargeAnimation style={PICTURE} />
    <BottomModalContent>
      <BottomModalHeading>{translate('chargingSettingsScreen.disableTitle')}</BottomModalHeading>
      <BottomModalText>{translate('chargingSettingsScreen.disableInfo')}</BottomModalText>
    </BottomModalContent>
    <Stack gap="12" alignSelf="center">
      {useLosses().map((loss) => (
        <Box key={loss} direction="row" alignItems="center" gap="12">
          <Icon set="regular" name="Xmark" fill="caution.9" size="sm" />
          <Text variant="body.regular" shrink={1}>
            {loss}
          </Text>
        </Box>
      ))}
    </Stack>
    <Box direction="row" wrap="wrap" gap="12">
      <Box grow={1}>
        <Button
          variant="filled"
          action="caution"
          label={translate('chargingSettingsScreen.disableButtonTitle')}
          onPress={onPressTurnOff}
          testID="button-confirm-turn-off"
        />
      </Box>
      <Box grow={1}>
        <Button
          variant="filled"
          action="primary"
          label={translate('Cancel')}
          onPress={closeModal}
        />
      </Box>
    </Box>
  </BottomModal>
);

type MessageProps = ModalProps & { title: string; text: string; button: string };

const Message = ({ visible, closeModal, title, text, button }: MessageProps) => (
  <CenterModal visible={visible} onRequestClose={closeModal}>
    <ModalContent>
      <ModalHeading>{title}</ModalHeading>
      <ModalText>{text}</ModalText>
    </ModalContent>
    <Button variant="filled" action="primary" label={button} onPress={closeModal} />
  </CenterModal>
);

/** Opens the tab in the demo. */
export const StartSmartChargingModal = (props: ModalProps) => (
  <Message
    title={translate('smartTab.demoModalTitle')}
    text={translate('smartTab.demoModalDescription')}
    button={translate('smartTab.demoModalButtonTitle')}
    {...props}
  />
);

/** Shown once, with the first switch to off-peak charging. */
export const OffPeakInfoModal = (props: ModalProps) => (
  <Message
    title={translate('smartTab.offPeakInfoModalTitle')}
    text={translate('smartTab.offPeakInfoModalDescription')}
    button={translate('smartTab.offPeakInfoModalButtonTitle')}
    {...props}
  />
);
