import { type ComponentProps, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Note } from '#/components/Molecules/Note/Note';
import { useDemoMode } from '#/demo/useDemoMode';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import { useIsSmartTabEnabled } from '#/navigation/tabs/useTabBarConfig';
import { areChargersOffered, getEVSEMakesRequest } from '#/redux/evses/slice';
import { selectors } from '#/redux/selectors';
import { carStatusByIdSelector } from '#/redux/statusByCarId/slice';
import { isSteeringHiddenSelector } from '#/redux/userProfile/slice';

/** Users who charge without a plan learn that there could be one. */
export function useIsInvitedToSmartCharging() {
  const canSmartCharge = useSelector(selectors.canSmartCharge);
  const status = useSelector(carStatusByIdSelector);
  const isHidden = useSelector(isSteeringHiddenSelector);
  const hasSmartTab = useIsSmartTabEnabled();
  // Before the first status nobody knows whether it isn't on already.
  const isOff = status?.smart_charge_enabled === false;
  return !canSmartCharge && isOff && !isHidden && hasSmartTab;
}

/** Only whoever lacks a charger has to know which there are. */
function useIsChargerMissing() {
  const dispatch = useDispatch();
  const { isDemoMode } = useDemoMode();
  const isSteerable = useSelector(selectors.isSteerable);
  const isOffered = useSelector(areChargersOffered);
  const status = useSelector(carStatusByIdSelector);
  const isMissing = Boolean(status) && !isSteerable && !isDemoMode;
  useEffect(() => {
    if (isMissing) dispatch(getEVSEMakesRequest());
  }, [dispatch, isMissing]);
  return isMissing && isOffered;
}

type InvitationProps = Pick<ComponentProps<typeof Note>, 'message' | 'onPress' | 'testID'>;

const Invitation = (props: InvitationProps) => (
  <Note
    variant="success"
    shadow={false}
    leadingIcon={{ set: 'regular', name: 'CircleExclamation' }}
    trailingIcon={{ set: 'regular', name: 'ChevronRight' }}
    {...props}
  />
);

/** Says above an empty state what the car needs to have one. */
export function ChargerInvitation() {
  const navigation = useAppStackNavigation();
  if (!useIsChargerMissing()) return null;
  return (
    <Invitation
      message={translate('howYouChargeAtHomeScreen.titleRequired')}
      onPress={() => navigation.navigate(AppStackRouteNames.HowYouChargeAtHome)}
      testID="view-dashboard-chargerBubble"
    />
  );
}

export function SmartChargingInvitation() {
  const navigation = useAppStackNavigation();
  return (
    <Invitation
      message={translate('dashboardScreen.enableSmartCharging')}
      onPress={() =>
        navigation.navigate(AppStackRouteNames.TabStack, { screen: TabRouteNames.Smart })
      }
      testID="view-dashboard-smartChargingBubble"
    />
  );
}
