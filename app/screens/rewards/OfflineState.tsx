import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Illustration } from '#/components/Atoms/Illustration/Illustration';
import { Text } from '#/components/Atoms/Text/Text';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { translate } from '#/i18n/translator';

/** Stands for a whole tab while there is no network. */
export const OfflineState = ({ onRetryPress }: { onRetryPress: () => void }) => (
  <ScreenFrame>
    <NavBar logo={{ type: 'embedded' }} />
    <Box flex={1} alignItems="center" justifyContent="center" gap="16" px="24" pb="48">
      <Illustration
        name="NoSignal"
        width={100}
        height={100}
        background="neutral.4"
        foreground="neutral.9"
      />
      <Text variant="title.sm" textAlign="center">
        {translate('offlineScreen.noInternet')}
      </Text>
      <Text variant="body.regular" textAlign="center">
        {translate('offlineScreen.goOnline')}
      </Text>
      <Button
        variant="text"
        action="primary"
        label={translate('offlineScreen.tryAgain')}
        onPress={onRetryPress}
        testID="button-rewards-retry"
      />
    </Box>
  </ScreenFrame>
);
