/*
 * Shows the statistics card in the catalogue: large cards without and with an impact level, then
 * pairs of small ones, filled, with long German texts, and loading. The cards get fixed texts, so
 * only the layout varies.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { Examples } from '#/catalogue/Examples';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { CARBON_INTENSITY } from '#/config/enumerations';
import { StatsCard } from './StatsCard';

export default { title: 'Molecules' } satisfies Meta;

const CAPTION = 'Avg. 7 p/kWh';
const { Low, Medium, High } = CARBON_INTENSITY;

/**
 * Drawn twice below, filled and loading, to compare the two states at the same size.
 */
const SmallCards = ({ loading }: { loading?: boolean }) => (
  <Stack axis="horizontal" gap="8">
    <StatsCard variant="small" title="Total Cost" body="£578" caption={CAPTION} loading={loading} />
    <StatsCard
      variant="small"
      title="Saved"
      body="£255"
      caption={CAPTION}
      illustration="Savings"
      loading={loading}
    />
  </Stack>
);

export const StatsCardExamples: StoryObj = {
  name: 'StatsCard',
  // The undefined level gives a card without gauge; `String` turns it into a usable key. The pair
  // held to a width of 288 forces long amounts and the coins to compete for room.
  render: () => (
    <Examples gap="8">
      {[undefined, Low, Medium, High].map((level) => (
        <StatsCard
          key={String(level)}
          title="Carbon impact"
          body="Medium"
          caption={CAPTION}
          impactLevel={level}
        />
      ))}
      <SmallCards />
      <Stack axis="horizontal" gap="8" width={288}>
        <StatsCard
          variant="small"
          title="Gesamtkosten"
          body="1.578,40 €"
          caption="Durchschnittlich 27 ct/kWh"
        />
        <StatsCard
          variant="small"
          title="Einsparungen"
          body="1.255,90 €"
          caption="Durchschnittlich 27 ct/kWh"
          illustration="Savings"
        />
      </Stack>
      <SmallCards loading />
    </Examples>
  ),
};
