import { useCallback, useEffect, useRef } from 'react';
import { Image } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { HTMLView } from '#/components/Molecules/HTMLView/HTMLView';
import { ListItem, ListItemChevron } from '#/components/Molecules/ListItem/ListItem';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { images } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import type { Failure } from '#/redux/createErrorAction';
import { claimRewardRequest, selectRewardDetailsSelector } from '#/redux/rewards/slice';
import type { RootState } from '#/redux/rootReducer';
import {
  getUserPaymentDetailRequest,
  getUserPaymentDetailSelector,
} from '#/redux/userPaymentDetail/slice';
import { useLoadWhenShown } from '#/utils/hooks/useLoadWhenShown';
import { useLeaveEndedOffer } from '../useLeaveEndedOffer';
import { useLoadedRewards } from '../useRewards';

/** Tells of what fails while the screen is open; the store also keeps what failed before. */
function useFailureNotice(failure: Failure | null) {
  const known = useRef(failure);
  useEffect(() => {
    if (failure && failure !== known.current) SnackbarProvider.showFailure(failure);
    known.current = failure;
  }, [failure]);
}

function PayPalEmailCard({ paypalEmailAddress }: { paypalEmailAddress?: string }) {
  const navigation = useAppStackNavigation();
  return (
    <ListItem
      leadingComponent={
        images.payPal && <Image source={images.payPal} style={{ width: 32, height: 32 }} />
      }
      title={translate('rewardPayPalDetail.payPal')}
      subtitle={paypalEmailAddress || translate('rewardPayPalDetail.addEmailAddress')}
      trailingComponent={<ListItemChevron />}
      onPress={() =>
        navigation.push(AppStackRouteNames.EditPayPalEmail, { email: paypalEmailAddress })
      }
      testID="button-rewardPayPalDetail-editEmail"
    />
  );
}

/** Shows the account that an offer is paid to, before it is claimed. */
export function RewardPayPalDetail() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const { rewardId } = useAppRoute<'RewardPayPalDetail'>().params;
  const offer = useSelector((state: RootState) => selectRewardDetailsSelector(state, rewardId));
  const { data, error, fetching } = useSelector(getUserPaymentDetailSelector);
  const address = data?.paypal_email_address ?? undefined;

  const load = useCallback(() => dispatch(getUserPaymentDetailRequest()), [dispatch]);
  useLoadWhenShown(load, Boolean(error));
  useFailureNotice(error);
  useLoadedRewards();
  useLeaveEndedOffer(rewardId);

  // The offer's page shows how the claim ends.
  const confirm = () => {
    if (!offer || !address) return;
    navigation.goBack();
    const { cost, id } = offer;
    dispatch(claimRewardRequest({ cost: cost ?? 0, offerId: id, paypalEmailAddress: address }));
  };

  return (
    <ScreenFrame>
      <NavBar hasBackButton />
      <ScrollView testID="scrollView-rewardPayPalDetail">
        <Box px="16" pb="24" gap="16">
          <Text variant="title.md" accessibilityRole="header" testID="text-rewardDetail-title">
            {translate('rewardPayPalDetail.title')}
          </Text>
          <HTMLView value={`<p>${translate('rewardPayPalDetail.description')}</p>`} />
          <Box alignItems="center">
            <Text variant="body.semibold">{translate('rewardPayPalDetail.rowTitle')}</Text>
            <Text variant="body.regular">{translate('rewardPayPalDetail.caption1')}</Text>
          </Box>
          <CardList>
            <PayPalEmailCard paypalEmailAddress={address} />
          </CardList>
        </Box>
      </ScrollView>
      <StickyBottomNav>
        <Button
          variant="filled"
          action="primary"
          label={translate('rewardPayPalDetail.confirmButton')}
          onPress={confirm}
          inactive={!address}
          testID="button-rewardPayPalDetail"
        />
      </StickyBottomNav>
      <LoadingOverlay visible={fetching && !data} />
    </ScreenFrame>
  );
}
