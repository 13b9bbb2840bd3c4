/*
 * Shows the icons set by set under a heading, with a control that sizes them all at once. The
 * names are read from the Icons table when it renders, so a new drawing appears here without a
 * change.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { Examples } from '#/catalogue/Examples';
import { Stack } from '../Stack/Stack';
import { Text } from '../Text/Text';
import { Icon, type IconChoice, type IconDescriptor } from './Icon';
import { type IconSet, Icons } from './Icons';

export default { title: 'Atoms' } satisfies Meta;

const SECTIONS: [string, IconSet][] = [
  ['Brand', 'brand'],
  ['Light', 'light'],
  ['Regular', 'regular'],
  ['Solid', 'solid'],
];

export const IconExamples: StoryObj<Pick<IconDescriptor, 'size'>> = {
  name: 'Icon',
  args: { size: 'md' },
  argTypes: { size: { control: 'select', options: ['sm', 'md', 'lg', 'xl'] } },
  // Object.keys gives plain strings, so the cast is needed to pair a name with its set; it holds
  // because the name was read from that very set.
  render: ({ size }) => (
    <Examples>
      {SECTIONS.map(([title, set]) => (
        <Stack key={set} gap="8">
          <Text variant="title.sm">{title}</Text>
          <Stack axis="horizontal" wrap="wrap" gap="8">
            {Object.keys(Icons[set]).map((name) => (
              <Icon key={name} {...({ set, name } as IconChoice)} size={size} />
            ))}
          </Stack>
        </Stack>
      ))}
    </Examples>
  ),
};
