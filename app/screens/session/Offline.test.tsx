import { changeAppState } from '../../../jest/appState';
import { renderScreen } from '../../../jest/render';

test('whoever comes back to the app has the start tried at once', async () => {
  const onNetworkReachable = jest.fn();
  await renderScreen('Offline', { onNetworkReachable });
  await changeAppState('background');
  onNetworkReachable.mockClear();
  await changeAppState('active');
  expect(onNetworkReachable).toHaveBeenCalledTimes(1);
});
