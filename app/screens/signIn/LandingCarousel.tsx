import { useMemo } from 'react';
import { Box } from '#/components/Atoms/Box/Box';
import { Illustration } from '#/components/Atoms/Illustration/Illustration';
import {
  type Slide,
  SlideCarousel,
  SlideWords,
} from '#/components/Organisms/GenericCarousel/SlideCarousel';
import { APP_CONFIG, getIsCoreApp } from '#/config/appConfig';
import { images } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { isSmallPhone } from '#/theme/metrics';

const getWelcome = (): Slide => ({
  title: translate('landingScreen.title1'),
  subtitle: translate('landingScreen.subtitle1'),
  image: images.landingImage1,
});

const getSlides = (): Slide[] => {
  const usage = {
    title: translate('landingScreen.title4'),
    subtitle: translate('landingScreen.subtitle4'),
    image: images.landingImage4,
  };
  // Nothing steers the charging where the app only reads.
  if (APP_CONFIG.READ_ONLY) return [getWelcome(), usage];
  return [
    getWelcome(),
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
    usage,
    {
      title: translate('landingScreen.title5'),
      subtitle: translate('landingScreen.subtitle5'),
      image: images.landingImage5,
    },
  ];
};

/** Our own edition greets with one picture, the others tell what the app does. */
export function LandingCarousel() {
  const slides = useMemo(getSlides, []);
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
        <SlideWords {...getWelcome()} />
      </Box>
    );
  }
  return <SlideCarousel slides={slides} />;
}
