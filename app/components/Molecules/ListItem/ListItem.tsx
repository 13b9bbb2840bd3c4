/*
 * Builds a list row and the texts and chevron that go with it. ListItem wraps its layout in
 * OptionalTouchableWrapper, which adds a touchable only if there is a handler, and places leading
 * part, words and trailing part in a row that may wrap. getTitleRoom estimates the width the title
 * needs; when less is left, the trailing part moves to the next line. Titles go through
 * HighlightingText, subtitles through Subtitles, which joins two of them with DottedPair.
 */
import type { ComponentProps, ReactNode } from 'react';
import { PixelRatio, TouchableOpacity } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon, type IconDescriptor } from '#/components/Atoms/Icon/Icon';
import type { IconSet } from '#/components/Atoms/Icon/Icons';
import { LARGEST_SCALE, Text, type TextProps } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import type { TextStyleName } from '#/theme/tokens';
import { useDebouncedPress } from '#/utils/hooks/useDebouncedPress';
import { HighlightingText } from '../HighlightingText/HighlightingText';

/**
 * In milliseconds: a finger has to rest for four seconds before onLongPress runs.
 */
const LONG_PRESS = 4000;

/** Makes its content touchable when there is something to press for. */
export function OptionalTouchableWrapper(props: ComponentProps<typeof TouchableOpacity>) {
  // Without a handler the other props, testID among them, are dropped with the touchable. ListItem
  // therefore puts its testID on the inner box in that case.
  if (!props.onPress && !props.onLongPress) return <>{props.children}</>;
  // The props come after the role, so one passed as undefined removes "button" too; UNNOTICED
  // relies on that.
  return <TouchableOpacity accessibilityRole="button" {...props} />;
}

/**
 * A child of any type is accepted, but only a string is drawn; anything else becomes an empty
 * text.
 */
type TitleProps = Omit<TextProps, 'children'> & { children?: unknown; highlightText?: string };

/**
 * Makes a title component for one font. Call it at module level only: called during a render, it
 * would give React a new type each time and remount the title.
 */
const listTitle = (font: TextStyleName) => {
  const look = { color: 'text.list.singleRow.title.fill', ...fontTokens(font) } as const;
  return ({ children, highlightText, ...props }: TitleProps) => (
    <HighlightingText
      {...look}
      highlight={highlightText}
      text={typeof children === 'string' ? children : ''}
      {...props}
    />
  );
};

export const ListItemTitle = listTitle('text.list.singleRow.title.default');
export const ListItemTitleLight = listTitle('text.list.singleRow.title.small');

export const ListItemSubtitle = (props: TextProps) => (
  <Text
    color="text.list.singleRow.subtitle.fill"
    {...fontTokens('text.list.singleRow.subtitle.default')}
    {...props}
  />
);

export const ListItemBoldSubtitle = (props: TextProps) => (
  <Text
    color="text.list.singleRow.status.fill"
    {...fontTokens('text.list.singleRow.status.default')}
    {...props}
  />
);

/** The room of the dot between two texts. */
const DOT = 16;

/**
 * The pair's row starts 16 to the left and the first text is padded by 16, so that text begins at
 * the edge. If the second wraps, its dot lies between -16 and 0, outside the box, where
 * overflow="hidden" cuts it off. Both distances must stay equal to DOT.
 */
type DottedPairProps = { first: ReactNode; second: ReactNode };

/** Side by side with a dot between them, which is cut off where the second begins a line. */
export const DottedPair = ({ first, second }: DottedPairProps) => (
  <Box overflow="hidden">
    <Box direction="row" wrap="wrap" ml={-DOT}>
      <Box pl={DOT} shrink={1}>
        {first}
      </Box>
      {second && (
        <Box direction="row" alignItems="center" shrink={1}>
          <Box width={DOT} alignItems="center">
            <Icon set="solid" name="Dot" size="sizing.12" fill="text.list.singleRow.status.fill" />
          </Box>
          <ListItemSubtitle shrink={1}>{second}</ListItemSubtitle>
        </Box>
      )}
    </Box>
  </Box>
);

type SubtitlesProps = Pick<ListItemProps, 'boldSubtitle' | 'subtitle'>;

/**
 * A bold subtitle alone also goes through DottedPair, which draws no dot when the second part is
 * empty.
 */
const Subtitles = ({ boldSubtitle, subtitle }: SubtitlesProps) =>
  boldSubtitle ? (
    <DottedPair
      first={<ListItemBoldSubtitle>{boldSubtitle}</ListItemBoldSubtitle>}
      second={subtitle}
    />
  ) : (
    <ListItemSubtitle>{subtitle}</ListItemSubtitle>
  );

type ChevronProps = { set?: Exclude<IconSet, 'brand'>; additionalIcon?: IconDescriptor };

/**
 * The additional icon stands before the chevron and brings its own colour and size.
 */
export const ListItemChevron = ({ set: iconSet = 'light', additionalIcon }: ChevronProps) => (
  <Box direction="row" gap="8">
    {additionalIcon && <Icon {...additionalIcon} />}
    <Icon set={iconSet} name="ChevronRight" />
  </Box>
);

/**
 * The rough width of one letter at normal letter size.
 */
