import { useDispatch, useSelector } from 'react-redux';
import { SubHeading } from '#/components/Atoms/Text/SubHeading';
import { APP_CONFIG } from '#/config/appConfig';
import {
  carsSelector,
  getActiveCarName,
  getSelectedCarById,
  selectNextCar,
} from '#/redux/carsById/slice';
import { CarPicker } from '#/screens/dashboard/cars/CarPicker';

/** Whose figures the screen shows. */
export function CarSection() {
  const dispatch = useDispatch();
  const cars = useSelector(carsSelector);
  const currentCarId = useSelector(getSelectedCarById);
  const name = useSelector(getActiveCarName);

  if (!name) return null;
  if (APP_CONFIG.MULTIPLE_CARS_ENABLED) {
    return (
      <SubHeading numberOfLines={1} testID="carName">
        {name}
      </SubHeading>
    );
  }
  const showNext = () => {
    if (currentCarId && cars) dispatch(selectNextCar({ cars, currentCarId }));
  };
  return (
    <CarPicker
      carName={name}
      onCarPress={showNext}
      disabled={cars?.length === 1}
      showSelectionArrow={(cars?.length ?? 0) > 1}
      asSubHeading
      showSingleLine
      testID="carPicker"
    />
  );
}
