import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Box } from '#/components/Atoms/Box/Box';
import { CircularProgress } from '#/components/Atoms/CircularProgress/CircularProgress';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { ListItemSubtitle, ListItemTitleLight } from '#/components/Molecules/ListItem/ListItem';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { UpdateStatusType } from '#/config/enumerations';
import { formatPercent } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import { safeObjectValue } from '#/utils/safeObjectValue';
import { estimateProgress } from './firmwareState';

/** How often a running update is asked after. */
export const FIRMWARE_REFETCH_INTERVAL = 4000;
const REDRAW_INTERVAL = 500;

function useInterval(onTick: () => void, pause: number) {
  const latest = useRef(onTick);
  latest.current = onTick;
  useEffect(() => {
    const timer = setInterval(() => latest.current(), pause);
    return () => clearInterval(timer);
  }, [pause]);
}

type ProgressProps = { sign: ReactNode; percent: number; status: UpdateStatusType };

function Progress({ sign, percent, status }: ProgressProps) {
  return (
    <Box direction="row" alignItems="center" gap="8">
      {sign}
      <Box shrink={1}>
        <ListItemTitleLight>{formatPercent(percent)}</ListItemTitleLight>
        <ListItemSubtitle>{translate(`chargerFirmware.progress.${status}`)}</ListItemSubtitle>
      </Box>
    </Box>
  );
}

type RunProps = { status?: string; started?: string; refetch: () => void };

/** A running update: how far it may be, and a look every few seconds at how it stands. */
export function ChargerFirmwareProgress({ status = 'IDLE', started, refetch }: RunProps) {
  const [now, setNow] = useState(Date.now);
  useInterval(() => setNow(Date.now()), REDRAW_INTERVAL);
  useInterval(refetch, FIRMWARE_REFETCH_INTERVAL);
  const isInstalling = status === 'IN_PROGRESS';
  useEffect(() => {
    if (!isInstalling) return;
    const message = translate('chargerFirmware.snackBars.updateStarted');
    SnackbarProvider.show({ type: 'WARNING', message });
  }, [isInstalling]);
  const percent = started ? estimateProgress(started, now) : 0;
  return (
    <Progress
      sign={
        <CircularProgress size={24} thickness={3} value={percent} testID="progress-percentage" />
      }
      percent={percent}
      status={safeObjectValue(UpdateStatusType, status) ?? 'IN_PROGRESS'}
    />
  );
}

export function FirmwareUpdateSuccessful() {
  useEffect(() => {
    const message = translate('chargerFirmware.snackBars.updateSuccessful');
    SnackbarProvider.show({ type: 'SUCCESS', message });
  }, []);
  const tick = (
    <Icon set="solid" name="CircleCheck" size="sm" fill="success.10" testID="success-icon" />
  );
  return <Progress sign={tick} percent={100} status="SUCCESS" />;
}
