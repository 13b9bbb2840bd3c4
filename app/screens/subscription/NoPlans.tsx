import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import { translate } from '#/i18n/translator';

export const NoPlans = () => (
  <Box px="16" py="24">
    <Text variant="body.regular" textAlign="center">
      {translate('subscriptionPlan.noPlans')}
    </Text>
  </Box>
);
