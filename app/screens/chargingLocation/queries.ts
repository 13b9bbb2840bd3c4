import { isCancel } from 'axios';
import { useDispatch, useSelector } from 'react-redux';
import { API_CONFIG } from '#/config/apiConfig';
import { HOME_LOCATION_RADIUS } from '#/config/constants';
import { getCountryRegion, getDistance, type MapRegion, readPlace } from '#/config/mapRegions';
import { getSearchedLocation } from '#/redux/locationSearch/slice';
import { isOnboardingInProgress } from '#/redux/onboarding/slice';
import { getChargingLocations } from '#/redux/userProfile/requests';
import { getUserProfileRequest, getUserTimezoneName } from '#/redux/userProfile/slice';
import { UserDetailFilters, userKeys } from '#/redux/userProfile/userQuery';
import { useGetUserAddress, useUserQuery } from '#/screens/account/queries';
import { createOnce } from '#/utils/createOnce';
import { setOnboardingStatus } from '#/utils/devicePreferences';
import { useQuery } from '#/utils/hooks/useQuery';
import {
  getOnly,
  handleMutationSuccess,
  lookAgain,
  reload,
  useExclusiveMutation,
} from '#/utils/queries';
import { patch, post } from '#/utils/rest/client';
import { bodyOf, isUnanswered } from '#/utils/rest/errors';
import type { ChargingLocationRecord } from './types';

const toData = (locations: ChargingLocationRecord[]) => {
  const home = locations.find((location) => location.smart_charge_location);
  return {
    homeLocation: home
      ? { ...home, latitude: Number(home.latitude), longitude: Number(home.longitude) }
      : null,
    locations,
  };
};

export const CHARGING_LOCATIONS = {
  queryKey: userKeys.list(UserDetailFilters.UserChargingLocations),
  queryFn: async () => toData(await getChargingLocations()),
};

/** The places where the user charges, and the one of them that is home. */
export const useGetChargingLocations = (enabled = true) =>
  useQuery({ ...CHARGING_LOCATIONS, enabled });

type NewHome = Pick<MapRegion, 'latitude' | 'longitude'> & Partial<MapRegion>;

type HomePlace = NewHome & { address_id?: string };

/** The first home location; one that is still loading must not get a second one beside it. */
const createHomeLocation = (place: HomePlace) =>
  createOnce<ChargingLocationRecord[], ChargingLocationRecord>({
    kind: 'home location',
    known: [],
    load: async () => (await lookAgain(CHARGING_LOCATIONS)).locations,
    find: (locations) => locations.find((location) => location.smart_charge_location),
    ask: async () => {
      const endpoint = API_CONFIG.LOCATIONS_ENDPOINT_URL;
      const body = { ...place, smart_charge_location: true };
      return bodyOf(await post<ChargingLocationRecord>({ endpoint, body }));
    },
  });

/** Moves the home location, or creates the first one. */
export async function saveHomeLocation(place: HomePlace) {
  const { homeLocation } = await getOnly(
    CHARGING_LOCATIONS,
    (known) => known.homeLocation !== null,
  );
  if (!homeLocation) return createHomeLocation(place);
  // The address at which the old place was found says nothing of the new one.
  const { address_id: _, ...home } = homeLocation;
  const endpoint = API_CONFIG.getLocationInfoUrl(home.id);
  return bodyOf(await patch<ChargingLocationRecord>({ endpoint, body: { ...home, ...place } }));
}

/** The home location as it is by now: another phone may have moved it. */
async function findHomeLocation() {
  const { locations } = await lookAgain(CHARGING_LOCATIONS);
  return locations.find((location) => location.smart_charge_location);
}

/** With `isUntouched` the place is only what was shown: it becomes home where there is none yet. */
type Choice = HomePlace & { isUntouched?: boolean };

const saveChoice = async ({ isUntouched, ...place }: Choice) =>
  (isUntouched && (await findHomeLocation())) || saveHomeLocation(place);

type Callbacks = { onSuccess?: () => void; onError?: (error: unknown) => void };

/** Makes a place on the map the one where the car charges smartly. */
export function useUpdateHomeChargingLocation({ onSuccess, onError }: Callbacks = {}) {
  const dispatch = useDispatch();
  const isOnboarding = useSelector(isOnboardingInProgress);
  const zone = useSelector(getUserTimezoneName);
  const picked = useSelector(getSearchedLocation);
  useGetChargingLocations();
  const { mutate, isPending } = useExclusiveMutation({
    mutationKey: CHARGING_LOCATIONS.queryKey,
    mutationFn: saveChoice,
    onSuccess: (saved) => {
      handleMutationSuccess(CHARGING_LOCATIONS.queryKey, toData([saved]));
      if (isOnboarding) setOnboardingStatus({ LOCATION_SETUP: 'done' });
      // The server takes the time zone of a new user from the first place.
      if (!zone) dispatch(getUserProfileRequest());
      onSuccess?.();
    },
    onError: (error) => {
      // Without an answer nobody knows where the car charges smartly.
      if (isUnanswered(error)) reload(CHARGING_LOCATIONS.queryKey);
      if (!isCancel(error)) onError?.(error);
    },
  });
  const updateHomeChargeLocation = (place: NewHome & Pick<Choice, 'isUntouched'>) =>
    mutate({ ...place, ...(picked && { address_id: picked.addressId }) });
  return { updateHomeChargeLocation, isPending };
}

const HOME_SPANS = { latitudeDelta: 0.003, longitudeDelta: 0.008 };

/** Where the charger stands: at its own place, or else at the postal address. */
export function useHomeLocation() {
  const { data: user } = useUserQuery();
  const locations = useGetChargingLocations();
  const address = useGetUserAddress();
  const homeChargingLocation = locations.data?.homeLocation;
  const addressPlace = readPlace(address.data?.location);
  const place = readPlace(homeChargingLocation) ?? addressPlace;
  return {
    homeChargingLocation,
    /** The postal address. */
    homeLocation: address.data,
    /** Undefined while nobody knows a place. */
    place,
    /** Where the postal address is, when the charger stands somewhere else. */
    farAddress:
      place && addressPlace && getDistance(place, addressPlace) * 1000 > HOME_LOCATION_RADIUS
        ? addressPlace
        : undefined,
    /** As of one that was typed: nobody can tell whether the charger stands there. */
    isPlaceOfAddressUnknown: Boolean(address.data) && !addressPlace,
    chargeLocation: place ? { ...place, ...HOME_SPANS } : getCountryRegion(user?.legal_country),
    isChargeLocationSet: Boolean(homeChargingLocation),
    isLoading: locations.isLoading || address.isLoading,
    /** Also when a reload has failed since: what is known stays on the screen. */
    isLoaded: locations.data !== undefined && address.data !== undefined,
    error: locations.error ?? address.error,
    refetch: () => {
      if (locations.isError) locations.refetch();
      if (address.isError) address.refetch();
    },
  };
}
