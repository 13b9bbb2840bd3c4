import { useContext } from 'react';
import { Switch } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { CoverContext } from '#/components/Atoms/Box/cover';
import { useTheme } from '#/theme/AppThemeProvider';

type ToggleProps = {
  selected?: boolean;
  onToggle?: (isOn: boolean) => void;
  /** Both only dim the switch: the screen still hears of a flip, and may explain itself. */
  loading?: boolean;
  disabled?: boolean;
  accessibilityLabel?: string;
  testID?: string;
};

export function Toggle({
  selected = false,
  onToggle,
  loading,
  disabled,
  accessibilityLabel,
  testID,
}: ToggleProps) {
  const { colors } = useTheme();
  const isCovered = useContext(CoverContext)?.isCovered;
  const off = colors['controls.toggle.background.inactive.fill'];
  const on = colors['controls.toggle.background.active.fill'];
  const handle = colors[`controls.toggle.handle.${selected ? 'active' : 'inactive'}.fill`];
  return (
    <Box opacity={loading || disabled ? 'opacity.50' : 'opacity.100'}>
      <Switch
        accessibilityLabel={accessibilityLabel}
        value={selected}
        // Android's keyboard flips it also below a cover; then it flips back.
        onValueChange={isCovered ? undefined : onToggle}
        trackColor={{ false: off, true: on }}
        ios_backgroundColor={off}
        thumbColor={handle}
        {...{ activeThumbColor: handle }}
        testID={testID}
      />
    </Box>
  );
}
