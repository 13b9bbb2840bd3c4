import { renderHook } from '@testing-library/react-native';
import { around } from '#/config/mapRegions';
import { testOnIos } from '../../../../jest/systems';
import { useMapView } from './useMapView';

testOnIos('the map jumps, so that it tells of every drag', async () => {
  const animateToRegion = jest.fn();
  const { result } = await renderHook(useMapView);
  result.current.mapViewRef.current = { animateToRegion };
  const region = around({ latitude: 52.2, longitude: 0.13 });
  result.current.animateToRegion(region);
  expect(animateToRegion).toHaveBeenCalledWith(region, 0);
});
