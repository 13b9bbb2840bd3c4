import { fireEvent, render, screen } from '@testing-library/react-native';
import { AppThemeProvider } from '#/theme/AppThemeProvider';
import { testOnIos } from '../../../../jest/systems';
import { OptionPicker } from './OptionPicker';

const mockTell = jest.fn();
jest.mock('react-native/Libraries/ReactNative/RendererProxy', () => ({
  ...jest.requireActual('react-native/Libraries/ReactNative/RendererProxy'),
  dispatchCommand: (...command: unknown[]) => mockTell(...command),
}));

const options = ['London', 'Berlin', 'Rome'].map((label) => ({ label, value: label }));

testOnIos('a wheel isn’t told of its own turns, but shows every other value', async () => {
  const choose = jest.fn();
  const draw = (value: string) => (
    <OptionPicker
      accessibilityLabel="City"
      options={options}
      value={value}
      onChange={choose}
      testID="wheel"
    />
  );
  const { rerender } = await render(draw('Berlin'), { wrapper: AppThemeProvider });
  const wheel = screen.getByTestId('wheel');
  await fireEvent(wheel, 'change', { nativeEvent: { newValue: 2, newIndex: 2 } });
  expect(choose).toHaveBeenCalledWith('Rome');
  await rerender(draw('Rome'));
  expect(screen.getByTestId('wheel')).toBe(wheel);
  expect(wheel.props.selectedIndex).toBe(1);
  expect(mockTell).not.toHaveBeenCalled();

  // The same place as at first, but the wheel has left it.
  await rerender(draw('Berlin'));
  expect(screen.getByTestId('wheel')).not.toBe(wheel);
  expect(screen.getByTestId('wheel').props.selectedIndex).toBe(1);
});
