import { type ElementType, Fragment, type ReactNode, useMemo } from 'react';
import { Text as NativeText, type StyleProp, type TextStyle } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Stack, type StackProps } from '#/components/Atoms/Stack/Stack';
import { Text, type TextProps } from '#/components/Atoms/Text/Text';
import type { TypographyProps } from '#/components/Atoms/Text/typography';
import { variants } from '#/components/Atoms/Text/variants';
import { openLink } from '#/utils/openLink';
import { safeObjectValue } from '#/utils/safeObjectValue';
import { Picture } from './Picture';
import { isBlock, type MarkupNode, parseMarkup } from './parseMarkup';

export type TextPropOverrides = { [tag: string]: TextProps };

const TAGS: TextPropOverrides = {
  a: {
    color: 'text.link.fill',
    textDecoration: 'text.textDecoration.underline',
    variant: 'body.regular',
  },
  br: { variant: 'body.regular' },
  h1: { variant: 'title.lg' },
  h2: { variant: 'title.md' },
  h3: { variant: 'title.sm' },
  h4: { variant: 'title.xs' },
  h5: { variant: 'subHeading.semibold' },
  h6: { variant: 'subHeading.regular' },
  invalid: { color: 'caution.10', variant: 'body.regular' },
  li: { variant: 'body.regular' },
  p: { variant: 'body.regular' },
  span: { variant: 'body.semibold' },
};

/** Tags that only change the run of text that they enclose. */
const PLAIN_STYLES: Record<string, TextStyle> = {
  b: { fontWeight: '600' },
  strong: { fontWeight: '600' },
  i: { fontStyle: 'italic' },
  em: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
};

/** Where the parent centres it, a phone would let lists run out of it. */
export const HTMLViewRootComponent = (props: StackProps) => (
  <Stack gap="8" maxWidth="100%" {...props} />
);

type HTMLViewProps = TypographyProps & {
  value?: string | null;
  /** Takes the target of a pressed link; without it the phone opens the link. */
  onLinkPress?: (target: string) => void;
  /** Each entry replaces the look of its tag as a whole. */
  textPropOverrides?: TextPropOverrides;
  testID?: string;
  RootComponent?: ElementType;
  rootComponentProps?: object;
  style?: StyleProp<TextStyle>;
};

/** Draws the small part of HTML that texts use, as texts and pictures of the theme. */
export function HTMLView({
  value,
  onLinkPress = openLink,
  textPropOverrides,
  testID,
  RootComponent = HTMLViewRootComponent,
  rootComponentProps = { testID },
  style,
  ...typography
}: HTMLViewProps) {
  const nodes = useMemo(() => parseMarkup(value), [value]);
  const base = { ...variants['body.regular'], ...typography, style };
  const looks = { ...TAGS, ...textPropOverrides };

  /** The items of a numbered list count from `first` on. */
  const drawAll = (children: MarkupNode[], isInText: boolean, first?: number): ReactNode =>
    children.map((node, index) => (
      <Fragment key={index}>
        {draw(node, isInText, first === undefined ? '•' : `${first + index}.`)}
      </Fragment>
    ));

  function draw(node: MarkupNode, isInText: boolean, marker: string): ReactNode {
    if (typeof node === 'string') return isInText ? node : <Text {...base}>{node}</Text>;
    const { tag, href, start = 1, src, alt, children } = node;
    if (tag === 'html') return drawAll(children, isInText);
    const open = href === undefined ? undefined : () => onLinkPress(href);
    const link = open && ({ ...looks.a, accessibilityRole: 'link', onPress: open } as const);
    if (tag === 'img') {
      const words = alt && draw({ tag: 'div', href, children: [alt] }, false, marker);
      return <Picture {...{ src, alt, words }} onPress={open} />;
    }
    if (tag === 'br') return <Text {...looks.br}>{'\n'}</Text>;
    if (tag === 'ul') return <Box ml="8">{drawAll(children, false)}</Box>;
    if (tag === 'ol') return <Box ml="8">{drawAll(children, false, Number(start))}</Box>;
    if (tag === 'li') {
      return (
        <Box direction="row" alignItems="flex-start" mb="4">
          <Box mr="4">
            <Text {...looks.li}>{marker}</Text>
          </Box>
          {children.some(isBlock) ? (
            <Box grow={1} shrink={1} gap="4">
              {drawAll(children, false)}
            </Box>
          ) : (
            <Text {...link} {...looks.li} shrink={1}>
              {drawAll(children, true)}
            </Text>
          )}
        </Box>
      );
    }
    const look = safeObjectValue(TAGS, tag) && looks[tag];
    if (look) {
      return (
        <Text {...link} {...look}>
          {drawAll(children, true)}
        </Text>
      );
    }
    const run = (
      <NativeText style={safeObjectValue(PLAIN_STYLES, tag)}>{drawAll(children, true)}</NativeText>
    );
    if (isInText) return run;
    return <Text {...(link ?? base)}>{run}</Text>;
  }

  return <RootComponent {...rootComponentProps}>{drawAll(nodes, false)}</RootComponent>;
}
