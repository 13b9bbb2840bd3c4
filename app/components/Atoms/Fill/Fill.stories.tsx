/*
 * Shows a gradient with rounded corners and a plain colour, each in a padded box, which the fill
 * covers right to its edges.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { Examples } from '#/catalogue/Examples';
import { Box } from '../Box/Box';
import { Fill } from './Fill';

export default { title: 'Atoms' } satisfies Meta;

export const FillExample: StoryObj = {
  name: 'Fill',
  render: () => (
    <Examples gap="16">
      <Box p="24">
        <Fill colour="gradient.ocean.linear" borderRadius={8} />
      </Box>
      <Box p="24">
        <Fill colour="secondary.9" />
      </Box>
    </Examples>
  ),
};
