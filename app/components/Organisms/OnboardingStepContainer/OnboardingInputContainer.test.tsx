import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { OnboardingInputContainer } from './OnboardingInputContainer';

test('a value is judged at the first press, then at every change', async () => {
  const accept = jest.fn();
  await render(
    <NavigationContainer>
      <OnboardingInputContainer
        isInputValid={(text) => text.length === 3}
        invalidInputText={(text) => `bad: ${text}`}
        onContinuePress={accept}
        testID="code"
      />
    </NavigationContainer>,
  );
  const type = (text: string) => fireEvent.changeText(screen.getByTestId('input-code-input'), text);
  const press = () => fireEvent.press(screen.getByTestId('button-code-continue'));

  await type('12');
  expect(screen.queryByText('bad: 12')).toBeNull();
  await press();
  expect(screen.getByText('bad: 12')).toBeTruthy();
  await type('123');
  expect(screen.queryByText(/bad/)).toBeNull();
  await type('1234');
  expect(screen.getByText('bad: 1234')).toBeTruthy();
  expect(accept).not.toHaveBeenCalled();

  await type('123 ');
  // A button drops a second press within a moment.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
  await press();
  expect(accept).toHaveBeenCalledWith('123');
});
