import { useEffect } from 'react';
import { Image } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon } from '#/components/Atoms/Icon/Icon';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { ModalOverlay } from '#/components/legacy/ModalOverlay/ModalOverlay';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { Dialog } from '#/components/Molecules/Dialog/Dialog';
import { HTMLView } from '#/components/Molecules/HTMLView/HTMLView';
import { ListHeader } from '#/components/Molecules/ListItem/ListHeader';
import { ListItem, ListItemTitle } from '#/components/Molecules/ListItem/ListItem';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { OfferType } from '#/config/enumerations';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import {
  claimRewardRequest,
  claimRewardUnmount,
  rewardsRedeemSelector,
  selectRewardDetailsSelector,
} from '#/redux/rewards/slice';
import type { RewardOffer } from '#/redux/rewards/types';
import type { RootState } from '#/redux/rootReducer';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { useAppRating } from '../appRating/useAppRating';
import { FailureMessage } from '../support/FailureMessage';
import { getRewardDetails } from './rewardDetails';
import { useLeaveEndedOffer } from './useLeaveEndedOffer';
import { isMissing, useLoadedRewards } from './useRewards';

type FactProps = { icon: IconName<'regular'>; title: string; value: string };

const Fact = ({ icon, title, value }: FactProps) => (
  <ListItem
    leadingComponent={<Icon set="regular" name={icon} />}
    title={title}
    titleWeight="light"
    trailingComponent={<ListItemTitle>{value}</ListItemTitle>}
  />
);

type OfferProps = { offer: RewardOffer | null; details: ReturnType<typeof getRewardDetails> };

const Facts = ({ offer, details }: OfferProps) => (
  <Box>
    <ListHeader title={translate('rewardDetailScreen.details')} />
    <CardList>
      <Fact
        icon="Gift"
        title={translate('rewardDetailScreen.costTitle')}
        value={translate('rewardsScreen.balancePoints', { count: offer?.cost ?? 0 })}
      />
      {details.lastDay && (
        <Fact
          icon="CircleExclamation"
          title={translate('rewardDetailScreen.rewardEndDataTitle')}
          value={details.lastDay}
        />
      )}
    </CardList>
  </Box>
);

const Offer = ({ offer, details }: OfferProps) => (
  <ScrollView tabIndex={0} testID="scrollView-rewardDetail">
    <Box px="16" pb="24" gap="16">
      {details.image ? (
        <Box borderRadius="cards.default" overflow="hidden">
          <Image
            source={{ uri: details.image }}
            resizeMode="contain"
            style={{ width: '100%', aspectRatio: 1.37 }}
            testID="reward-detail-image"
          />
        </Box>
      ) : null}
      <Text variant="title.sm" accessibilityRole="header" testID="text-rewardDetail-title">
        {details.title}
      </Text>
      <HTMLView value={details.description} />
      <Facts offer={offer} details={details} />
    </Box>
  </ScrollView>
);

type SuccessProps = { visible: boolean; onClose: () => void };

const ClaimSuccess = ({ visible, onClose }: SuccessProps) => (
  <Dialog visible={visible} onRequestClose={onClose}>
    <ModalOverlay
      hasAnimation
      title={translate('rewardDetailScreen.redeemSuccessTitle')}
      text={translate('rewardDetailScreen.redeemSuccessText')}
      buttonText={translate('rewardDetailScreen.redeemSuccessButton')}
      onButtonPress={onClose}
      button1TestID="button-rewardDetail-modalOverlay"
    />
  </Dialog>
);

/** One offer, and the way to claim it. */
export function RewardsDetail() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const { rewardId } = useAppRoute<'RewardDetail'>().params;
  const { balance, offers, load, isFirstLoad } = useLoadedRewards();
  const offer = useSelector((state: RootState) => selectRewardDetailsSelector(state, rewardId));
  const redeem = useSelector((state: RootState) => rewardsRedeemSelector(state, rewardId));
  // Another claim would take the place of the one that runs: nobody would learn how that has ended.
  const isClaiming = useSelector(({ rewards }: RootState) => rewards.redeem.fetching);
  const zone = useSelector(getUserTimezoneName);
  const missing = [balance, offers].find(isMissing);
  const details = getRewardDetails(offer, balance.points, zone);
  const { requestAppRating } = useAppRating({ outlivesScreen: true });

  useEffect(
    () => () => {
      dispatch(claimRewardUnmount());
    },
    [dispatch],
  );
  useLeaveEndedOffer(rewardId);

  const claim = () => {
    if (offer?.offer_type === OfferType.PayPal) {
      navigation.push(AppStackRouteNames.RewardPayPalDetail, { rewardId });
    } else {
      dispatch(claimRewardRequest({ cost: offer?.cost ?? 0, offerId: rewardId }));
    }
  };
  // What can be claimed only once is on offer no longer.
  const finish = () => {
    dispatch(claimRewardUnmount());
    requestAppRating();
    navigation.goBack();
    load();
  };

  return (
    <ScreenFrame>
      <NavBar hasBackButton title={details.title} />
      {missing ? (
        <LoadFailure error={missing.error} onRetry={load} />
      ) : (
        <>
          <Offer offer={offer} details={details} />
          <StickyBottomNav>
            <FailureMessage about={rewardId} error={redeem.error} />
            <Button
              variant="filled"
              action="primary"
              label={details.claimButtonTitle}
              onPress={claim}
              inactive={!details.rewardRedeemable}
              loading={isClaiming}
              testID="button-rewardDetail"
            />
          </StickyBottomNav>
        </>
      )}
      <LoadingOverlay
        visible={redeem.fetching || isFirstLoad}
        testID="reward-detail-loading-overlay"
      />
      <ClaimSuccess visible={redeem.success} onClose={finish} />
    </ScreenFrame>
  );
}
