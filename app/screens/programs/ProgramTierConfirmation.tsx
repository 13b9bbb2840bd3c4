import { useDispatch, useSelector } from 'react-redux';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { currentProgramTierSelector, userProgramDetailDataSelector } from '#/redux/config/slice';
import { exitOnboarding } from '#/redux/onboarding/slice';
import { ProgramNavBar } from './ProgramNavBar';
import { TierLogo } from './TierLogo';

type BodyProps = { descriptionLong?: string; onLinkPress: () => void };

/** Says where to read more of the tier. */
export const ProgramTierConfirmationBody = ({ descriptionLong, onLinkPress }: BodyProps) => (
  <Text variant="body.regular" textAlign="center">
    {descriptionLong ? (
      <>
        {translate('programTierSelection.confirmScreen.learnMoreLink.1')}
        <Text
          variant="body.regular"
          color="text.link.fill"
          accessibilityRole="link"
          onPress={onLinkPress}
        >
          {translate('programTierSelection.confirmScreen.learnMoreLink.2')}
        </Text>
        {translate('programTierSelection.confirmScreen.learnMoreLink.3')}
      </>
    ) : (
      translate('programTierSelection.confirmScreen.learnMoreNoLink')
    )}
  </Text>
);

/** Thanks for joining, and leads into the app. */
export function ProgramTierConfirmation() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const program = useSelector(userProgramDetailDataSelector);
  const tier = useSelector(currentProgramTierSelector);
  if (!program || !tier) return null;
  return (
    <ScreenFrame testID="screen-tier-confirmation">
      <ProgramNavBar />
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={{
          flexGrow: 1,
          alignItems: 'center',
          justifyContent: 'center',
          padding: 24,
          gap: 16,
        }}
      >
        <Text variant="title.md" textAlign="center" accessibilityRole="header">
          {translate('programTierSelection.confirmScreen.title')}
        </Text>
        <Text variant="body.regular" textAlign="center">
          {translate('programTierSelection.confirmScreen.subtitle')}
        </Text>
        <TierLogo uri={tier.logo_svg} />
        <Text variant="title.sm" textAlign="center" color="text.link.fill">
          {program.program_config.display_name}
        </Text>
        <Text variant="title.xs" textAlign="center">
          {tier.display_name}
        </Text>
        <ProgramTierConfirmationBody
          descriptionLong={tier.description_long}
          onLinkPress={() =>
            navigation.navigate(AppStackRouteNames.ProgramTierAdditionalInformation, { tier })
          }
        />
      </ScrollView>
      <StickyBottomNav withShadow={false}>
        <Button
          variant="filled"
          action="primary"
          label={translate(
            tier.smartcharging_enabled
              ? 'programTierSelection.confirmScreen.ctaSmartCharging'
              : 'programTierSelection.confirmScreen.ctaNonSmart',
          )}
          onPress={() => dispatch(exitOnboarding())}
          testID="button-tier-start"
        />
      </StickyBottomNav>
    </ScreenFrame>
  );
}
