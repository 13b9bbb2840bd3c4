import { useMemo } from 'react';
import { Image, type ImageSourcePropType } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Illustration } from '#/components/Atoms/Illustration/Illustration';
import { Text } from '#/components/Atoms/Text/Text';
import { GenericCarousel } from '#/components/Organisms/GenericCarousel/GenericCarousel';
import { getIsCoreApp } from '#/config/appConfig';
import { images } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { isSmallPhone, pctWidth } from '#/theme/metrics';

type Slide = { title: string; subtitle: string; image?: ImageSourcePropType };

export const getItems = (): Slide[] => [
  {
    title: translate('landingScreen.title1'),
    subtitle: translate('landingScreen.subtitle1'),
    image: images.landingImage1,
  },
  {
    title: translate('landingScreen.title2'),
    subtitle: translate('landingScreen.subtitle2'),
    image: images.landingImage2,
  },
  {
    title: translate('landingScreen.title3'),
    subtitle: translate('landingScreen.subtitle3'),
    image: images.landingImage3,
  },
  {
    title: translate('landingScreen.title4'),
    subtitle: translate('landingScreen.subtitle4'),
    image: images.landingImage4,
  },
  {
    title: translate('landingScreen.title5'),
    subtitle: translate('landingScreen.subtitle5'),
    image: images.landingImage5,
  },
];

const Words = ({ title, subtitle }: Slide) => (
  <>
    <Text variant="title.sm" textAlign="center" accessibilityRole="header">
      {title}
    </Text>
    <Text variant="body.regular" textAlign="center">
      {subtitle}
    </Text>
  </>
);

const PICTURE = pctWidth(isSmallPhone ? 60 : 80);

/** Our own edition greets with one picture, the others tell what the app does. */
export function LandingCarousel() {
  const items = useMemo(getItems, []);
  if (getIsCoreApp()) {
    return (
      <Box alignItems="center" px="24" py="16" gap="16">
        <Illustration
          name="Landing"
          width={isSmallPhone ? 234 : 293}
          height={isSmallPhone ? 229 : 286}
          background="secondary.12"
          foreground="primary.9"
          additionalColors={['neutral.1', 'primary.12']}
        />
        <Words {...items[0]} />
      </Box>
    );
  }
  return (
    <GenericCarousel
      data={items}
      withPagination
      renderItem={({ item }) => (
        <Box alignItems="center" px="24" gap="16">
          {item.image && (
            <Image
              source={item.image}
              resizeMode="contain"
              style={{ width: PICTURE, height: PICTURE }}
            />
          )}
          <Words {...item} />
        </Box>
      )}
    />
  );
}
