import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { InformationAnimation } from '#/components/legacy/Animations/animations';
import {
  BottomModalContent,
  BottomModalHeading,
  BottomModalText,
} from '#/components/legacy/BottomModal/BottomModal';
import { moment } from '#/i18n/dates';
import { formatDay } from '#/i18n/formats';
import { translate } from '#/i18n/translator';

type TamperModalProps = { timestamp?: string; onPressCTA: () => void };

function getActivation(timestamp?: string) {
  if (!timestamp) return translate('chargerLogs.modals.tamper.activated');
  return translate('chargerLogs.modals.tamper.activatedWithTime', {
    date: formatDay(timestamp, 'shortDay'),
    time: moment(timestamp).format('LT'),
  });
}

/** Says when somebody tried to open the charger, and what to do about it. */
export const ChargerLogTamperModal = ({ timestamp, onPressCTA }: TamperModalProps) => (
  <>
    <BottomModalContent>
      <Box alignItems="center">
        <InformationAnimation style={{ width: 96 }} />
      </Box>
      <BottomModalHeading>{translate('chargerLogs.modals.tamper.title')}</BottomModalHeading>
      <BottomModalText>{getActivation(timestamp)}</BottomModalText>
      <BottomModalText>{translate('chargerLogs.modals.tamper.explainer')}</BottomModalText>
      <BottomModalText>{translate('chargerLogs.modals.tamper.action')}</BottomModalText>
    </BottomModalContent>
    <Button
      variant="filled"
      action="primary"
      label={translate('chargerLogs.modals.tamper.cta')}
      onPress={onPressCTA}
      testID="button-tamper-logs"
    />
  </>
);
