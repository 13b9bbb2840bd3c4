/*
 * Shows the centred modal in the component catalogue, opened from a button. Held hands its child
 * function a flag and a setter, and the flag is passed to the modal as visible. The open button
 * sets it to true; both buttons in the modal and the modal's own close request set it to false.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { Held } from '#/catalogue/Held';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon } from '#/components/Atoms/Icon/Icon';
import {
  CenterModal,
  ModalButtonGroup,
  ModalContent,
  ModalHeading,
  ModalText,
} from './CenterModal';

export default { title: 'Molecules' } satisfies Meta;

const Badge = () => (
  <Box
    alignSelf="center"
    alignItems="center"
    justifyContent="center"
    width={80}
    height={80}
    borderRadius="base.round"
    background="tertiary.3"
  >
    <Icon set="regular" name="Bolt" size="lg" />
  </Box>
);

export const CenterModalExamples: StoryObj = {
  name: 'CenterModal',
  // outsideTapCanDismiss is left out, so a tap on the dimmed area does nothing here.
  render: () => (
    <Held start={false}>
      {(isOpen, setIsOpen) => {
        // CenterModal holds no state of its own, so the modal stays open until this turns the flag
        // off.
        const close = () => setIsOpen(false);
        return (
          <Box gap="8">
            <Button
              variant="filled"
              action="primary"
              label="Open"
              onPress={() => setIsOpen(true)}
            />
            <CenterModal visible={isOpen} onRequestClose={close}>
              <ModalContent>
                <Badge />
                <ModalHeading>Example modal</ModalHeading>
                <ModalText>All about charging</ModalText>
              </ModalContent>
              <ModalButtonGroup>
                <Button variant="filled" action="primary" label="Got it" onPress={close} />
                <Button variant="text" action="primary" label="Close" onPress={close} />
              </ModalButtonGroup>
            </CenterModal>
          </Box>
        );
      }}
    </Held>
  ),
};
