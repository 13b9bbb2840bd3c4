import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Illustration } from '#/components/Atoms/Illustration/Illustration';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { CTACard } from '#/components/Molecules/Card/CTACard';
import { InfoCard } from '#/components/Molecules/InfoCard/InfoCard';
import { ListHeader } from '#/components/Molecules/ListItem/ListHeader';
import { LoadFailureCard } from '#/components/Molecules/LoadFailure/LoadFailure';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { LargeTitleNavBar } from '#/components/Organisms/LargeTitleNavBar/LargeTitleNavBar';
import { APP_CONFIG, getIsCoreApp } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import {
  getSmartChargingHiddenSelector,
  userProfileReferralCodeSelector,
} from '#/redux/userProfile/slice';
import { useToggleFeature } from '#/redux/userProfile/useToggleFeature';
import { screenWidth } from '#/theme/metrics';
import { useLoadWhenShown } from '#/utils/hooks/useLoadWhenShown';
import { netInfoStore } from '#/utils/stores/netInfoStore';
import { useAppRating } from '../appRating/useAppRating';
import { FailureMessage } from '../support/FailureMessage';
import { OfflineState } from './OfflineState';
import { InternalOffersCarousel, PartnerOffersCarousel } from './RewardsCarousel';
import { RewardsInfoModal } from './RewardsInfoModal';
import { isMissing, useRewards } from './useRewards';

type CurrentBalanceCardProps = { balance: number; showInfoModal: () => void };

const CurrentBalanceCard = ({ balance, showInfoModal }: CurrentBalanceCardProps) => (
  <InfoCard
    leadingComponent={
      <Illustration
        name="Gift"
        width={56}
        height={56}
        testID="button-rewards-balance-illustration"
      />
    }
    subtitle={translate('rewardsScreen.balance')}
    title={translate('rewardsScreen.balancePoints', { count: balance })}
    onPress={showInfoModal}
    inactive={useSelector(getSmartChargingHiddenSelector)}
    testID="button-rewards-balance"
  />
);

function InviteFriendCard() {
  const referralCode = useSelector(userProfileReferralCodeSelector);
  const isHidden = useToggleFeature('HIDE_BONUS_POINTS');
  if (!APP_CONFIG.INVITE_FRIEND_ENABLED || !referralCode || isHidden) return null;
  return (
    <Box px="16">
      <ListHeader title={translate('rewardsScreen.bonusPointsTitle')} />
      <CTACard
        title={translate('rewardsScreen.inviteFriendText')}
        ctaLabel={translate('rewardsScreen.inviteFriendButtonTitle')}
        onPressCTA={() => push(AppStackRouteNames.InviteFriend, { referralCode })}
      />
    </Box>
  );
}

type ContentProps = Pick<ReturnType<typeof useRewards>, 'balance' | 'offers' | 'load'>;

const RATING_POINTS = 5;

/** Who has earned something may be asked how they like the app. */
function useRatingRequest(points: number, isBusy: boolean) {
  const { requestAppRating } = useAppRating({ isBusy });
  useEffect(() => {
    if (points >= RATING_POINTS && !isBusy && !getIsCoreApp()) requestAppRating();
  }, [points, isBusy, requestAppRating]);
}

/** The failure of what has never been loaded stands in its place. */
function Content({ balance, offers, load }: ContentProps) {
  const [carouselWidth, setCarouselWidth] = useState(screenWidth);
  const [isInfoModalVisible, setInfoModalVisible] = useState(false);
  const isBalanceHidden = useToggleFeature('HIDE_CURRENT_BALANCE');
  useRatingRequest(balance.points, isInfoModalVisible);
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      // In a browser a screen that is covered by another has no width.
      onLayout={({ nativeEvent }) => setCarouselWidth((width) => nativeEvent.layout.width || width)}
    >
      <Stack gap="12" pb="24">
        {!isBalanceHidden && (
          <Box px="16">
            {isMissing(balance) ? (
              <LoadFailureCard
                title={translate('rewardsScreen.balance')}
                error={balance.error}
                onRetry={load}
              />
            ) : (
              <CurrentBalanceCard
                balance={balance.points}
                showInfoModal={() => setInfoModalVisible(true)}
              />
            )}
          </Box>
        )}
        {isMissing(offers) ? (
          <Box px="16">
            <LoadFailureCard
              title={translate('rewardsScreen.spendPoints')}
              error={offers.error}
              onRetry={load}
            />
          </Box>
        ) : (
          <>
            <InternalOffersCarousel carouselWidth={carouselWidth} />
            <PartnerOffersCarousel carouselWidth={carouselWidth} />
          </>
        )}
        <InviteFriendCard />
      </Stack>
      <RewardsInfoModal
        isInfoModalVisible={isInfoModalVisible}
        setInfoModalVisible={setInfoModalVisible}
      />
    </ScrollView>
  );
}

/** The points that smart charging has earned, and what they buy. */
export function Rewards() {
  const { balance, offers, load, isFirstLoad } = useRewards();
  const isOffline = netInfoStore.use.isInternetReachable() === false;
  const reloads = [balance, offers].filter(({ isLoaded }) => isLoaded);
  useLoadWhenShown(load, Boolean(balance.error || offers.error));
  const error = reloads.find((part) => part.error)?.error ?? null;

  if (isOffline && reloads.length === 0) return <OfflineState onRetryPress={load} />;
  return (
    <ScreenFrame testID="screen-rewards">
      <LargeTitleNavBar title={translate('rewardsScreen.title')} />
      <FailureMessage about={null} error={error} mx="16" mb="16" />
      <Box flex={1}>
        {isFirstLoad ? (
          <LoadingOverlay visible />
        ) : (
          <Content balance={balance} offers={offers} load={load} />
        )}
      </Box>
    </ScreenFrame>
  );
}
