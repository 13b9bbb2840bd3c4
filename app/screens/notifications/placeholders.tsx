import { Box } from '#/components/Atoms/Box/Box';
import { CardList } from '#/components/Molecules/CardList/CardList';

const Block = (size: { width: number | `${number}%`; height: number }) => (
  <Box background="skeleton.background.fill" borderRadius="base.round" {...size} />
);

const Row = () => (
  <CardList>
    <Box direction="row" alignItems="center" gap="12" p="12" minHeight={72}>
      <Box background="skeleton.background.fill" borderRadius="8" width={32} height={32} />
      <Box flex={1} gap="8">
        <Block width="80%" height={16} />
        <Block width="60%" height={8} />
      </Box>
      <Box alignItems="flex-end" gap="12">
        <Block width={32} height={8} />
        <Block width={8} height={8} />
      </Box>
    </Box>
  </CardList>
);

const DayPlaceholder = () => (
  <Box>
    <Box p="8">
      <Block width={96} height={20} />
    </Box>
    <Row />
  </Box>
);

/** Stands where the first notifications will come. */
export const NotificationsPlaceholder = () => (
  <Box aria-busy testID="notifications-placeholder">
    {Array.from({ length: 6 }, (_, index) => (
      <DayPlaceholder key={index} />
    ))}
  </Box>
);

/** Stands below the rows while more are loaded. */
export const MoreNotificationsPlaceholder = Row;
