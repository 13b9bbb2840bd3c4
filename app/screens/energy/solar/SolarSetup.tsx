import { useSelector } from 'react-redux';
import { carStatusByIdSelector } from '#/redux/statusByCarId/slice';
import { SolarIntro } from './SolarIntro';
import { TurnOnSmartCharging } from './TurnOnSmartCharging';

/** The way to solar charging, for a user whose panels aren't known. It needs smart charging. */
export const SolarSetup = () =>
  useSelector(carStatusByIdSelector)?.smart_charge_enabled ? (
    <SolarIntro />
  ) : (
    <TurnOnSmartCharging />
  );
