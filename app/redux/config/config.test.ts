/** @jest-environment <rootDir>/jest/withBackend.js */
import { AppStackRouteNames } from '#/navigation/routeNames';
import { store } from '#/redux/store';
import { setUserProfileEmail } from '#/redux/userProfile/slice';
import { setOnboardingDone } from '#/utils/devicePreferences';
import { apiService } from '#/utils/rest/apiService';
import { TokenService } from '#/utils/TokenService';
import { control, signIn, until } from '../../../jest/session';
import { resetStore } from '../rootReducer';
import {
  currentProgramTierSelector,
  getAppConfigRequest,
  getCheckParticipationAgreementUpdateRequest,
  getLatestParticipationAgreementRequest,
  getProgramDetailRequest,
  leaveProgramRequest,
  postJoinProgramTierRequest,
  putAgreeToParticipationAgreementRequest,
  remoteAppTabConfigDataSelector,
  userProgramDetailDataSelector,
  userRequiresTierSelection,
} from './slice';

jest.mock('#/navigation/navigationService', () => ({
  ...jest.requireActual('#/navigation/navigationService'),
  isOpen: () => true,
  navigate: jest.fn(),
}));
const { navigate } = jest.requireMock('#/navigation/navigationService');

const state = () => store.getState();
const config = () => state().config;

/** Sends a change and gives its outcome, with what the store held when the caller was told. */
const outcomeOf = (send: (callbacks: { onSuccess: () => void; onError: () => void }) => void) =>
  new Promise((resolve) => {
    const tell = (ended: string) => () => {
      const { fetching, success, error } = config().userProgramDetail;
      resolve({ ended, fetching, success, hasError: error !== null });
    };
    send({ onSuccess: tell('done'), onError: tell('failed') });
  });
const DONE = { ended: 'done', fetching: false, success: true, hasError: false };
const FAILED = { ended: 'failed', fetching: false, success: false, hasError: true };

const join = (id: number) =>
  outcomeOf((callbacks) => store.dispatch(postJoinProgramTierRequest({ id, ...callbacks })));
const leave = () => outcomeOf((callbacks) => store.dispatch(leaveProgramRequest(callbacks)));

beforeEach(async () => {
  await control('reset');
  store.dispatch(resetStore());
  jest.clearAllMocks();
  await signIn('emil');
  await TokenService.getInstance().setEmail('emil@example.test');
  store.dispatch(setUserProfileEmail({ email: 'emil@example.test' }));
  store.dispatch(getProgramDetailRequest());
  await until(() => config().userProgramDetail.success);
});

test('a user of a program chooses among the tiers that are open to them', async () => {
  expect(userRequiresTierSelection(state())).toBe(true);
  expect(currentProgramTierSelector(state())).toBeUndefined();
  expect(await join(0)).toEqual(DONE);
  const view = userProgramDetailDataSelector(state());
  expect(view?.program_config.program_tiers.map(({ id }) => id)).toEqual([0, 1]);
  expect(view?.selectedTier?.display_name).toBe('Managed');
  expect(userRequiresTierSelection(state())).toBe(false);

  // A tier that has closed since stays the user's own.
  expect(await join(2)).toEqual(DONE);
  expect(userProgramDetailDataSelector(state())?.selectedTier).toBeUndefined();
  expect(currentProgramTierSelector(state())?.display_name).toBe('Pioneer');
  expect(userRequiresTierSelection(state())).toBe(false);

  expect(await leave()).toEqual(DONE);
  expect(userProgramDetailDataSelector(state())).toBeNull();
});

test('the caller of a failed change is told once the store knows of it', async () => {
  await control('next', { path: '/program-tiers/1/join', empty: true });
  expect(await join(1)).toEqual(FAILED);
  await control('next', { path: '/user-program-details/user/leave', status: 500 });
  expect(await leave()).toEqual(FAILED);
  expect(currentProgramTierSelector(state())).toBeUndefined();

  // Without a program there is no tier to join, whatever the server says.
  store.dispatch(resetStore());
  expect(await join(1)).toEqual(FAILED);
});

test('who has left the program by an attempt without an answer gets on with the next one', async () => {
  await control('next', { path: '/user-program-details/user/leave', status: 500 });
  expect(await leave()).toEqual(FAILED);
  await apiService.leaveProgram();
  expect(await leave()).toEqual(DONE);
});

test('a user without a tab list of their own has the edition’s tabs', async () => {
  store.dispatch(getAppConfigRequest());
  await until(() => config().remoteAppConfig.success);
  expect(remoteAppTabConfigDataSelector(state())).toEqual([]);

  await control('next', { path: '/app-config/user', empty: true });
  store.dispatch(getAppConfigRequest());
  await until(() => !config().remoteAppConfig.fetching);
  expect(config().remoteAppConfig).toMatchObject({
    error: { response: { status: 200 } },
    payload: { tab_config: [] },
    success: false,
  });
});

test('an unsigned agreement opens on the return to the app, once the tier is chosen', async () => {
  await setOnboardingDone('true');
  store.dispatch(getCheckParticipationAgreementUpdateRequest());
  store.dispatch(getLatestParticipationAgreementRequest());
  await until(() => config().participationAgreement.success);
  expect(navigate).not.toHaveBeenCalled();

  await join(0);
  store.dispatch(getCheckParticipationAgreementUpdateRequest());
  await until(() => navigate.mock.calls.length > 0);
  expect(navigate).toHaveBeenCalledWith(AppStackRouteNames.ProgramParticipationAgreement, {
    forcingSignature: true,
  });

  const { payload } = config().participationAgreement;
  await outcomeOf((callbacks) =>
    store.dispatch(putAgreeToParticipationAgreementRequest({ id: payload?.id ?? 0, ...callbacks })),
  );
  expect(config().participationAgreement.payload?.user_has_agreed).toBe(true);
});
