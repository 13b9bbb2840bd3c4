import { fireEvent, screen } from '@testing-library/react-native';

const realNow = Date.now;
let later = 0;
jest.spyOn(Date, 'now').mockImplementation(() => realNow() + later);

/** Presses it once it is there. Buttons drop a second quick press, so each comes a little later. */
export async function press(testID: string) {
  later += 1000;
  await fireEvent.press(await screen.findByTestId(testID));
}
