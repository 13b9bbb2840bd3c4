import { useEffect } from 'react';
import { Button } from '#/components/Atoms/Button/Button';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListFact } from '#/components/Molecules/ListItem/ListFact';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { OnboardingContainer } from '#/components/Organisms/OnboardingContainer/OnboardingContainer';
import { translate } from '#/i18n/translator';
import { navigate } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { useScreenBack } from '#/navigation/useScreenBack';
import { useSolar } from '../queries';

const openSettings = () =>
  navigate(AppStackRouteNames.SolarSettings, { scene: AppStackRouteNames.CreateInverterSuccess });

const Footer = () => (
  <Button
    variant="filled"
    action="primary"
    label={translate('Continue')}
    onPress={openSettings}
    testID="inverter-success-continue"
  />
);

/** Confirms the inverter that was just linked. Without one there is nothing to confirm. */
export function CreateInverterSuccess() {
  const { inverter, inverterDetails, isLoading, error } = useSolar();
  const isMissing = !isLoading && !inverter;
  useEffect(() => {
    if (!isMissing) return;
    openSettings();
    SnackbarProvider.showFailure(error);
  }, [isMissing, error]);
  useScreenBack(openSettings);
  if (isMissing) return null;

  const { name, make } = inverterDetails?.model ?? inverter?.model ?? {};
  const makeName = make?.name ?? '';
  return (
    <OnboardingContainer
      onBackPress={openSettings}
      illustrationProps={{
        name: 'SolarThick',
        width: 124,
        height: 124,
        background: 'appBackground.fill',
      }}
      headline={translate('solarInverter.successTitle')}
      title={`${makeName} ${name ?? ''}`.trim()}
      loading={isLoading}
      FooterComponent={Footer}
    >
      <CardList>
        <ListFact title={translate('solarInverter.make')} value={makeName} />
        <ListFact title={translate('solarInverter.model')} value={name} />
      </CardList>
    </OnboardingContainer>
  );
}
