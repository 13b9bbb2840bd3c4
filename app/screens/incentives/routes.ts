import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

const paid = () => import('./paidScreens');
const report = () => import('./IncentivesReport');

export const incentivesRoutes = {
  [AppStackRouteNames.BillCredits]: screen(() => import('./BillCredits'), 'BillCredits'),
  [TabRouteNames.Incentives]: screen(paid, 'Incentives'),
  [AppStackRouteNames.IncentivesHelp]: screen(report, 'IncentivesHelp'),
  [AppStackRouteNames.IncentivesReport]: screen(report, 'IncentivesReport'),
  [AppStackRouteNames.PayPalDetails]: screen(paid, 'PayPalDetails'),
  [AppStackRouteNames.SelectPaymentMethod]: screen(paid, 'SelectPaymentMethod'),
  [AppStackRouteNames.VenmoDetails]: screen(paid, 'VenmoDetails'),
} satisfies Routes;
