import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useDemoMode } from '#/demo/useDemoMode';
import { moment } from '#/i18n/dates';
import { selectors } from '#/redux/selectors';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { useToday } from '#/utils/hooks/useToday';

/** When the car must be ready next, by the clock of the place where it charges. */
export function useReadyByTime() {
  const next = useSelector(selectors.getNextReadyByTime);
  const { isDemoMode } = useDemoMode();
  const zone = useSelector(getUserTimezoneName);
  useToday();
  return useMemo(() => {
    if (!next || !(isDemoMode || zone)) return {};
    const date = isDemoMode || !zone ? moment(next) : moment(next).tz(zone);
    return { nextReadyByTime: date.format('LT'), nextReadyByTimeAtChargerLocation: date };
  }, [next, zone, isDemoMode]);
}
