import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import { translate } from '#/i18n/translator';

const Block = (size: { width: number; height: number }) => (
  <Box background="skeleton.background.fill" borderRadius="base.round" {...size} />
);

/** Stands where a session's row will come. */
export const ChargeHistoryPlaceholder = () => (
  <Box
    direction="row"
    alignItems="center"
    gap="12"
    px="list.paddingLeft"
    py="12"
    testID="charge-history-placeholder"
  >
    <Box background="skeleton.background.fill" borderRadius="8" width={32} height={32} />
    <Box flex={1} gap="8">
      <Block width={72} height={16} />
      <Block width={72} height={8} />
    </Box>
    <Box alignItems="flex-end" gap="8">
      <Block width={72} height={16} />
      <Block width={38} height={8} />
    </Box>
  </Box>
);

const Month = () => (
  <Box gap="8">
    <Box direction="row" justifyContent="space-between" py="8">
      <Block width={145} height={24} />
      <Block width={86} height={24} />
    </Box>
    <ChargeHistoryPlaceholder />
    <ChargeHistoryPlaceholder />
    <ChargeHistoryPlaceholder />
  </Box>
);

/** Two months that are still to come. */
export const PlaceHolderList = () => (
  <Box px="16" aria-busy testID="charge-history-loading">
    <Month />
    <Month />
  </Box>
);

/** Stands below the rows while any are loaded. */
export const PlaceHolderFooter = () => (
  <Box alignItems="center" gap="16" py="16">
    <Block width={110} height={16} />
    <Box
      width="100%"
      height={48}
      borderWidth="sm"
      borderColor="skeleton.background.fill"
      borderRadius="base.round"
    />
  </Box>
);

type NothingProps = { title: string; description: string };

/** Says over a few empty rows why there is nothing. */
export const Nothing = ({ title, description }: NothingProps) => (
  <Box>
    <Box opacity="opacity.30">
      <ChargeHistoryPlaceholder />
      <ChargeHistoryPlaceholder />
      <ChargeHistoryPlaceholder />
    </Box>
    <Box
      position="absolute"
      top="0"
      bottom="0"
      left="0"
      right="0"
      alignItems="center"
      justifyContent="center"
      px="24"
    >
      <Text variant="title.xs" textAlign="center">
        {title}
      </Text>
      <Text variant="body.regular" textAlign="center">
        {description}
      </Text>
    </Box>
  </Box>
);

export const PlaceHolderFilterList = () => (
  <Nothing
    title={translate('chargeHistory.emptyFilterTitle')}
    description={translate('chargeHistory.emptyFilterDescription')}
  />
);

export const EmptyHistory = () => (
  <Nothing
    title={translate('chargeHistory.emptyDataTitle')}
    description={translate('chargeHistory.emptyDataDescription')}
  />
);
