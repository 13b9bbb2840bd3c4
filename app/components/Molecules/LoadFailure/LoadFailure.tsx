import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { LiveRegion } from '#/components/Atoms/LiveRegion/LiveRegion';
import { translate } from '#/i18n/translator';
import { getFailureText } from '#/utils/rest/errors';
import { ContentCard } from '../Card/ContentCard';
import { HTMLView } from '../HTMLView/HTMLView';
import { getPlainText } from '../HTMLView/parseMarkup';
import { ListHeader } from '../ListItem/ListHeader';

const CENTRED = { p: { variant: 'body.regular', textAlign: 'center' } } as const;

type LoadFailureProps = {
  /** What the query or the store's slice holds as its error. */
  error: unknown;
  onRetry: () => void;
};

/** Stands where something is missing that couldn't be loaded, and offers to try again. */
export const LoadFailure = ({ error, onRetry }: LoadFailureProps) => (
  <Box alignItems="center" gap="8" p="24">
    <LiveRegion text={getPlainText(getFailureText(error))}>
      <HTMLView value={getFailureText(error)} textPropOverrides={CENTRED} />
    </LiveRegion>
    <Button
      variant="text"
      action="primary"
      label={translate('offlineScreen.tryAgain')}
      onPress={onRetry}
      testID="button-load-retry"
    />
  </Box>
);

/** Stands for a card that couldn't be loaded; the title says what it would show. */
export const LoadFailureCard = ({ title, ...props }: LoadFailureProps & { title: string }) => (
  <Box>
    <ListHeader title={title} />
    <ContentCard py="0">
      <LoadFailure {...props} />
    </ContentCard>
  </Box>
);
