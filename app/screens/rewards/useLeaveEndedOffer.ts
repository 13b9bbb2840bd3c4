import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { SnackbarProvider } from '#/components/legacy/Snackbar/SnackbarProvider';
import { translate } from '#/i18n/translator';
import {
  rewardsOffersSelector,
  rewardsRedeemSelector,
  selectRewardDetailsSelector,
} from '#/redux/rewards/slice';
import type { RootState } from '#/redux/rootReducer';

/** Closes the page of an offer that is gone, such as one that somebody else has claimed. */
export function useLeaveEndedOffer(rewardId: number) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { isLoaded } = useSelector(rewardsOffersSelector);
  const offer = useSelector((state: RootState) => selectRewardDetailsSelector(state, rewardId));
  // The user's own claim takes it away, too, and says so itself.
  const { fetching, success } = useSelector((state: RootState) =>
    rewardsRedeemSelector(state, rewardId),
  );
  const isEnded = isLoaded && !offer && !fetching && !success;
  useEffect(() => {
    if (!isEnded || !isFocused || !navigation.isFocused()) return;
    navigation.goBack();
    SnackbarProvider.show({
      type: 'INFO',
      message: translate('rewardDetailScreen.notAvailable'),
    });
  }, [isEnded, isFocused, navigation]);
}
