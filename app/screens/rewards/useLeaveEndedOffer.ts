import { useSelector } from 'react-redux';
import { SNACKBAR_CONFIG } from '#/components/Molecules/Snackbar/messages';
import { useLeaveGone } from '#/components/Molecules/Snackbar/useLeaveGone';
import {
  rewardsOffersSelector,
  rewardsRedeemSelector,
  selectRewardDetailsSelector,
} from '#/redux/rewards/slice';
import type { RootState } from '#/redux/rootReducer';

/** Closes the page of an offer that is gone, such as one that somebody else has claimed. */
export function useLeaveEndedOffer(rewardId: number) {
  const { isLoaded } = useSelector(rewardsOffersSelector);
  const offer = useSelector((state: RootState) => selectRewardDetailsSelector(state, rewardId));
  // The user's own claim takes it away, too, and says so itself.
  const { fetching, success } = useSelector((state: RootState) =>
    rewardsRedeemSelector(state, rewardId),
  );
  const isEnded = isLoaded && !offer && !fetching && !success;
  useLeaveGone(isEnded, SNACKBAR_CONFIG.INFO_REWARD_GONE);
}
