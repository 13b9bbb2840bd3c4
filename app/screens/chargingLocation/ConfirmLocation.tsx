import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { useAppRoute } from '#/navigation/hooks';
import { popTo, push, replaceFrom } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import {
  getLocationSuccess,
  searchLocationRequest,
  searchLocationUnmount,
} from '#/redux/locationSearch/slice';
import { mapLocationSearchProps } from '#/redux/viewData';
import { SelectLocationFromMap } from './SelectLocationFromMap';
import { Search } from './search/Search';
import { toSearchedLocation } from './search/toSearchedLocation';

/** Shows the saved place in the settings, without the screens that have led to it. */
const openChargingLocations = () => {
  const { ChargingLocations, ConfirmLocation: Confirm, LocationSearch } = AppStackRouteNames;
  replaceFrom([ChargingLocations, LocationSearch, Confirm], ChargingLocations, {
    isHomeLocationUpdated: true,
  });
};

/** The map on which the home charger is placed, with a search that jumps to an address. */
export function ConfirmLocation() {
  const dispatch = useDispatch();
  const { returnTo, scene, showSearchButton = true } = useAppRoute<'ConfirmLocation'>().params;
  const search = useSelector(mapLocationSearchProps, shallowEqual);
  const goOn = () => {
    if (returnTo) popTo(returnTo);
    else if (scene === 'onboarding') push(AppStackRouteNames.LocationSuccess);
    else openChargingLocations();
  };
  return (
    <Search
      {...search}
      showSelectFromMapItem={false}
      onTextChange={(payload) => dispatch(searchLocationRequest(payload))}
      onCancel={() => dispatch(searchLocationUnmount())}
      onSearchItemPress={(suggestion, hide) => {
        hide();
        dispatch(getLocationSuccess({ location: toSearchedLocation(suggestion) }));
      }}
    >
      {(openSearch) => (
        <SelectLocationFromMap
          openSearch={showSearchButton ? openSearch : undefined}
          onSaved={goOn}
        />
      )}
    </Search>
  );
}
