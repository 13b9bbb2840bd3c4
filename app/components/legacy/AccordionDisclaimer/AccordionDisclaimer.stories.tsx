import type { Meta, StoryObj } from '@storybook/react-native';
import { doNothing } from '#/catalogue/samples';
import { type KeyBelow, translate } from '#/i18n/translator';
import { AccordionDisclaimer, BaseContentAccordion } from './AccordionDisclaimer';

export default { title: 'Legacy/Molecules/AccordionDisclaimer' } satisfies Meta;

/** In plain words; the link that a text may hold stands below it. */
const text = (name: KeyBelow<'chargeSessionSummary.disclaimer'>) =>
  translate(`chargeSessionSummary.disclaimer.${name}`)
    .replace(/<a.*<\/a>|<[^>]*>/g, '')
    .trim();

export const _AccordionDisclaimer: StoryObj = {
  name: 'AccordionDisclaimer',
  render: () => (
    <AccordionDisclaimer title={text('title')}>
      <BaseContentAccordion.Content
        content={text('description')}
        linkTitle={text('linkDescription')}
        onPress={doNothing}
      />
      <BaseContentAccordion.Link content={text('linkButton')} onPress={doNothing} />
      <BaseContentAccordion.BottomText content={text('textBottom')} />
    </AccordionDisclaimer>
  ),
};
