import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { demoStore } from '#/demo/demoStore';
import {
  getRewardsBalance,
  getRewardsOffers,
  rewardsBalanceSelector,
  rewardsOffersSelector,
} from '#/redux/rewards/slice';

/** The points and what they buy. The demo loads neither. */
export function useRewards() {
  const dispatch = useDispatch();
  const isDemoMode = demoStore.use.isDemoMode();
  const balance = useSelector(rewardsBalanceSelector);
  const offers = useSelector(rewardsOffersSelector);
  const load = useCallback(() => {
    dispatch(getRewardsBalance());
    dispatch(getRewardsOffers());
  }, [dispatch]);
  const isFirstLoad =
    !isDemoMode && [balance, offers].some(({ error, isLoaded }) => !isLoaded && !error);
  return { balance, offers, load, isDemoMode, isFirstLoad };
}
