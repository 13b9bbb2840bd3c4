import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { demoStore } from '#/demo/demoStore';
import {
  getRewardsBalance,
  getRewardsOffers,
  rewardsBalanceSelector,
  rewardsOffersSelector,
} from '#/redux/rewards/slice';
import { useMount } from '#/utils/hooks/useMount';

type Load = { error: unknown; isLoaded: boolean };

/** What has never been loaded isn't "nothing". */
export const isMissing = ({ error, isLoaded }: Load) => Boolean(error) && !isLoaded;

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

/** The same for a page that a link may open ahead of the tab, which loads them. */
export function useLoadedRewards() {
  const rewards = useRewards();
  const { balance, offers, load } = rewards;
  useMount(() => {
    if (!balance.isLoaded || !offers.isLoaded) load();
  });
  return rewards;
}
