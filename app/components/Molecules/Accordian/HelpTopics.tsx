import { Box } from '#/components/Atoms/Box/Box';
import { Accordian, AccordianPrimaryText, AccordianSubText } from './Accordian';

type Topic = { title: string; description: string; reminder?: string };

/** What a help page explains below its title; each topic opens and closes by itself. */
export const HelpTopics = ({ topics }: { topics: Topic[] }) => (
  <Box mt="16">
    {topics.map(({ title, description, reminder }) => (
      <Accordian key={title} title={title} selectable>
        <AccordianPrimaryText>{description}</AccordianPrimaryText>
        {reminder && <AccordianSubText>{reminder}</AccordianSubText>}
      </Accordian>
    ))}
  </Box>
);
