// Every test of a screen runs as on an iPhone and as on Android. These run on one of them alone.
import type { screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

export const testOnIos = Platform.OS === 'ios' ? test : test.skip;
export const testOnAndroid = Platform.OS === 'android' ? test : test.skip;

/** Whether a switch is on, which each system's own one is told in another way. */
export const isOn = ({ props }: ReturnType<typeof screen.getByTestId>) =>
  Platform.OS === 'android' ? props.on : props.value;
