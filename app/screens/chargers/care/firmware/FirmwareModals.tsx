import type { ReactNode } from 'react';
import { Image } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { LostConnectionAnimation } from '#/components/legacy/Animations/animations';
import {
  BottomModalContent,
  BottomModalHeading,
  BottomModalText,
} from '#/components/legacy/BottomModal/BottomModal';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { getIsCoreApp } from '#/config/appConfig';
import type { CannotUpdateReason } from '#/config/enumerations';
import { images } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import type { FirmwareVersion } from '#/redux/evses/types';
import { updateAppDataRequest } from '#/redux/userProfile/slice';
import { safeObjectValue } from '#/utils/safeObjectValue';
import { type UpdateOutcome, useFirmwareUpdate } from './useFirmwareUpdate';

/** Puts one of these into the app's sheet, in the place of what it shows. */
export const showFirmwareModal = (children: ReactNode, onClose?: () => void) =>
  BottomModalProvider.show({
    children,
    options: { outsideTapCanDismiss: true, withCloseIcon: true, onClose },
  });

type UpdateProps = UpdateOutcome & { version?: FirmwareVersion };

/** Offers new firmware, and starts its installation. */
export function ChargerFirmwareUpdateModal({ version, onSuccess, onError }: UpdateProps) {
  const dispatch = useDispatch();
  const { start, isStarting } = useFirmwareUpdate({
    onSuccess: () => {
      if (version) {
        // The dashboard has nothing more to say about this release.
        const firmwareNotification = {
          id: version.id,
          indicatorSeen: true,
          snackbarLastShownAt: null,
          snackbarSeen: true,
          snackbarShownCount: null,
        };
        dispatch(updateAppDataRequest({ mobileAppSettings: { firmwareNotification } }));
      }
      onSuccess();
    },
    onError,
  });
  const picture = getIsCoreApp() ? images.charger : images.landingImage5;
  const publicVersion = version?.publicVersion;
  return (
    <>
      <BottomModalContent>
        {picture && (
          <Box alignItems="center">
            <Image source={picture} style={{ width: 120, height: 120 }} resizeMode="contain" />
          </Box>
        )}
        <Box testID="update-modal">
          <BottomModalHeading>
            {translate('chargerFirmware.firmwareUpdateModal.title')}
          </BottomModalHeading>
        </Box>
        <Box gap="4">
          {publicVersion && (
            <BottomModalText>
              {translate('chargerFirmware.firmwareUpdateModal.version', { version: publicVersion })}
            </BottomModalText>
          )}
          <BottomModalText>
            {translate('chargerFirmware.firmwareUpdateModal.description')}
          </BottomModalText>
          <BottomModalText>
            {translate('chargerFirmware.firmwareUpdateModal.estimatedTime')}
          </BottomModalText>
        </Box>
      </BottomModalContent>
      <Button
        variant="filled"
        action="primary"
        label={translate('chargerFirmware.firmwareUpdateModal.cta')}
        loading={isStarting}
        onPress={start}
        testID="button-firmware-update"
      />
    </>
  );
}

type TroubleProps = { title: string; texts: (string | false)[]; children?: ReactNode };

const Trouble = ({ title, texts, children }: TroubleProps) => (
  <>
    <BottomModalContent>
      <Box alignItems="center">
        <LostConnectionAnimation style={{ height: 120 }} />
      </Box>
      <BottomModalHeading>{title}</BottomModalHeading>
      <Box gap="4">
        {texts.map((text) => text && <BottomModalText key={text}>{text}</BottomModalText>)}
      </Box>
    </BottomModalContent>
    {children}
  </>
);

type TryAgainProps = { loading?: boolean; onPress: () => void };

const TryAgain = (props: TryAgainProps) => (
  <Button
    variant="filled"
    action="primary"
    label={translate('chargerFirmware.blockedModal.tryAgainCTA')}
    testID="firmware-blocked-modal-cta"
    {...props}
  />
);

type BlockText =
  'unknown' | 'alreadyUpdated' | 'notSupported' | 'chargeInProgress' | 'chargerOffline';
type Block = { text: BlockText; hasFix: boolean; canTryAgain: boolean };

const UNKNOWN: Block = { text: 'unknown', hasFix: true, canTryAgain: true };
const BLOCKS: Partial<Record<CannotUpdateReason, Block>> = {
  ALREADY_UPDATED: { text: 'alreadyUpdated', hasFix: false, canTryAgain: false },
  CANT_MANAGE_FIRMWARE: { text: 'notSupported', hasFix: true, canTryAgain: false },
  EVSE_IS_CHARGING: { text: 'chargeInProgress', hasFix: true, canTryAgain: true },
  EVSE_OFFLINE: { text: 'chargerOffline', hasFix: true, canTryAgain: true },
};

type BlockedProps = { reason: CannotUpdateReason; isTrying?: boolean; onTryAgain: () => void };

/** Says why no update can start now. */
export function ChargerFirmwareUpdateBlockedModal({ reason, isTrying, onTryAgain }: BlockedProps) {
  const { text, hasFix, canTryAgain } = safeObjectValue(BLOCKS, reason) ?? UNKNOWN;
  const say = (part: 'title' | 'description' | 'fix') =>
    translate(`chargerFirmware.blockedModal.${text}.${part}`);
  return (
    <Trouble title={say('title')} texts={[say('description'), hasFix && say('fix')]}>
      {canTryAgain && <TryAgain loading={isTrying} onPress={onTryAgain} />}
    </Trouble>
  );
}

type FailedProps = UpdateOutcome & { canRetry: boolean };

/** Says that an update has failed, and offers to try again where that may help. */
export function ChargerFirmwareFailedModal({ canRetry, ...outcome }: FailedProps) {
  const { start, isStarting } = useFirmwareUpdate(outcome);
  const text = `chargerFirmware.failedModal.${canRetry ? 'canRetry' : 'cannotRetry'}` as const;
  return (
    <Trouble title={translate(`${text}.title`)} texts={[translate(`${text}.description`)]}>
      {canRetry && <TryAgain loading={isStarting} onPress={start} />}
    </Trouble>
  );
}
