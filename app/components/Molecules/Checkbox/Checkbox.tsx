/*
 * Draws a square box that shows a check mark while it is ticked and reports presses to its caller.
 * It holds no state: the caller must pass a new checked value after onPress.
 */
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Touchable } from '#/components/Atoms/Touchable/Touchable';

type CheckboxProps = {
  checked?: boolean;
  /** Shown only while the box isn't checked. */
  hasError?: boolean;
  onPress?: () => void;
  accessibilityLabel?: string;
  /**
   * The check mark gets this with '-check' added, by default 'checkbox-check'.
   */
  testID?: string;
};

/**
 * With 10 more on each side, the 24 by 24 box takes presses over 44 by 44.
 */
const REACH = { top: 10, right: 10, bottom: 10, left: 10 };

export function Checkbox({
  checked = false,
  hasError,
  onPress,
  accessibilityLabel,
  testID = 'checkbox',
}: CheckboxProps) {
  // Becomes part of the token names, so a new state needs both a fill and a border colour.
  const state = checked ? 'active' : hasError ? 'danger' : 'default';
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      aria-checked={checked}
      hitSlop={REACH}
      onPress={onPress}
      testID={testID}
      width={24}
      height={24}
      alignItems="center"
      justifyContent="center"
      borderWidth="sm"
      borderRadius="controls.checkbox.default"
      background={`controls.checkbox.background.${state}.fill`}
      borderColor={`controls.checkbox.background.${state}.border`}
    >
      {checked && (
        <Icon
          set="regular"
          name="Check"
          size="sm"
          fill="icon.controls.checkbox.active.fill"
          testID={`${testID}-check`}
        />
      )}
    </Touchable>
  );
}
