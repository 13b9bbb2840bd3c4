/*
 * Draws a text field with its label, border, hint and error. Input holds the focus state and picks
 * the border, the hint or the error from its flags, while InputField wraps the native TextInput
 * and sizes it by the theme's line height. Props that Input doesn't name go down through
 * InputField to the TextInput, value included, so the caller keeps the text. What is typed comes
 * back through the onChangeText wrapper in Input, which may trim it before the caller gets it.
 */
import { type ComponentProps, type ReactNode, useContext, useState } from 'react';
import { TextInput, useWindowDimensions } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { CoverContext } from '#/components/Atoms/Box/cover';
import { system } from '#/components/Atoms/Box/system';
import { LiveRegion, SpokenNews } from '#/components/Atoms/LiveRegion/LiveRegion';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { LARGEST_SCALE, Text, type TextProps } from '#/components/Atoms/Text/Text';
import { typography } from '#/components/Atoms/Text/typography';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { translate } from '#/i18n/translator';
import { useTheme } from '#/theme/AppThemeProvider';

type NativeProps = ComponentProps<typeof TextInput>;

export type InputProps = Omit<NativeProps, 'ref'> & {
  ref?: NativeProps['ref'];
  label?: string;
  hideLabel?: boolean;
  isRequired?: boolean;
  isOptional?: boolean;
  /** Shown while there is no error. */
  hintText?: string;
  hasError?: boolean;
  /**
   * Ignored unless hasError is set. An error without a text shows in the border and, if the caller
   * gives no accessibilityHint, goes to SpokenNews as well.
   */
  errorText?: string;
  /**
   * Acts just like isReadOnly here: either one makes the field uneditable and gives it the
   * prePopulated border.
   */
  isInactive?: boolean;
  isReadOnly?: boolean;
  leadingComponent?: ReactNode;
  trailingComponent?: ReactNode;
};

type LabelProps = { children?: string; isRequired?: boolean; isOptional?: boolean; testID: string };

export function InputLabel({ children, isRequired, isOptional, testID }: LabelProps) {
  // Required wins if both flags are set. The word is also the key for translate, and with neither
  // flag no second text is drawn.
  const suffix = isRequired ? 'Required' : isOptional ? 'Optional' : undefined;
  // The suffix gives up its own line height and takes the label's, so that the two texts line up
  // at the bottom of the row though their fonts differ.
  const { lineHeight, ...suffixFont } = fontTokens('text.inputField.requiredFieldLabel');
  const labelFont = fontTokens('text.inputField.label');
  return (
    <Stack
      axis="horizontal"
      wrap="wrap"
      alignItems="flex-end"
      gap="inputFields.label.horizontalGap"
      px="inputFields.label.horizontalGap"
    >
      <Text color="text.inputField.label.fill" testID={`${testID}-text`} {...labelFont}>
        {children}
      </Text>
      {suffix && (
        <Text
          color="text.inputField.requiredFieldLabel.fill"
          testID={`${testID}-required`}
          {...suffixFont}
          lineHeight={labelFont.lineHeight}
        >
          {`(${translate(suffix)})`}
        </Text>
      )}
    </Stack>
  );
}

/**
 * Looked up once when the module loads. Hint and error share these letters and differ in colour; a
 * caller's props come later and replace them.
 */
const HELPER = fontTokens('text.inputField.helperText');

const HelperText = (props: TextProps) => (
  <Box px="inputFields.hint.horizontalLabel">
    <Text {...HELPER} {...props} />
  </Box>
);

export const InputHint = (props: TextProps) => (
  <HelperText color="text.inputField.hint.default.fill" {...props} />
);
/**
 * The child must be a string, because the live region is handed the same words that are drawn.
 */
export const InputError = (props: TextProps & { children: string }) => (
  <LiveRegion text={props.children}>
    <HelperText color="text.inputField.hint.caution.fill" {...props} />
  </LiveRegion>
);

/**
 * TextInput takes a style and no tokens, so this function turns colour and font tokens into one.
 * It needs the theme passed in beside them.
 */
const fieldStyle = system(typography);

