/*
 * Lists the last reported state of the car and the charger as rows that lead to their detail
 * screens. The hook supplies the rows already formatted, and each appears only if the hook gives
 * one. The car's id comes from the status in the store instead, and is needed to select the car
 * before its settings open. Without hardware data the card renders nothing.
 */
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { ListItem, ListItemChevron } from '#/components/Molecules/ListItem/ListItem';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import { userSelectCar } from '#/redux/carsById/slice';
import { carStatusByIdSelector } from '#/redux/statusByCarId/slice';
import { type HardwareRow, useTransformHardwareState } from './hardwareState';

type RowProps = { title: string; row: HardwareRow; onPress: () => void; testID: string };

const Row = ({ title, row, onPress, testID }: RowProps) => (
  <ListItem
    title={title}
    boldSubtitle={row.formattedState}
    subtitle={row.formattedLastUpdated}
    trailingComponent={<ListItemChevron set="solid" additionalIcon={row.additionalIcon} />}
    onPress={onPress}
    testID={testID}
  />
);

const FROM_DASHBOARD = { fromScene: TabRouteNames.Dashboard };

/** What the car and the home charger have last reported. */
export function HardwareStateCard() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const status = useSelector(carStatusByIdSelector);
  const hardware = useTransformHardwareState();
  // All hooks are called above this return, so their order stays the same when the data comes or
  // goes.
  if (!hardware) return null;
  const openCar = () => {
    // A press does nothing while the status has no vehicle id, as there would be no car to select.
    if (!status?.vehicle_id) return;
    // The selection is dispatched first, so the settings screen isn't opened ahead of it.
    dispatch(userSelectCar({ selectedCarId: status.vehicle_id }));
    navigation.navigate(AppStackRouteNames.CarSettings, FROM_DASHBOARD);
  };
  const text = 'dashboardScreen.chargingStatusCard.hardwareStateCard';
  return (
    <Box background="cards.contentCard.fill" borderRadius="cards.default">
      <Stack divider>
        {hardware.vehicle && (
          <Row
            title={translate(`${text}.vehicle.title`)}
            row={hardware.vehicle}
            onPress={openCar}
            testID="vehicle-status-card"
          />
        )}
        {hardware.charger && (
          <Row
            title={translate(`${text}.charger.title`)}
            row={hardware.charger}
            onPress={() => navigation.navigate(AppStackRouteNames.ChargerDetails, FROM_DASHBOARD)}
            testID="charger-status-card"
          />
        )}
      </Stack>
    </Box>
  );
}
