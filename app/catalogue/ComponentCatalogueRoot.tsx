/// <reference types="expo/types/metro-require" />
import '@storybook/addon-ondevice-controls/register';
import { start } from '@storybook/react-native';
import * as argumentTypes from '@storybook/react-native/preview';
import { getPreference, setPreference } from '#/platform/preferences';
import { appThemeStore } from '#/theme/appThemeStore';
import { themes } from '#/theme/themes';
import { preview } from './preview';

const catalogue = start({
  annotations: [preview, argumentTypes],
  storyEntries: [
    {
      titlePrefix: '',
      directory: './app',
      files: '**/*.stories.tsx',
      importPathMatcher: /^\.\/.*\.stories\.tsx$/,
      req: require.context('..', true, /\.stories\.tsx$/),
    },
  ],
});

// In a browser the address may choose the brand, and show the story without anything around it.
const wishes = globalThis.location?.search ?? '';
const theme = Object.keys(themes).find((name) => wishes.includes(`theme=${name}`));
if (theme) appThemeStore.getState().setActiveTheme(theme as keyof typeof themes);
const isBare = wishes.includes('bare');

/** Every component by itself: the stories beside the components, with controls. */
export const ComponentCatalogueRoot = catalogue.getStorybookUI({
  onDeviceUI: !isBare,
  shouldPersistSelection: !isBare,
  storage: { getItem: getPreference, setItem: setPreference },
});
