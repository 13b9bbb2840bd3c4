import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

const tariffRoutes = {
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
} satisfies Routes;

const solarRoutes = {
  [AppStackRouteNames.SolarArrayInput]: screen(
    () => import('./solar/SolarArrayInput'),
    'SolarArrayInput',
  ),
  [AppStackRouteNames.SolarSettings]: screen(
    () => import('./solar/SolarSettings'),
    'SolarSettings',
  ),
  [AppStackRouteNames.SolarSetup]: screen(() => import('./solar/SolarSetup'), 'SolarSetup'),
} satisfies Routes;

const inverterRoutes = {
  [AppStackRouteNames.CreateInverterSuccess]: screen(
    () => import('./inverter/CreateInverterSuccess'),
    'CreateInverterSuccess',
  ),
  [AppStackRouteNames.InverterDetails]: screen(
    () => import('./inverter/InverterDetails'),
    'InverterDetails',
  ),
  [AppStackRouteNames.SelectInverterMake]: screen(
    () => import('./inverter/SelectInverter'),
    'SelectInverterMake',
  ),
  [AppStackRouteNames.SelectInverterModel]: screen(
    () => import('./inverter/SelectInverter'),
    'SelectInverterModel',
  ),
} satisfies Routes;

const batteryRoutes = {
  [AppStackRouteNames.BatteryDetails]: screen(
    () => import('./battery/BatteryDetails'),
    'BatteryDetails',
  ),
  [AppStackRouteNames.CreateBatterySuccess]: screen(
    () => import('./battery/BatteryDetails'),
    'CreateBatterySuccess',
  ),
  [AppStackRouteNames.CreateOtherBattery]: screen(
    () => import('./battery/CreateOtherBattery'),
    'CreateOtherBattery',
  ),
  [AppStackRouteNames.SelectBatteryMake]: screen(
    () => import('./battery/SelectBattery'),
    'SelectBatteryMake',
  ),
  [AppStackRouteNames.SelectBatteryModel]: screen(
    () => import('./battery/SelectBattery'),
    'SelectBatteryModel',
  ),
} satisfies Routes;

const utilityDataRoutes = {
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
} satisfies Routes;

export const energyRoutes = {
  ...batteryRoutes,
  ...inverterRoutes,
  ...solarRoutes,
  ...tariffRoutes,
  ...utilityDataRoutes,
} satisfies Routes;
