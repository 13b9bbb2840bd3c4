import { type StyleProp, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { OptionalButton } from '#/components/Atoms/Touchable/OptionalButton';
import { HOME_LOCATION_VEHICLE_STATES } from '#/config/enumerations';
import { translate } from '#/i18n/translator';
import { isKeyOf } from '#/utils/safeObjectValue';

/** Nothing for a state that this version doesn't know. */
export function getCarPluggedInStatus(vehicleState: string, isDemoMode: boolean) {
  if (vehicleState === 'UNPLUGGED' || vehicleState === 'UNDEFINED') {
    return translate('dashboardScreen.carUnplugged');
  }
  if (isDemoMode || isKeyOf(HOME_LOCATION_VEHICLE_STATES, vehicleState)) {
    return translate('dashboardScreen.carPluggedIn');
  }
  return vehicleState === 'UNMANAGED_OTG'
    ? translate('dashboardScreen.carPluggedInAway')
    : undefined;
}

type CarPickerProps = {
  carName: string;
  onCarPress?: () => void;
  disabled?: boolean;
  showSelectionArrow?: boolean;
  showPluggedInStatus?: boolean;
  isConnected?: boolean;
  pluggedInStatus?: string;
  showSingleLine?: boolean;
  asSubHeading?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  testID?: string;
};

/** The car's name; a press steps to the next car. */
export const CarPicker = ({
  carName,
  onCarPress,
  disabled = false,
  showSelectionArrow,
  showPluggedInStatus = false,
  isConnected,
  pluggedInStatus,
  showSingleLine,
  asSubHeading,
  containerStyle,
  titleStyle,
  testID,
}: CarPickerProps) => (
  <Box style={containerStyle}>
    <Box
      as={OptionalButton}
      control={TouchableOpacity}
      direction="row"
      alignItems="center"
      gap="8"
      onPress={disabled ? undefined : onCarPress}
      testID={testID}
    >
      <Text
        shrink={1}
        variant={asSubHeading ? 'subHeading.semibold' : 'title.sm'}
        {...(asSubHeading && { fontFamily: 'text.subHeading.semibold.fontFamily' })}
        numberOfLines={showSingleLine ? 1 : 2}
        style={titleStyle}
      >
        {carName}
      </Text>
      {showSelectionArrow && (
        <Icon
          set="regular"
          name="ChevronRight"
          size={asSubHeading ? 'xs' : 'sm'}
          fill={asSubHeading ? 'text.subtitle.fill' : undefined}
        />
      )}
    </Box>
    {showPluggedInStatus && pluggedInStatus && (
      <Box direction="row" alignItems="center" gap="4">
        <Icon set="regular" name={isConnected ? 'Plug' : 'PlugCircleXmark'} size="xs" />
        <Text variant="footnote.body">{pluggedInStatus}</Text>
      </Box>
    )}
  </Box>
);
