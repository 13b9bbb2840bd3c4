import { Image, type ImageSourcePropType } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import { isSmallPhone, pctWidth } from '#/theme/metrics';
import { GenericCarousel } from './GenericCarousel';

export type Slide = { title: string; subtitle: string; image?: ImageSourcePropType };

export const SlideWords = ({ title, subtitle }: Slide) => (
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

/** Pictures with a few words each, to swipe through. */
export const SlideCarousel = ({ slides }: { slides: Slide[] }) => (
  <GenericCarousel
    data={slides}
    withPagination
    tabIndex={0}
    renderItem={({ item }) => (
      <Box alignItems="center" px="24" gap="16">
        {item.image && (
          <Image
            source={item.image}
            resizeMode="contain"
            style={{ width: PICTURE, height: PICTURE }}
          />
        )}
        <SlideWords {...item} />
      </Box>
    )}
  />
);
