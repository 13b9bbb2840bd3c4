import { Linking } from 'react-native';
import { press, pressText } from '../../../jest/press';
import { renderScreen } from '../../../jest/render';
import { untilRead } from '../../../jest/ways';

test('whose charger isn’t found has its maker’s guide and the support team at hand', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await renderScreen('ChargerNotFound', { selectedEVSE: 'zaptec' });
  await untilRead(
    'Your charger can’t be foundSmart charging only works if your charger is connected. Check the ',
    "serial number you entered and double-check your charger's signal or internet connection.",
    'See the setup guide hereTry againContact support',
  );
  await press('wallbox-charger-link');
  expect(open).toHaveBeenLastCalledWith(expect.stringMatching(/\/help\/zaptec$/));
  await pressText('Contact support');
  expect(open).toHaveBeenLastCalledWith(expect.stringMatching(/^mailto:support@orvane\.example/));
});
