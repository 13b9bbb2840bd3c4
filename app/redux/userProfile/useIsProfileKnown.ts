import { useSelector } from 'react-redux';
import { useDemoMode } from '#/demo/useDemoMode';
import { profileSelector } from './slice';

/**
 * Whether the app knows what the user has seen and answered. While it doesn't, nothing counts as
 * never seen.
 */
export function useIsProfileKnown() {
  const { isDemoMode } = useDemoMode();
  const { id } = useSelector(profileSelector);
  return isDemoMode || id !== undefined;
}
