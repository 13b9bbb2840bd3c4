import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { GenericCarousel } from '#/components/Organisms/GenericCarousel/GenericCarousel';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import {
  getProgramDetailRequest,
  postJoinProgramTierRequest,
  userProgramDetailDataSelector,
  userProgramParticipationAgreementDataSelector,
} from '#/redux/config/slice';
import type { ProgramTier } from '#/redux/config/types';
import { isSaving } from '#/redux/saving';
import { BRAND_COLOUR } from '#/theme/brandColour';
import { useMount } from '#/utils/hooks/useMount';
import { useJoinTier } from './changes';
import { MissingProgram } from './MissingProgram';
import { ProgramNavBar } from './ProgramNavBar';
import { ProgramTierCard } from './ProgramTierCard';

const CARD_WIDTH = 80;

type TiersProps = { tiers: ProgramTier[]; onSwipe: (position: number) => void };

const Tiers = ({ tiers, onSwipe }: TiersProps) => {
  const navigation = useAppStackNavigation();
  const { ProgramTierAdditionalInformation } = AppStackRouteNames;
  return (
    <ScrollView
      alwaysBounceVertical={false}
      contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', paddingVertical: 16 }}
    >
      <GenericCarousel
        data={tiers}
        renderItem={({ item: tier }) => (
          <ProgramTierCard
            tier={tier}
            onMoreInformationPressed={() =>
              navigation.navigate(ProgramTierAdditionalInformation, { tier })
            }
          />
        )}
        itemPctWidth={CARD_WIDTH}
        inactiveSlideScale={0.8}
        loops={false}
        onSwipe={onSwipe}
        withPagination
        dotStyle={{ backgroundColor: BRAND_COLOUR }}
        testID="carousel-tiers"
      />
    </ScrollView>
  );
};

const NoTiers = () => (
  <Text variant="body.regular" textAlign="center" testID="text-tiers-none">
    {translate('programTierSelection.listScreen.empty')}
  </Text>
);

/** The tiers of the program that are open to the user, to choose one. */
export function ProgramTierSelectionList() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const program = useSelector(userProgramDetailDataSelector);
  const tiers = program?.program_config.program_tiers ?? [];
  const agreement = useSelector(userProgramParticipationAgreementDataSelector);
  const isJoining = useSelector(isSaving(postJoinProgramTierRequest));
  const joinTier = useJoinTier();
  const [position, setPosition] = useState(0);
  // The list may have become shorter.
  const tier = tiers[Math.min(position, tiers.length - 1)];
  useMount(() => {
    dispatch(getProgramDetailRequest());
  });

  const select = () => {
    const { ProgramParticipationAgreement, ProgramTierConfirmation } = AppStackRouteNames;
    if (agreement && !agreement.user_has_agreed) {
      const params = { forcingSignature: false, tierId: tier.id };
      navigation.navigate(ProgramParticipationAgreement, params);
      return;
    }
    joinTier(tier.id, () => {
      if (navigation.isFocused()) navigation.navigate(ProgramTierConfirmation);
    });
  };

  return (
    <ScreenFrame testID="screen-tiers">
      <ProgramNavBar hasBackButton />
      <Box flex={1} justifyContent="center">
        {program === undefined && <MissingProgram />}
        {program !== undefined && !tier && <NoTiers />}
        {tier && <Tiers tiers={tiers} onSwipe={setPosition} />}
        <LoadingOverlay visible={isJoining} testID="loading-tiers" />
      </Box>
      {tier && (
        <StickyBottomNav withShadow={false}>
          <Button
            variant="filled"
            action="primary"
            label={translate('programTierSelection.listScreen.select')}
            loading={isJoining}
            onPress={select}
            testID="button-tiers-select"
          />
        </StickyBottomNav>
      )}
    </ScreenFrame>
  );
}
