import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

const results = () => import('./AccountResults');

export const utilityAccountRoutes = {
  [AppStackRouteNames.AccountNotFound]: screen(results, 'AccountNotFound'),
  [AppStackRouteNames.AccountNumber]: screen(() => import('./AccountNumber'), 'AccountNumber'),
  [AppStackRouteNames.AccountSuccess]: screen(results, 'AccountSuccess'),
  [AppStackRouteNames.BillingAccounts]: screen(
    () => import('./billingAccounts/BillingAccounts'),
    'BillingAccounts',
  ),
} satisfies Routes;
