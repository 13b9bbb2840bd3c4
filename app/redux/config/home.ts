import { select } from 'typed-redux-saga';
import { navigate } from '#/navigation/navigationService';
import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import type { RootState } from '../rootReducer';
import { ask } from '../workers';
import {
  getLatestParticipationAgreementFailure,
  getLatestParticipationAgreementRequest,
  getLatestParticipationAgreementSuccess,
  userProgramDetailSelector,
  userProgramParticipationAgreementDataSelector,
  userRequiresTierSelection,
} from './slice';

const { ProgramParticipationAgreement, ProgramTierSelectionWelcome, TabStack } = AppStackRouteNames;

export const askForAgreement = () =>
  ask(getLatestParticipationAgreementRequest(), [
    getLatestParticipationAgreementSuccess,
    getLatestParticipationAgreementFailure,
  ]);

/**
 * Where the app begins for whoever has finished the onboarding, as far as is known. A tier comes
 * first: its screens lead through the agreement. So an agreement waits until the program is known.
 */
export function getHome(state: RootState) {
  if (userRequiresTierSelection(state)) return ProgramTierSelectionWelcome;
  if (userProgramDetailSelector(state) === undefined) return TabStack;
  const agreement = userProgramParticipationAgreementDataSelector(state);
  return agreement && !agreement.user_has_agreed ? ProgramParticipationAgreement : TabStack;
}

type DashboardParams = { appJustStarted: true };

const OPEN = {
  [ProgramParticipationAgreement]: () =>
    navigate(ProgramParticipationAgreement, { forcingSignature: true }),
  [ProgramTierSelectionWelcome]: () => navigate(ProgramTierSelectionWelcome),
  [TabStack]: (params?: DashboardParams) =>
    navigate(TabStack, { screen: TabRouteNames.Dashboard, params }),
};

/** Opens it, and tells which it is. */
export function* openHome(params?: DashboardParams) {
  const home = yield* select(getHome);
  OPEN[home](params);
  return home;
}
