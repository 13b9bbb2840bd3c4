import { createAction, createReducer, createSelector, isAnyOf } from '@reduxjs/toolkit';
import { createErrorAction } from '../createErrorAction';
import { type FetchState, failed, idle, loaded, set } from '../requestState';
import type { RootState } from '../rootReducer';
import { userEmailSelector } from '../userProfile/slice';
import type {
  ParticipationAgreement,
  ProgramTier,
  RemoteAppConfig,
  UserProgramDetail,
} from './types';

type ConfigState = {
  remoteAppConfig: FetchState<RemoteAppConfig>;
  /** Null payload: the user is in no program. */
  userProgramDetail: FetchState<UserProgramDetail>;
  participationAgreement: FetchState<ParticipationAgreement>;
};

type Callbacks = { onSuccess: () => void; onError: (failure: unknown) => void };
type WithId = Callbacks & { id: number };

export const getAppConfigRequest = createAction('GET_APP_CONFIG_REQUEST');
export const getAppConfigSuccess = createAction<{ data: RemoteAppConfig }>(
  'GET_APP_CONFIG_SUCCESS',
);
export const getAppConfigFailure = createErrorAction('GET_APP_CONFIG_FAILURE');

export const getProgramDetailRequest = createAction('GET_PROGRAM_DETAIL_REQUEST');
export const getProgramDetailSuccess = createAction<{ data: UserProgramDetail | null }>(
  'GET_PROGRAM_DETAIL_SUCCESS',
);
export const getProgramDetailFailure = createErrorAction('GET_PROGRAM_DETAIL_FAILURE');

export const postJoinProgramTierRequest = createAction<WithId>('POST_JOIN_PROGRAM_TIER_REQUEST');
export const postJoinProgramTierSuccess = createAction<{ data: ProgramTier }>(
  'POST_JOIN_PROGRAM_TIER_SUCCESS',
);
export const postJoinProgramTierFailure = createErrorAction('POST_JOIN_PROGRAM_TIER_FAILURE');

export const leaveProgramRequest = createAction<Callbacks>('LEAVE_PROGRAM_REQUEST');
export const leaveProgramSuccess = createAction('LEAVE_PROGRAM_SUCCESS');
export const leaveProgramFailure = createErrorAction('LEAVE_PROGRAM_FAILURE');

export const getLatestParticipationAgreementRequest = createAction(
  'GET_LATEST_PARTICIPATION_AGREEMENT_REQUEST',
);
export const getLatestParticipationAgreementSuccess = createAction<{
  data: ParticipationAgreement | null;
}>('GET_LATEST_PARTICIPATION_AGREEMENT_SUCCESS');
export const getLatestParticipationAgreementFailure = createErrorAction(
  'GET_LATEST_PARTICIPATION_AGREEMENT_FAILURE',
);

export const putAgreeToParticipationAgreementRequest = createAction<WithId>(
  'PUT_AGREE_TO_PARTICIPATION_AGREEMENT_REQUEST',
);
export const putAgreeToParticipationAgreementSuccess = createAction<{
  data: ParticipationAgreement;
}>('PUT_AGREE_TO_PARTICIPATION_AGREEMENT_SUCCESS');
export const putAgreeToParticipationAgreementFailure = createErrorAction(
  'PUT_AGREE_TO_PARTICIPATION_AGREEMENT_FAILURE',
);
/** Put when the app comes back after more than a glance away. */
export const getCheckParticipationAgreementUpdateRequest = createAction(
  'GET_CHECK_LATEST_PARTICIPATION_AGREEMENT_UPDATE_REQUEST',
);

const initialState: ConfigState = {
  remoteAppConfig: idle,
  userProgramDetail: idle,
  participationAgreement: idle,
};

/** A program may come without its facts, and without tiers. */
const completeProgram = (detail: UserProgramDetail | null) =>
  detail && {
    ...detail,
    program_config: {
      ...detail.program_config,
      program_tiers: detail.program_config?.program_tiers ?? [],
    },
  };

