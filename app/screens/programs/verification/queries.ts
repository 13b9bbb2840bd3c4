import { useMutation } from '@tanstack/react-query';
import { API_CONFIG } from '#/config/apiConfig';
import type { UserProgramDetail } from '#/redux/config/types';
import { useQuery } from '#/utils/hooks/useQuery';
import { createKeys, getBody } from '#/utils/queries';
import { patch } from '#/utils/rest/client';
import { changeOf } from '#/utils/rest/errors';

/** By what the utility knows its customer. */
export type VerificationValueType = 'email' | 'account_number';
export type VerificationValue = { valueType: VerificationValueType; value: string };

export const programVerificationKeys = createKeys('program-verification');
export const getProgramVerificationDetailKey = ({ valueType, value }: VerificationValue) =>
  `${valueType}-${value}`;

/** The customers of the utility whom this value names. */
const getUserProgramVerificationData = (valueType: VerificationValueType, value: string) =>
  getBody<unknown>({ endpoint: API_CONFIG.getProgramVerificationDataEndpoint(valueType, value) });

/** Asks only when it is told to, by its `refetch`. */
export const useGetUserProgramVerificationDataQuery = (
  valueType: VerificationValueType,
  value: string,
) =>
  useQuery({
    queryKey: programVerificationKeys.detail(getProgramVerificationDetailKey({ valueType, value })),
    queryFn: () => getUserProgramVerificationData(valueType, value),
    enabled: false,
  });

async function patchUserProgramDetails({ valueType, value }: VerificationValue) {
  const response = await patch<UserProgramDetail>({
    endpoint: API_CONFIG.USER_PROGRAM_DETAIL_ENDPOINT,
    body: { verification_request_data: { [valueType]: value } },
  });
  return changeOf(response);
}

type Callbacks = { onSuccess: () => void; onError: (failure: unknown) => void };

/** Has the utility check that the user is its customer. */
export const usePatchUserProgramDetails = (callbacks: Callbacks) =>
  useMutation({ mutationFn: patchUserProgramDetails, ...callbacks });
