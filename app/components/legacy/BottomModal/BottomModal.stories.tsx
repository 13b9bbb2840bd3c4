import type { Meta, StoryObj } from '@storybook/react-native';
import type { ReactNode } from 'react';
import { PAGE_WIDTH, PAGES, SwipedPages } from '#/catalogue/ExamplePages';
import { doNothing, LOREM } from '#/catalogue/samples';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Pagination } from '#/components/Molecules/Pagination/Pagination';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import {
  BottomModalButtonGroup,
  BottomModalContent,
  BottomModalHeading,
  BottomModalSubHeading,
  BottomModalText,
} from './BottomModal';

export default { title: 'Legacy/Organisms' } satisfies Meta;

type ControllerProps = { buttonLabel: string; modalTitle?: string; children: ReactNode };

const BottomModalController = ({ buttonLabel, modalTitle, children }: ControllerProps) => (
  <Button
    variant="filled"
    action="primary"
    label={buttonLabel}
    onPress={() =>
      BottomModalProvider.show({
        children,
        options: { outsideTapCanDismiss: true, title: modalTitle, withCloseIcon: true },
      })
    }
  />
);

const GotIt = ({ label = 'Got it' }) => (
  <Button variant="filled" action="primary" label={label} onPress={doNothing} />
);

const SlideShow = () => (
  <SwipedPages
    renderPage={({ background, text }) => (
      <Stack gap="12">
        <Box
          height={120}
          mx="2"
          alignItems="center"
          justifyContent="center"
          borderRadius="base.md"
          background={background}
        >
          <BottomModalHeading>{text}</BottomModalHeading>
        </Box>
        <BottomModalSubHeading>Some subheading</BottomModalSubHeading>
        <BottomModalHeading>
          A short, descriptive title that can spill on to two lines
        </BottomModalHeading>
      </Stack>
    )}
  >
    {(scrollX) => (
      <Box mt="12">
        <Pagination pageCount={PAGES.length} pageWidth={PAGE_WIDTH} scrollX={scrollX} />
      </Box>
    )}
  </SwipedPages>
);

export const BottomModalExamples: StoryObj = {
  name: 'BottomModal',
  render: () => (
    <Stack gap="8">
      <BottomModalController buttonLabel="Simple example" modalTitle="Charging Details">
        <BottomModalContent>
          <BottomModalText>{LOREM}</BottomModalText>
        </BottomModalContent>
        <BottomModalButtonGroup>
          <GotIt />
        </BottomModalButtonGroup>
      </BottomModalController>
      <BottomModalController buttonLabel="Content example">
        <BottomModalContent>
          <BottomModalSubHeading>Overline title</BottomModalSubHeading>
          <BottomModalHeading>A short, descriptive title</BottomModalHeading>
          <BottomModalText>{LOREM}</BottomModalText>
        </BottomModalContent>
        <BottomModalButtonGroup>
          <GotIt />
          <Button variant="text" action="caution" label="No thanks" onPress={doNothing} />
        </BottomModalButtonGroup>
      </BottomModalController>
      <BottomModalController buttonLabel="Slideshow example">
        <SlideShow />
        <GotIt label="Lets go!" />
      </BottomModalController>
      <BottomModalProvider />
    </Stack>
  ),
};
