/*
 * Lists three InfoCards in the catalogue, with texts looked up by names built from each entry's
 * `key`.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { Examples } from '#/catalogue/Examples';
import { translate } from '#/i18n/translator';
import { InfoCard } from './InfoCard';

export default { title: 'Legacy/InfoCard' } satisfies Meta;

/**
 * For `addTariffCard` the title comes from `smartTab.addTariffCardTitle`; `as const` keeps the
 * keys literal. Entries without a `buttonVariant` get the card's own default, 'filled'.
 */
const EXAMPLES = [
  { key: 'switchTariffCard', emojis: '💸' },
  { key: 'addTariffCard', emojis: '💰⚡️' },
  { key: 'smartChargingCard', emojis: '🌱', buttonVariant: 'text' },
] as const;

export const _InfoCard: StoryObj = {
  name: 'InfoCard',
  render: () => (
    <Examples>
      {EXAMPLES.map(({ key, ...props }) => (
        <InfoCard
          key={key}
          title={translate(`smartTab.${key}Title`)}
          description={translate(`smartTab.${key}Description`)}
          buttonTitle={translate(`smartTab.${key}ButtonTitle`)}
          onPress={console.log}
          {...props}
        />
      ))}
    </Examples>
  ),
};
