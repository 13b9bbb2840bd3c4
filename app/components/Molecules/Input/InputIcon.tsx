import { Box } from '#/components/Atoms/Box/Box';
import { Icon, type IconDescriptor } from '#/components/Atoms/Icon/Icon';
import { Touchable } from '#/components/Atoms/Touchable/Touchable';

type InputIconProps = IconDescriptor & { onPress?: () => void; label?: string };

/** An icon inside a field's border. */
export function InputIcon({ onPress, label, testID = 'inputIcon', ...icon }: InputIconProps) {
  const drawing = <Icon size="sm" {...icon} testID={`${testID}-icon`} />;
  if (!onPress) return drawing;
  return (
    <Touchable onPress={onPress} accessibilityLabel={label} testID={`${testID}-touchable`}>
      {drawing}
    </Touchable>
  );
}

export const InputClearIcon = ({ onClearPress }: { onClearPress?: () => void }) => (
  <Box background="icon.rounded.background.fill" borderRadius="icon.rounded" p="4">
    <InputIcon
      set="regular"
      name="Xmark"
      size="sizing.icon.2xs"
      color="icon.inputField.default.fill"
      onPress={onClearPress}
    />
  </Box>
);
