import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';

type NetworkProps = { ssid: string; onPress?: () => void; disabled?: boolean };

export const WiFiNetwork = ({ ssid, onPress, disabled }: NetworkProps) => (
  <ListItem
    title={ssid}
    onPress={disabled ? undefined : onPress}
    inactive={disabled}
    trailingComponent={
      <Box direction="row" gap="8">
        <Icon set="regular" name="LockKeyhole" testID="icon-lock" />
        <Icon set="regular" name="WiFiSignal" testID="icon-signal" />
      </Box>
    }
    testID={`${ssid}-item`}
  />
);
