import { useMemo } from 'react';
import { type Slide, SlideCarousel } from '#/components/Organisms/GenericCarousel/SlideCarousel';
import { images } from '#/config/pictures';
import { translate } from '#/i18n/translator';

const getItems = (): Slide[] =>
  ([1, 2, 3, 4] as const).map((number) => ({
    image: images[`privacyConsentSlide${number}`],
    title: translate(`privacyConsentScreen.slideTitle${number}`),
    subtitle: translate(`privacyConsentScreen.slideSubtitle${number}`),
  }));

/** What the consent is good for. */
export const ConsentCarousel = () => <SlideCarousel slides={useMemo(getItems, [])} />;
