import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { HTMLView } from '#/components/Molecules/HTMLView/HTMLView';
import { translate } from '#/i18n/translator';
import type { ProgramTier } from '#/redux/config/types';
import { TierLogo } from './TierLogo';

const CENTRED = { p: { variant: 'body.regular', textAlign: 'center' } } as const;

type CardProps = { tier: ProgramTier; onMoreInformationPressed: () => void };

/** One tier to choose from. */
export const ProgramTierCard = ({ tier, onMoreInformationPressed }: CardProps) => (
  <Box
    grow={1}
    alignItems="center"
    justifyContent="center"
    gap="16"
    p="24"
    background="cards.default.active.fill"
    borderRadius="cards.default"
    borderWidth="sm"
    borderColor="neutral.7"
  >
    <TierLogo uri={tier.logo_svg} />
    <Text variant="title.sm" textAlign="center">
      {tier.display_name}
    </Text>
    {tier.description_short && (
      <HTMLView value={tier.description_short} textPropOverrides={CENTRED} />
    )}
    {tier.description_long && (
      <Button
        variant="text"
        action="primary"
        label={translate('programTierSelection.tierCard.moreInformation')}
        onPress={onMoreInformationPressed}
        testID="button-tier-more"
      />
    )}
  </Box>
);
