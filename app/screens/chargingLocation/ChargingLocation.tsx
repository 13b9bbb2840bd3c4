import { Button } from '#/components/Atoms/Button/Button';
import { Header1 } from '#/components/legacy/Header1/Header1';
import { LocationCard } from '#/components/Molecules/LocationCard/LocationCard';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { translate } from '#/i18n/translator';
import { useOpenSettings } from '#/navigation/tabs/useOpenSettings';
import { useScreenBack } from '#/navigation/useScreenBack';

/** What the two screens of the charger's place have in common. */
export const ChargingLocation = {
  /** Back leads to the settings, wherever the screen was opened from. */
  Header: () => {
    const openSettings = useOpenSettings();
    useScreenBack(openSettings);
    return <NavBar hasBackButton onBackPress={openSettings} testIDBackButton="back-button" />;
  },
  Title: () => <Header1 alignLeft title={translate('chargingLocationScreen.title')} />,
  MapCard: LocationCard,
  UpdateLocationButton: ({ onPress }: { onPress: () => void }) => (
    <Button
      variant="filled"
      action="primary"
      label={translate('chargingLocationScreen.buttonTitle')}
      onPress={onPress}
    />
  ),
};
