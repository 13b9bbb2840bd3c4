import { useId } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { Box } from '#/components/Atoms/Box/Box';
import { colorOrGradient } from '#/components/Atoms/CircularProgress/colorOrGradient';
import { Illustration } from '#/components/Atoms/Illustration/Illustration';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { useTheme } from '#/theme/AppThemeProvider';
import { LegacyColors } from '#/theme/legacyColors';
import type { ColourToken } from '#/theme/tokens';
import { showExplanation } from './BaseSessionSummaryModal';
import { RewardPointsModal, SmartSavingsModal } from './modals';
import {
  getPointsCardConfig,
  getSavingsCardConfigs,
  type PointsOptions,
  type RewardsCardConfig,
  type SavingsOptions,
} from './rewardsConfigs';

const percent = (value: number) => `${value}%`;

/** Fills the card from corner to corner. */
function Gradient({ token }: { token: ColourToken }) {
  const id = useId();
  const { colors } = useTheme();
  const gradient = colorOrGradient(colors[token], '');
  if (gradient.type !== 'gradient') return null;
  const { color1, color2, x1, y1, x2, y2 } = gradient.values;
  return (
    <Svg width="100%" height="100%" style={styles.gradient}>
      <Defs>
        <LinearGradient id={id} x1={percent(x2)} y1={percent(y2)} x2={percent(x1)} y2={percent(y1)}>
          <Stop offset="0" stopColor={color1} />
          <Stop offset="1" stopColor={color2} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" rx={8} fill={`url(#${id})`} />
    </Svg>
  );
}

type RewardsCardProps = RewardsCardConfig & { onPress: () => void; testID?: string };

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
    {props.backgroundGradient && <Gradient token={props.backgroundGradient} />}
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
  const config = getPointsCardConfig(options);
  return config ? (
    <RewardsCard
      {...config}
      onPress={() => showExplanation(<RewardPointsModal />)}
      testID="points-rewards-card"
    />
  ) : null;
}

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

const styles = StyleSheet.create({
  gradient: { ...StyleSheet.absoluteFill, transform: [{ scaleX: -1 }] },
});
