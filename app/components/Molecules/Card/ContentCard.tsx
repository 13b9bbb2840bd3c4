import { Box, type BoxProps } from '#/components/Atoms/Box/Box';

/** A plain rounded card around any content. */
export const ContentCard = (props: BoxProps) => (
  <Box
    background="cards.default.active.fill"
    borderRadius="cards.default"
    px="cards.cta.horizontalPadding"
    py="12"
    {...props}
  />
);
