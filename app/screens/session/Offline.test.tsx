import { Linking } from 'react-native';
import { netInfoStore } from '#/utils/stores/netInfoStore';
import { changeAppState } from '../../../jest/appState';
import { pressText } from '../../../jest/press';
import { renderScreen } from '../../../jest/render';
import { untilRead } from '../../../jest/ways';

test('whoever comes back to the app has the start tried at once', async () => {
  const onNetworkReachable = jest.fn();
  await renderScreen('Offline', { onNetworkReachable });
  await changeAppState('background');
  onNetworkReachable.mockClear();
  await changeAppState('active');
  expect(onNetworkReachable).toHaveBeenCalledTimes(1);
});

const SUPPORT = 'If the issue persists, reach out to support@orvane.example';

test.each([
  [false, 'Oh dear! There is no internet connectionPlease go online and try again.'],
  [true, 'We couldn’t connectPlease check your connection and try again.'],
])(
  'with the network reachable: %s, it says what is missing, and whom to write to',
  async (isInternetReachable, text) => {
    const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
    jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
    netInfoStore.setState({ isInternetReachable });
    await renderScreen('Offline', { onNetworkReachable: jest.fn() });
    await untilRead(text, SUPPORT);
    await pressText('support@orvane.example');
    expect(open).toHaveBeenLastCalledWith('mailto:support@orvane.example');
  },
);
