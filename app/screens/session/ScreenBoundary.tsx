import { lazy, type ReactNode, Suspense } from 'react';
import { ErrorBoundary } from '#/components/legacy/ErrorBoundary/ErrorBoundary';
import { Loading } from './Loading';

const ScreenFailure = lazy(async () => ({
  default: (await import('./ScreenFailure')).ScreenFailure,
}));

/** Waits for a screen's code, and keeps the rest of the app within reach if the screen fails. */
export const ScreenBoundary = ({ children }: { children: ReactNode }) => (
  <Suspense fallback={<Loading />}>
    <ErrorBoundary renderFailure={(retry) => <ScreenFailure onRetry={retry} />}>
      {children}
    </ErrorBoundary>
  </Suspense>
);
