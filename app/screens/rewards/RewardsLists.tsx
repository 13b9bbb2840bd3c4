import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { FlatList } from '#/components/Molecules/ScreenFrame/scrollers';
import { translate } from '#/i18n/translator';
import { rewardsPartnerOffersSelector, rewardsSpendOffersSelector } from '#/redux/rewards/slice';
import type { RewardOffer } from '#/redux/rewards/types';
import { renderRewardCarouselItem, rewardsKeyExtractor } from './RewardCard';
import { isMissing, useLoadedRewards } from './useRewards';

const RewardsListItemSeparator = () => <Box height={8} />;

type RewardsListProps = { title: string; offers: RewardOffer[] };

function RewardsList({ title, offers }: RewardsListProps) {
  const { offers: all, load, isFirstLoad } = useLoadedRewards();
  return (
    <ScreenFrame>
      <NavBar hasBackButton title={title} />
      {isMissing(all) ? (
        <LoadFailure error={all.error} onRetry={load} />
      ) : (
        <FlatList
          data={offers}
          keyExtractor={rewardsKeyExtractor}
          renderItem={renderRewardCarouselItem}
          ItemSeparatorComponent={RewardsListItemSeparator}
          contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 24 }}
        />
      )}
      <LoadingOverlay visible={isFirstLoad} />
    </ScreenFrame>
  );
}

export const InternalRewardsList = () => (
  <RewardsList
    title={translate('rewardsScreen.spendPoints')}
    offers={useSelector(rewardsSpendOffersSelector)}
  />
);

export const PartnerRewardsList = () => (
  <RewardsList
    title={translate('rewardsScreen.partnerOffers')}
    offers={useSelector(rewardsPartnerOffersSelector)}
  />
);
