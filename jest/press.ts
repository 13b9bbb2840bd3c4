// What a user does with a screen. A control is awaited until it is there.
import { fireEvent, screen } from '@testing-library/react-native';
import { passTime } from './clock';

type Control = Awaited<ReturnType<typeof screen.findByTestId>>;

/** Buttons drop a second quick press, so each comes a little later. */
export async function press(control: string | Control) {
  passTime(1);
  await fireEvent.press(typeof control === 'string' ? await screen.findByTestId(control) : control);
}

export const pressText = async (text: string | RegExp) => press(await screen.findByText(text));

export const type = async (testID: string, text: string) =>
  fireEvent.changeText(await screen.findByTestId(testID), text);
