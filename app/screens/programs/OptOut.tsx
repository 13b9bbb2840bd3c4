import { useSelector } from 'react-redux';
import { Button } from '#/components/Atoms/Button/Button';
import { Stack } from '#/components/Atoms/Stack/Stack';
import {
  BottomModalContent,
  BottomModalHeading,
  BottomModalText,
} from '#/components/legacy/BottomModal/BottomModal';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { getIsCoreApp } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { leaveProgramRequest, userProgramDetailDataSelector } from '#/redux/config/slice';
import { isSaving } from '#/redux/saving';
import { LogoutButton } from '../onboarding/LogoutButton';
import { useLeaveProgram } from './changes';

type CardProps = { programName?: string; onExitProgramPressed: () => void };

/** Asks whether the user really wants to go without the program. */
export function ProgramTierOptOutCard({
  programName = 'program',
  onExitProgramPressed,
}: CardProps) {
  const isLeaving = useSelector(isSaving(leaveProgramRequest));
  return (
    <>
      <BottomModalContent>
        <BottomModalHeading>
          {translate('programTierSelection.optOutCard.title')}
        </BottomModalHeading>
        <BottomModalText>
          {translate('programTierSelection.optOutCard.subtitle', { programName })}
        </BottomModalText>
      </BottomModalContent>
      <Stack gap="8">
        <Button
          variant="filled"
          action="primary"
          label={translate('programTierSelection.optOutCard.confirm')}
          loading={isLeaving}
          onPress={onExitProgramPressed}
          testID="button-optOut-confirm"
        />
        <Button
          variant="outline"
          action="primary"
          label={translate('programTierSelection.optOutCard.cancel')}
          inactive={isLeaving}
          onPress={BottomModalProvider.hide}
        />
      </Stack>
    </>
  );
}

export function useAskToOptOut() {
  const programName = useSelector(userProgramDetailDataSelector)?.program_config.display_name;
  const leave = useLeaveProgram();
  return () =>
    BottomModalProvider.show({
      children: <ProgramTierOptOutCard programName={programName} onExitProgramPressed={leave} />,
    });
}

/** The way past the program; out of the app in the utilities' own editions, which are made for it. */
export function ProgramTierOptOutText() {
  const ask = useAskToOptOut();
  if (!getIsCoreApp()) return <LogoutButton testID="button-program-logout" />;
  return (
    <Button
      variant="text"
      action="primary"
      label={translate('programTierSelection.welcomeScreen.optOut')}
      onPress={ask}
      testID="button-optOut"
    />
  );
}
