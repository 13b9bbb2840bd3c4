/*
 * Checks that controls under the loading cover ignore keyboard clicks and toggle changes, and that
 * they work again once it has gone. `Page` holds the loading state, its controls write their names
 * to the shared `log`, and `pressAll` returns what was logged in one round.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Pressable, Text } from 'react-native';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { Toggle } from '#/components/Molecules/Toggle/Toggle';
import { LoadingOverlay } from './LoadingOverlay';

type Element = ReturnType<typeof screen.getByTestId>;

/**
 * Lets queries find controls that are hidden from screen readers, as those under the cover are.
 */
const HIDDEN = { includeHiddenElements: true };

/** What Android makes of Enter: a click on the view that has the keyboard, wherever that lies. */
async function pressEnter(text: string) {
  const target = screen.getByText(text, HIDDEN).parent;
  // Filled from the target upwards with `unshift`, so it runs from the root down, the order of the
  // capture phase.
  const path: Element[] = [];
  for (let view = target; view; view = view.parent) path.unshift(view);
  let isStopped = false;
  const stopPropagation = () => {
    isStopped = true;
  };
  for (const { props } of path) {
    if (!isStopped) props.onClickCapture?.({ stopPropagation });
  }
  // The click reaches its target just when no ancestor stopped it on the way.
  if (!isStopped) await fireEvent(target as Element, 'click', { target, currentTarget: target });
}

const log = jest.fn();
const Control = ({ name, onPress }: { name: string; onPress?: () => void }) => (
  <Pressable
    onPress={() => {
      log(name);
      onPress?.();
    }}
  >
    <Text>{name}</Text>
  </Pressable>
);

/**
 * Stop lies outside the ScrollView and the bottom bar, and so can end the loading while they are
 * covered.
 */
function Page() {
  const [isLoading, setIsLoading] = useState(false);
  return (
    <ScreenFrame>
      <Control name="Stop" onPress={() => setIsLoading(false)} />
      <ScrollView>
        <Control name="Row" />
        <Toggle onToggle={() => log('Toggle')} testID="toggle" />
      </ScrollView>
      <StickyBottomNav>
        <Control name="Save" onPress={() => setIsLoading(true)} />
      </StickyBottomNav>
      <LoadingOverlay visible={isLoading} />
    </ScreenFrame>
  );
}

async function pressAll() {
  log.mockClear();
  // The value that it has: else the phone is told to flip it back, and there is none.
  const flip = { nativeEvent: { value: false } };
  await fireEvent(screen.getByTestId('toggle', HIDDEN), 'change', flip);
  // Stop comes last, since it lifts the cover; earlier in the list it would let later presses
  // through.
  for (const name of ['Row', 'Save', 'Stop']) await pressEnter(name);
  return log.mock.calls.flat();
}

test('while a screen loads, the keyboard of Android presses nothing below the cover', async () => {
  await render(<Page />);
  await pressEnter('Save');
  // This round's Stop also ends the loading, which is why the next round logs all four names.
  expect(await pressAll()).toEqual(['Stop']);
  expect(await pressAll()).toEqual(['Toggle', 'Row', 'Save', 'Stop']);
});
