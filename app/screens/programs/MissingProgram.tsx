import { useDispatch, useSelector } from 'react-redux';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import {
  getProgramDetailRequest,
  userProgramDetailErrorSelector,
  userProgramDetailFetchingSelector,
} from '#/redux/config/slice';

/** In the place of a program that isn't known yet. */
export function MissingProgram() {
  const dispatch = useDispatch();
  const error = useSelector(userProgramDetailErrorSelector);
  const isFetching = useSelector(userProgramDetailFetchingSelector);
  if (isFetching) return <LoadingOverlay visible />;
  return error && <LoadFailure error={error} onRetry={() => dispatch(getProgramDetailRequest())} />;
}
