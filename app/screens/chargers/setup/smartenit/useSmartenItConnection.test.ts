import { act, renderHook } from '@testing-library/react-native';
import { WiFiError } from '#/platform/WiFiError';
import { WiFiUtils } from '#/platform/WiFiUtils';
import { SmartenItAPI } from './SmartenItAPI';
import { useSmartenItConnection } from './useSmartenItConnection';

test('a charger that knows the home’s Wi-Fi is paired, also when the phone can’t leave the hotspot', async () => {
  jest.useFakeTimers();
  jest.spyOn(WiFiUtils, 'connectToInsecureSSIDPrefix').mockResolvedValue();
  jest
    .spyOn(WiFiUtils, 'disconnectFromTemporaryHotspot')
    .mockRejectedValue(new WiFiError('LocationPermissionsInvalid'));
  jest.spyOn(SmartenItAPI, 'ping').mockResolvedValue({ hwId: 'SE432AE' });
  jest.spyOn(SmartenItAPI, 'saveNetworkDetails').mockResolvedValue({});
  const { result } = await renderHook(useSmartenItConnection);
  const hardwareId = await act(async () => {
    const paired = result.current.performConfiguration('Home', 'under-the-willow');
    await jest.advanceTimersByTimeAsync(70_000);
    return paired;
  });
  expect(hardwareId).toBe('SE432AE');
  expect(result.current.connectionState).toBe('FindingOnSystem');
});
