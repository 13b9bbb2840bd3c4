import { ActivityIndicator } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { translate } from '#/i18n/translator';
import { useTheme } from '#/theme/AppThemeProvider';

/** The neutral busy screen: another part of the app moves on from it. */
export function Loading({ testID }: { testID?: string }) {
  const { colors } = useTheme();
  return (
    <Box
      flex={1}
      alignItems="center"
      justifyContent="center"
      background="appBackground.fill"
      testID={testID}
    >
      <ActivityIndicator
        size="large"
        color={colors['progression.loading.default.fill']}
        accessibilityLabel={translate('Loading')}
      />
    </Box>
  );
}
