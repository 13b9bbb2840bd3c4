import { FlatList } from 'react-native';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { translate } from '#/i18n/translator';
import { rewardsPartnerOffersSelector, rewardsSpendOffersSelector } from '#/redux/rewards/slice';
import type { RewardOffer } from '#/redux/rewards/types';
import { renderRewardCarouselItem, rewardsKeyExtractor } from './RewardCard';

const RewardsListItemSeparator = () => <Box height={8} />;

type RewardsListProps = { title: string; offers: RewardOffer[] };

const RewardsList = ({ title, offers }: RewardsListProps) => (
  <ScreenFrame>
    <NavBar hasBackButton title={title} />
    <FlatList
      data={offers}
      keyExtractor={rewardsKeyExtractor}
      renderItem={renderRewardCarouselItem}
      ItemSeparatorComponent={RewardsListItemSeparator}
      contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 24 }}
    />
  </ScreenFrame>
);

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
