import type { Meta, StoryObj } from '@storybook/react-native';
import { Box } from '#/components/Atoms/Box/Box';
import type { IconDescriptor } from '#/components/Atoms/Icon/Icon';
import { Note } from './Note';

export default { title: 'Molecules' } satisfies Meta;

const MESSAGE = 'Lorem ipsum dolor sit amet, consectetur adipiscing elit.';
const CLOSE: IconDescriptor = { set: 'regular', name: 'Xmark' };
const OPEN: IconDescriptor = { set: 'regular', name: 'ChevronRight' };

export const NoteExample: StoryObj = {
  name: 'Note',
  render: () => (
    <Box flex={1} justifyContent="center" gap="16">
      <Note message={MESSAGE} leadingIcon={{ set: 'solid', name: 'Bolt' }} trailingIcon={CLOSE} />
      <Note variant="success" message={MESSAGE} trailingIcon={OPEN} />
      <Note
        variant="caution"
        message={MESSAGE}
        leadingIcon={{ set: 'light', name: 'Plug' }}
        trailingIcon={CLOSE}
      />
      <Note variant="warning" message={MESSAGE} trailingIcon={OPEN} />
      <Note
        variant="warning"
        message="<p><span>No internet connection.</span> Please check your connection and try again.</p>"
        trailingIcon={OPEN}
      />
    </Box>
  ),
};