const LETTER = 9;
/**
 * Caps the estimate before it is scaled, so one very long word can't push the trailing part off
 * the line at once.
 */
const MOST_TITLE_ROOM = 96;

/** Roughly what the longest word of a title needs, however large the phone's letters are. */
function getTitleRoom(title: unknown) {
  // Splits where a line may break: at blanks, soft hyphens and hyphens, except a hyphen followed
  // by a word joiner (U+2060). "Wi-Fi settings" gives "Wi", "Fi" and "settings", so 8 letters and
  // a room of 72 at scale 1.
  const words = String(title ?? '').split(/[\s\u00ad]+|-(?!\u2060)/);
  // An empty or missing title still yields one empty word, so the maximum is 0 and not -Infinity.
  const letters = Math.max(...words.map(({ length }) => length));
  const scale = Math.min(PixelRatio.getFontScale(), LARGEST_SCALE);
  return Math.min(letters * LETTER, MOST_TITLE_ROOM) * scale;
}

/** Grey like the subtitle: at half strength neither could be read. */
const INACTIVE_TITLE = { color: 'text.list.singleRow.subtitle.fill' } as const;

/**
 * Takes the row away from screen readers and keyboard focus while its touch handlers stay. It has
 * to be spread after the role to clear it.
 */
const UNNOTICED = { accessible: false, focusable: false, accessibilityRole: undefined };

type ListItemProps = {
  title?: unknown;
  /**
   * Any value but 'bold' gives the light title. The odd type lets editors still suggest 'bold'
   * while accepting other strings.
   */
  titleWeight?: 'bold' | (string & {});
  titleDecoration?: TextProps['textDecoration'];
  subtitle?: ReactNode;
  boldSubtitle?: ReactNode;
  leadingComponent?: ReactNode;
  trailingComponent?: ReactNode;
  children?: ReactNode;
  onPress?: () => void;
  onLongPress?: () => void;
  /** For a row that is one of several to choose from. */
  checked?: boolean;
  /** The press repeats that of a control in the row, which screen readers then find alone. */
  repeatsControl?: boolean;
  /**
   * Blocks both kinds of press, fades the row and gives the title the subtitle's colour.
   */
  inactive?: boolean;
  highlightText?: string;
  testID?: string;
};

/** One row of a list: words in the middle, room for more at both ends. */
export function ListItem({
  title,
  titleWeight = 'bold',
  titleDecoration,
  subtitle,
  boldSubtitle,
  leadingComponent,
  trailingComponent,
  children,
  onPress,
  onLongPress,
  checked,
  repeatsControl = false,
  inactive = false,
  highlightText,
  testID,
}: ListItemProps) {
  const Title = titleWeight === 'bold' ? ListItemTitle : ListItemTitleLight;
  // Must match the wrapper's own condition, or the testID would appear twice or not at all.
  const isTouchable = Boolean(onPress || onLongPress);
  // The hook runs even without onPress, since hooks may not be conditional. Its result is
  // therefore passed on only if onPress exists; otherwise a row without a handler could become
  // touchable.
  const press = useDebouncedPress(onPress);
  return (
    <OptionalTouchableWrapper
      onPress={repeatsControl ? onPress : onPress && press}
      onLongPress={onLongPress}
      delayLongPress={LONG_PRESS}
      disabled={inactive}
      accessibilityRole={checked === undefined ? 'button' : 'radio'}
      aria-checked={checked}
      {...(repeatsControl && UNNOTICED)}
      testID={testID}
    >
      <Box
        direction="row"
        wrap="wrap"
        alignItems="center"
        gap="list.horizontalGap"
        pl="list.paddingLeft"
        pr="list.paddingRight"
        py="list.verticalPadding"
        opacity={inactive ? 'opacity.80' : 'opacity.100'}
        testID={isTouchable ? undefined : testID}
      >
        {leadingComponent && (
          <Box grow={0} shrink={0} basis="auto" justifyContent="center">
            {leadingComponent}
          </Box>
        )}
        <Box
          direction="row"
          alignItems="center"
          // Where less is left for the title, what follows it takes the next line.
          basis="0"
          minWidth={getTitleRoom(title)}
          grow={1}
          shrink={1}
          gap="4"
          maxWidth={trailingComponent ? '75%' : undefined}
          minHeight="sizing.list.minHeight"
        >
          <Box shrink={1}>
            <Title
              highlightText={highlightText}
              textDecoration={titleDecoration}
              {...(inactive && INACTIVE_TITLE)}
            >
              {title}
            </Title>
            {children}
            {(boldSubtitle || subtitle) && (
              <Subtitles boldSubtitle={boldSubtitle} subtitle={subtitle} />
            )}
          </Box>
        </Box>
        {trailingComponent && (
          <Box
            direction="row"
            // The title wraps sooner than it would run under this.
            shrink={0}
            basis="auto"
            alignItems="flex-end"
            justifyContent="flex-end"
            maxWidth="100%"
            ml="auto"
          >
            <Box shrink={1} alignItems="flex-end">
              {trailingComponent}
            </Box>
          </Box>
        )}
      </Box>
    </OptionalTouchableWrapper>
  );
}
