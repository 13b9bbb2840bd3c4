import type { Meta, StoryObj } from '@storybook/react-native';
import { Examples } from '#/catalogue/Examples';
import { translate } from '#/i18n/translator';
import { Accordion } from './Accordion';

export default { title: 'Legacy/Accordion' } satisfies Meta;

const SETTINGS = ['OnlyChargeOffPeak', 'OffPeakPriceLimit', 'PreconditionBattery'] as const;

const story = (name: string, count: number): StoryObj => ({
  name,
  render: () => (
    <Examples>
      <Accordion
        copyConfig={SETTINGS.slice(0, count).map((setting) => ({
          title: translate(`smartTab.title${setting}`),
          description: translate(`smartTab.description${setting}`),
          benefit: translate(`smartTab.benefit${setting}`),
          reminder: translate(`smartTab.reminder${setting}`),
        }))}
      />
    </Examples>
  ),
});

export const AccordionWith4Items = story('Accordion with 4 items', 3);
export const AccordionWith1Item = story('Accordion with 1 item', 1);
export const AccordionWithNoItems = story('Accordion with no items', 0);
