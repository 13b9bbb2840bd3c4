import { API_CONFIG } from '#/config/apiConfig';
import type { ParticipationAgreement } from '#/redux/config/types';
import { useQuery } from '#/utils/hooks/useQuery';
import { getBody } from '#/utils/queries';
import { isNotFound } from '#/utils/rest/client';

export const configQueryKeys = {
  all: ['config'] as const,
  agreement: () => [...configQueryKeys.all, 'participation-agreement'] as const,
};

/** Null: the user's program has none. */
async function getParticipationAgreement() {
  const endpoint = API_CONFIG.USER_PROGRAM_PARTICIPATION_AGREEMENT_ENDPOINT;
  try {
    return await getBody<ParticipationAgreement>({ endpoint });
  } catch (error) {
    if (isNotFound(error)) return null;
    throw error;
  }
}

export const useGetParticipationAgreement = () =>
  useQuery({ queryKey: configQueryKeys.agreement(), queryFn: getParticipationAgreement });
