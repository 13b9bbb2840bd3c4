/*
 * Stacks a title over an optional subtitle, both set to the same alignment, and passes the
 * remaining text props to both of them. Those props are spread after the defaults, so a `variant`
 * or `textAlign` from the caller replaces the default in title and subtitle alike, while the two
 * test ids come last and stay distinct.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { SubHeading } from '#/components/Atoms/Text/SubHeading';
import { Text, type TextProps } from '#/components/Atoms/Text/Text';

type Header1Props = TextProps & {
  title?: string;
  subtitle?: string;
  /**
   * Drawn inside the subtitle's text, after a space, so without a subtitle no link appears.
   */
  subtitleLink?: string;
  onPressSubtitleLink?: () => void;
  alignLeft?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  testIDTitle?: string;
  testIDSubtitle?: string;
};

/** A heading with a line below it, which may end in a link. */
export function Header1({
  title,
  subtitle,
  subtitleLink,
  onPressSubtitleLink,
  alignLeft,
  containerStyle,
  titleStyle,
  testIDTitle = 'header-title',
  testIDSubtitle = 'header-subtitle',
  ...textProps
}: Header1Props) {
  // Centred unless `alignLeft` is set; the subtitle's row picks its `justifyContent` from the same
  // flag.
  const textAlign = alignLeft ? 'left' : 'center';
  return (
    <Box mb="24" py="8" style={containerStyle}>
      <Text
        variant="title.md"
        textAlign={textAlign}
        accessibilityRole="header"
        style={titleStyle}
        {...textProps}
        testID={testIDTitle}
      >
        {title}
      </Text>
      {subtitle && (
        <Box direction="row" mt="16" justifyContent={alignLeft ? 'flex-start' : 'center'}>
          <Text variant="body.regular" textAlign={textAlign} {...textProps} testID={testIDSubtitle}>
            {subtitle}
            {subtitleLink && (
              <SubHeading accessibilityRole="link" onPress={onPressSubtitleLink}>
                {` ${subtitleLink}`}
              </SubHeading>
            )}
          </Text>
        </Box>
      )}
    </Box>
  );
}
