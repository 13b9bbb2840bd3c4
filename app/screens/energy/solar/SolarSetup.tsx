import { useSelector } from 'react-redux';
import { carStatusByIdSelector } from '#/redux/statusByCarId/slice';
import { useGetSolarSettings } from '../queries';
import { SolarIntro } from './SolarIntro';
import { SolarSettings } from './SolarSettings';
import { TurnOnSmartCharging } from './TurnOnSmartCharging';

/** The way to solar charging, for a user whose panels aren't known. It needs smart charging. */
export function SolarSetup() {
  const isSmart = useSelector(carStatusByIdSelector)?.smart_charge_enabled;
  // Another phone may have told of them meanwhile.
  if (Number(useGetSolarSettings().data?.capacity)) return <SolarSettings />;
  return isSmart ? <SolarIntro /> : <TurnOnSmartCharging />;
}
