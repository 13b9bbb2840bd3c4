import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import { ListHeader } from '#/components/Molecules/ListItem/ListHeader';
import { ListItemButton } from '#/components/Molecules/ListItem/ListItemButton';
import { GenericCarousel } from '#/components/Organisms/GenericCarousel/GenericCarousel';
import { translate } from '#/i18n/translator';
import { push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { rewardsPartnerOffersSelector, rewardsSpendOffersSelector } from '#/redux/rewards/slice';
import type { RewardOffer } from '#/redux/rewards/types';
import { useToggleFeature } from '#/redux/userProfile/useToggleFeature';
import { renderRewardCarouselItem } from './RewardCard';

const EmptyRewardItem = () => (
  <Box
    height={170}
    mx="16"
    px="16"
    gap="4"
    alignItems="center"
    justifyContent="center"
    borderWidth="sm"
    borderColor="neutral.7"
    borderRadius="cards.default"
    style={{ borderStyle: 'dashed' }}
  >
    <Text variant="body.semibold" textAlign="center">
      {translate('rewardsScreen.emptyItemTitle')}
    </Text>
    <Text variant="body.regular" textAlign="center">
      {translate('rewardsScreen.emptyItemDescription')}
    </Text>
  </Box>
);

type RewardsCarouselProps = {
  sectionHeaderTitle: string;
  data: RewardOffer[];
  width: number;
  testId: string;
  showAllOffers: () => void;
};

function RewardsCarousel(props: RewardsCarouselProps) {
  const { sectionHeaderTitle, data, width, testId, showAllOffers } = props;
  const seeAll = translate('rewardsScreen.seeAll');
  return (
    <Box>
      <Box px="16">
        <ListHeader
          title={sectionHeaderTitle}
          trailingComponent={
            data.length > 0 && (
              <ListItemButton
                label={seeAll}
                accessibilityLabel={`${seeAll}: ${sectionHeaderTitle}`}
                onPress={showAllOffers}
                testID={`${testId}-seeAll`}
              />
            )
          }
        />
      </Box>
      {data.length > 0 ? (
        <GenericCarousel
          data={data}
          renderItem={renderRewardCarouselItem}
          width={width}
          itemWidth={Math.min(width - 32, 500)}
          inactiveSlideScale={0.94}
          loops={false}
          testID={testId}
        />
      ) : (
        <EmptyRewardItem />
      )}
    </Box>
  );
}

type OffersCarouselProps = { carouselWidth: number };

/** What points buy. */
export function InternalOffersCarousel({ carouselWidth }: OffersCarouselProps) {
  const offers = useSelector(rewardsSpendOffersSelector);
  if (useToggleFeature('HIDE_SPEND_POINTS')) return null;
  return (
    <RewardsCarousel
      sectionHeaderTitle={translate('rewardsScreen.spendPoints')}
      data={offers}
      width={carouselWidth}
      testId="carousel-internalOffers"
      showAllOffers={() => push(AppStackRouteNames.InternalRewardsList)}
    />
  );
}

export const PartnerOffersCarousel = ({ carouselWidth }: OffersCarouselProps) => (
  <RewardsCarousel
    sectionHeaderTitle={translate('rewardsScreen.partnerOffers')}
    data={useSelector(rewardsPartnerOffersSelector)}
    width={carouselWidth}
    testId="carousel-partnerOffers"
    showAllOffers={() => push(AppStackRouteNames.PartnerRewardsList)}
  />
);
