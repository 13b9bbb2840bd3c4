import { useSelector } from 'react-redux';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { HTMLView } from '#/components/Molecules/HTMLView/HTMLView';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { currentProgramTierSelector, userProgramDetailSelector } from '#/redux/config/slice';
import type { ProgramTier } from '#/redux/config/types';
import { ProgramNavBar } from './ProgramNavBar';

/** All that there is to know of a tier. */
export function TierDetails({ tier }: { tier: ProgramTier }) {
  const navigation = useAppStackNavigation();
  const program = useSelector(userProgramDetailSelector)?.program_config;
  return (
    <ScreenFrame testID="screen-tier-details">
      <ProgramNavBar hasBackButton testIDBackButton="nav-back-button" />
      <ScrollView tabIndex={0} contentContainerStyle={{ padding: 24, gap: 16 }}>
        <Text variant="title.sm" textAlign="center" color="text.link.fill">
          {program?.display_name}
        </Text>
        <Text variant="title.xs" textAlign="center" accessibilityRole="header">
          {tier.display_name}
        </Text>
        <HTMLView value={tier.description_long ?? ''} />
      </ScrollView>
      <StickyBottomNav withShadow={false}>
        <Button
          variant="filled"
          action="primary"
          label={translate('programTierSelection.additionalInfo.ok')}
          onPress={navigation.goBack}
        />
      </StickyBottomNav>
    </ScreenFrame>
  );
}

/** A tier that may still be chosen. */
export const ProgramTierAdditionalInformation = () => (
  <TierDetails tier={useAppRoute<'ProgramTierAdditionalInformation'>().params.tier} />
);

/** The user's own tier, also one that nobody can choose any more. */
export function ProgramTierSelected() {
  const tier = useSelector(currentProgramTierSelector);
  return tier ? <TierDetails tier={tier} /> : null;
}
