/*
 * Ties the support route names to their screens. Each module is imported through a function, and
 * the string beside it has to match the name of the component that the module exports.
 */
import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

export const supportRoutes = {
  [AppStackRouteNames.AdditionalInfo]: screen(() => import('./AdditionalInfo'), 'AdditionalInfo'),
  [AppStackRouteNames.ReportError]: screen(() => import('./ReportError'), 'ReportError'),
} satisfies Routes;
