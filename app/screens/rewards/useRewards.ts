import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  getRewardsBalance,
  getRewardsOffers,
  rewardsBalanceSelector,
  rewardsOffersSelector,
} from '#/redux/rewards/slice';
import { useMount } from '#/utils/hooks/useMount';
import { useReturn } from '#/utils/hooks/useReturn';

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

/**
 * The same for a page above the tab that loads them. A link may open it ahead of the tab, which
 * doesn't load while it is hidden either.
 */
export function useLoadedRewards() {
  const navigation = useNavigation();
  const rewards = useRewards();
  const { balance, offers, load } = rewards;
  useMount(() => {
    if (!balance.isLoaded || !offers.isLoaded) load();
  });
  useReturn((isBrief) => {
    if (!isBrief && navigation.isFocused()) load();
  });
  return rewards;
}
