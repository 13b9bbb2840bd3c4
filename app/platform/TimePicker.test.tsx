import { render } from '@testing-library/react-native';
import { TimePicker } from './TimePicker';

const mockShow = jest.fn();
jest.mock('@react-native-community/datetimepicker', () => (props: object) => mockShow(props));

test('Android’s dialog stays where the user has turned it while the screen is drawn anew', async () => {
  const time = { hours: 7, minutes: 30 };
  const choose = jest.fn();
  const { rerender } = await render(<TimePicker value={time} onChange={() => {}} />);
  await rerender(<TimePicker value={time} onChange={choose} />);
  const [[first], [second]] = mockShow.mock.calls;
  // It goes back to its value for any other function.
  expect(second.onValueChange).toBe(first.onValueChange);
  expect(second.onDismiss).toBe(first.onDismiss);
  expect(second.value).toEqual(first.value);
  first.onValueChange({}, new Date('2000-01-01T09:00Z'));
  expect(choose).toHaveBeenCalledWith({ hours: 9, minutes: 0 });
});

test('wherever the phone is, the time that it shows is the one that it gives', async () => {
  const choose = jest.fn();
  await render(<TimePicker value={{ hours: 7, minutes: 30 }} onChange={choose} />);
  const { timeZoneName, value, onValueChange } = mockShow.mock.lastCall[0];
  expect([timeZoneName, value]).toEqual(['GMT', new Date('2000-01-01T07:30Z')]);
  onValueChange({}, value);
  expect(choose).toHaveBeenCalledWith({ hours: 7, minutes: 30 });
});
