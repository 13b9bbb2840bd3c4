import { Box, type BoxProps } from '#/components/Atoms/Box/Box';
import type { Colour } from '#/components/Atoms/Box/styleValues';
import { Icon, type IconChoice } from '#/components/Atoms/Icon/Icon';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { APP_CONFIG } from '#/config/appConfig';
import { safeObjectValue } from '#/utils/safeObjectValue';

type LocationIconProps = {
  location?: 'home' | 'supercharger' | 'general' | (string & {});
  chargingMode?: 'Smart Charging' | 'Boost Charging' | (string & {});
  iconProps?: IconChoice;
  containerProps?: BoxProps;
  testID?: string;
};

type Pin = { name: IconName<'solid'>; fill: Colour };

const HOME: Pin = { name: 'PinHouse', fill: 'icon.charging.home.fill' };
const SMART: Pin = { name: 'PinCircle', fill: 'icon.charging.smart.fill' };
const HOME_BY_MODE: Record<string, Pin> = {
  'Smart Charging': { name: 'PinHouse', fill: 'icon.charging.smart.fill' },
  'Boost Charging': { name: 'PinCircle', fill: 'icon.charging.boost.fill' },
};
const PINS: Record<string, Pin> = {
  supercharger: { name: 'PinTesla', fill: 'icon.charging.tesla.fill' },
  general: { name: 'PinCircle', fill: 'icon.default.fill' },
};
const OTHER: Pin = { name: 'PinBolt', fill: 'icon.default.fill' };

function findPin(location = '', chargingMode = ''): Pin {
  if (location !== 'home') return safeObjectValue(PINS, location) ?? OTHER;
  return APP_CONFIG.READ_ONLY ? HOME : (safeObjectValue(HOME_BY_MODE, chargingMode) ?? SMART);
}

/** The pin of a place; its look tells what kind of place it is. */
export function LocationIcon({
  location,
  chargingMode,
  iconProps,
  containerProps,
  testID,
}: LocationIconProps) {
  const { name, fill } = findPin(location, chargingMode);
  return (
    <Box {...containerProps} testID={testID}>
      <Icon set="solid" name={name} {...iconProps} fill={fill} size="sizing.40" />
    </Box>
  );
}
