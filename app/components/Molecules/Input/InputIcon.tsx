/*
 * Draws the icons that go inside a field's border, either as a bare picture or as a button.
 * InputIcon builds one drawing and wraps it in an IconButton if there is a press handler;
 * InputClearIcon is a button with a fixed cross.
 */
import { Box } from '#/components/Atoms/Box/Box';
import { Icon, type IconDescriptor } from '#/components/Atoms/Icon/Icon';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import { translate } from '#/i18n/translator';

type InputIconProps = IconDescriptor & {
  onPress?: () => void;
  /** For screen readers: what a press does. */
  label?: string;
  /** For an icon that turns something on and off. */
  isOn?: boolean;
};

/** An icon inside a field's border. */
export function InputIcon({ onPress, label, isOn, testID = 'inputIcon', ...icon }: InputIconProps) {
  // A size in the caller's props replaces "sm", whereas the test id is set last and always ends in
  // "-icon".
  const drawing = <Icon size="sm" {...icon} testID={`${testID}-icon`} />;
  // Without a handler, label and isOn have no effect. With one, isOn={false} still makes a switch,
  // one that is off; leaving it out makes a plain button.
  if (!onPress) return drawing;
  return (
    <IconButton
      accessibilityRole={isOn === undefined ? 'button' : 'switch'}
      aria-checked={isOn}
      onPress={onPress}
      label={label}
      testID={`${testID}-touchable`}
    >
      {drawing}
    </IconButton>
  );
}

export const InputClearIcon = ({ onClearPress }: { onClearPress?: () => void }) => (
  <IconButton label={translate('Clear')} onPress={onClearPress} testID="inputIcon-touchable">
    <Box background="icon.rounded.background.fill" borderRadius="icon.rounded" p="4">
      <Icon
        set="regular"
        name="Xmark"
        size="sizing.icon.2xs"
        color="icon.inputField.default.fill"
      />
    </Box>
  </IconButton>
);
