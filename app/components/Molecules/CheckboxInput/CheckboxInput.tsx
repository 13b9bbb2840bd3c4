/*
 * Joins a checkbox to a label written in markup, so that a press on the row or on the box calls
 * the same onPress. An error text replaces the label both on screen and in the checkbox's
 * accessible name, and makes the region around it live. The ticked state stays with the caller,
 * who passes it back in as checked.
 */
import { memo } from 'react';
import { Box } from '#/components/Atoms/Box/Box';
import { LiveRegion } from '#/components/Atoms/LiveRegion/LiveRegion';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Touchable } from '#/components/Atoms/Touchable/Touchable';
import { Checkbox } from '../Checkbox/Checkbox';
import { HTMLView, type TextPropOverrides } from '../HTMLView/HTMLView';
import { getPlainText } from '../HTMLView/parseMarkup';

type CheckboxInputProps = {
  checked?: boolean;
  onPress?: () => void;
  /** The label, in markup. */
  htmlBody?: string;
  /** Takes the label's place, and is read aloud. */
  invalidInputText?: string;
  /** Takes the target of a pressed link; without it the phone opens the link. */
  openLink?: (target: string) => void;
  /**
   * Goes to the outer row; the box inside keeps its default test ID, 'checkbox'.
   */
  testIDBoxButton?: string;
};

/**
 * Kept outside the component so that HTMLView gets the same object on each render.
 */
const LABEL: TextPropOverrides = {
  a: {
    color: 'secondary.11',
    textDecoration: 'text.textDecoration.underline',
    variant: 'footnote.body',
  },
  invalid: { color: 'caution.10', variant: 'footnote.body' },
  p: { variant: 'footnote.body' },
  span: { variant: 'footnote.body' },
};

/**
 * memo compares props shallowly, so a caller that makes a new onPress or openLink each time gets a
 * new render each time. Without an error, invalidInputText should be undefined, since the ?? below
 * brings the label back only for undefined or null.
 */
export const CheckboxInput = memo(
  ({
    checked,
    onPress,
    htmlBody = '',
    invalidInputText,
    openLink,
    testIDBoxButton,
  }: CheckboxInputProps) => (
    // Screen readers and keyboards find the box alone, which tells what is ticked.
    <Touchable
      accessible={false}
      accessibilityRole={undefined}
      focusable={false}
      onPress={onPress}
      testID={testIDBoxButton}
    >
      <Stack axis="horizontal" gap="12">
        <Checkbox
          checked={checked}
          onPress={onPress}
          accessibilityLabel={getPlainText(invalidInputText ?? htmlBody)}
        />
        <LiveRegion
          text={invalidInputText && getPlainText(invalidInputText)}
          isNews={false}
          aria-live={invalidInputText ? 'polite' : 'off'}
          shrink={1}
        >
          <HTMLView
            value={invalidInputText ?? htmlBody}
            onLinkPress={openLink}
            textPropOverrides={LABEL}
            RootComponent={Box}
            rootComponentProps={{ testID: 'text-checkbox-input' }}
          />
        </LiveRegion>
      </Stack>
    </Touchable>
  ),
);
