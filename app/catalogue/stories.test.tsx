import { globSync } from 'node:fs';
import { join } from 'node:path';
import type { Decorator, StoryObj } from '@storybook/react-native';
import { cleanup, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { preview } from './preview';

jest.mock('#/platform/LottieView', () => ({ LottieView: () => null }));

const app = join(__dirname, '..');
const [wrap] = preview.decorators as Decorator[];

test.each(globSync('**/*.stories.tsx', { cwd: app }))('%s draws', async (file) => {
  const { default: meta, ...stories } = require(join(app, file));
  for (const { args, render: draw } of Object.values<StoryObj<any>>(stories)) {
    const story = () => draw?.({ ...meta.args, ...args }, {} as never);
    await render(wrap(story as never, {} as never) as ReactElement);
    await cleanup();
  }
});
