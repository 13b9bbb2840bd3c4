import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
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

/** The points and what they buy. */
export function useRewards() {
  const dispatch = useDispatch();
  const balance = useSelector(rewardsBalanceSelector);
  const offers = useSelector(rewardsOffersSelector);
  const load = useCallback(() => {
    dispatch(getRewardsBalance());
    dispatch(getRewardsOffers());
  }, [dispatch]);
  const isFirstLoad = [balance, offers].some(({ error, isLoaded }) => !isLoaded && !error);
  return { balance, offers, load, isFirstLoad };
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