/** The native field in the theme's letters; it grows when it takes several lines. */
export function InputField({ isFocused, style, ...props }: InputProps & { isFocused: boolean }) {
  const theme = useTheme();
  // Outside a provider this is undefined, and submitting works as usual.
  const isCovered = useContext(CoverContext)?.isCovered;
  // The line height is kept out of the letters' style and becomes the height of the field instead.
  const { lineHeight, ...font } = fontTokens('text.inputField.filled');
  const color = `text.inputField.field.${isFocused ? 'focused.fill' : 'default.filled'}`;
  const { fontScale } = useWindowDimensions();
  // A line height of 24 at a font scale of 1.5 gives 36, provided LARGEST_SCALE is at least 1.5.
  // The TextInput gets the same limit for its letters, so box and letters stop growing together;
  // with different limits, large letters would be cut off.
  const height = Number(theme.lineHeights[lineHeight]) * Math.min(fontScale, LARGEST_SCALE);
  const letters = { color, ...font, theme };
  return (
    <TextInput
      placeholderTextColor={theme.colors['text.inputField.field.placeholder.fill']}
      maxFontSizeMultiplier={LARGEST_SCALE}
      // Names, addresses and codes are no words that a phone knows.
      autoCorrect={false}
      {...props}
      // The keyboard stays when a button is pressed: it mustn't send the form once more.
      onSubmitEditing={isCovered ? undefined : props.onSubmitEditing}
      style={[
        fieldStyle(letters),
        { padding: 0, outlineStyle: 'solid', outlineWidth: 0 } as const,
        props.multiline ? { minHeight: height } : { height },
        style,
      ]}
    />
  );
}

/**
 * The order is the rule: an error shows even on a disabled field, and a disabled field never gets
 * the active border.
 */
function getBorder(hasError: boolean, isDisabled: boolean, isFocused: boolean) {
  if (hasError) return 'inputField.caution.border';
  if (isDisabled) return 'inputField.field.prePopulated.border';
  return isFocused ? 'inputField.field.active.border' : 'inputField.field.default.border';
}

/** A labelled text field with room for more inside its border, a hint and an error. */
export function Input({
  label,
  hideLabel = false,
  isRequired = false,
  isOptional = false,
  hintText,
  hasError = false,
  errorText,
  isInactive = false,
  isReadOnly = false,
  leadingComponent,
  trailingComponent,
  onChangeText,
  onFocus,
  onBlur,
  testID,
  accessibilityLabel: name = label,
  ...props
}: InputProps) {
  // Kept here and not in InputField, since the border drawn here depends on it as well as the
  // colour of the letters.
  const [isFocused, setIsFocused] = useState(false);
  // An empty testID falls back too. The ids of the parts grow from this one: 'email' gives
  // 'email-input', 'email-label-text' and 'email-errorText'.
  const id = testID || 'inputField';
  const isDisabled = isInactive || isReadOnly;
  return (
    <Box gap="inputFields.verticalPadding">
      {!hideLabel && (
        <InputLabel isRequired={isRequired} isOptional={isOptional} testID={`${id}-label`}>
          {label}
        </InputLabel>
      )}
      <Box
        direction="row"
        alignItems="center"
        background="inputField.field.default.fill"
        borderColor={getBorder(hasError, isDisabled, isFocused)}
        borderWidth="border.inputField.active.width"
        borderRadius="inputFields.default"
        gap="inputFields.horizontalPadding"
        px="inputFields.horizontalPadding"
        py="inputFields.verticalPadding"
      >
        {leadingComponent}
        <Box flex={1}>
          <InputField
            accessibilityLabel={name}
            accessibilityHint={hasError ? errorText || translate('CheckField') : undefined}
            aria-disabled={isDisabled}
            editable={!isDisabled}
            isFocused={isFocused}
            testID={`${id}-input`}
            {...props}
            onChangeText={(text) => {
              // What has failed says nothing of the new text.
              SnackbarProvider.hideFailure();
              // Phones leave a blank after each word that they suggest.
              onChangeText?.(props.keyboardType === 'email-address' ? text.trim() : text);
            }}
            onFocus={(event) => {
              // The caller's onFocus is taken out of the props and called from here; passed on in
              // their place, it would leave the border without its active colour.
              setIsFocused(true);
              onFocus?.(event);
            }}
            onBlur={(event) => {
              // Must mirror onFocus, or the field would keep its focused look after it is left.
              setIsFocused(false);
              onBlur?.(event);
            }}
          />
        </Box>
        {trailingComponent}
      </Box>
      {!hasError && hintText && <InputHint testID={`${id}-hintText`}>{hintText}</InputHint>}
      {hasError && errorText && <InputError testID={`${id}-errorText`}>{errorText}</InputError>}
      {hasError && !errorText && !props.accessibilityHint && (
        // The border alone tells of the error.
        <SpokenNews text={`${name ?? ''}: ${translate('CheckField')}`} />
      )}
    </Box>
  );
}
