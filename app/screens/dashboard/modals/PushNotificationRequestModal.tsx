import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import {
  type CenterModalProps,
  CenterModal as LegacyCenterModal,
} from '#/components/legacy/CenterModal/CenterModal';
import { translate } from '#/i18n/translator';
import { askForPush } from '#/platform/pushPermission';
import { logError } from '#/utils/crashReporting';

/** Says what notifications are good for, before the phone asks for its permission. */
export function PushNotificationRequestModal(props: CenterModalProps) {
  const { closeModal } = props;
  const accept = () => {
    closeModal();
    askForPush().catch(logError);
  };
  return (
    <LegacyCenterModal {...props}>
      <Box gap="16">
        <Text variant="title.sm" textAlign="center" accessibilityRole="header">
          {translate('pushNotificationRequestModal.title')}
        </Text>
        <Text variant="body.regular" textAlign="center">
          {translate('pushNotificationRequestModal.body')}
        </Text>
        <Box gap="12">
          <Button
            variant="filled"
            action="primary"
            label={translate('pushNotificationRequestModal.button1Title')}
            onPress={accept}
            testID="button-push-request-yes"
          />
          <Button
            variant="outline"
            action="primary"
            label={translate('pushNotificationRequestModal.button2Title')}
            onPress={closeModal}
            testID="button-push-request-later"
          />
        </Box>
      </Box>
    </LegacyCenterModal>
  );
}
