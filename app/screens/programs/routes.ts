import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

const details = () => import('./TierDetails');
const partnerInfo = () => import('./partners/PartnerInfo');

export const programRoutes = {
  [AppStackRouteNames.ChargerPartnerInfo]: screen(partnerInfo, 'ChargerPartnerInfo'),
  [AppStackRouteNames.ProgramParticipationAgreement]: screen(
    () => import('./ProgramParticipationAgreement'),
    'ProgramParticipationAgreement',
  ),
  [AppStackRouteNames.ProgramPartnerInfo]: screen(
    () => import('./partners/ProgramPartnerInfo'),
    'ProgramPartnerInfo',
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
  [AppStackRouteNames.ProgramVerification]: screen(
    () => import('./verification/ProgramVerification'),
    'ProgramVerification',
  ),
  [AppStackRouteNames.UtilityPartnerInfo]: screen(partnerInfo, 'UtilityPartnerInfo'),
} satisfies Routes;