export const config = createReducer(initialState, (builder) =>
  builder
    .addCase(getAppConfigRequest, (state) => set(state, 'remoteAppConfig', { fetching: true }))
    .addCase(getAppConfigSuccess, (state, { payload }) =>
      set(state, 'remoteAppConfig', loaded(payload.data)),
    )
    .addCase(getAppConfigFailure, (state, { payload }) =>
      set(state, 'remoteAppConfig', failed(payload.error)),
    )
    .addCase(getProgramDetailSuccess, (state, { payload }) =>
      set(state, 'userProgramDetail', loaded(completeProgram(payload.data))),
    )
    .addCase(postJoinProgramTierSuccess, (state, { payload }) => {
      const detail = state.userProgramDetail.payload;
      if (!detail) {
        throw new Error('ConfigReducer - we should already have program config at this point');
      }
      const joined = { ...detail, program_tier_id: payload.data.id };
      return set(state, 'userProgramDetail', loaded(joined));
    })
    .addCase(leaveProgramSuccess, (state) => set(state, 'userProgramDetail', loaded(null)))
    .addMatcher(
      isAnyOf(getProgramDetailRequest, postJoinProgramTierRequest, leaveProgramRequest),
      (state) => set(state, 'userProgramDetail', { fetching: true }),
    )
    .addMatcher(
      isAnyOf(getProgramDetailFailure, postJoinProgramTierFailure, leaveProgramFailure),
      (state, { payload }) => set(state, 'userProgramDetail', failed(payload.error)),
    )
    .addMatcher(
      isAnyOf(getLatestParticipationAgreementRequest, putAgreeToParticipationAgreementRequest),
      (state) => set(state, 'participationAgreement', { fetching: true }),
    )
    .addMatcher(
      isAnyOf(getLatestParticipationAgreementSuccess, putAgreeToParticipationAgreementSuccess),
      (state, { payload }) => set(state, 'participationAgreement', loaded(payload.data)),
    )
    .addMatcher(
      isAnyOf(getLatestParticipationAgreementFailure, putAgreeToParticipationAgreementFailure),
      (state, { payload }) => set(state, 'participationAgreement', failed(payload.error)),
    ),
);

export const remoteAppTabConfigDataSelector = (state: RootState) =>
  state.config.remoteAppConfig.payload?.tab_config;
export const userProgramDetailSelector = (state: RootState) =>
  state.config.userProgramDetail.payload;
export const userProgramDetailFetchingSelector = (state: RootState) =>
  state.config.userProgramDetail.fetching;
export const userProgramDetailErrorSelector = (state: RootState) =>
  state.config.userProgramDetail.error;
export const userProgramDomainSelector = (state: RootState) =>
  userProgramDetailSelector(state)?.program_config.domain;
export const userProgramParticipationAgreementDataSelector = (state: RootState) =>
  state.config.participationAgreement.payload;
/** Whether there is one to read, as far as the app knows: only programs have an agreement. */
export const hasParticipationAgreementSelector = (state: RootState) =>
  Boolean(userProgramDetailSelector(state)) &&
  userProgramParticipationAgreementDataSelector(state) !== null;

type ProgramDetailView = UserProgramDetail & { selectedTier?: ProgramTier };

/** The user's program with only those tiers that the user may choose. */
export const userProgramDetailDataSelector = createSelector(
  userProgramDetailSelector,
  (detail): ProgramDetailView | null | undefined => {
    if (!detail?.program_config.program_tiers.length) return detail;
    const program_tiers = detail.program_config.program_tiers.filter(
      ({ eligible }) => eligible !== false,
    );
    return {
      ...detail,
      program_config: { ...detail.program_config, program_tiers },
      selectedTier: program_tiers.find(({ id }) => id === detail.program_tier_id),
    };
  },
);

/** The tier that the user is in, also one that can't be chosen any more. */
export const currentProgramTierSelector = createSelector(userProgramDetailSelector, (detail) =>
  detail?.program_config.program_tiers.length
    ? detail.program_config.program_tiers.find(({ id }) => id === detail.program_tier_id)
    : null,
);

/** A program with tiers, of which the user has joined none. */
export const userRequiresTierSelection = createSelector(
  userProgramDetailSelector,
  currentProgramTierSelector,
  userEmailSelector,
  (detail, tier, email) =>
    Boolean(email && detail && detail.program_config.program_tiers.length > 0 && !tier),
);
