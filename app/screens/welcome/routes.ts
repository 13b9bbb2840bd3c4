/*
 * Registers the first onboarding screen with the back swipe turned off, as a swipe would pass by
 * its logout question.
 */
import { AppStackRouteNames } from '#/navigation/routeNames';
import { type Routes, screen } from '#/navigation/screens';

/**
 * With `pop`, replacing another screen by this one looks like a step back.
 */
export const welcomeRoutes = {
  [AppStackRouteNames.Welcome]: screen(() => import('./Welcome'), 'Welcome', {
    animationTypeForReplace: 'pop',
    gestureEnabled: false,
  }),
} satisfies Routes;
