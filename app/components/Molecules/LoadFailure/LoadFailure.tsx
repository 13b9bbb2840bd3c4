import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { translate } from '#/i18n/translator';
import { HTMLView } from '../HTMLView/HTMLView';

const CENTRED = { p: { variant: 'body.regular', textAlign: 'center' } } as const;

/** Says that something couldn't be loaded, and offers to try again. */
export const LoadFailure = ({ onRetry }: { onRetry: () => void }) => (
  <Box alignItems="center" gap="8" p="24" accessibilityRole="alert">
    <HTMLView value={translate('snackbarMessages.errorGeneric')} textPropOverrides={CENTRED} />
    <Button
      variant="text"
      action="primary"
      label={translate('offlineScreen.tryAgain')}
      onPress={onRetry}
      testID="button-load-retry"
    />
  </Box>
);
