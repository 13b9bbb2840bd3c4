import { Image } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import { ContentCard } from '#/components/Molecules/Card/ContentCard';
import { ListHeader } from '#/components/Molecules/ListItem/ListHeader';
import { APP_CONFIG } from '#/config/appConfig';
import { images, type PictureName } from '#/config/pictures';
import { translate } from '#/i18n/translator';

/** A client edition may bring a picture of its own. */
const picture = (name: PictureName, own: PictureName) =>
  (APP_CONFIG.IS_CORE_APP ? undefined : images[own]) ?? images[name];

const BENEFITS = [
  { number: 1, image: picture('carSetup', 'simpleCharge') },
  { number: 2, image: picture('piggySavings', 'saveMoney') },
  ...(APP_CONFIG.HIDE_GREEN
    ? []
    : [{ number: 3, image: picture('worldInHands', 'greenCharge') } as const]),
] as const;

/** Why it is worth turning smart charging on. */
export const Benefits = () => (
  <Box>
    <ListHeader title={translate('smartTab.headerBenefits')} />
    <Stack gap="8">
      {BENEFITS.map(({ number, image }) => (
        <ContentCard key={number} direction="row" alignItems="center" gap="16">
          {image && <Image source={image} style={{ width: 60, height: 60 }} resizeMode="contain" />}
          <Box flex={1}>
            <Text variant="body.semibold">{translate(`smartTab.titleBenefit${number}`)}</Text>
            <Text variant="footnote.body">{translate(`smartTab.descriptionBenefit${number}`)}</Text>
          </Box>
        </ContentCard>
      ))}
    </Stack>
  </Box>
);
