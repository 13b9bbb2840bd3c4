/*
 * Checks an illustration's colours by searching the rendered tree, written out as JSON, for the
 * numbers that the colours become.
 */
import { render } from '@testing-library/react-native';
import { processColor } from 'react-native';
import { OrvaneTheme } from '#/theme/brands/orvane';
import type { ColourToken } from '#/theme/tokens';
import { Illustration, type IllustrationProps } from './Illustration';
import type { IllustrationName } from './illustrations.generated';

async function fillsOf(props: Partial<IllustrationProps>) {
  const { toJSON } = await render(<Illustration name="Landing" {...props} />);
  return JSON.stringify(toJSON());
}

/** As the drawing library writes a colour: a number, which each system has in its own way. */
const written = (hex: string) => String(processColor(hex));

test('paints in the theme’s colours, and shows a colour that the theme lacks', async () => {
  const { colors } = OrvaneTheme;
  expect(await fillsOf({ background: 'warning.5' })).toContain(
    written(String(colors['warning.5'])),
  );
  // The colour that stands in for a background the theme lacks. The last check shows that the
  // drawing has no yellow of its own, without which the check before it would prove nothing.
  const yellow = written('#ffff00');
  expect(await fillsOf({ background: '#123456' as ColourToken })).toContain(yellow);
  expect(await fillsOf({ background: 'neutral.1' })).not.toContain(yellow);
});

test('skips further colours that the theme lacks', async () => {
  // The unknown token comes first, so the known one must move up into its place.
  const further = await fillsOf({
    additionalColors: ['nothing' as ColourToken, 'alt.dark.purple'],
  });
  expect(further).toContain(written(String(OrvaneTheme.colors['alt.dark.purple'])));
});

// "toString" is inherited by every object, so a plain lookup would find a function under it.
test.each(['Unknown', 'toString'])('draws nothing for %s', async (name) => {
  const { toJSON } = await render(<Illustration name={name as IllustrationName} />);
  expect(toJSON()).toBeNull();
});
