/*
 * Lays out one help block as a heading above a body, both translated at render from the keys
 * passed in. The heading is also usable alone, so that a block with links in its body keeps the
 * same title style and header role.
 */
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import { type TranslationKey, translate } from '#/i18n/translator';

export const InfoTitle = ({ titleKey }: { titleKey: TranslationKey }) => (
  <Text variant="title.sm" accessibilityRole="header">
    {translate(titleKey)}
  </Text>
);

type AdditionalInfoSectionProps = { titleKey: TranslationKey; bodyKey: TranslationKey };

/** One block of a help screen. */
export const AdditionalInfoSection = ({ titleKey, bodyKey }: AdditionalInfoSectionProps) => (
  <Stack gap="8">
    <InfoTitle titleKey={titleKey} />
    <Text variant="body.regular" color="secondary.12">
      {translate(bodyKey)}
    </Text>
  </Stack>
);
