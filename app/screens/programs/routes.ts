import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

const details = () => import('./TierDetails');

export const programRoutes: Routes = {
  [AppStackRouteNames.ProgramParticipationAgreement]: screen(
    () => import('./ProgramParticipationAgreement'),
    'ProgramParticipationAgreement',
  ),
  [AppStackRouteNames.ProgramTierAdditionalInformation]: screen(
    details,
    'ProgramTierAdditionalInformation',
  ),
  [AppStackRouteNames.ProgramTierConfirmation]: screen(
    () => import('./ProgramTierConfirmation'),
    'ProgramTierConfirmation',
  ),
  [AppStackRouteNames.ProgramTierSelected]: screen(details, 'ProgramTierSelected'),
  [AppStackRouteNames.ProgramTierSelectionList]: screen(
    () => import('./ProgramTierSelectionList'),
    'ProgramTierSelectionList',
  ),
  [AppStackRouteNames.ProgramTierSelectionWelcome]: screen(
    () => import('./ProgramTierSelectionWelcome'),
    'ProgramTierSelectionWelcome',
    { gestureEnabled: false },
  ),
};
