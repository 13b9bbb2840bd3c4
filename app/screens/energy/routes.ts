import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

const tariffRoutes: Routes = {
  [AppStackRouteNames.CreateCustomTariff]: screen(
    () => import('./tariff/CreateCustomTariff'),
    'CreateCustomTariff',
  ),
  [AppStackRouteNames.EnergySetup]: screen(() => import('./tariff/EnergySetup'), 'EnergySetup'),
  [AppStackRouteNames.SelectSupplier]: screen(
    () => import('./tariff/SelectSupplier'),
    'SelectSupplier',
  ),
  [AppStackRouteNames.SelectTariff]: screen(() => import('./tariff/SelectTariff'), 'SelectTariff'),
  [AppStackRouteNames.SetupTariffIntro]: screen(
    () => import('./tariff/SetupTariffIntro'),
    'SetupTariffIntro',
  ),
  [AppStackRouteNames.TariffDetails]: screen(
    () => import('./tariff/TariffDetails'),
    'TariffDetails',
  ),
  [AppStackRouteNames.TariffEmailYourBill]: screen(
    () => import('./tariff/TariffEmailYourBill'),
    'TariffEmailYourBill',
  ),
  [AppStackRouteNames.TariffNotSupported]: screen(
    () => import('./tariff/TariffNotSupported'),
    'TariffNotSupported',
  ),
  [AppStackRouteNames.TariffSuccess]: screen(
    () => import('./tariff/TariffSuccess'),
    'TariffSuccess',
  ),
};

const utilityDataRoutes: Routes = {
  [AppStackRouteNames.ConfirmEnergySetup]: screen(
    () => import('./utilityData/ConfirmEnergySetup'),
    'ConfirmEnergySetup',
  ),
  [AppStackRouteNames.EnergySetupUtilityAPI]: screen(
    () => import('./utilityData/EnergySetupUtilityAPI'),
    'EnergySetupUtilityAPI',
  ),
  [AppStackRouteNames.UtilityAPIAuthDeclined]: screen(
    () => import('./utilityData/UtilityAPIAuthDeclined'),
    'UtilityAPIAuthDeclined',
  ),
};

export const energyRoutes: Routes = { ...tariffRoutes, ...utilityDataRoutes };
