import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListFact } from '#/components/Molecules/ListItem/ListFact';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { OnboardingContainer } from '#/components/Organisms/OnboardingContainer/OnboardingContainer';
import { images } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { navigate } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { useScreenBack } from '#/navigation/useScreenBack';
import type { HomeBatteryRecord } from '../types';
import { useGetHomeBattery } from './queries';

const BatteryCard = ({ battery }: { battery?: HomeBatteryRecord | null }) => (
  <CardList>
    <ListFact title={translate('homeBattery.make')} value={battery?.model?.make?.name} />
    <ListFact title={translate('homeBattery.model')} value={battery?.model?.name} />
  </CardList>
);

export function BatteryDetails() {
  const navigation = useAppStackNavigation();
  const { data: battery, isLoading, isLoadingError, error, refetch } = useGetHomeBattery();
  return (
    <ScreenFrame>
      <NavBar hasBackButton title={translate('homeBattery.detailsTitle')} />
      <ScrollView contentContainerStyle={{ paddingHorizontal: 16, paddingTop: 8 }}>
        {isLoadingError && <LoadFailure error={error} onRetry={refetch} />}
        {battery && (
          <>
            <BatteryCard battery={battery} />
            <Box alignItems="center">
              <Button
                variant="text"
                action="primary"
                label={translate('homeBattery.update')}
                onPress={() => navigation.push(AppStackRouteNames.SelectBatteryMake)}
                testID="battery-update"
              />
            </Box>
          </>
        )}
      </ScrollView>
      <LoadingOverlay visible={isLoading} />
    </ScreenFrame>
  );
}

/** Closes the lists and forms that led here. */
const openSettings = () => navigate(AppStackRouteNames.SolarSettings);

const Footer = () => (
  <Button
    variant="filled"
    action="primary"
    label={translate('homeBattery.buttonTitle')}
    onPress={openSettings}
    testID="battery-success-continue"
  />
);

/** Confirms the battery that was just saved. */
export function CreateBatterySuccess() {
  const { data: battery, isLoading } = useGetHomeBattery();
  const { name, make } = battery?.model ?? {};
  useScreenBack(openSettings);
  return (
    <OnboardingContainer
      onBackPress={openSettings}
      imageSource={images.tick}
      headline={translate('homeBattery.successTitle')}
      title={`${make?.name ?? ''} ${name ?? ''}`.trim()}
      loading={isLoading}
      FooterComponent={Footer}
    >
      <BatteryCard battery={battery} />
    </OnboardingContainer>
  );
}
