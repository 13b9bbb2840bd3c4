import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { inZone } from '#/i18n/dates';
import { selectors } from '#/redux/selectors';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { useToday } from '#/utils/hooks/useToday';

/** When the car must be ready next, by the clock of the place where it charges. */
export function useReadyByTime() {
  const next = useSelector(selectors.getNextReadyByTime);
  const zone = useSelector(getUserTimezoneName);
  useToday();
  return useMemo(() => {
    if (!next) return {};
    const date = inZone(next, zone);
    return { nextReadyByTime: date.format('LT'), nextReadyByTimeAtChargerLocation: date };
  }, [next, zone]);
}
