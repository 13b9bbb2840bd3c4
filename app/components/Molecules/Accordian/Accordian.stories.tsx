import type { Meta, StoryObj } from '@storybook/react-native';
import { Examples } from '#/catalogue/Examples';
import { Accordian, AccordianPrimaryText, AccordianSubText } from './Accordian';

export default { title: 'Molecules' } satisfies Meta;

const primary = (
  <AccordianPrimaryText>
    Lorem ipsum dolor sit amet, consectetur adipiscing elit. Eget est purus nulla dolor, ut lobortis
    etiam. Ac in nullam et magna arcu.
  </AccordianPrimaryText>
);
const sub = (
  <AccordianSubText>
    Lorem ipsum dolor sit amet, consectetur adipiscing elit. Mauris ultricies urna.
  </AccordianSubText>
);

export const AccordianExample: StoryObj = {
  name: 'Accordian',
  render: () => (
    <Examples gap="24">
      <Accordian title="Default Props w/ subtext">
        {primary}
        {sub}
      </Accordian>
      <Accordian title="Initially open" initiallyOpen>
        {primary}
      </Accordian>
      <Accordian title="No bottom border" hasBottomBorder={false}>
        {primary}
      </Accordian>
      <Accordian title="Selectable" selectable>
        {primary}
      </Accordian>
      <Accordian title="This is info accordion title " variant="info">
        {sub}
      </Accordian>
    </Examples>
  ),
};
