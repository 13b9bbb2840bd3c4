import { API_CONFIG } from '#/config/apiConfig';
import { createKeys, getBody } from '#/utils/queries';
import { queryClient } from '#/utils/queryClient';
import { bodyOf } from '#/utils/rest/errors';
import { getUserProfileData } from './requests';
import type { Account, UserProfile } from './types';

export const UserDetailFilters = {
  UserAddress: 'user-address',
  UserChargingLocations: 'user-charging-locations',
  UserProfile: 'user-profile',
} as const;

export const userKeys = createKeys('user');

/** The profile with the account's e-mail, and a name put together where it has none. */
export type UserQueryResult = UserProfile & { email: string };

const withName = (profile: UserProfile): UserProfile => ({
  ...profile,
  name: profile.name || `${profile.first_name ?? ''} ${profile.last_name ?? ''}`,
});

export async function getUser(): Promise<UserQueryResult> {
  const [account, profile] = await Promise.all([
    getBody<Account>({ endpoint: API_CONFIG.GET_USER_EMAIL_ENDPOINT }),
    getUserProfileData(),
  ]);
  return { ...withName(bodyOf(profile)), email: account.email ?? account.username };
}

/** Carries a profile that has reached the store over to the user query. */
export function updateUserQuery(profile: UserProfile, accountEmail?: string) {
  const queryKey = userKeys.detail(UserDetailFilters.UserProfile);
  const email = queryClient.getQueryData<UserQueryResult>(queryKey)?.email ?? accountEmail;
  if (email === undefined) return;
  // An answer that is still on its way may be older than this profile.
  queryClient.cancelQueries({ queryKey });
  queryClient.setQueryData(queryKey, { ...withName(profile), email });
}
