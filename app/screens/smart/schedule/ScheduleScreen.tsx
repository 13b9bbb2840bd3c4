import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { formatTimeFromState, readTime } from '#/i18n/sessionFormats';
import { getSelectedCarById } from '#/redux/carsById/slice';
import { selectors } from '#/redux/selectors';
import { useLeaveRemovedCar } from '#/screens/carSettings/useLeaveRemovedCar';
import { useModal } from '#/utils/hooks/useModal';
import { AboutSmartScheduleModal } from './ScheduleModals';

/** "07:00" by the user's clock. */
export const formatStoredTime = (time?: string) => formatTimeFromState(readTime(time));

type ScheduleScreenProps = {
  children: ReactNode;
  button: { label: string; onPress: () => void; inactive?: boolean; loading?: boolean };
};

/**
 * The frame of the plan's screens: a way back, help, and one action at the bottom. What is being
 * saved can't be changed meanwhile.
 */
export function ScheduleScreen({ children, button }: ScheduleScreenProps) {
  const help = useModal();
  useLeaveRemovedCar(useSelector(getSelectedCarById));
  const defaultTime = useSelector(selectors.getDefaultReadyByTime);
  const isCarIntegrated = useSelector(selectors.isCarIntegrated);
  return (
    <ScreenFrame>
      <NavBar hasBackButton onRightIconPress={help.openModal} />
      <Box as={ScrollView} flex={1} showsVerticalScrollIndicator={false}>
        <Stack gap="24" px="16" pb="24" pointerEvents={button.loading ? 'none' : 'auto'}>
          {children}
        </Stack>
      </Box>
      <StickyBottomNav>
        <Button variant="filled" action="primary" testID="button-schedule" {...button} />
      </StickyBottomNav>
      <AboutSmartScheduleModal
        visible={help.visible}
        closeModal={help.closeModal}
        defaultRbt={formatStoredTime(defaultTime)}
        preconditionBatteryVisible={isCarIntegrated}
      />
    </ScreenFrame>
  );
}
