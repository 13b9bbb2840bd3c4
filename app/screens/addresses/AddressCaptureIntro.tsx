import { Button } from '#/components/Atoms/Button/Button';
import { LargeHeaderText } from '#/components/Molecules/LargeHeaderText/LargeHeaderText';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { translate } from '#/i18n/translator';
import {
  useAddressCaptureOnboardingNavigation,
  useAddressCaptureSettingsNavigation,
} from '#/navigation/hooks';
import {
  AddressCaptureOnboardingRouteNames,
  AddressCaptureSettingsRouteNames,
} from '#/navigation/routeNames';
import { hasPrefilledAddress, usePrefilledAddress } from './prefilledAddress';
import { useFetchAddress } from './queries';
import { useHallixAccountLocation } from './useHallixAccountLocation';

type IntroProps = { onContinuePress: () => void; isLoading?: boolean };

/** Why the home address matters. */
const AddressCaptureIntro = ({ onContinuePress, isLoading }: IntroProps) => (
  <ScreenFrame>
    <NavBar hasBackButton />
    <ScrollView alwaysBounceVertical={false}>
      <LargeHeaderText
        icon={{ set: 'regular', name: 'HouseChimney', size: 'sizing.40' }}
        title={translate('locationSetup.title')}
        titleVariant="title.sm"
        body={translate('locationSetup.subtitle')}
        containerProps={{ px: '8' }}
      />
    </ScrollView>
    <StickyBottomNav withShadow={false}>
      <Button
        variant="filled"
        action="primary"
        label={translate('Continue')}
        loading={isLoading}
        onPress={onContinuePress}
        testID="need-help-button"
      />
    </StickyBottomNav>
  </ScreenFrame>
);

/** An address that a partner has sent needs no search, nor one that still lacks its place. */
export function OnboardingAddressCaptureIntro() {
  useHallixAccountLocation();
  const { navigate } = useAddressCaptureOnboardingNavigation();
  const { Form, Suggested } = AddressCaptureOnboardingRouteNames;
  const { address, place, isLoading } = useFetchAddress();
  const isUnplaced = address.address1 !== '' && !place;
  const isKnown = hasPrefilledAddress(usePrefilledAddress()) || isUnplaced;
  return (
    <AddressCaptureIntro
      isLoading={isLoading}
      onContinuePress={() => navigate(isKnown ? Form : Suggested)}
    />
  );
}

/** Gives way to the search, so that going back from there passes it over. */
export function SettingsAddressCaptureIntro() {
  useHallixAccountLocation();
  const { replace } = useAddressCaptureSettingsNavigation();
  const { Suggested } = AddressCaptureSettingsRouteNames;
  return <AddressCaptureIntro onContinuePress={() => replace(Suggested)} />;
}
