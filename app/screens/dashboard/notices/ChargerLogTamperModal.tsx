/*
 * Lays out the notice about tampering with a charger: an animation, a heading, three texts and a
 * button that runs the caller's action. The first text gives the day and time in the zone from the
 * user's profile, or a wording without them if there is no timestamp.
 */
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { InformationAnimation } from '#/components/legacy/Animations/animations';
import {
  BottomModalContent,
  BottomModalHeading,
  BottomModalText,
} from '#/components/legacy/BottomModal/BottomModal';
import { inZone } from '#/i18n/dates';
import { formatPastDay } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import { getUserTimezoneName } from '#/redux/userProfile/slice';

type TamperModalProps = { timestamp?: string; onPressCTA: () => void };

/**
 * Takes the zone as an argument, so the hook that reads it runs in the component on each render,
 * even when the early return below is taken.
 */
function getActivation(timestamp?: string, zone?: string | null) {
  if (!timestamp) return translate('chargerLogs.modals.tamper.activated');
  // Both parts need the same zone, or they could disagree around midnight: 23:30 UTC on 10 May is
  // 01:30 on 11 May at UTC+2.
  return translate('chargerLogs.modals.tamper.activatedWithTime', {
    date: formatPastDay(timestamp, 'shortDay', zone),
    time: inZone(timestamp, zone).format('LT'),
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
      <BottomModalText>
        {getActivation(timestamp, useSelector(getUserTimezoneName))}
      </BottomModalText>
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
