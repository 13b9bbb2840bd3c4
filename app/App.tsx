import { ErrorBoundary } from '#/components/legacy/ErrorBoundary/ErrorBoundary';
import { NewAppStack } from '#/navigation/NewAppStack';
import { crashReporter } from '#/platform/crashReporter';

function Root() {
  return (
    <ErrorBoundary>
      <NewAppStack />
    </ErrorBoundary>
  );
}

export const App = crashReporter.wrap(Root);
