import { Fragment } from 'react';
import { Image } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Divider } from '#/components/Atoms/Divider/Divider';
import { Icon, type IconDescriptor } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingCheckAnimation } from '#/components/legacy/Animations/animations';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { APP_CONFIG } from '#/config/appConfig';
import { images } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { TabRouteNames } from '#/navigation/routeNames';
import { carsByIdSelect, carsSelector, getSelectedCarById } from '#/redux/carsById/slice';
import type { Car } from '#/redux/carsById/types';
import { evSetupStart } from '#/redux/evSetup/slice';
import { getCarStatusFetching } from '#/redux/statusByCarId/slice';
import {
  getVehicleDatabase,
  vehicleDatabaseRequest,
  vehicleDatabaseSelector,
} from '#/redux/vehicleDatabase/slice';
import { useMount } from '#/utils/hooks/useMount';

const PLUS: IconDescriptor = { set: 'regular', name: 'CirclePlus' };

function useAddCar() {
  const dispatch = useDispatch();
  return () => {
    BottomModalProvider.hide();
    dispatch(evSetupStart({ triggeredFrom: TabRouteNames.Dashboard }));
  };
}

const AddCarModalContent = ({ onAdd }: { onAdd: () => void }) => (
  <Box alignItems="center" gap="16" testID="add-car-modal-content">
    {images.addMultipleEvs && (
      <Image
        source={images.addMultipleEvs}
        resizeMode="contain"
        style={{ width: 160, height: 160 }}
      />
    )}
    <Text variant="title.xs" textAlign="center">
      {translate('dashboardScreen.carSelectorModal.addCarModalContent.title')}
    </Text>
    <Text variant="body.regular" textAlign="center">
      {translate('dashboardScreen.carSelectorModal.addCarModalContent.subtitle')}
    </Text>
    <Box direction="row">
      <Button
        variant="filled"
        action="primary"
        label={translate('dashboardScreen.carSelectorModal.addCarModalContent.button')}
        leadingIcon={PLUS}
        onPress={onAdd}
        testID="add-car-button"
      />
    </Box>
  </Box>
);

const AddNewCarListFooter = ({ onAdd }: { onAdd: () => void }) =>
  APP_CONFIG.ADD_CAR_ENABLED ? (
    <ListItem
      title={translate('dashboardScreen.carSelectorModal.addCarModalContent.button')}
      leadingComponent={<Icon {...PLUS} />}
      onPress={onAdd}
      testID="add-car-button"
    />
  ) : null;

function CarSelectorItem({ item }: { item: Car }) {
  const dispatch = useDispatch();
  const { makes } = useSelector(getVehicleDatabase);
  const isSelected = useSelector(getSelectedCarById) === item.id;
  const isLoading = useSelector(getCarStatusFetching);
  const icon = makes.find(({ id }) => id === item.trim?.model?.make?.id)?.icon;
  const select = () => {
    BottomModalProvider.hide();
    dispatch(carsByIdSelect({ carId: item.id }));
  };
  return (
    <ListItem
      title={item.description}
      leadingComponent={
        <Image
          source={icon ? { uri: icon } : images.evCar}
          resizeMode="contain"
          style={{ width: 40, height: 32 }}
          testID="make-image"
        />
      }
      trailingComponent={
        isSelected &&
        (isLoading ? (
          <LoadingCheckAnimation style={{ width: 32 }} testID="loading-check-animation" />
        ) : (
          <Icon set="regular" name="Check" testID="tick-icon" />
        ))
      }
      onPress={select}
      checked={isSelected}
      testID="car-item"
    />
  );
}

/** The pictures of the makes come with the cars on the market, which nothing else here needs. */
function useLoadPictures() {
  const dispatch = useDispatch();
  const { database, fetching } = useSelector(vehicleDatabaseSelector);
  useMount(() => {
    if (database.makes.length === 0 && !fetching) dispatch(vehicleDatabaseRequest());
  });
}

function CarList({ cars, onAdd }: { cars: Car[]; onAdd: () => void }) {
  useLoadPictures();
  return (
    <Box testID="list-car-selector">
      {cars.map((car, index) => (
        <Fragment key={car.id}>
          {index > 0 && <Divider />}
          <CarSelectorItem item={car} />
        </Fragment>
      ))}
      <AddNewCarListFooter onAdd={onAdd} />
    </Box>
  );
}

/** The user's cars, and the way to another one. */
export function CarSelectorModal() {
  const cars = useSelector(carsSelector) ?? [];
  const addCar = useAddCar();
  if (cars.length === 0) return null;
  if (APP_CONFIG.ADD_CAR_ENABLED && cars.length === 1) return <AddCarModalContent onAdd={addCar} />;
  return <CarList cars={cars} onAdd={addCar} />;
}
