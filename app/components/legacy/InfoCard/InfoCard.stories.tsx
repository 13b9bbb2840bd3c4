import type { Meta, StoryObj } from '@storybook/react-native';
import { Examples } from '#/catalogue/Examples';
import type { ButtonVariant } from '#/components/Atoms/Button/styles';
import { translate } from '#/i18n/translator';
import { InfoCard } from './InfoCard';

export default { title: 'Legacy/InfoCard' } satisfies Meta;

type Example = { key: string; emojis: string; buttonVariant?: ButtonVariant };

const EXAMPLES: Example[] = [
  { key: 'switchTariffCard', emojis: '💸' },
  { key: 'addTariffCard', emojis: '💰⚡️' },
  { key: 'smartChargingCard', emojis: '🌱', buttonVariant: 'text' },
];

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
