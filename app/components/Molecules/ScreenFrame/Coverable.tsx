import { Box, type BoxProps } from '#/components/Atoms/Box/Box';
import { useBelowCover } from '#/components/Atoms/Box/cover';

/** Content that neither scrolls nor sticks, and that keys and screen readers leave alone while it is covered. */
export const Coverable = (props: BoxProps) => <Box {...props} {...useBelowCover(props.style)} />;
