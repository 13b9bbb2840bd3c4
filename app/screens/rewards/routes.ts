import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

export const rewardsRoutes = {
  [TabRouteNames.Rewards]: screen(() => import('./Rewards'), 'Rewards'),
  [AppStackRouteNames.InternalRewardsList]: screen(
    () => import('./RewardsLists'),
    'InternalRewardsList',
  ),
  [AppStackRouteNames.PartnerRewardsList]: screen(
    () => import('./RewardsLists'),
    'PartnerRewardsList',
  ),
  [AppStackRouteNames.RewardDetail]: screen(() => import('./RewardsDetail'), 'RewardsDetail'),
  [AppStackRouteNames.RewardPayPalDetail]: screen(
    () => import('./paypal/RewardPayPalDetail'),
    'RewardPayPalDetail',
  ),
  [AppStackRouteNames.EditPayPalEmail]: screen(
    () => import('./paypal/EditPayPalEmail'),
    'EditPayPalEmail',
  ),
  [AppStackRouteNames.PrivacyConsentModal]: screen(
    () => import('./consent/PrivacyConsent'),
    'PrivacyConsent',
  ),
  [AppStackRouteNames.AddressForm]: screen(() => import('./consent/AddressForm'), 'AddressForm'),
} satisfies Routes;
