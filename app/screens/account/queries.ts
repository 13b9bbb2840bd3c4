import { queryOptions, useMutation } from '@tanstack/react-query';
import { isCancel } from 'axios';
import { useDispatch } from 'react-redux';
import { API_CONFIG } from '#/config/apiConfig';
import type { Failure } from '#/redux/createErrorAction';
import { getUserAddress } from '#/redux/userProfile/requests';
import { patchUserProfileFailure, patchUserProfileSuccess } from '#/redux/userProfile/slice';
import type { ProfileChanges, UserProfile } from '#/redux/userProfile/types';
import { getUser, UserDetailFilters, userKeys } from '#/redux/userProfile/userQuery';
import { useQuery } from '#/utils/hooks/useQuery';
import { LOADED_ELSEWHERE } from '#/utils/queryClient';
import { isRequestError, patch } from '#/utils/rest/client';
import { bodyOf, isUnanswered } from '#/utils/rest/errors';

export const userQuery = queryOptions({
  queryKey: userKeys.detail(UserDetailFilters.UserProfile),
  queryFn: getUser,
  meta: LOADED_ELSEWHERE,
});

export const useUserQuery = (enabled = true) => useQuery({ ...userQuery, enabled });

export const useGetUserAddress = (enabled = true) =>
  useQuery({
    queryKey: userKeys.detail(UserDetailFilters.UserAddress),
    queryFn: getUserAddress,
    enabled,
  });

/** Sends the changes; a refusal fails with the answer's body. */
async function patchUser(changes: ProfileChanges): Promise<UserProfile> {
  const endpoint = API_CONFIG.USER_PROFILE_ENDPOINT_URL;
  try {
    const response = await patch<UserProfile>({ endpoint, body: changes });
    return bodyOf(response);
  } catch (error) {
    throw isRequestError(error) && error.response ? error.response.data : error;
  }
}

const failureOf = (failure: any): Failure =>
  failure instanceof Error
    ? { message: failure.message }
    : { response: { data: failure, status: failure?.status } };

type Callbacks = {
  onSuccess?: (profile: UserProfile) => void;
  onError?: (failure: unknown) => void;
};

/**
 * Changes the profile, in the store and the user query too. Without an answer the store stays as it
 * was: nobody knows whether the profile has changed.
 */
export function usePatchUser({ onSuccess, onError }: Callbacks = {}) {
  const dispatch = useDispatch();
  return useMutation<UserProfile, unknown, ProfileChanges>({
    mutationFn: patchUser,
    onSuccess: (profile) => {
      dispatch(patchUserProfileSuccess({ profile }));
      onSuccess?.(profile);
    },
    onError: (failure) => {
      if (isCancel(failure)) return;
      if (!isUnanswered(failure)) {
        dispatch(patchUserProfileFailure({ error: failureOf(failure) }));
      }
      onError?.(failure);
    },
  });
}
