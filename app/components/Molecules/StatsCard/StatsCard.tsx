/*
 * Draws a card with one figure: title, body and caption, with an optional gauge and picture for
 * the carbon impact, or coins beside the texts. It keeps no state; all follows from the props.
 * While loading, grey bars replace the texts, and gauge, picture and coins are left out.
 */
import { Box } from '#/components/Atoms/Box/Box';
import { Illustration } from '#/components/Atoms/Illustration/Illustration';
import type { IllustrationName } from '#/components/Atoms/Illustration/illustrations.generated';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { CARBON_INTENSITY } from '#/config/enumerations';

type StatsCardProps = {
  /**
   * Changes only the minimum height, 120 for small and 110 for large; the width comes from the
   * parent, as the card has `flex` 1.
   */
  variant?: 'large' | 'small';
  title?: string;
  body?: string;
  caption?: string;
  /** One of the carbon intensities; it adds the gauge. */
  impactLevel?: number;
  illustration?: 'Savings';
  loading?: boolean;
};

const { Low, Medium, High } = CARBON_INTENSITY;

/**
 * Looked up by the exact level, whereas the pills sort levels into ranges: a number between two of
 * these gets pills but no picture.
 */
const IMPACT_PICTURES: Record<number, IllustrationName> = {
  [Low]: 'CarbonLow',
  [Medium]: 'CarbonMedium',
  [High]: 'CarbonHigh',
};

/**
 * Relies on Low < Medium < High. Values beyond either end count as that end, and whatever lies
 * between is medium.
 */
const getImpactClass = (level: number) => {
  if (level <= Low) return 'low';
  return level >= High ? 'high' : 'medium';
};

/**
 * Takes the level of the whole gauge, not its own position, so all lit pills share one colour. For
 * Medium, ImpactIndicator passes Medium, Medium and 'empty': two medium pills and an unlit one.
 */
export const ImpactIndicatorPill = ({ variant }: { variant: number | 'empty' }) => (
  <Box
    height={8}
    grow={1}
    borderRadius="base.round"
    background={`display.carbonImpact.${variant === 'empty' ? variant : getImpactClass(variant)}.fill`}
  />
);

/** Three pills, more of them lit the worse the impact. */
export const ImpactIndicator = ({ level }: { level: number }) => (
  <Stack axis="horizontal" gap="4" maxWidth={176}>
    <ImpactIndicatorPill variant={level} />
    <ImpactIndicatorPill variant={level >= Medium ? level : 'empty'} />
    <ImpactIndicatorPill variant={level >= High ? level : 'empty'} />
  </Stack>
);

/**
 * The size is spread last, straight into the box.
 */
const Bar = (size: { width: number; height: number }) => (
  <Box background="paper.3" borderRadius="base.round" {...size} />
);

/** Grey bars in the place of the texts. */
export const PlaceholderText = () => (
  <>
    <Bar width={80} height={16} />
    <Bar width={107} height={8} />
    <Bar width={107} height={8} />
  </>
);

/**
 * Side of the square for the coins. The picture asks for half of it, 22.5, beside a spacer of 1.
 * Down to a width of 23.5 it stays in the first row and grows to fill it; below that it wraps
 * under the spacer, which is 45 high, and the hidden overflow cuts it off. The spacer is needed
 * because the first item of a row has nothing to wrap behind.
 */
const COINS = 45;

/**
 * `as const` keeps the colour a literal type rather than any string, here and in the two below.
 */
const TITLE = {
  color: 'text.cards.statsCard.title.fill',
  ...fontTokens('text.cards.statsCard.title.medium'),
} as const;
const BODY = {
  color: 'text.cards.statsCard.body.fill',
  ...fontTokens('text.cards.statsCard.body.semiBold'),
} as const;
const CAPTION = {
  color: 'text.cards.statsCard.caption.fill',
  ...fontTokens('text.cards.statsCard.caption.regular'),
} as const;

/**
 * They become smaller where the texts need the room; before they are too small, they wrap away. The
 * texts mustn't shrink by even a part of a point: an amount would lose its end.
 */
const Coins = () => (
  <Box
    direction="row"
    wrap="wrap"
    overflow="hidden"
    top={16}
    width={COINS}
    height={COINS}
    shrink={1_000_000}
  >
    <Box width={1} height={COINS} />
    <Box basis={COINS / 2} grow={1} height={COINS}>
      <Illustration
        name="Savings"
        width="100%"
        height="100%"
        background="illustrations.cards.smallCard.background.fill"
        foreground="illustrations.cards.smallCard.foreground.fill"
      />
    </Box>
  </Box>
);

/** One figure of the statistics. */
export function StatsCard({
  variant = 'large',
  title,
  body,
  caption,
  impactLevel,
  illustration,
  loading = false,
}: StatsCardProps) {
  // Compared with undefined so that a level of 0 would still count. The result is falsy both
  // without a level and for one that has no picture.
  const picture = impactLevel !== undefined && IMPACT_PICTURES[impactLevel];
  // The impact picture is placed absolutely and takes no width from the texts, while the coins
  // stand in the row and do. The body keeps to one line and shrinks its font to fit.
  return (
    <Box
      flex={1}
      justifyContent="center"
      overflow="hidden"
      background="cards.default.active.fill"
      borderRadius="cards.default"
      px="cards.statsCard.horizontalPadding"
      py="cards.statsCard.verticalPadding"
      minHeight={variant === 'small' ? 120 : 110}
    >
      {!loading && picture && (
        <Box position="absolute" bottom={10} right={20}>
          <Illustration name={picture} width={70} height={70} />
        </Box>
      )}
      <Box direction="row" alignItems="center">
        <Box grow={1} shrink={1} gap="cards.statsCard.verticalGap">
          {loading ? (
            <PlaceholderText />
          ) : (
            <>
              <Text {...TITLE}>{title}</Text>
              <Text numberOfLines={1} adjustsFontSizeToFit {...BODY}>
                {body}
              </Text>
              {caption && <Text {...CAPTION}>{caption}</Text>}
              {impactLevel !== undefined && <ImpactIndicator level={impactLevel} />}
            </>
          )}
        </Box>
        {!loading && illustration === 'Savings' && <Coins />}
      </Box>
    </Box>
  );
}
