import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { themes } from '#/theme/themes';
import { Text, type TextProps } from './Text';

const { colors, fonts } = themes.OrvaneTheme;

async function styleOf(props: TextProps) {
  await render(<Text {...props}>words</Text>);
  return StyleSheet.flatten(screen.getByText('words').props.style);
}

test('without a variant only the colour is set', async () => {
  expect(await styleOf({})).toEqual({
    color: colors['text.body.fill'],
    textDecorationColor: colors['text.body.fill'],
  });
});

test('own properties replace those of the variant, empty ones unset them', async () => {
  const style = await styleOf({ variant: 'title.md', fontSize: '14px', lineHeight: undefined });
  expect(style).toMatchObject({
    color: colors['text.title.fill'],
    fontFamily: fonts['text.title.md.fontFamily'],
    fontSize: 14,
  });
  expect(style).not.toHaveProperty('lineHeight');
});

test.each([
  ['caption.link', 'underline'],
  ['footnote.link', 'underline'],
  ['link.semibold', undefined],
] as const)('%s is decorated with %s', async (variant, line) => {
  expect((await styleOf({ variant })).textDecorationLine).toBe(line);
});

test('a semibold subheading keeps the family around it', async () => {
  expect(await styleOf({ variant: 'subHeading.semibold' })).not.toHaveProperty('fontFamily');
});

test('font scaling stops at one and a half times', async () => {
  await render(<Text maxFontSizeMultiplier={3}>words</Text>);
  expect(screen.getByText('words').props.maxFontSizeMultiplier).toBe(1.5);
});
