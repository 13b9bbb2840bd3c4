/*
 * Draws a bar whose colour and height are theme tokens.
 */
import { Box } from '../Box/Box';

export const Divider = () => <Box background="divider.fill" height="sizing.divider.height" />;
