import { Stack } from '#/components/Atoms/Stack/Stack';
import { BottomModal } from '#/components/legacy/BottomModal/BottomModal';
import { Tile } from '#/components/Molecules/Tile/Tile';
import { type TranslationKey, translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { getCurrentScene } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';

type Method = { label: TranslationKey; testID: string };

/** In the order in which they are offered. */
const METHODS = {
  SelectSupplier: { label: 'addTariffMethods.selectFromList', testID: 'select-from-a-list' },
  TariffEmailYourBill: { label: 'addTariffMethods.emailBill', testID: 'email-my-energy-bill' },
  CreateCustomTariff: { label: 'addTariffMethods.addManually', testID: 'add-my-rate-manually' },
} satisfies Record<string, Method>;

type Destination = keyof typeof METHODS;

const LISTS: string[] = [AppStackRouteNames.SelectSupplier, AppStackRouteNames.SelectTariff];

/** A sheet that is still closing would hide the next screen on an iPhone. */
const CLOSING_TIME = 250;

type AddTariffMethodsProps = {
  visible: boolean;
  closeModal: () => void;
  destinations: Destination[];
  /** The supplier that is known already: its tariffs take the place of the list of suppliers. */
  supplierId?: string;
};

/** Other ways to tell us the tariff than the one that the user is on. */
export function AddTariffMethods(props: AddTariffMethodsProps) {
  const { visible, closeModal, destinations, supplierId } = props;
  const navigation = useAppStackNavigation();

  const open = (destination: Destination) => {
    if (destination === 'SelectSupplier') {
      if (supplierId) navigation.navigate(AppStackRouteNames.SelectTariff, { supplierId });
      else navigation.navigate(AppStackRouteNames.SelectSupplier);
      return;
    }
    // From a list the user may want to go back to it; one form gives way to the other.
    const isOnList = LISTS.includes(getCurrentScene() ?? '');
    navigation[isOnList ? 'navigate' : 'replace'](destination, { supplierId });
  };

  return (
    <BottomModal
      visible={visible}
      closeModal={closeModal}
      withCloseIcon
      title={translate('addTariffMethods.title')}
      testID="add-tariff-methods-modal"
    >
      <Stack gap="16">
        {(Object.keys(METHODS) as Destination[])
          .filter((destination) => destinations.includes(destination))
          .map((destination) => (
            <Tile
              key={destination}
              title={translate(METHODS[destination].label)}
              onPress={() => {
                closeModal();
                setTimeout(() => open(destination), CLOSING_TIME);
              }}
              testID={METHODS[destination].testID}
            />
          ))}
      </Stack>
    </BottomModal>
  );
}
