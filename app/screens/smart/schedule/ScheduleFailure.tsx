import { useDispatch, useSelector } from 'react-redux';
import { LoadFailureCard } from '#/components/Molecules/LoadFailure/LoadFailure';
import type { RootState } from '#/redux/rootReducer';
import { getSmartScheduleRequest } from '#/redux/smartSchedule/slice';

/** Stands for a plan that couldn't be loaded; nothing for one that is known or on its way. */
export function ScheduleFailure({ title }: { title: string }) {
  const dispatch = useDispatch();
  const { schedule, error } = useSelector((state: RootState) => state.smartSchedule);
  if (schedule || !error) return null;
  return (
    <LoadFailureCard
      title={title}
      error={error}
      onRetry={() => dispatch(getSmartScheduleRequest())}
    />
  );
}
