import { PureComponent, type ReactNode } from 'react';
import { DevSettings } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { getIsInDevMode } from '#/config/build';
import { translate } from '#/i18n/translator';
import { logError } from '#/utils/crashReporting';

type Props = {
  children?: ReactNode;
  /** Stands in the place of what has failed. Without it the whole app counts as lost. */
  renderFailure?: (retry: () => void) => ReactNode;
};

/** Replaces its part of the app once that fails to draw. */
export class ErrorBoundary extends PureComponent<Props, { error: boolean }> {
  state = { error: false };

  static getDerivedStateFromError() {
    return { error: true };
  }

  componentDidCatch(failure: Error) {
    logError(failure);
  }

  retry = () => this.setState({ error: false });

  render() {
    const { children, renderFailure } = this.props;
    if (!this.state.error) return children;
    return renderFailure ? renderFailure(this.retry) : <ErrorScreen />;
  }
}

function ErrorScreen() {
  return (
    <SafeAreaProvider>
      <Box as={SafeAreaView} flex={1} background="appBackground.fill" p="16">
        <Box flex={1} alignItems="center" justifyContent="center" gap="16">
          <Text variant="title.sm" textAlign="center">
            {translate('errorScreen.title')}
          </Text>
          <Text variant="body.regular" textAlign="center">
            {` ${translate('errorScreen.description')} `}
          </Text>
        </Box>
        {getIsInDevMode() && (
          <Button
            variant="filled"
            action="primary"
            label={translate('errorScreen.reload')}
            onPress={() => DevSettings.reload()}
          />
        )}
      </Box>
    </SafeAreaProvider>
  );
}
