import { memo } from 'react';
import { Box } from '#/components/Atoms/Box/Box';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Touchable } from '#/components/Atoms/Touchable/Touchable';
import { Checkbox } from '../Checkbox/Checkbox';
import { HTMLView, type TextPropOverrides } from '../HTMLView/HTMLView';

type CheckboxInputProps = {
  checked?: boolean;
  onPress?: () => void;
  /** The label, in markup. */
  htmlBody?: string;
  /** Takes the label's place. */
  invalidInputText?: string;
  /** Takes the target of a pressed link; without it the phone opens the link. */
  openLink?: (target: string) => void;
  testIDBoxButton?: string;
};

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

export const CheckboxInput = memo(
  ({
    checked,
    onPress,
    htmlBody = '',
    invalidInputText,
    openLink,
    testIDBoxButton,
  }: CheckboxInputProps) => (
    <Touchable onPress={onPress} testID={testIDBoxButton} accessible={false}>
      <Stack axis="horizontal" gap="12">
        <Checkbox checked={checked} onPress={onPress} />
        <Box shrink={1}>
          <HTMLView
            value={invalidInputText ?? htmlBody}
            onLinkPress={openLink}
            textPropOverrides={LABEL}
            RootComponent={Box}
            rootComponentProps={{ testID: 'text-checkbox-input' }}
          />
        </Box>
      </Stack>
    </Touchable>
  ),
);
