import { Box, type BoxProps } from '#/components/Atoms/Box/Box';

export const Header = (props: BoxProps) => <Box px="headers" py="headers" {...props} />;
