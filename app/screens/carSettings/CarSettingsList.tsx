/*
 * Lists the user's cars, opens the settings of the one that is tapped and offers to add another.
 * Everything shown comes from the cars slice of the store. While the list is missing, the screen
 * shows the loading overlay or a failure with a retry; once it is there, the rows stay, even if a
 * later request sets an error. A tapped row hands its car over through the store, not through
 * route parameters, and the add button starts the set-up with this screen as its origin.
 */
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '#/components/Atoms/Button/Button';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListItem, ListItemChevron } from '#/components/Molecules/ListItem/ListItem';
import { ListItemButton } from '#/components/Molecules/ListItem/ListItemButton';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import {
  carsByIdRequest,
  carsByIdSelector,
  getCarDetail,
  userSelectCar,
} from '#/redux/carsById/slice';
import type { Car } from '#/redux/carsById/types';
import { evSetupStart } from '#/redux/evSetup/slice';

type CarRowProps = { car: Car; isCurrent: boolean };

function CarRow({ car, isCurrent }: CarRowProps) {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  // Either name may be missing, so the empty ones are filtered out before joining: Tesla and Model
  // Y give "Tesla · Model Y", while a make alone stands without a stray dot. The current car shows
  // the active label instead.
  const kind = [getCarDetail(car, 'make').name, getCarDetail(car, 'model').name];
  const open = () => {
    // The selection has to be in the store before the push, because the settings find their car
    // there and would otherwise open on the one selected before.
    dispatch(userSelectCar({ selectedCarId: car.id }));
    navigation.push(AppStackRouteNames.CarSettings);
  };
  return (
    <ListItem
      title={car.description}
      subtitle={
        isCurrent ? translate('carSettingsList.activeCar') : kind.filter(Boolean).join(' · ')
      }
      onPress={open}
      trailingComponent={
        car.virtual_key?.has_virtual_key === false ? (
          <ListItemButton action="caution" label={translate('carSettingsList.pairVehicle')} />
        ) : (
          <ListItemChevron />
        )
      }
      testID={`row-car-${car.id}`}
    />
  );
}

/** The user's cars, each leading to its settings. */
export function CarSettingsList() {
  const dispatch = useDispatch();
  const { cars, error, fetching, selectedCarById } = useSelector(carsByIdSelector);
  // A list that hasn't loaded counts as zero cars, so the title stays singular until at least two
  // are known.
  const hasSeveral = (cars?.length ?? 0) > 1;
  return (
    <ScreenFrame>
      <NavBar
        hasBackButton
        title={translate(hasSeveral ? 'carSettingsList.titlePlural' : 'carSettingsList.title')}
      />
      <ScrollView contentContainerStyle={{ paddingHorizontal: 16 }}>
        {cars && (
          <CardList>
            {cars.map((car) => (
              <CarRow key={car.id} car={car} isCurrent={car.id === selectedCarById} />
            ))}
          </CardList>
        )}
        {!cars && error && (
          <LoadFailure error={error} onRetry={() => dispatch(carsByIdRequest())} />
        )}
      </ScrollView>
      {APP_CONFIG.ADD_CAR_ENABLED && cars && (
        <StickyBottomNav withShadow={false}>
          <Button
            variant="filled"
            action="primary"
            label={translate('dashboardScreen.carSelectorModal.addCarModalContent.button')}
            leadingIcon={{ set: 'solid', name: 'CirclePlus' }}
            onPress={() =>
              dispatch(evSetupStart({ triggeredFrom: AppStackRouteNames.CarSettingsList }))
            }
            testID="add-car-button"
          />
        </StickyBottomNav>
      )}
      <LoadingOverlay visible={!cars && fetching} />
    </ScreenFrame>
  );
}
