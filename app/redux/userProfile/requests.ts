import type { AxiosResponse } from 'axios';
import { API_CONFIG } from '#/config/apiConfig';
import { readPlace } from '#/config/mapRegions';
import type { ChargingLocationRecord } from '#/screens/chargingLocation/types';
import { getBodyIfAny } from '#/utils/queries';
import { get, patch, put } from '#/utils/rest/client';
import type { ProfileChanges, UserAddressRecord, UserProfile } from './types';

const endpoint = API_CONFIG.USER_PROFILE_ENDPOINT_URL;

export const getUserProfileData = () => get<UserProfile>({ endpoint });

/** Names belong to the account's record, everything else to the profile. */
export function executeUserProfilePatch({
  first_name,
  last_name,
  email,
  ...changes
}: ProfileChanges): Promise<AxiosResponse<UserProfile>> {
  if (first_name && last_name) {
    const account = { first_name, last_name, ...(email && { email, username: email }) };
    put({ endpoint: API_CONFIG.REGISTER_NAME_ENDPOINT_URL, body: account }).catch(() => {});
  }
  return patch<UserProfile>({ endpoint, body: changes });
}

/** Null for a user without an address. */
export async function getUserAddress(): Promise<UserAddressRecord | null> {
  const address = await getBodyIfAny<UserAddressRecord>({ endpoint: API_CONFIG.USER_ADDRESS });
  return address && Object.values(address).some(Boolean) ? address : null;
}

/** The places where the user charges. */
export const getChargingLocations = async () =>
  (await getBodyIfAny<ChargingLocationRecord[]>({ endpoint: API_CONFIG.LOCATIONS_ENDPOINT_URL })) ??
  [];

/** What is known of the user's home. It has a place if its address or the charger has one. */
export async function findHome() {
  const [address, locations] = await Promise.all([getUserAddress(), getChargingLocations()]);
  const isChargerPlaced = locations.some((location) => location.smart_charge_location);
  return {
    isKnown: address !== null || isChargerPlaced,
    isPlaced: readPlace(address?.location) !== undefined || isChargerPlaced,
  };
}
