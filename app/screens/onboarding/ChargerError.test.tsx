import { Linking } from 'react-native';
import { press, pressText } from '../../../jest/press';
import { renderScreen } from '../../../jest/render';

test('whose charger isn’t found has its maker’s guide and the support team at hand', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await renderScreen('ChargerNotFound', { selectedEVSE: 'zaptec' });
  await press('wallbox-charger-link');
  expect(open).toHaveBeenLastCalledWith(expect.stringMatching(/\/help\/zaptec$/));
  await pressText('Contact support');
  expect(open).toHaveBeenLastCalledWith(expect.stringMatching(/^mailto:support@orvane\.example/));
});
