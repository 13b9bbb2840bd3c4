/*
 * Draws the cards for points and savings, which share one layout. PointsRewardsCard and
 * SavingsRewardsCard pass their options to the functions in rewardsConfigs, which decide whether
 * there is something to tell and in what words and colours. A null from there means no card;
 * otherwise the result is spread onto RewardsCard, together with the explanation that a press
 * opens.
 */
import { Pressable } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Fill } from '#/components/Atoms/Fill/Fill';
import { Illustration } from '#/components/Atoms/Illustration/Illustration';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { LegacyColors } from '#/theme/legacyColors';
import { showExplanation } from './BaseSessionSummaryModal';
import { RewardPointsModal, SmartSavingsModal } from './modals';
import {
  getPointsCardConfig,
  getSavingsCardConfigs,
  type PointsOptions,
  type RewardsCardConfig,
  type SavingsOptions,
} from './rewardsConfigs';

/**
 * A config plus what differs in behaviour, so a config can be spread onto the card without being
 * taken apart.
 */
type RewardsCardProps = RewardsCardConfig & { onPress: () => void; testID?: string };

/**
 * The default colours apply when a config leaves them out, as the ones on plain backgrounds do.
 * The gradient is drawn first so that the text lies above it. The illustration reaches 26 + 56 =
 * 82 in from the right edge, and the padding of 80 beside the text keeps the two apart, so these
 * numbers have to change together.
 */
export const RewardsCard = ({
  titleColor = 'secondary.12',
  subtitleColor = LegacyColors.GREY900,
  testID = 'rewards-card',
  ...props
}: RewardsCardProps) => (
  <Box
    as={Pressable}
    accessibilityRole="button"
    onPress={props.onPress}
    background={props.backgroundColor}
    borderRadius="base.default"
    p="12"
    testID={testID}
  >
    {props.backgroundGradient && <Fill colour={props.backgroundGradient} borderRadius={8} />}
    <Box pr={80}>
      <Text color={titleColor} {...fontTokens('text.subHeading.semibold')}>
        {props.title}
        <Text color={titleColor} {...fontTokens('text.title.sm')}>
          {props.value}
        </Text>
      </Text>
      <Text variant="footnote.body" color={subtitleColor}>
        {props.subtitle}
      </Text>
    </Box>
    <Box position="absolute" right={26} top={-6} pointerEvents="none">
      <Illustration
        name={props.image}
        width={56}
        height={56}
        background={props.backgroundColorImage}
        foreground={props.foregroundColorImage}
      />
    </Box>
  </Box>
);

export function PointsRewardsCard(options: PointsOptions) {
  // Computed on each render from plain values; no hook is involved, so returning null afterwards
  // is fine.
  const config = getPointsCardConfig(options);
  return config ? (
    <RewardsCard
      {...config}
      onPress={() => showExplanation(<RewardPointsModal />)}
      testID="points-rewards-card"
    />
  ) : null;
}

/**
 * Works like the points card but takes the session's mode in place of its type, as the savings are
 * decided by that.
 */
export function SavingsRewardsCard(options: SavingsOptions) {
  const config = getSavingsCardConfigs(options);
  return config ? (
    <RewardsCard
      {...config}
      onPress={() => showExplanation(<SmartSavingsModal />)}
      testID="savings-rewards-card"
    />
  ) : null;
}
