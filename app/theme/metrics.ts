// The window as it was at the start: the older screens' sizes are parts of it.
import { Dimensions, PixelRatio, Platform, StatusBar, type ViewStyle } from 'react-native';

export const { width: screenWidth, height: screenHeight } = Dimensions.get('window');

export const paddingWidth = screenWidth < 350 ? 14 : 17;
export const paddingHeight = screenHeight < 600 ? 0 : screenHeight > 800 ? 20 : 10;

const percentOf = (length: number, percent: number) =>
  PixelRatio.roundToNearestPixel((length * percent) / 100);

export const pctWidth = (percent: number) => percentOf(screenWidth, percent);

/** Of the height below the status bar. */
export function pctHeight(percent: number) {
  const statusBar = Platform.OS === 'android' ? (StatusBar.currentHeight ?? 0) : 0;
  return percentOf(screenHeight - statusBar, percent);
}

export const isSmallPhone = pctHeight(100) < 670;

/** A square as wide as the window, unless the style says otherwise. */
export const setDefaultDimensions = (style?: ViewStyle): ViewStyle => ({
  aspectRatio: 1,
  width: pctWidth(100),
  ...style,
});
