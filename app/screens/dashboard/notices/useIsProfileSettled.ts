import { useSelector } from 'react-redux';
import { profileFetchingSelector, profileSelector } from '#/redux/userProfile/slice';

/** Whether it is known what the user has seen: a notice mustn't come back while that loads. */
export function useIsProfileSettled() {
  const isFetching = useSelector(profileFetchingSelector);
  const isKnown = useSelector(profileSelector).id !== undefined;
  return isKnown && !isFetching;
}
