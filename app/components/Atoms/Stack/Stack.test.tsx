import { render, screen } from '@testing-library/react-native';
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Stack, type StackProps } from './Stack';

const item = (name: string) => <Text>{name}</Text>;

/** What the stack lays out, in order: its items' words, and a dash for each hairline. */
async function laidOut(children: ReactNode) {
  await render(
    <Stack testID="stack" divider>
      {children}
    </Stack>,
  );
  return screen
    .getByTestId('stack')
    .children.map((child) => (typeof child === 'string' ? child : (child.children[0] ?? '-')));
}

test.each<[string, ReactNode, string[]]>([
  ['one child', item('A'), ['A']],
  ['a hidden child', [item('A'), false, null, item('B')], ['A', '-', 'B']],
  [
    'fragments',
    <Fragment key="outer">
      {item('A')}
      <Fragment key="inner">
        {item('B')}
        <Fragment key="innermost">{item('C')}</Fragment>
      </Fragment>
    </Fragment>,
    ['A', '-', 'B', '-', 'C'],
  ],
])('hairlines lie only between items: %s', async (_, children, expected) => {
  expect(await laidOut(children)).toEqual(expected);
});

test.each<[StackProps, string]>([
  [{}, 'column'],
  [{ reversed: true }, 'column-reverse'],
  [{ axis: 'horizontal', reversed: true }, 'row-reverse'],
  [{ axis: 'horizontal', direction: 'column' }, 'column'],
])('%j runs as %s', async (props, flexDirection) => {
  await render(<Stack testID="stack" {...props} />);
  expect(StyleSheet.flatten(screen.getByTestId('stack').props.style)).toEqual({ flexDirection });
});
