import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import type { Colour } from '#/components/Atoms/Box/styleValues';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { ContentCard } from '#/components/Molecules/Card/ContentCard';
import { Carousel } from '#/components/Organisms/Carousel/Carousel';
import { getAnimation } from '#/config/pictures';
import { formatKWh, formatPercent } from '#/i18n/formats';
import { type TranslationKey, translate } from '#/i18n/translator';
import { LottieView } from '#/platform/LottieView';
import type { RootState } from '#/redux/rootReducer';
import { getToggleFeatureSelector } from '#/redux/userProfile/slice';

type Page = { title: TranslationKey };

/** Samples of what programs may show one day; the figures are nobody's. */
const PAGES: Page[] = [
  { title: 'incentives.carousel.slice1.title' },
  { title: 'incentives.carousel.slice2.title' },
];

export const normalizedPercentage = (percent: number) => Math.min(Math.max(percent / 100, 0), 1);

export const getDescription = (
  hasTarget: boolean,
  isTargetReached: boolean,
  amount: string,
  target: string,
) => {
  const reached = isTargetReached ? 'Reached' : '';
  const key = `descriptionCard${hasTarget ? 'Target' : 'MaxLimit'}${reached}` as const;
  return translate(`incentives.carousel.slice2.${key}`, { amount, target });
};

type InfoCardProps = { description: string; targetReached?: boolean };

const InfoCard = ({ description, targetReached = false }: InfoCardProps) => (
  <ContentCard direction="row" alignItems="center" gap="8" background="paper.3">
    <Icon set="solid" name={targetReached ? 'CircleCheck' : 'BullseyeArrow'} fill="secondary.9" />
    <Text variant="footnote.body" color="secondary.12" flex={1}>
      {description}
    </Text>
  </ContentCard>
);

const Card = ({ item, children }: { item: Page; children: ReactNode }) => (
  // The dots lie on its lower edge.
  <ContentCard gap="16" py={undefined} pt="12" pb="32" grow={1}>
    <Text variant="title.sm">{translate(item.title)}</Text>
    {children}
  </ContentCard>
);

type CounterProps = { value: number; colour: Colour; label: TranslationKey };

const Counter = ({ value, colour, label }: CounterProps) => (
  <Box gap="4">
    <Text variant="body.semibold">{formatKWh(value)}</Text>
    <Box direction="row" alignItems="center" gap="4">
      <Box width={12} height={12} borderRadius="base.sm" background={colour} />
      <Text variant="footnote.body">{translate(label)}</Text>
    </Box>
  </Box>
);

const TARGET = 80;

/** Swings up to the value a moment after the card has come. */
function useRisingProgress(end: number) {
  const [progress, setProgress] = useState(0);
  useEffect(() => {
    const value = new Animated.Value(0);
    value.addListener((state) => setProgress(state.value));
    const rise = Animated.timing(value, {
      toValue: end,
      delay: 300,
      duration: 800,
      easing: Easing.bounce,
      useNativeDriver: false,
    });
    rise.start();
    return () => {
      rise.stop();
      value.removeAllListeners();
    };
  }, [end]);
  return progress;
}

function Gauge() {
  const progress = useRisingProgress(normalizedPercentage(TARGET));
  const gauge = getAnimation('OffpeakIncentives');
  const target = getAnimation('OffPeakIncentivesTarget');
  return (
    <View style={styles.gauge}>
      {gauge && <LottieView source={gauge} loop={false} progress={progress} style={styles.layer} />}
      {target && (
        <LottieView
          source={target}
          loop={false}
          progress={normalizedPercentage(TARGET)}
          style={styles.layer}
        />
      )}
      <Text variant="title.lg">{formatPercent(TARGET)}</Text>
      <Text variant="footnote.body" color="secondary.12">
        {translate('incentives.carousel.slice1.offPeakCharging')}
      </Text>
    </View>
  );
}

const OffpeakIncentives = ({ item }: { item: Page }) => (
  <Card item={item}>
    <Box direction="row" justifyContent="space-between">
      <Counter value={45} colour="tertiary.3" label="incentives.carousel.slice1.offPeak" />
      <Counter value={30} colour="secondary.9" label="incentives.carousel.slice1.onPeak" />
    </Box>
    <Gauge />
    <InfoCard
      targetReached
      description={translate('incentives.carousel.slice1.descriptionCardTargetReached', {
        amount: '$10',
        target: TARGET,
      })}
    />
  </Card>
);

const EVENTS = 3;
const MOST_EVENTS = 4;

const DemandResponseIncentives = ({ item }: { item: Page }) => (
  <Card item={item}>
    <Box>
      <Text variant="body.regular" color="neutral.11">
        {translate('incentives.carousel.slice2.subtitle')}
      </Text>
      <Box direction="row" alignItems="center" gap="8">
        <Text variant="title.lg">{EVENTS}</Text>
        <Text variant="body.regular">{translate('incentives.carousel.slice2.subtitle2')}</Text>
      </Box>
    </Box>
    <Box direction="row" gap="8">
      {Array.from({ length: MOST_EVENTS }, (_, index) => (
        <Box
          key={index}
          flex={1}
          height="sizing.24"
          borderRadius="base.sm"
          background={`text.cards.demandResponse.eventBlocks.${index < EVENTS ? 'filled.full' : 'empty.fill'}`}
        />
      ))}
    </Box>
    <Text variant="footnote.body">
      {translate('incentives.carousel.slice2.maxLimit', { target: MOST_EVENTS })}
    </Text>
    <InfoCard description={getDescription(false, false, '$20', '10')} />
  </Card>
);

export function IncentivesCarousel() {
  const isShown = useSelector((state: RootState) =>
    getToggleFeatureSelector(state, 'SHOW_NEW_INCENTIVES_CAROUSEL'),
  );
  if (!isShown) return null;
  return (
    <Carousel
      data={PAGES}
      paginationInactiveColor="paper.3"
      renderItem={({ item, index }) =>
        index === 0 ? <OffpeakIncentives item={item} /> : <DemandResponseIncentives item={item} />
      }
    />
  );
}

const styles = StyleSheet.create({
  gauge: { height: 140, alignItems: 'center', justifyContent: 'flex-end' },
  layer: StyleSheet.absoluteFill,
});
