import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

const paymentDetails = () => import('./payout/PaymentDetailsForm');

const report = () => import('./IncentivesReport');

export const incentivesRoutes = {
  [AppStackRouteNames.BillCredits]: screen(() => import('./BillCredits'), 'BillCredits'),
  [TabRouteNames.Incentives]: screen(() => import('./Incentives'), 'Incentives'),
  [AppStackRouteNames.IncentivesHelp]: screen(report, 'IncentivesHelp'),
  [AppStackRouteNames.IncentivesReport]: screen(report, 'IncentivesReport'),
  [AppStackRouteNames.PayPalDetails]: screen(paymentDetails, 'PayPalDetails'),
  [AppStackRouteNames.SelectPaymentMethod]: screen(
    () => import('./payout/SelectPaymentMethod'),
    'SelectPaymentMethod',
  ),
  [AppStackRouteNames.VenmoDetails]: screen(paymentDetails, 'VenmoDetails'),
} satisfies Routes;
