import type { Meta, StoryObj } from '@storybook/react-native';
import { Box } from '#/components/Atoms/Box/Box';
import type { IconDescriptor } from '#/components/Atoms/Icon/Icon';
import { Snackbar } from './Snackbar';

export default { title: 'Molecules' } satisfies Meta;

const MESSAGE = 'Lorem ipsum dolor sit amet, consectetur adipiscing elit.';
const CLOSE: IconDescriptor = { set: 'regular', name: 'Xmark' };
const OPEN: IconDescriptor = { set: 'regular', name: 'ChevronRight' };

export const SnackbarExample: StoryObj = {
  name: 'Snackbar',
  render: () => (
    <Box flex={1} justifyContent="center" gap="16">
      <Snackbar
        message={MESSAGE}
        leadingIcon={{ set: 'solid', name: 'Bolt' }}
        trailingIcon={CLOSE}
      />
      <Snackbar variant="success" message={MESSAGE} trailingIcon={OPEN} />
      <Snackbar
        variant="caution"
        message={MESSAGE}
        leadingIcon={{ set: 'light', name: 'Plug' }}
        trailingIcon={CLOSE}
      />
      <Snackbar variant="warning" message={MESSAGE} trailingIcon={OPEN} />
      <Snackbar
        variant="warning"
        message="<p><span>No internet connection.</span> Please check your connection and try again.</p>"
        trailingIcon={OPEN}
      />
    </Box>
  ),
};
