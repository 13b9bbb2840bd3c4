import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

export const chargerSetUpRoutes = {
  [AppStackRouteNames.HowYouChargeAtHome]: screen(
    () => import('./HowYouChargeAtHome'),
    'HowYouChargeAtHome',
  ),
  [AppStackRouteNames.HowYouCharge]: screen(() => import('./HowYouCharge'), 'HowYouCharge'),
  [AppStackRouteNames.ChargerList]: screen(() => import('./makes/ChargerList'), 'ChargerList'),
  [AppStackRouteNames.EvseModelsList]: screen(
    () => import('./makes/EvseModelsList'),
    'EvseModelsList',
  ),
  [AppStackRouteNames.ChargerEmail]: screen(() => import('./ChargerEmail'), 'ChargerEmail'),
  [AppStackRouteNames.ConfirmChargerSerialNumber]: screen(
    () => import('./ConfirmChargerSerialNumber'),
    'ConfirmChargerSerialNumber',
  ),
  [AppStackRouteNames.ConfirmChargerDetails]: screen(
    () => import('./results/ConfirmChargerDetails'),
    'ConfirmChargerDetails',
  ),
  [AppStackRouteNames.ConfirmChargerEmail]: screen(
    () => import('./results/ConfirmChargerEmail'),
    'ConfirmChargerEmail',
  ),
  [AppStackRouteNames.ChargerNotFound]: screen(
    () => import('./results/ChargerNotFound'),
    'ChargerNotFound',
  ),
  [AppStackRouteNames.ChargerNotSupported]: screen(
    () => import('./results/ChargerNotSupported'),
    'ChargerNotSupported',
  ),
  [AppStackRouteNames.EvseInfo]: screen(() => import('./EVSEInfo'), 'EVSEInfo'),
  [AppStackRouteNames.ChargePointPermissions]: screen(
    () => import('./chargePoint/ChargePointPermissions'),
    'ChargePointPermissions',
  ),
  [AppStackRouteNames.FindChargePoint]: screen(
    () => import('./chargePoint/FindChargePoint'),
    'FindChargePoint',
  ),
  [AppStackRouteNames.WallboxIntro]: screen(() => import('./wallbox/WallboxIntro'), 'WallboxIntro'),
  [AppStackRouteNames.AuthEasee]: screen(() => import('./easee/AuthEasee'), 'AuthEasee'),
  [AppStackRouteNames.SelectEaseeCharger]: screen(
    () => import('./easee/SelectEaseeCharger'),
    'SelectEaseeCharger',
  ),
  [AppStackRouteNames.EnelXIntro]: screen(() => import('./enelX/EnelXIntro'), 'EnelXIntro'),
  [AppStackRouteNames.EnelXIdForm]: screen(() => import('./enelX/EnelXIdForm'), 'EnelXIdForm'),
  [AppStackRouteNames.SmartenItSelectWiFi]: screen(
    () => import('./smartenit/SmartenItSelectWiFi'),
    'SmartenItSelectWiFi',
  ),
  [AppStackRouteNames.SmartenItPasswordEntry]: screen(
    () => import('./smartenit/SmartenItPasswordEntry'),
    'SmartenItPasswordEntry',
  ),
  [AppStackRouteNames.SmartenItPairing]: screen(
    () => import('./smartenit/SmartenItPairing'),
    'SmartenItPairing',
  ),
  [AppStackRouteNames.SmartenItChargerNetworkingFailure]: screen(
    () => import('./smartenit/SmartenItChargerNetworkingFailure'),
    'SmartenItChargerNetworkingFailure',
  ),
} satisfies Routes;
